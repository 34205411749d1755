/** The first ten wands: what a kitchen, a desk and a pond give. */
import { ball, both, box, cut, hoop, join, lathe, limb, move, plate, size, turn, type V3 } from '../../solid';
import { around, type Design, outline, ring, rod, rows, soft, staff } from '../smith';

/**
 * All of these but the apprentice's pencil stand on a staff, which is made first; the rest of the
 * design is the head, mostly between y .34 and 1.2. Round things are made from balls, hoops and
 * lathe profiles, flat ones from plates. A detail shows only if it reaches further out than the
 * body behind it, so when a body grows, its eyes, spots and bands must move too.
 */
export const homelyWands = {
  /** Homework comes first. */
  apprentice(smith) {
    // An inner radius of 0 makes the hoop a solid cylinder. The metal band ends at -0.28 and the
    // wood starts at -0.3, so they overlap by 0.02.
    const side = (r: number, from: number, to: number) => hoop([0, r], [from, to], 0.01);
    smith.add(side(0.1, -0.3, 0.62), ['#f5a623', '#ffd23f'], { triangles: 200 });
    smith.add(side(0.112, -0.38, -0.28), '#c8d2e4', { triangles: 120 });
    smith.add(ball([0, -0.42, 0], [0.108, 0.1, 0.108]), '#ff8fa8', { triangles: 140 });
    smith.add(lathe(outline('0 .62, .105 .62, .04 .8, 0 .8'), 0.006), '#ffe6c0', { triangles: 120 });
    // The lead starts at .79, slightly below the cone's end at .8, and is .042 wide against .04,
    // so it caps the cone without a seam.
    smith.add(lathe(outline('0 .79, .042 .79, 0 .9'), 0.006), '#3a3048', { triangles: 80 });
  },
  pumpkin(smith) {
    staff(smith, '#5f7a2e', '#8a5a34');
    // Each slice is centred 0.13 from the axis and is 0.16 long, so it reaches out to 0.29 and
    // just past the middle. The slices overlap there and leave no hole.
    const slices = around(
      8,
      (degrees) => turn(ball([0.13, 0.6, 0], [0.16, 0.22, 0.12]), [0, degrees, 0]),
      0.02,
    );
    smith.add(slices, ['#e8641a', '#ffa23a'], { triangles: 620 });
    smith.add(rod('0 .78 0 .05, .05 .94 0 .035'), '#5f9a2e', { triangles: 100 });
    const face = join(
      0,
      both(plate(outline('.04 .62, .17 .62, .13 .74'), 0.3, 0.004)),
      plate(
        outline('-.16 .55, -.08 .51, -.04 .55, .04 .55, .08 .51, .16 .55, .08 .44, -.08 .44'),
        0.3,
        0.004,
      ),
    );
    // The face is cut from plates that run through the whole pumpkin, and the box removes
    // everything behind z 0. What is left reaches 0.3 in front, just past the slices at 0.29.
    smith.add(cut(face, box([0, 0.6, -0.3], [0.4, 0.4, 0.3], 0)), '#fff07a', { glow: 0.8, triangles: 260 });
  },
  candle(smith) {
    staff(smith, '#c98a2a', '#ffd65a', 0.34);
    smith.add(lathe(outline('0 .34, .1 .34, .22 .42, .22 .46, 0 .46'), 0.014), ['#c98a2a', '#ffe08a'], {
      triangles: 200,
    });
    // Drips stand 1.7 radians apart, which does not divide a full turn, so their spacing looks
    // uneven. Their lower ends alternate between y 0.6 and 0.68.
    smith.add(
      join(
        0.02,
        hoop([0, 0.13], [0.44, 0.76], 0.02),
        ...[0, 1, 2, 3].map((i) =>
          limb([
            [Math.sin(i * 1.7) * 0.13, 0.75, Math.cos(i * 1.7) * 0.13, 0.035],
            [Math.sin(i * 1.7) * 0.14, 0.6 + (i % 2) * 0.08, Math.cos(i * 1.7) * 0.14, 0.03],
          ]),
        ),
      ),
      ['#f4e4cc', '#fffdf4'],
      { triangles: 420 },
    );
    smith.add(rod('0 .86 0 .075, .02 .94 0 .07, 0 1.12 0 .01'), ['#ff6a1a', '#ffe23f'], { glow: 0.85 });
  },
  /** A quill in its pot. */
  ink(smith) {
    staff(smith, '#6a4fb0', '#e0d0ff', 0.3);
    smith.add(
      join(0.02, ball([0, 0.5, 0], [0.31, 0.26, 0.23]), hoop([0, 0.13], [0.7, 0.82], 0.015)),
      ['#7fd0ff', '#e8faff'],
      {
        triangles: 360,
      },
    );
    // The ink shows by poking through the glass: it is deeper, 0.25 against 0.23, but narrower,
    // 0.295 against 0.31, so pale glass remains round its edge.
    smith.add(ball([0, 0.46, 0], [0.295, 0.2, 0.25]), ['#14103a', '#2f2a8a']);
    smith.add(ball([-0.1, 0.54, 0.22], [0.05, 0.06, 0.025]), '#ffffff', { glow: 0.6, triangles: 80 });
    smith.add(
      plate(
        soft('-.03 .7, .04 .7, .1 .86, .22 .92, .24 1, .36 1.06, .44 1.32, .16 1.24, 0 1.06, -.05 .88'),
        0.028,
      ),
      ['#ffd0e8', '#ffffff'],
    );
  },
  witch(smith) {
    staff(smith, '#3a2a5a', '#ff9a2e', 0.4);
    smith.add(ball([0, 0.46, 0], [0.33, 0.045, 0.3]), ['#5a2a9a', '#8f4fe0']);
    smith.add(rod('0 .48 0 .2, .02 .72 0 .12, .1 .92 0 .07, .28 .96 0 .015'), ['#6a32b8', '#b07aff'], {
      triangles: 360,
    });
    smith.add(hoop([0.16, 0.215], [0.5, 0.59], 0.012), '#ff9a2e');
    // The smaller box sits further forward and hollows the buckle down to z 0.2. The hat band lies
    // at 0.215, so its orange fills the middle.
    smith.add(
      cut(box([0, 0.55, 0.2], [0.075, 0.07, 0.05], 0.01), box([0, 0.55, 0.25], [0.035, 0.032, 0.05], 0.005)),
      '#ffe14d',
      {
        triangles: 120,
      },
    );
  },
  frog(smith) {
    staff(smith, '#8a5a34', '#ff9ab8', 0.4);
    smith.add(
      join(0.05, ball([0, 0.56, 0], [0.28, 0.19, 0.2]), both(ball([0.15, 0.73, 0.03], 0.105))),
      ['#3a9a3a', '#8fe04f'],
      { triangles: 520 },
    );
    // From lid to white to pupil the front moves from z 0.135 to 0.16 to 0.175.
    smith.add(both(ball([0.155, 0.75, 0.08], 0.08)), '#ffffff', { triangles: 160 });
    smith.add(both(ball([0.155, 0.75, 0.14], [0.042, 0.05, 0.035])), '#1f2a1a', { triangles: 120 });
    // The mouth follows the curve of the head: z is .19 near the middle and .15 at the corners,
    // where the head falls away.
    smith.add(rod('-.2 .58 .15 .014, -.1 .52 .19 .016, .1 .52 .19 .016, .2 .58 .15 .014'), '#1f5a2a', {
      triangles: 120,
    });
    smith.add(both(ball([0.2, 0.54, 0.12], [0.04, 0.03, 0.05])), '#ff8fa8', { triangles: 100 });
  },
  mushroom(smith) {
    staff(smith, '#d8b88a', '#fff0d0', 0.44, 0.06);
    smith.add(lathe(soft('0 .5, .14 .46, .31 .44, .33 .54, .24 .74, 0 .84'), 0.005), ['#c4202c', '#ff5a4a'], {
      triangles: 380,
    });
    // Each row is the x y z of a spot, set by hand close to the cap's surface. A new cap profile
    // needs new rows.
    const spots = rows<V3>(
      '0 .78 .13, .2 .66 .17, -.19 .68 .16, .02 .56 .31, -.28 .53 .1, .3 .52 -.05, 0 .62 -.28',
    );
    smith.add(join(0, ...spots.map((at) => ball(at, 0.062))), '#fffaf0', { triangles: 420 });
  },
  teapot(smith) {
    staff(smith, '#3a6ab8', '#ffffff', 0.36);
    smith.add(
      join(0.03, ball([0, 0.58, 0], [0.23, 0.19, 0.21]), rod('.18 .52 0 .06, .3 .6 0 .045, .38 .76 0 .035')),
      ['#d8e8ff', '#ffffff'],
      { triangles: 420 },
    );
    smith.add(rod('-.19 .7 0 .032, -.36 .7 0 .032, -.36 .5 0 .032, -.2 .48 0 .032'), '#3a7af0');
    smith.add(join(0.01, ball([0, 0.75, 0], [0.14, 0.04, 0.14]), ball([0, 0.82, 0], 0.05)), '#3a7af0');
    // At 0.222 the ring stands just proud of the pot's front at 0.21.
    smith.add(ring(0.05, 0.1, [0, 0.58, 0], 0.222), '#3a7af0');
  },
  crystal(smith) {
    staff(smith, '#5a3a7a', '#ffd65a', 0.36);
    // The profile has radius 1 and height 1, so r and high are the real sizes. For 0.14 and 0.78
    // the widest place is at 0.2 * 0.78 = 0.156 above the foot.
    const shard = (r: number, high: number) => size(lathe(outline('0 0, 1 .2, .8 .7, 0 1')), [r, high, r]);
    smith.add(move(shard(0.14, 0.78), [0, 0.34, 0]), ['#e02fa8', '#ffc8f4'], { glow: 0.35, triangles: 120 });
    // The shards lean while their foot is at the origin and move afterwards, so they fan out from
    // one place.
    smith.add(
      join(
        0,
        both(move(turn(shard(0.085, 0.5), [0, 0, -38]), [0.05, 0.38, 0.03])),
        both(move(turn(shard(0.07, 0.32), [30, 0, -62]), [0.05, 0.38, 0.05])),
      ),
      ['#a02fe0', '#ff9ae8'],
      { glow: 0.35, triangles: 260 },
    );
  },
  flame(smith) {
    staff(smith, '#3a2a34', '#7a5a4a', 0.36);
    // The extra 45 degrees puts the prongs on the diagonals.
    smith.add(
      around(4, (degrees) => turn(rod('.02 .32 0 .04, .2 .4 0 .035, .22 .54 0 .012'), [0, degrees + 45, 0])),
      '#4a3640',
    );
    const tongue = (points: string, thick: number) => plate(soft(points), thick, 0.02);
    smith.add(
      tongue(
        '0 .38, .16 .42, .24 .58, .2 .76, .26 .9, .11 .82, .04 1.14, -.07 .86, -.2 .98, -.17 .74, -.25 .6, -.16 .42',
        0.05,
      ),
      ['#e82a1a', '#ff9a1f'],
      { glow: 0.6, triangles: 320 },
    );
    // The inner tongue is smaller but thicker, 0.09 against 0.05, so it comes out of both faces of
    // the red one.
    smith.add(
      tongue('0 .42, .1 .48, .13 .62, .05 .72, .01 .9, -.07 .7, -.13 .62, -.09 .47', 0.09),
      ['#ffb31a', '#fff6a0'],
      {
        glow: 0.8,
      },
    );
  },
} satisfies Record<string, Design>;
