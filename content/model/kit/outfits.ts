/** Bodies and their clothes, fitted to the rig. */

import { run, tone } from '../paint';
import type { Rig } from '../rig';
import {
  above,
  ball,
  below,
  both,
  box,
  cut,
  join,
  lathe,
  limb,
  move,
  plate,
  type Solid,
  size,
  v3,
} from '../solid';
import { arms, type Cloth } from './limbs';
import type { Shape } from './shape';
import { wild } from './wild';

/** A sleeve or gauntlet along the arm, cut flat at `end` (0 = shoulder, 1 = hand); both arms at once. */
const sleeve = (r: Rig, from: number, end: number, wide: number, mouth: number): Solid => {
  const [s, h] = [r.shoulder, r.hand];
  // From shoulder to hand. The two must not coincide, or the division by `l` below yields NaN.
  const v = v3((k) => h[k] - s[k]);
  const l = Math.hypot(...v);
  // A point at share `t` of the way from shoulder to hand, with `w` as the radius there.
  const at = (t: number, w: number) => [s[0] + v[0] * t, s[1] + v[1] * t, s[2] + v[2] * t, w] as const;
  const e = at(end, 0);
  // The half of space beyond `end`, which `cut` takes away. It has no natural limits, so its
  // bounds are merely wide enough for any figure.
  const wrist: Solid = {
    lo: [-9, -9, -9],
    hi: [9, 9, 9],
    // Measures along the arm from the point `e`: negative towards the fingers, which counts as
    // inside, and positive towards the shoulder.
    d: (x, y, z) => -((x - e[0]) * v[0] + (y - e[1]) * v[1] + (z - e[2]) * v[2]) / l,
  };
  // The limb runs 0.1 past `end` so that the cut meets the tube and not its round tip. `mouth` is
  // the radius at that further point, so the visible opening is slightly narrower. The cut comes
  // before `both` because its plane fits one arm only.
  return both(cut(limb([at(from, wide), at(end + 0.1, mouth)]), wrist, 0.015));
};
/**
 * Turns an outline of [radius, height] pairs, from the neck down to `hem` and back to the axis
 * underneath, then flattens it to 0.86 from front to back. `flare` is the radius at the hem before
 * `w` scales it. `thick` widens the radii but not the heights, so a second torso with a larger
 * value fits over the first, as in the vest.
 */
const torso = (r: Rig, hem: number, flare: number, thick = 1): Solid => {
  const w = r.build.wide * thick;
  return size(
    lathe(
      [
        [0, r.neck + 0.02],
        [0.1 * w, r.neck + 0.01],
        [0.19 * w, r.neck - 0.1],
        [0.2 * w, r.hip + 0.12],
        [flare * w, hem],
        [flare * w * 0.9, hem - 0.02],
        [0, hem + 0.02],
      ],
      0.02,
    ),
    [1, 1, 0.86],
  );
};
/**
 * A band 0.06 high around hip + 0.1 with a buckle in front. Pass a `thick` above that of the torso
 * below, or the band sinks into it: the plate pairs 1.05 with 1.07, the vest 1.09 with 1.1. The
 * band's front lies at 0.232 * 0.88 = 0.204 times `w`, so a buckle centred at 0.2 * `w` stands
 * half out of it.
 */
const belt = (r: Rig, c: string, buckle: string, thick = 1): Shape[] => {
  const w = r.build.wide * thick;
  const y = r.hip + 0.1;
  return [
    {
      solid: size(
        lathe(
          [
            [0.17 * w, y - 0.03],
            [0.232 * w, y - 0.03],
            [0.228 * w, y + 0.03],
            [0.17 * w, y + 0.03],
          ],
          0.01,
        ),
        [1, 1, 0.88],
      ),
      colour: c,
      bones: ['Hips'],
      triangles: 200,
    },
    {
      solid: box([0, y, 0.2 * w], [0.055, 0.05, 0.025], 0.02),
      colour: buckle,
      bones: ['Hips'],
      triangles: 80,
      voxel: 0.015,
    },
  ];
};

/**
 * Each entry takes the rig and the colours and returns new shapes in the rig's own measures, arms
 * included where the outfit has any, but neither head nor legs. Layers are told apart by small
 * differences in radius, so whoever widens one layer must check those that lie over it.
 */
