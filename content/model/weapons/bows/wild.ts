/** The first ten bows: from the woods and from those who live there. */
import { ball, join, plate, star, turn, type V3 } from '../../solid';
import { dots, limbs, pair, put, side, wrap } from '../bow';
import { type Design, rod, rows, soft } from '../smith';

/** Bands around both limbs: "ahead up radius, …". */
const bands = (places: string, thick = 0.03) =>
  join(
    0,
    ...rows<V3>(places).flatMap(([ahead, up, r]) =>
      [up, -up].map((height) => ball([0, height, ahead], [r, thick, r])),
    ),
  );

/**
 * The order of keys is the merge order, with twig first. Inserting a bow shifts the ids of those
 * after it, the ones in late.ts included. Bows are built with a `grow` of 1, so the sizes written
 * here are the final ones.
 */
export const wildBows = {
  twig(smith) {
    limbs(smith, ['#6b4226', '#a8703f'], '0 .04 .06, .1 .16 .055, .03 .28 .05, .04 .38 .04');
    smith.add(pair(soft('.06 .2, .16 .2, .3 .32, .16 .34'), 0.022), ['#4fa83a', '#8fe05a']);
    smith.add(side(soft('.04 .36, .1 .34, .2 .48, .1 .5'), 0.022), '#8fe05a');
    smith.add(join(0, ball([0, 0.09, 0.17], 0.06), ball([0, -0.02, 0.15], 0.05)), '#e8423f');
  },
  straw(smith) {
    limbs(smith, ['#d99a2a', '#ffe08a'], '.02 .04 .085, .09 .2 .085, .02 .34 .07');
    // Passed as plain points, without soft, so the ends of the straw stay pointed.
    smith.add(pair('-.02 .34, .1 .32, .24 .5, .14 .47, .14 .6, .06 .5, -.02 .62, -.04 .48', 0.04), [
      '#ffd65a',
      '#fff0b0',
    ]);
    // Each row makes two flattened balls, at `up` and `-up`, so two rows give four ties. Their
    // radius has to exceed the limb's, here 0.1 against 0.085, or they would vanish inside it.
    smith.add(bands('.03 .09 .1, .05 .3 .095'), '#d1403a');
  },
  /** The tail does the bending. */
  squirrel(smith) {
    limbs(smith, ['#8a4a26', '#c47a3f']);
    // Stands on the upper half alone: it leans out to 0.24 ahead, swells to 0.14 there and curls
    // back to 0.02 at its end.
    smith.add(
      rod('0 .1 .06 .07, 0 .24 .2 .13, 0 .44 .24 .14, 0 .58 .12 .1, 0 .54 .02 .05'),
      ['#c4602a', '#f5a04f'],
      { triangles: 420 },
    );
    smith.add(join(0.02, ball([0, -0.17, 0.17], [0.09, 0.12, 0.1])), ['#a8602a', '#e0a04a']);
    // The cup is wider than the nut, 0.11 against 0.09, and reaches down to -0.13 while the nut
    // ends at -0.05, so it closes over the top.
    smith.add(join(0, ball([0, -0.08, 0.17], [0.11, 0.05, 0.12]), ball([0, -0.02, 0.17], 0.03)), '#5a3320');
    wrap(smith, '#5a3320');
  },
  /** Hat first. */
  cowboy(smith) {
    limbs(smith, ['#7a3a1f', '#c47a3f']);
    smith.add(side(soft('-.36 .62, -.22 .54, .06 .5, .3 .58, .38 .72, .2 .66, -.16 .66'), 0.15), [
      '#9a5a2a',
      '#d9985a',
    ]);
    smith.add(
      side(soft('-.14 .6, .18 .6, .2 .84, .1 .9, .02 .84, -.08 .9, -.16 .82'), 0.1),
      ['#b8743a', '#eeb878'],
      { triangles: 300 },
    );
    // Lies between its neighbours in thickness: above the crown's 0.1 so that it shows, below the
    // brim's 0.15.
    smith.add(side('-.15 .64, .19 .64, .19 .7, -.15 .7', 0.115), '#e8423f', { triangles: 100 });
    smith.add(put(turn(plate(star(5, 0.16, 0.075), 0.05), [0, -90, 0]), 0.12, 0), ['#f0a02a', '#ffe98a'], {
      triangles: 160,
    });
    wrap(smith, '#3a2018');
  },
  elf(smith) {
    limbs(smith, ['#c98a2a', '#ffe27a']);
    smith.add(pair(soft('0 .08, .16 .12, .3 .34, .28 .62, .14 .46, .02 .32'), 0.026), ['#2f9a4a', '#a8f07a']);
    smith.add(pair(soft('.06 .13, .14 .2, .24 .5, .12 .34'), 0.046), '#e8ffc0', { triangles: 120 });
    smith.add(ball([0, 0, 0.09], 0.07), '#4ff0c0', { glow: 0.6, triangles: 120 });
    wrap(smith, '#2f6a3a');
  },
  bee(smith) {
    limbs(smith, ['#f5a81f', '#ffd23f'], '.04 .04 .11, .1 .18 .115, .02 .34 .08');
    // These rows follow the bend of the limb points above and stay wider than them, 0.125 where
    // the limb has about 0.11. When the limbs change, the stripes have to follow.
    smith.add(bands('.075 .1 .125, .075 .24 .118, -.01 .37 .085', 0.035), '#2a1f2a', { triangles: 420 });
    smith.add(pair(soft('.14 .06, .3 .06, .46 .22, .38 .36, .22 .26'), 0.016), ['#c8f0ff', '#ffffff'], {
      glow: 0.25,
    });
  },
  /** Nothing escapes it. */
  detective(smith) {
    limbs(smith, ['#5a3a2a', '#a8784a']);
    const lens = turn(ball([0, 0, 0], [0.2, 0.2, 0.03]), [0, -90, 0]);
    // Two full discs, not rings: 0.21 wide and 0.05 thick, then 0.24 and 0.04. The glass shows
    // because its 0.07 bulges out of them up to a radius of about 0.15; what is left around it
    // reads as the rim. They are turned at the origin first, since turning after put would swing
    // them sideways.
    const frame = [0.21, 0.24].map((r, i) => turn(ball([0, 0, 0], [r, r, 0.05 - i * 0.01]), [0, -90, 0]));
    smith.add(put(join(0, ...frame), 0.24, 0), ['#d98a2a', '#ffdf70'], { triangles: 320 });
    smith.add(
      put(join(0, lens, turn(ball([0, 0, 0], [0.17, 0.17, 0.07]), [0, -90, 0])), 0.24, 0),
      ['#5ac8f0', '#d8f8ff'],
      { glow: 0.3, triangles: 260 },
    );
    smith.add(bands('.06 .24 .085', 0.04), '#c9302f');
    wrap(smith, '#3a2420');
  },
  feather(smith) {
    limbs(smith, ['#5a8ad0', '#c8e4ff']);
    smith.add(
      pair(
        soft('0 .06, .2 .04, .3 .14, .25 .16, .36 .28, .29 .29, .36 .44, .26 .42, .24 .6, .06 .44, -.02 .3'),
        0.03,
      ),
      ['#e8f2ff', '#ffffff'],
      { triangles: 460 },
    );
    // Thicker than the vane, 0.05 against 0.03, so the quill stands out; left unsoftened to keep
    // it straight.
    smith.add(pair('.02 .08, .05 .08, .2 .46, .17 .46', 0.05), '#7fb0f0', { triangles: 100 });
    wrap(smith, '#ff6f91');
  },
  cheetah(smith) {
    limbs(smith, ['#f09a2a', '#ffd070'], '.03 .04 .1, .1 .2 .1, .01 .37 .07');
    // Multiplying the heights by `s` repeats the spots on the lower limb, 0.23 becoming -0.23,
    // while distance ahead and size stay the same.
    const spots = [1, -1].map((s) =>
      dots(`.08 ${0.12 * s} .05, .14 ${0.23 * s} .04, .04 ${0.25 * s} .042, .05 ${0.36 * s} .034`, 0.108),
    );
    smith.add(join(0, ...spots), '#3a2018', { triangles: 420 });
    smith.add(
      join(0.03, ball([0, 0, 0.16], [0.14, 0.14, 0.13]), ball([0, -0.03, 0.27], [0.08, 0.06, 0.06])),
      ['#f0a02f', '#ffd880'],
    );
    // Centred on the very tip of the muzzle, 0.27 + 0.06 = 0.33 ahead, so that half of the nose
    // stands out.
    smith.add(ball([0, -0.01, 0.33], [0.04, 0.03, 0.03]), '#3a2018', { triangles: 80 });
    smith.add(side('.06 .1, .18 .1, .12 .22', 0.11), '#3a2018', { triangles: 100 });
  },
  /** Tongue out, tail low. */
  viper(smith) {
    limbs(smith, ['#2f9a3a', '#7fe04f'], '0 .04 .075, .16 .14 .085, .1 .29 .08, -.06 .36 .065', 320);
    smith.add(
      join(0.03, ball([0, 0.56, 0.02], [0.1, 0.085, 0.13]), ball([0, 0.53, 0.12], [0.08, 0.06, 0.08])),
      ['#2f9a3a', '#8ff05a'],
    );
    smith.add(ball([0, 0.59, 0.03], [0.115, 0.05, 0.05]), '#fff6d0', { triangles: 120 });
    // Passes the 0.115 of the eye with 0.125 sideways, but is only 0.02 deep, which leaves an
    // upright slit on both sides.
    smith.add(ball([0, 0.59, 0.045], [0.125, 0.032, 0.02]), '#1f2a1a', { triangles: 100 });
    // Starts at 0.18 ahead, inside the snout that ends at 0.12 + 0.08 = 0.2, so the tongue is
    // attached. The point at 0.32 between the two at 0.38 cuts the fork.
    smith.add(side('.18 .54, .28 .56, .38 .64, .32 .54, .38 .46, .28 .5, .18 .5', 0.012), '#ff3a4a', {
      triangles: 120,
    });
    smith.add(bands('.1 .095 .09, .155 .21 .095, .03 .33 .082', 0.028), '#ffe98a', { triangles: 320 });
    wrap(smith, '#1f6a3a', 0.08);
  },
} satisfies Record<string, Design>;
