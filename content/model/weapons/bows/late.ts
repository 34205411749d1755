/** The last ten bows: from far lands, from the air and from the night. */
import { ball, join, limb, plate, star, turn } from '../../solid';
import { dots, flip, limbs, pair, put, side, wrap } from '../bow';
import { type Design, rod, soft } from '../smith';

/**
 * Key order matters: index.ts spreads these after wildBows and numbers designs by position, so
 * desert is the eleventh bow and moving a key moves its id. A name that wildBows already uses
 * would replace that bow instead of adding one. `satisfies` checks the entries against Design but
 * keeps the exact keys.
 */
export const lateBows = {
  /** A cactus in bloom. */
  desert(smith) {
    limbs(smith, ['#3f9a4a', '#8fd06a'], '.02 .04 .085, .08 .2 .085, 0 .38 .07');
    // An arm at height `up` that runs ahead and then bends upwards by 0.14. The rise is added, not
    // mirrored, so both arms point up: branch(-0.2) ends at -0.06.
    const branch = (up: number) =>
      limb([
        [0, up, 0.08, 0.055],
        [0, up, 0.25, 0.06],
        [0, up + 0.14, 0.28, 0.055],
      ]);
    smith.add(join(0.02, branch(0.12), branch(-0.2)), ['#3f9a4a', '#9fe07a'], { triangles: 320 });
    // Sits on the end of the upper arm, at 0.26 up and 0.28 ahead; if that branch moves, the
    // flower has to move with it.
    smith.add(join(0.02, ball([0, 0.34, 0.28], [0.09, 0.06, 0.09]), ball([0, 0.39, 0.28], 0.05)), '#ff5d9a');
    smith.add(
      dots('.14 .1 .02, .15 -.06 .02, .11 .3 .02, .13 -.32 .02, .06 .2 .02, .05 -.14 .02', 0.1),
      '#fff6d0',
      { triangles: 260 },
    );
    wrap(smith, '#d9a04a', 0.095);
  },
  /** Jumps out of the grip. */
  flyingFish(smith) {
    limbs(smith, ['#c9543a', '#ffb08a']);
    smith.add(
      side(soft('.1 .34, .2 .3, .32 .1, .3 -.12, .2 -.28, .12 -.32, .04 -.14, .02 .14, .04 .3'), 0.08),
      ['#2f7ae0', '#6ad4ff'],
      { triangles: 320 },
    );
    smith.add(
      side(soft('.28 .1, .44 .26, .64 .28, .6 .06, .44 -.04, .3 -.06'), 0.022),
      ['#bff0ff', '#ffffff'],
      {
        glow: 0.3,
      },
    );
    smith.add(side('.11 -.28, .2 -.26, .4 -.5, .2 -.44, .04 -.58', 0.03), '#5ac8ff');
    smith.add(ball([0, 0.2, 0.16], [0.112, 0.06, 0.06]), '#ffffff', { triangles: 120 });
    // One ball makes both pupils: it reaches 0.125 sideways against the white's 0.112 and so comes
    // out left and right, while its smaller height and depth leave white around it.
    smith.add(ball([0, 0.21, 0.165], [0.125, 0.034, 0.034]), '#14203a', { triangles: 100 });
  },
  /** Tails above and below. */
  whiteFox(smith) {
    limbs(smith, ['#e8e0f4', '#ffffff']);
    const tail = soft('.0 .1, .16 .12, .32 .3, .34 .52, .24 .68, .1 .5, .0 .34');
    smith.add(pair(tail, 0.05), ['#f0eaff', '#ffffff'], { triangles: 420 });
    // Thicker than the tail, 0.062 against 0.05, so that the tip covers the tail's own surface.
    smith.add(pair(soft('.24 .69, .16 .58, .24 .52, .3 .56, .35 .5, .33 .6'), 0.062), '#ff6a2a', {
      triangles: 200,
    });
    smith.add(ball([0, 0, 0.12], [0.1, 0.1, 0.1]), '#ffffff');
    smith.add(side('.08 .06, .16 .06, .12 .2', 0.06), '#ff6a2a', { triangles: 80 });
    smith.add(join(0, ball([0, -0.02, 0.22], 0.03), ball([0, 0.02, 0.14], [0.095, 0.018, 0.03])), '#3a1a2a', {
      triangles: 120,
    });
  },
  shadow(smith) {
    limbs(smith, ['#2a1450', '#ff8ae4']);
    smith.add(
      pair('.0 .06, .14 .02, .38 .1, .22 .16, .42 .32, .2 .3, .28 .56, .08 .4, .0 .3', 0.03),
      ['#2a1450', '#ff6ad8'],
      { triangles: 300 },
    );
    smith.add(pair('.02 .14, .1 .12, .22 .22, .1 .22, .16 .36, .04 .28', 0.048), '#ffd0f6', {
      glow: 0.7,
      triangles: 160,
    });
    smith.add(ball([0, 0, 0.08], [0.1, 0.1, 0.09]), '#1a1230');
    // Shows near its left and right ends, where 0.115 passes the head's 0.1; straight ahead it
    // stops at 0.155, inside the head's 0.17.
    smith.add(ball([0, 0.01, 0.11], [0.115, 0.035, 0.045]), '#ff4fd0', {
      glow: 0.9,
      triangles: 120,
    });
  },
  eagle(smith) {
    limbs(smith, ['#6a3a1c', '#c98a3a']);
    smith.add(
      pair(
        soft('.02 .08, .16 .08, .3 .2, .24 .24, .38 .38, .28 .38, .34 .56, .2 .5, .16 .66, .02 .42'),
        0.035,
      ),
      ['#5a3018', '#c98038'],
      { triangles: 460 },
    );
    smith.add(ball([0, 0, 0.16], [0.13, 0.13, 0.14]), ['#e8e0d0', '#ffffff']);
    // The root at 0.27 ahead lies inside the head, which reaches 0.16 + 0.14 = 0.3, so no gap
    // opens. The last point drops to -0.09 and thins to 0.01 for the hook.
    smith.add(rod('0 0 .27 .06, 0 -.01 .36 .045, 0 -.09 .39 .01'), '#ffb81f', { triangles: 140 });
    smith.add(ball([0, 0.04, 0.19], [0.14, 0.028, 0.034]), '#2a1a14', { triangles: 90 });
  },
  gale(smith) {
    limbs(smith, ['#1fa89a', '#b8fff0']);
    const curl = (up: number, from: number, r: number) =>
      limb(
        Array.from({ length: 9 }, (_, i) => {
          // Nine points from -1.4 to 4.6 radians, a little less than a full turn around a centre
          // that lies `from + r` ahead.
          const angle = -1.4 + i * 0.75;
          // Winds inwards to 0.32 of `r` at the last point, so 0.16 ends at about 0.05.
          const far = r * (1 - i * 0.085);
          return [
            0,
            up + Math.sin(angle) * far,
            from + r + Math.cos(angle) * far,
            0.042 * (1 - i * 0.06),
          ] as const;
        }),
        3,
      );
    smith.add(join(0, curl(0.26, 0.06, 0.16), curl(-0.26, 0.06, 0.16)), ['#5ae0d0', '#f0fffc'], {
      glow: 0.3,
      triangles: 620,
    });
    smith.add(side(soft('.0 .04, .3 .06, .5 -.02, .3 -.02, 0 -.05'), 0.03), '#ffffff', {
      glow: 0.3,
    });
    wrap(smith, '#0f7a78');
  },
  aurora(smith) {
    limbs(smith, ['#3a5ae0', '#c8a0ff']);
    const veil = soft('0 .0, .14 .02, .2 .1, .32 .12, .36 .24, .46 .34, .38 .5, .26 .46, .16 .56, .04 .42');
    // Two adds instead of one pair, because an add takes a single paint and the two halves differ
    // in colour.
    smith.add(side(veil, 0.026), ['#3affb0', '#ff7ad8'], { glow: 0.55, triangles: 340 });
    smith.add(side(flip(veil), 0.026), ['#6a5aff', '#3affb0'], { glow: 0.55, triangles: 340 });
    smith.add(pair(soft('.04 .1, .1 .12, .2 .4, .14 .4'), 0.044), '#f0fff8', {
      glow: 0.6,
      triangles: 140,
    });
    wrap(smith, '#2a3a9a');
  },
  moon(smith) {
    // There is no limbs call: the crescent itself is the body of the bow. Its points go down the
    // outer edge and back up the inner one, and soft closes the line from last to first. At the
    // grip it spans 0.11 to 0.36 ahead.
    smith.add(
      side(
        soft(
          '-.22 .6, .08 .54, .28 .34, .36 0, .28 -.34, .08 -.54, -.22 -.6, -.02 -.42, .08 -.2, .11 0, .08 .2, -.02 .42',
        ),
        0.06,
      ),
      ['#ffb52a', '#fff3a8'],
      { glow: 0.35, triangles: 420 },
    );
    smith.add(dots('.22 .22 .06, .26 -.06 .045, .14 -.3 .055', 0.082), '#e8962a', { triangles: 240 });
    wrap(smith, '#5a3fa8', 0.085);
  },
  /** Its tail is still burning. */
  comet(smith) {
    limbs(smith, ['#2f3fb0', '#7fc8ff']);
    const tail = soft(
      '.0 -.2, .08 .14, .0 .34, .12 .36, .1 .62, .26 .42, .3 .74, .4 .4, .5 .5, .48 .1, .46 -.2',
    );
    smith.add(side(tail, 0.04), ['#ff4a1f', '#ffe98a'], { glow: 0.55, triangles: 380 });
    smith.add(ball([0, -0.16, 0.24], [0.18, 0.24, 0.24]), ['#4a8aff', '#c8f4ff'], { glow: 0.4 });
    // A star is drawn in the x-y plane, so it is turned to face sideways before put moves it to
    // the head's centre; turning it afterwards would swing it around the y axis. Its 0.185 just
    // passes the head's sideways radius of 0.18.
    smith.add(put(turn(plate(star(5, 0.17, 0.08), 0.185), [0, -90, 0]), 0.24, -0.16), '#fff6c0', {
      glow: 0.7,
      triangles: 160,
    });
  },
  phantom(smith) {
    limbs(smith, ['#8a6af0', '#e0d0ff']);
    smith.add(
      side(
        soft(
          '.0 .12, .16 .24, .34 .18, .42 0, .4 -.2, .46 -.42, .34 -.36, .28 -.5, .2 -.38, .1 -.5, .06 -.3, -.02 -.34',
        ),
        0.08,
      ),
      ['#b8a0ff', '#ffffff'],
      { glow: 0.35, triangles: 460 },
    );
    smith.add(dots('.17 .04 .075, .31 .04 .075', 0.11, 0.65), '#2a1a4a', { triangles: 160 });
    smith.add(ball([0, -0.1, 0.25], [0.11, 0.05, 0.055]), '#8a2a6a', { triangles: 100 });
    smith.add(pair(soft('-.04 .4, .12 .34, .26 .5, .1 .52'), 0.025), '#d0b8ff', { glow: 0.4 });
  },
} satisfies Record<string, Design>;
