/** Things worn on the head. */

import { type Paint, run, tone } from '../paint';
import {
  above,
  ball,
  below,
  both,
  box,
  common,
  cut,
  join,
  lathe,
  limb,
  move,
  plate,
  type Solid,
  size,
  star,
  swell,
  turn,
} from '../solid';
import { heads } from './heads';
import { lock, ring, type Shape } from './shape';

/**
 * Returns the shell and its fittings, and is also the base of the plume and wings entries. The box
 * opens the face from y = -0.9 to 0.3 and from z = 0.25 forwards. The comb is a thin slice of the
 * head swollen by 0.24, so it stands 0.1 above the shell at 0.14 and follows its curve.
 */
const helmet = (c: string, c2: string): Shape[] => [
  {
    solid: cut(
      swell(heads.child, 0.14),
      join(0.05, box([0, -0.3, 0.95], [0.72, 0.6, 0.7], 0.2), below(-0.6)),
      0.04,
    ),
    colour: run(c, 0.25),
    triangles: 700,
  },
  {
    solid: join(
      0.04,
      ring(1.06, 0.36, 0.1, 0.14),
      common(swell(heads.child, 0.24), box([0, 1, 0], [0.09, 0.62, 2], 0.02)),
    ),
    colour: c2,
    triangles: 450,
  },
];
/**
 * Ring and loose ends are separate shapes, because only the ends may swing on Tail1. They start at
 * z = -1.05, close to the back of the ring. The feather entry builds on this as well.
 */
const band = (c: string): Shape[] => [
  { solid: ring(1.15, 0.34, 0.1, 0.2), colour: run(c, 0.15), triangles: 320 },
  {
    solid: join(
      0.04,
      lock([0.1, 0.3, -1.05, 0.12], [0.45, 0.1, -1.4, 0.12], [0.5, -0.5, -1.5, 0.05]),
      lock([-0.1, 0.3, -1.05, 0.12], [-0.1, 0, -1.45, 0.12], [-0.2, -0.7, -1.4, 0.05]),
    ),
    colour: run(c, 0.2),
    bones: ['Head', 'Tail1'],
    triangles: 240,
  },
];
/**
 * Same head units as the hair, so the heights here can be compared with the limits in underHat. A
 * hat that changes its size or height may need its entry there changed too.
 */
