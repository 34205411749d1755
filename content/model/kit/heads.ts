/** Heads of radius 1 around the origin, looking along +z. */
import { ball, both, box, join, lathe, limb, type Solid } from '../solid';

/**
 * `satisfies` checks that each entry is a Solid without widening the keys, so a new entry here
 * becomes a valid `HeadName` by itself.
 */
export const heads = {
  child: join(0.5, ball([0, 0.06, 0], [1, 0.92, 0.94]), both(ball([0.42, -0.36, 0.22], [0.52, 0.42, 0.52]))),
  round: ball([0, 0, 0], [1.05, 0.95, 0.98]),
  square: join(
    0.3,
    box([0, 0.1, 0], [0.92, 0.78, 0.85], 0.45),
    box([0, -0.45, 0.12], [0.82, 0.42, 0.8], 0.3),
  ),
  pumpkin: {
    ...ball([0, 0, 0], [1.15, 0.9, 1.1]),
    d(x: number, y: number, z: number) {
      const a = Math.atan2(x, z);
      // Eight ribs: `r` runs from 0.95 in a crease to 1.02 at the crest, with a crease facing +z,
      // where `a` is 0. The widest crest reaches 1.1 * 1.02 = 1.122, inside the 1.15 of the ball
      // whose bounds are spread above.
      const r = 1 + 0.07 * Math.abs(Math.sin(a * 4)) ** 0.7 - 0.05;
      // Dividing x and z by `r` bends distances, so the result is scaled down; its sign, and with
      // it the surface, stays put.
      return ball([0, 0, 0], [1.1, 0.88, 1.05]).d(x / r, y, z / r) * 0.8;
    },
  } satisfies Solid,
  skull: join(0.2, ball([0, 0.14, 0], [1, 0.86, 0.96]), box([0, -0.55, 0.22], [0.52, 0.32, 0.5], 0.18)),
  pear: join(0.6, ball([0, 0.3, 0], [0.75, 0.6, 0.72]), ball([0, -0.3, 0.08], [1.1, 0.62, 0.95])),
  drop: join(
    0.5,
    ball([0, -0.05, 0], [1.02, 0.9, 0.95]),
    limb([
      [0, 0.5, 0, 0.5],
      [0, 1.2, -0.1, 0.2],
      [0.15, 1.6, -0.35, 0.05],
    ]),
  ),
  /** Broad, with goggle eyes on top of the face. */
  frog: join(
    0.1,
    ball([0, -0.32, 0], [1.18, 0.6, 1]),
    ball([0, 0.05, -0.3], [0.9, 0.8, 0.7]),
    both(ball([0.42, 0.06, 0.48], [0.38, 0.5, 0.42])),
  ),
  lantern: lathe(
    [
      [0, 0.9],
      [0.6, 0.9],
      [0.98, 0.45],
      [1.08, 0],
      [0.98, -0.45],
      [0.6, -0.9],
      [0, -0.9],
    ],
    0.06,
  ),
} satisfies Record<string, Solid>;
export type HeadName = keyof typeof heads;
