/** Fish, a spoon and a guitar: swords in disguise. */
import { ball, both, box, cut, join, move, plate } from '../../solid';
import { bar, type Design, handle, mark, outline, ring, rod, soft } from '../smith';

/**
 * The designs here work by overlap, with small details set deeper than the body they decorate. The
 * shark and the thunder god begin with the usual handle; the spoon, the fish and the guitar draw
 * their own grip from y -.26 or lower, so their lowest part has to stay narrow or short enough to
 * read as something held.
 */
export const swordSkins = {
  /** It bites. */
  shark(smith) {
    handle(smith, '#2a4a7a', '#7fe0ff');
    smith.add(both(plate(outline('.08 .2, .32 .12, .3 .02, .12 .08'), 0.03)), ['#2f6fb0', '#5ab0e8']);
    smith.add(
      plate(
        soft('-.12 .1, .1 .1, .19 .4, .18 .7, .08 .92, 0 1.02, -.12 .9, -.2 .66, -.2 .36'),
        0.08,
        0.03,
        0.08,
      ),
      ['#3a7ac0', '#6ac0f0'],
      { triangles: 380 },
    );
    // The back fin is drawn on the left alone, so unlike the side fins it is not passed through
    // both.
    smith.add(plate(outline('-.17 .34, -.4 .34, -.3 .48, -.18 .6'), 0.03), ['#2f6fb0', '#5ab0e8']);
    smith.add(mark(soft('.2 .48, .03 .6, -.02 .76, .04 .95, .12 .86, .19 .7'), 0.13), '#a81f3a', {
      triangles: 160,
    });
    // Each pair becomes one triangle with its base on the left and its point to the right: [0.14,
    // 0.56] gives about .1 .51, .11 .61 and .21 .57. The depth of 0.14 keeps the teeth in front of
    // the mouth at 0.13.
    smith.add(
      join(
        0,
        ...[
          [0.14, 0.56],
          [0.06, 0.64],
          [0.02, 0.73],
          [0.02, 0.82],
          [0.05, 0.9],
        ].map(([x, y]) =>
          mark(`${x! - 0.04} ${y! - 0.05}, ${x! - 0.03} ${y! + 0.05}, ${x! + 0.07} ${y! + 0.01}`, 0.14),
        ),
      ),
      '#ffffff',
      { triangles: 260 },
    );
    // Centred on z 0, this eye comes out on both sides of the head. The pupil reaches 0.15 against
    // 0.135 here, so it stays visible.
    smith.add(ball([-0.09, 0.74, 0], [0.045, 0.05, 0.135]), '#ffffff', { triangles: 120 });
    smith.add(ball([-0.085, 0.745, 0], [0.024, 0.03, 0.15]), '#14203a', { triangles: 100 });
  },
  spoon(smith) {
    smith.add(rod('0 -.3 0 .05, 0 .1 0 .038, 0 .62 0 .04'), ['#a8683a', '#d99a5c'], { triangles: 160 });
    // The bowl is 0.1 deep to either side of z 0. The ball cut from it starts at z 0.01, so about
    // 0.11 of wood is left behind the hollow, with a rim 0.045 wide at the sides.
    smith.add(
      cut(ball([0, 0.78, 0], [0.25, 0.3, 0.1]), ball([0, 0.8, 0.11], [0.205, 0.25, 0.1])),
      ['#c98a4e', '#f0c083'],
      { triangles: 420 },
    );
    // what is left of the soup: two slices of carrot and a leaf
    smith.add(ball([0, 0.76, 0.02], [0.18, 0.2, 0.035]), '#ffd27a', { triangles: 160 });
    // The carrots reach z 0.105 and 0.11 while the soup ends at 0.055, so they float half out of
    // it.
    smith.add(join(0, ball([0.07, 0.84, 0.05], 0.055), ball([-0.03, 0.68, 0.05], 0.06)), '#ff6a2a', {
      triangles: 160,
    });
    smith.add(move(plate(soft('-.08 0, 0 -.04, .08 .03, 0 .05'), 0.02), [-0.07, 0.81, 0.06]), '#4fb03a', {
      triangles: 80,
    });
  },
  saltedFish(smith) {
    smith.add(
      plate(
        soft('-.05 -.02, .05 -.02, .16 .24, .17 .56, .08 .84, 0 .94, -.08 .84, -.17 .56, -.16 .24'),
        0.06,
        0.03,
        0.08,
      ),
      ['#7f95b0', '#dfeaf4'],
      { triangles: 320 },
    );
    // The tail ends at y .04 and the body begins at -.02, and that short overlap holds them
    // together.
    smith.add(plate(outline('-.04 .04, .04 .04, .17 -.26, .03 -.18, -.03 -.18, -.17 -.26'), 0.03), [
      '#5a6f8f',
      '#8fa5c0',
    ]);
    smith.add(plate(outline('.14 .3, .3 .3, .28 .46, .15 .56'), 0.025), '#6f86a8');
    smith.add(mark(soft('-.06 .1, .03 .08, .05 .5, -.02 .6, -.1 .4'), 0.1), '#fff0d8', {
      triangles: 120,
    });
    smith.add(ring(0, 0.052, [0.02, 0.74, 0], 0.11), '#ffffff', { triangles: 100 });
    // Two slanting bars share the middle of the eye, .02 .74, and form a cross. At 0.125 they lie
    // above the white at 0.11.
    smith.add(
      join(
        0,
        mark('-.02 .72, 0 .7, .06 .76, .04 .78', 0.125),
        mark('.04 .7, .06 .72, 0 .78, -.02 .76', 0.125),
      ),
      '#2a2f4a',
      { triangles: 120 },
    );
    // Each y gives one slanting stripe: 0.3 runs from .3 on the left up to .35 on the right. The
    // depth of 0.102 clears the pale belly at 0.1.
    smith.add(
      join(
        0,
        ...[0.3, 0.42, 0.54].map((y) =>
          mark(`-.13 ${y}, .11 ${y + 0.05}, .11 ${y + 0.07}, -.13 ${y + 0.025}`, 0.102),
        ),
      ),
      '#8a7a6a',
      { triangles: 140 },
    );
  },
  guitar(smith) {
    smith.add(
      plate(
        soft(
          '0 -.34, .18 -.3, .24 -.12, .13 .04, .19 .2, .09 .3, 0 .28, -.09 .3, -.19 .2, -.13 .04, -.24 -.12, -.18 -.3',
        ),
        0.06,
        0.02,
      ),
      ['#d1301f', '#ff8a3a'],
      { triangles: 380 },
    );
    smith.add(box([0, 0.54, 0], [0.05, 0.36, 0.05], 0.01), ['#6a3a22', '#8a5230'], { triangles: 100 });
    smith.add(plate(outline('-.06 .86, .06 .86, .13 1, .06 1.12, -.06 1.12, -.13 1'), 0.04), '#2e2038', {
      triangles: 120,
    });
    // Two pegs, at y 0.94 and 1.05, are written for the right side, and both makes the pair of
    // sides.
    smith.add(both(join(0, ...[0.94, 1.05].map((y) => ball([0.13, y, 0], 0.035)))), '#ffd65a', {
      triangles: 160,
    });
    smith.add(ring(0, 0.08, [0, 0.08, 0], 0.088), '#3a1a1a', { triangles: 120 });
    smith.add(both(box([0.018, 0.36, 0], [0.007, 0.56, 0.095], 0.002)), '#fff3d0', { triangles: 80 });
  },
  /** Drums on a storm. */
  thunderGod(smith) {
    handle(smith, '#4a2a9a', '#ffe14d');
    smith.add(
      plate(
        outline(
          '-.08 .14, .08 .14, .05 .38, .23 .4, .1 .7, .27 .72, .02 1.12, .05 .84, -.13 .82, .0 .54, -.19 .5',
        ),
        0.05,
        0.01,
        0.04,
      ),
      ['#5a4fff', '#a8f4ff'],
      { glow: 0.5, triangles: 300 },
    );
    // A drum is a red body of radius 0.13 with a pale skin of 0.095, which leaves a red rim of
    // 0.035. The skin must stay the deeper of the two, 0.085 against 0.07, or it would vanish
    // inside.
    for (const x of [-0.27, 0.27]) {
      smith.add(ring(0, 0.13, [x, 0.22, 0], 0.07), '#e8323f', { triangles: 180 });
      smith.add(ring(0, 0.095, [x, 0.22, 0], 0.085), '#fff0c8', { triangles: 140 });
    }
    smith.add(join(0.02, bar(0.18, 0.04, 0.045), ball([0, 0.13, 0], 0.09)), ['#e0982f', '#ffe27a']);
  },
} satisfies Record<string, Design>;