export const hats = {
  // Brim and cone are joined first and tilted as one piece. The ribbon repeats exactly the same
  // turn and move; change one without the other and it cuts through the cone. Its radius of 0.87
  // is a little more than the cone has at that height, about 0.74. The star is placed by hand on
  // the front.
  witch: (c, c2) => [
    {
      solid: move(
        turn(
          join(
            0.15,
            lathe(
              [
                [0, 0.55],
                [1.62, 0.42],
                [1.66, 0.52],
                [0.9, 0.72],
                [0, 0.8],
              ],
              0.03,
            ),
            limb([
              [0, 0.7, 0, 0.8],
              [0, 1.25, -0.05, 0.52],
              [0.1, 1.85, -0.2, 0.26],
              [0.5, 2.2, -0.3, 0.07],
            ]),
          ),
          [-12, 0, -5],
        ),
        [0, -0.04, -0.04],
      ),
      colour: run(c, 0.35),
      triangles: 900,
    },
    {
      solid: move(turn(ring(0.87, 0.82, 0.12, 0.2), [-12, 0, -5]), [0, -0.04, -0.04]),
      colour: c2,
      triangles: 260,
    },
    {
      solid: move(turn(plate(star(5, 0.26, 0.13), 0.05, 0.02), [-14, 0, 0]), [0, 0.95, 0.84]),
      colour: '#ffe066',
      triangles: 120,
      glow: 0.5,
    },
  ],
  // A large ball with a pointed tail, from which the face opening, the slightly swollen head and
  // everything below -0.95 are cut. The trim is the rim around the opening, held within 0.05 of
  // the same large ball. That ball's numbers therefore stand in both shapes and must agree; the
  // ball in underHat is 0.06 smaller on each axis.
  hood: (c, c2) => [
    {
      solid: cut(
        join(
          0.35,
          ball([0, 0.1, -0.08], [1.24, 1.12, 1.2]),
          limb([
            [0, 0.7, -0.4, 0.6],
            [0, 1.1, -0.9, 0.28],
            [0, 1.0, -1.35, 0.06],
          ]),
        ),
        join(0.1, ball([0, -0.12, 0.95], [0.86, 0.86, 0.9]), swell(heads.child, 0.05), below(-0.95)),
        0.05,
      ),
      colour: run(c, 0.3),
      triangles: 900,
    },
    {
      solid: common(
        cut(ball([0, -0.12, 0.72], [0.98, 0.98, 0.62]), ball([0, -0.12, 0.95], [0.86, 0.87, 1]), 0.03),
        swell(ball([0, 0.1, -0.08], [1.24, 1.12, 1.2]), 0.05),
      ),
      colour: c2,
      triangles: 500,
      voxel: 0.02,
    },
  ],
  helmet,
  // Four locks from front to back, rooted at the height of the helmet's comb. Each starts 0.25
  // further back than the one before, and its tip hangs 0.25 lower, from 1.45 down to 0.7, so the
  // plume falls in a bow.
  plume: (c, c2) => [
    ...helmet(c, c2),
    {
      solid: join(
        0.06,
        ...[0, 1, 2, 3].map((i) =>
          lock(
            [0, 1.05, 0.3 - i * 0.25, 0.16],
            [0, 1.6 - i * 0.06, -0.1 - i * 0.32, 0.2],
            [0, 1.45 - i * 0.25, -0.6 - i * 0.3, 0.04],
          ),
        ),
      ),
      colour: [tone(c2, 0.6), '#ff5a5f'],
      triangles: 500,
    },
  ],
  // Three feathers on each side, fanned out: their roots are 0.14 apart in height but their tips
  // 0.42, at 1.25, 0.83 and 0.41. The two colours reach only the helmet; the feathers keep their
  // own.
  wings: (c, c2) => [
    ...helmet(c, c2),
    {
      solid: both(
        join(
          0.03,
          ...[0, 1, 2].map((i) =>
            lock(
              [1.12, 0.42 - i * 0.14, 0, 0.13],
              [1.42, 0.75 - i * 0.26, -0.2, 0.14],
              [1.5 - i * 0.04, 1.25 - i * 0.42, -0.5, 0.03],
            ),
          ),
        ),
      ),
      colour: ['#dfe8ff', '#ffffff'],
      triangles: 600,
    },
  ],
  // The step of 1.047 radians is a sixth of a turn, so spikes and gems share the same six
  // directions, the first one straight ahead. The gems lie at 0.86, further out than the spikes at
  // 0.74, and so show on the outside of the ring.
  crown: (c, gem) => [
    {
      solid: join(
        0.02,
        ring(0.72, 0.86, 0.1, 0.2),
        ...Array.from({ length: 6 }, (_, i) =>
          move(
            limb([
              [0, 0.85, 0, 0.12],
              [0, 1.24, 0, 0.05],
            ]),
            [Math.sin(i * 1.047) * 0.74, 0, Math.cos(i * 1.047) * 0.72],
          ),
        ),
      ),
      colour: run(c, 0.25),
      triangles: 700,
      glow: 0.15,
    },
    {
      solid: join(
        0,
        ...Array.from({ length: 6 }, (_, i) =>
          ball([Math.sin(i * 1.047) * 0.86, 0.88, Math.cos(i * 1.047) * 0.84], 0.1),
        ),
      ),
      colour: gem,
      triangles: 240,
      glow: 0.3,
    },
  ],
  // The stone's z equals the radius of the ring, 1.17, so it sits on the band in the middle of the
  // brow. Change both together.
  circlet: (c, c2) => [
    { solid: ring(1.17, 0.3, 0.08, 0.12), colour: c, triangles: 320 },
    { solid: ball([0, 0.32, 1.17], [0.13, 0.17, 0.08]), colour: c2, triangles: 90, glow: 0.5 },
  ],
  band,
  // The outline starts at the origin, and scaling and turning leave that point alone, so the three
  // feathers spring from one spot at the band. They shrink to 1, 0.88 and 0.76 and tilt by 14, 38
  // and 62 degrees. The cast to Paint is needed because the array would otherwise be typed as a
  // plain list of strings.
  feather: (c, c2) => [
    ...band(c),
    ...[0, 1, 2].map((i) => ({
      solid: move(
        turn(
          size(
            plate(
              [
                [0, 0],
                [0.16, 0.35],
                [0.13, 0.8],
                [0, 1.05],
                [-0.13, 0.8],
                [-0.16, 0.35],
              ],
              0.03,
              0.03,
            ),
            1 - i * 0.12,
          ),
          [-18, 30, -14 - i * 24],
        ),
        [0.72, 0.35, -0.62],
      ),
      colour: [c2, '#ffffff'] as Paint,
      triangles: 110,
    })),
  ],
  // Seven leaves, about 51 degrees apart. The order matters: the inner turn tips a leaf from
  // upright to sloping, the move takes it away from the axis, and the outer turn carries it around
  // the head. Without the move in between, the leaves would bunch up at the axis.
  leaf: (c, c2) => [
    {
      solid: join(
        0.03,
        ...Array.from({ length: 7 }, (_, i) =>
          turn(
            move(
              turn(
                size(
                  plate(
                    [
                      [0, -0.1],
                      [0.3, 0.25],
                      [0.22, 0.62],
                      [0, 0.95],
                      [-0.22, 0.62],
                      [-0.3, 0.25],
                    ],
                    0.03,
                    0.03,
                  ),
                  0.75,
                ),
                [55, 0, 0],
              ),
              [0, 0.86, 0.18],
            ),
            [0, (i * 360) / 7, 0],
          ),
        ),
      ),
      colour: run(c, 0.35),
      triangles: 800,
    },
    {
      solid: join(
        0.03,
        limb([
          [0, 0.9, 0, 0.07],
          [0.05, 1.3, 0, 0.05],
        ]),
        ball([0.05, 1.38, 0], 0.14),
      ),
      colour: c2,
      triangles: 160,
    },
  ],
  // The cap is a flattened ball with its underside cut off at 0.42 and room made for the head. The
  // spots are balls clipped to the same cap swollen by 0.035, so they follow its curve and stand
  // out by just that much. Whoever reshapes the cap must change the ball in both places.
  mushroom: (c, c2) => [
    {
      solid: cut(
        ball([0, 0.5, -0.05], [1.5, 1.0, 1.45]),
        join(0.1, below(0.42), swell(heads.child, 0.02)),
        0.1,
      ),
      colour: run(c, 0.25),
      triangles: 600,
    },
    {
      solid: common(
        join(
          0,
          ...[
            [0, 1.4, 0.35, 0.3],
            [0.8, 1.1, 0.55, 0.24],
            [-0.85, 1.05, 0.5, 0.26],
            [1.05, 0.95, -0.4, 0.26],
            [-0.9, 1.1, -0.55, 0.28],
            [0.1, 1.3, -0.8, 0.28],
            [0, 0.85, 1.2, 0.2],
          ].map(([x, y, z, r]) => ball([x!, y!, z!], r!)),
        ),
        swell(ball([0, 0.5, -0.05], [1.5, 1.0, 1.45]), 0.035),
      ),
      colour: c2,
      triangles: 700,
    },
  ],
  // The profile runs from the peak down to the rim and back up on the inside to 1.02 at the axis,
  // which leaves the cone hollow beneath. The ring circles the slope at a height of 0.74, where
  // the cone's radius is about 1.03.
  bamboo: (c, c2) => [
    {
      solid: lathe(
        [
          [0, 1.32],
          [1.45, 0.5],
          [1.5, 0.44],
          [1.4, 0.42],
          [0, 1.02],
        ],
        0.03,
      ),
      colour: run(c, 0.3),
      triangles: 420,
    },
    { solid: ring(1.1, 0.74, 0.06, 0.1), colour: c2, triangles: 240 },
  ],
  // A nearly straight-sided cap with a button on top and a band near its lower edge. The glowing
  // slip hangs in front of the band, at z = 1.14 against a radius of 1.06, and reaches from the
  // cap down over the brow to about y = 0.06.
  charm: (c, c2) => [
    {
      solid: join(
        0.08,
        lathe(
          [
            [0, 0.62],
            [1.02, 0.5],
            [0.98, 1.05],
            [0, 1.15],
          ],
          0.05,
        ),
        ball([0, 1.22, 0], [0.16, 0.13, 0.16]),
      ),
      colour: run(c, 0.25),
      triangles: 420,
    },
    { solid: ring(1.06, 0.56, 0.14, 0.16), colour: c2, triangles: 280 },
    {
      solid: move(turn(box([0, 0, 0], [0.17, 0.3, 0.03], 0.02), [-14, 0, 4]), [0.02, 0.36, 1.14]),
      colour: '#ffe27a',
      triangles: 60,
      glow: 0.35,
    },
  ],
} satisfies Record<string, (c: string, c2: string) => Shape[]>;
/**
 * Also the key type of underHat, so a misspelt hat there does not compile. That table is partial:
 * a hat without an entry sets no limit for the hair.
 */
