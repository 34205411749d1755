/** Hair for the child's head. */

import { run } from '../paint';
import { ball, below, both, cut, join, limb, type Solid, size, swell } from '../solid';
import { heads } from './heads';
import { lock, type Shape } from './shape';

/** The scalp, open where the face is. */
const scalp = (drop = 0, open = 0.78): Solid =>
  cut(
    swell(size(heads.child, [1, 1, 1.02]), 0.07),
    join(0.1, ball([0, -0.34, 1], [open, 0.78, 0.85]), {
      ...below(0),
      // Only the distance is replaced; the box still comes from below(0). The cut removes what
      // lies under a sloping plane: with drop 0 that is below -0.8 at the nape (z = -1) but below
      // 0.2 at the front (z = 1). A drop of 0.5 lowers the plane by as much. The factor 0.9 is
      // close to 1 / sqrt(1.25), which makes up for the slope and gives nearly true distances.
      d: (_x, y, z) => (y + 0.3 + drop - 0.5 * z) * 0.9,
    }),
    0.06,
  );
/**
 * Five locks fan out from almost one root on the crown, and their tips end over the brow. The
 * solid is built once and shared by several styles, so a change here shows in each of them.
 */
const fringe = join(
  0.1,
  lock([0.05, 0.95, 0.1, 0.26], [0.42, 0.72, 0.72, 0.24], [0.5, 0.2, 0.98, 0.04]),
  lock([0, 0.95, 0.1, 0.26], [0.06, 0.8, 0.82, 0.23], [0.16, 0.3, 1.1, 0.04]),
  lock([-0.1, 0.95, 0.1, 0.26], [-0.34, 0.74, 0.76, 0.22], [-0.3, 0.26, 1.06, 0.04]),
  lock([-0.2, 0.9, 0.1, 0.26], [-0.7, 0.52, 0.52, 0.2], [-0.74, 0.08, 0.74, 0.04]),
  lock([0.3, 0.88, 0.1, 0.26], [0.76, 0.5, 0.45, 0.2], [0.84, 0.04, 0.66, 0.04]),
);
/**
 * One lock falls in front of the ear and one behind it. Both start at y = 0.4 on the scalp, so the
 * blend ties them in.
 */
const sides = both(
  join(
    0.08,
    lock([0.8, 0.4, 0.15, 0.24], [0.99, -0.05, 0.3, 0.19], [0.9, -0.62, 0.42, 0.04]),
    lock([0.85, 0.4, -0.2, 0.24], [1.06, -0.1, -0.12, 0.2], [1.06, -0.66, -0.05, 0.04]),
  ),
);
/**
 * Four locks down the back of the head that spread as they fall: the one for 0.6 passes x = 0.54,
 * 0.66 and 0.78. The drop is the height of the tips, and a deeper one also pushes them slightly
 * further back.
 */
const back = (drop: number, wide = 0.3) =>
  join(
    0.08,
    ...[-0.6, -0.2, 0.2, 0.6].map((x) =>
      lock(
        [x * 0.9, 0.4, -0.72, wide],
        [x * 1.1, -0.2, -0.92, wide * 0.95],
        [x * 1.3, drop, -0.86 - Math.abs(drop) * 0.1, 0.06],
      ),
    ),
  );
/** Locks swept up and back: battles are seen from above, so the crown must read as hair too. */
const spikes = join(
  0.07,
  lock([0, 0.78, 0.45, 0.32], [0.05, 1.2, -0.1, 0.28], [0.1, 1.62, -0.62, 0.02]),
  both(
    join(
      0.07,
      lock([0.38, 0.72, 0.4, 0.3], [0.66, 1.06, -0.12, 0.26], [0.86, 1.42, -0.62, 0.02]),
      lock([0.75, 0.4, 0.2, 0.28], [1.05, 0.62, -0.28, 0.24], [1.36, 0.86, -0.72, 0.02]),
      lock([0.4, 0.6, -0.4, 0.34], [0.6, 0.72, -0.95, 0.26], [0.72, 0.9, -1.5, 0.02]),
      lock([0.7, 0.05, -0.5, 0.3], [1.0, 0.08, -0.85, 0.22], [1.28, 0.14, -1.25, 0.02]),
    ),
  ),
  lock([0, 0.45, -0.7, 0.34], [0, 0.36, -1.15, 0.26], [0, 0.3, -1.66, 0.02]),
  both(lock([0.35, -0.15, -0.75, 0.28], [0.48, -0.35, -1.05, 0.2], [0.6, -0.6, -1.35, 0.02])),
);

/**
 * The second colour is optional. Styles with a tie or glowing tips give it a default, which
 * applies only when the argument is undefined.
 */