export const outfits = {
  ...wild,
  // The skirt ends at hip - 0.1 with radius 0.28 * wide. The trim reaches 0.3 * wide and from hip
  // - 0.125 to hip - 0.085, so it wraps the edge from both sides. Both list the leg bones, since
  // they hang below the hips.
  tunic: (r, c) => [
    arms(r, run(c.second), 0.09),
    {
      solid: torso(r, r.hip - 0.1, 0.28),
      colour: run(c.main, 0.3),
      bones: ['Chest', 'Hips', 'LegL', 'LegR'],
      triangles: 500,
    },
    ...belt(r, c.boot, c.trim),
    {
      solid: size(
        lathe(
          [
            [0.24, r.hip - 0.125],
            [0.3 * r.build.wide, r.hip - 0.125],
            [0.29 * r.build.wide, r.hip - 0.085],
            [0.24, r.hip - 0.085],
          ],
          0.01,
        ),
        [1, 1, 0.86],
      ),
      colour: c.trim,
      bones: ['Hips', 'LegL', 'LegR'],
      triangles: 260,
    },
  ],
  // The rim of each shoulder piece is a slightly larger ball, 0.172 against 0.16, of which two
  // cuts leave only the slice from 0.06 to 0.015 below the shoulder. The gauntlet ends at 0.86 of
  // the arm, and its wider cuff runs from 0.74 to 0.9 to cover that edge.
  plate: (r, c) => [
    arms(r, run(c.second), 0.095),
    {
      solid: torso(r, r.hip - 0.06, 0.25, 1.05),
      colour: run(c.main, 0.3),
      bones: ['Chest', 'Hips'],
      triangles: 500,
    },
    ...belt(r, c.boot, c.trim, 1.07),
    {
      solid: both(
        cut(
          ball([r.shoulder[0] + 0.05, r.shoulder[1] + 0.025, 0], [0.16, 0.13, 0.155]),
          below(r.shoulder[1] - 0.05),
          0.03,
        ),
      ),
      colour: run(c.main, 0.2),
      bones: ['ArmL', 'ArmR'],
      triangles: 320,
    },
    {
      solid: both(
        cut(
          cut(
            ball([r.shoulder[0] + 0.05, r.shoulder[1] + 0.02, 0], [0.172, 0.14, 0.168]),
            below(r.shoulder[1] - 0.06),
          ),
          above(r.shoulder[1] - 0.015),
        ),
      ),
      colour: c.trim,
      bones: ['ArmL', 'ArmR'],
      triangles: 320,
      voxel: 0.018,
    },
    {
      solid: plate(
        [
          [0, r.neck - 0.2],
          [0.055, r.neck - 0.13],
          [0, r.neck - 0.06],
          [-0.055, r.neck - 0.13],
        ],
        0.235 * r.build.wide * 0.86,
        0.012,
      ),
      colour: c.trim,
      bones: ['Chest'],
      triangles: 100,
      voxel: 0.015,
      glow: 0.2,
    },
    {
      solid: sleeve(r, 0.45, 0.86, 0.1, 0.125),
      colour: run(c.main, 0.2),
      bones: ['ArmL', 'ArmR'],
      triangles: 260,
    },
    { solid: sleeve(r, 0.74, 0.9, 0.13, 0.142), colour: c.trim, bones: ['ArmL', 'ArmR'], triangles: 200 },
  ],
  // The hem is measured from the ground, at 0.1, and not from the hip, so the robe comes down
  // equally far on tall and short rigs; the trim from 0.075 to 0.14 hides its edge. The sleeves
  // start at the shoulder itself, hence `Chest` among their bones.
  robe: (r, c) => [
    arms(r, run(c.second), 0.125),
    {
      solid: torso(r, 0.1, 0.36),
      colour: run(c.main, 0.35),
      bones: ['Chest', 'Hips', 'LegL', 'LegR'],
      triangles: 600,
    },
    {
      solid: size(
        lathe(
          [
            [0.33 * r.build.wide, 0.075],
            [0.38 * r.build.wide, 0.075],
            [0.37 * r.build.wide, 0.14],
            [0.33 * r.build.wide, 0.14],
          ],
          0.01,
        ),
        [1, 1, 0.86],
      ),
      colour: c.trim,
      bones: ['Chest', 'Hips', 'LegL', 'LegR'],
      triangles: 320,
    },
    ...belt(r, c.trim, c.second),
    {
      solid: sleeve(r, 0, 0.84, 0.088, 0.15),
      colour: run(c.main, 0.3),
      bones: ['Chest', 'ArmL', 'ArmR'],
      triangles: 320,
    },
    { solid: sleeve(r, 0.76, 0.9, 0.156, 0.168), colour: c.trim, bones: ['ArmL', 'ArmR'], triangles: 220 },
  ],
  // Two torsos, one inside the other. The outer one is 1.09 times as thick, and a box in front of
  // the body cuts it open, so the shirt shows through while the back stays closed.
  vest: (r, c) => [
    arms(r, c.skin, 0.08),
    {
      solid: torso(r, r.hip - 0.02, 0.22),
      colour: run(c.second, 0.25),
      bones: ['Chest', 'Hips'],
      triangles: 420,
    },
    {
      solid: cut(torso(r, r.hip - 0.08, 0.27, 1.09), box([0, r.hip, 0.25], [0.075, 0.4, 0.25], 0.03), 0.02),
      colour: run(c.main, 0.3),
      bones: ['Chest', 'Hips'],
      triangles: 520,
    },
    ...belt(r, c.boot, c.trim, 1.1),
  ],
  /** A round belly that hangs over the belt. */
  belly: (r, c) => {
    const w = r.build.wide;
    // Centre of the belly: with the hip at 0.5 and the neck at 1.1 it lies at 0.77. The trousers
    // are a slightly larger ball around the same centre, cut off at `y` - 0.1, and the band from
    // `y` - 0.14 to `y` - 0.07 hides that edge. A change to the ball's z offset of 0.03 must be
    // made in all of them.
    const y = (r.hip + r.neck) / 2 - 0.03;
    return [
      arms(r, c.skin, 0.09),
      {
        solid: join(
          0.12,
          ball([0, y, 0.03], [0.255 * w, 0.32, 0.25 * w]),
          ball([0, r.neck - 0.06, 0], [0.17 * w, 0.12, 0.15 * w]),
        ),
        colour: run(c.skin, 0.2),
        bones: ['Chest', 'Hips'],
        triangles: 420,
      },
      {
        solid: cut(ball([0, y, 0.03], [0.268 * w, 0.335, 0.263 * w]), above(y - 0.1), 0.02),
        colour: run(c.main, 0.25),
        bones: ['Hips', 'LegL', 'LegR'],
        triangles: 420,
      },
      {
        solid: move(
          size(
            lathe(
              [
                [0.2 * w, y - 0.14],
                [0.258 * w, y - 0.14],
                [0.267 * w, y - 0.07],
                [0.2 * w, y - 0.07],
              ],
              0.012,
            ),
            [1, 1, 0.98],
          ),
          [0, 0, 0.03],
        ),
        colour: c.trim,
        bones: ['Hips'],
        triangles: 260,
      },
      {
        solid: ball([0, y + 0.05, 0.03 + 0.235 * w], [0.15 * w, 0.15, 0.04]),
        colour: tone(c.skin, 1.4),
        bones: ['Chest', 'Hips'],
        triangles: 120,
      },
    ];
  },
  /** A slab of a chest over a narrow waist. */
  brute: (r, c) => {
    const w = r.build.wide;
    // Does without `torso` and `belt`, whose round outlines would not fit these boxes. The chest
    // box is 0.27 * `w` wide against 0.16 for the waist, and the belt's 0.19 lies between them.
    return [
      arms(r, c.skin, 0.09),
      {
        solid: join(
          0.1,
          box([0, r.neck - 0.13, 0], [0.27 * w, 0.15, 0.16 * w], 0.1),
          box([0, r.hip + 0.06, 0], [0.16 * w, 0.14, 0.12 * w], 0.07),
        ),
        colour: run(c.main, 0.25),
        bones: ['Chest', 'Hips'],
        triangles: 460,
      },
      {
        solid: box([0, r.hip + 0.02, 0], [0.19 * w, 0.07, 0.15 * w], 0.04),
        colour: run(c.second, 0.2),
        bones: ['Hips'],
        triangles: 160,
      },
      {
        solid: box([0, r.hip + 0.02, 0.15 * w], [0.07, 0.06, 0.03], 0.02),
        colour: c.trim,
        bones: ['Hips'],
        triangles: 60,
        glow: 0.2,
      },
      {
        solid: both(
          join(
            0.04,
            ball([r.shoulder[0] + 0.07, r.shoulder[1] + 0.05, 0], [0.17, 0.14, 0.16]),
            limb([
              [r.shoulder[0] + 0.08, r.shoulder[1] + 0.14, 0, 0.06],
              [r.shoulder[0] + 0.14, r.shoulder[1] + 0.3, 0, 0.01],
            ]),
          ),
        ),
        colour: [c.second, c.trim],
        bones: ['ArmL', 'ArmR'],
        triangles: 420,
      },
    ];
  },
} satisfies Record<string, (r: Rig, c: Cloth) => Shape[]>;
/**
 * Includes the keys spread in from `wild`, so `crust`, `stem` and `rock` are outfit names too.
 */
export type OutfitName = keyof typeof outfits;