export type HatName = keyof typeof hats;

/**
 * The inverse of a solid has no end, yet a Solid needs a box. Nine units each way is far more than
 * hair or hats reach here.
 */
const everywhere = { lo: [-9, -9, -9], hi: [9, 9, 9] } as const;
/**
 * Flips the sign, so what was outside counts as inside: half a unit away from a ball gives -0.5.
 * The solid's own box cannot be kept, as it encloses just the part that is now empty. The limits
 * below use this to describe space beyond the skull. For a helmet that is the zone from 0.12 to
 * 0.36 around the head, which keeps hair under the shell at 0.14.
 */
const outside = (s: Solid): Solid => ({ ...everywhere, d: (x, y, z) => -s.d(x, y, z) });
/** Above a height the hair lies close to the skull. */
const flattened = (height: number) => common(above(height), outside(swell(heads.child, 0.09)), 0.2);
/** A helmet also presses the sides. */
const pressed = join(0, above(0.26), common(swell(heads.child, 0.36), outside(swell(heads.child, 0.12))));

/** What a hat leaves no room for. */
export const underHat: Partial<Record<HatName, Solid>> = {
  witch: flattened(0.45),
  helmet: pressed,
  plume: pressed,
  wings: pressed,
  mushroom: flattened(0.3),
  bamboo: flattened(0.35),
  charm: flattened(0.4),
  hood: outside(ball([0, 0.1, -0.08], [1.18, 1.06, 1.14])),
};