export const hair = {
  // Scalp and locks are joined into one solid, so no seam shows between them. The many spikes need
  // more triangles than the short style.
  spiky: (c) => [{ solid: join(0.1, scalp(), fringe, sides, spikes), colour: run(c, 0.3), triangles: 1900 }],
  short: (c) => [
    { solid: join(0.1, scalp(), fringe, sides, back(-0.7)), colour: run(c, 0.3), triangles: 1200 },
  ],
  // The lowered scalp covers the nape. In place of the shared side locks, one thick lock swings
  // out to 1.05 and back in to 0.86, which gives the rounded outline.
  bob: (c) => [
    {
      solid: join(
        0.1,
        scalp(0.5),
        fringe,
        both(lock([0.8, 0.5, 0, 0.34], [1.05, -0.1, 0.12, 0.32], [0.86, -0.78, 0.3, 0.12])),
        back(-0.95, 0.36),
      ),
      colour: run(c, 0.3),
      triangles: 1200,
    },
  ],
  // Two shapes, because a bone list holds for a whole shape: the cap gets none, while the mane may
  // swing on the tail bones. The mane's x values are slightly uneven, so its locks do not mirror
  // each other.
  long: (c) => [
    { solid: join(0.1, scalp(), fringe, sides), colour: run(c, 0.25), triangles: 1000 },
    {
      solid: join(
        0.1,
        ...[-0.62, -0.2, 0.25, 0.65].map((x) =>
          lock(
            [x * 0.7, 0.5, -0.7, 0.36],
            [x, -0.4, -1, 0.34],
            [x * 1.1, -1.3, -1.02, 0.24],
            [x * 1.2, -1.9, -1.15, 0.05],
          ),
        ),
      ),
      colour: run(c, 0.3),
      bones: ['Head', 'Tail1', 'Tail2'],
      triangles: 700,
    },
  ],
  // The ball is the tie. It hides the place where the tail leaves the scalp, so move it together
  // with the roots of the two tail locks.
  ponytail: (c, c2 = '#ffcf4a') => [
    { solid: join(0.1, scalp(), fringe, sides), colour: run(c, 0.25), triangles: 1000 },
    { solid: ball([0, 0.62, -0.98], [0.2, 0.2, 0.16]), colour: c2, triangles: 100 },
    {
      solid: join(
        0.06,
        lock([0, 0.7, -1.1, 0.16], [0, 0.62, -1.6, 0.32], [0.1, -0.2, -1.85, 0.32], [0.05, -1.1, -1.6, 0.04]),
        lock([0, 0.6, -1.3, 0.2], [-0.2, 0.1, -1.7, 0.25], [-0.2, -0.7, -1.75, 0.04]),
      ),
      colour: run(c, 0.3),
      bones: ['Head', 'Tail1', 'Tail2'],
      triangles: 500,
    },
  ],
  // Tie and bunch are modelled on one side and mirrored. The bunch starts inside the tie, at 1.02
  // against a centre of 0.95 and a radius of 0.17.
  twin: (c, c2 = '#ff6f91') => [
    { solid: join(0.1, scalp(), fringe, sides), colour: run(c, 0.25), triangles: 1000 },
    { solid: both(ball([0.95, 0.55, -0.3], 0.17)), colour: c2, triangles: 160 },
    {
      solid: both(
        join(
          0.06,
          lock(
            [1.02, 0.6, -0.35, 0.14],
            [1.5, 0.5, -0.45, 0.32],
            [1.6, -0.35, -0.35, 0.3],
            [1.3, -1.05, -0.2, 0.04],
          ),
        ),
      ),
      colour: run(c, 0.3),
      triangles: 700,
    },
  ],
  // There are two buns, one on each side of the crown, as both mirrors the ball.
  bun: (c) => [
    { solid: join(0.1, scalp(), fringe, sides, back(-0.6)), colour: run(c, 0.25), triangles: 1000 },
    { solid: both(ball([0.62, 0.95, -0.15], [0.38, 0.36, 0.36])), colour: run(c, 0.3), triangles: 320 },
  ],
  // Each triple is roughly the tip of a flame, and the lock is worked out from it. For [0.5, 1.6,
  // -0.3] the root is [0.25, 0.5, -0.12], the middle [0.575, 1.15, -0.3] and the tip [0.545, 1.6,
  // -0.3]. The constant 0.12 blows the tips towards +x.
  flame: (c, c2 = '#ffd23f') => [
    {
      solid: join(
        0.08,
        scalp(),
        ...[
          [0, 2.05, -0.2],
          [0.5, 1.6, -0.3],
          [-0.5, 1.65, -0.3],
          [0.85, 1.1, -0.4],
          [-0.85, 1.15, -0.4],
          [0.25, 1.35, 0.35],
          [-0.3, 1.3, 0.35],
          [0, 1.3, -0.9],
        ].map(([x, y, z]) =>
          lock(
            [x! * 0.5, 0.5, z! * 0.4, 0.42],
            [x! * 1.15, y! * 0.72, z!, 0.3],
            [x! * 0.85 + 0.12, y!, z!, 0.02],
          ),
        ),
      ),
      colour: [c, c2],
      triangles: 1300,
      glow: 0.35,
    },
  ],
  // The three locks share a root at y = 1.1, inside the tie that ends at 1.15, so the tuft seems
  // to burst out of it.
  topknot: (c, c2 = '#e8423f') => [
    { solid: join(0.1, scalp(), fringe, sides), colour: run(c, 0.25), triangles: 1000 },
    {
      solid: limb([
        [0, 0.9, -0.25, 0.17],
        [0, 1.15, -0.35, 0.15],
      ]),
      colour: c2,
      triangles: 120,
    },
    {
      solid: join(
        0.05,
        lock([0, 1.1, -0.35, 0.16], [0, 1.5, -0.5, 0.26], [0.1, 1.35, -1.0, 0.03]),
        lock([0, 1.1, -0.35, 0.16], [0.2, 1.55, -0.35, 0.18], [0.5, 1.5, -0.6, 0.03]),
        lock([0, 1.1, -0.35, 0.16], [-0.2, 1.55, -0.35, 0.18], [-0.45, 1.5, -0.7, 0.03]),
      ),
      colour: run(c, 0.3),
      triangles: 400,
    },
  ],
} satisfies Record<string, (c: string, c2?: string) => Shape[]>;
export type HairName = keyof typeof hair;
