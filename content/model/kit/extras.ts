/** Ears, horns, beards: what makes a head somebody. */

import { run } from '../paint';
import { ball, both, hoop, join, lathe, limb, move, size, turn } from '../solid';
import { lock, type Shape } from './shape';

/**
 * Coordinates are in the head's own units, with the face towards +z and the skull roughly 1 in
 * radius. Paired parts are modelled on the +x side and mirrored by both. In each lock the first
 * three numbers are a point and the fourth is the thickness there. Entries with one colour simply
 * leave out the second parameter.
 */
export const extras = {
  // The inner ear is a smaller cone, squashed to half its depth and given the same tilt as the
  // outer one. It is set 0.27 further forward, so the second colour shows at the front only.
  // Change both tilts together.
  cat: (c, c2) => [
    {
      solid: both(
        move(
          turn(
            lathe(
              [
                [0, -0.1],
                [0.36, -0.1],
                [0.05, 0.62],
                [0, 0.62],
              ],
              0.05,
            ),
            [-8, 0, -24],
          ),
          [0.62, 0.72, 0],
        ),
      ),
      colour: run(c, 0.2),
      triangles: 260,
    },
    {
      solid: both(
        move(
          turn(
            size(
              lathe(
                [
                  [0, 0],
                  [0.24, 0],
                  [0.02, 0.45],
                  [0, 0.45],
                ],
                0.02,
              ),
              [1, 1, 0.5],
            ),
            [-8, 0, -24],
          ),
          [0.62, 0.74, 0.27],
        ),
      ),
      colour: c2,
      triangles: 120,
    },
  ],
  /** Ears like torches: their dark tips can be told from far above. */
  fox: (c, c2) => [
    {
      solid: both(lock([0.58, 0.7, 0, 0.34], [0.78, 1.1, -0.04, 0.24], [0.82, 1.2, -0.05, 0.16])),
      colour: run(c, 0.2),
      triangles: 260,
    },
    {
      solid: both(lock([0.82, 1.16, -0.05, 0.25], [0.98, 1.6, -0.1, 0.03])),
      colour: c2,
      triangles: 160,
    },
  ],
  /** A comb of hair from the brow to the nape. */
  crest: (c) => [
    {
      solid: join(
        0.1,
        lock([0, 0.8, 0.6, 0.24], [0, 1.25, 0.78, 0.24], [0, 1.6, 0.62, 0.04]),
        lock([0, 0.9, 0.2, 0.3], [0, 1.5, 0.22, 0.3], [0, 1.98, -0.1, 0.04]),
        lock([0, 0.8, -0.25, 0.32], [0, 1.4, -0.45, 0.3], [0, 1.76, -0.95, 0.04]),
        lock([0, 0.5, -0.65, 0.32], [0, 0.95, -1.05, 0.28], [0, 1.1, -1.6, 0.04]),
        lock([0, 0.1, -0.85, 0.28], [0, 0.3, -1.25, 0.24], [0, 0.2, -1.75, 0.04]),
      ),
      colour: run(c, 0.35),
      triangles: 700,
    },
  ],
  // The inner ball reaches z = 0.22 and the outer one 0.18, so the second colour stands out by
  // 0.04 in front and stays hidden from behind.
  bear: (c, c2) => [
    { solid: both(ball([0.72, 0.8, 0], [0.32, 0.32, 0.18])), colour: run(c, 0.2), triangles: 260 },
    { solid: both(ball([0.72, 0.8, 0.12], [0.19, 0.19, 0.1])), colour: c2, triangles: 120 },
  ],
  // The ears lean outwards, and their tips bend back to z = -0.25. The lining runs in front of
  // them: halfway up it reaches 0.18 + 0.14 = 0.32, where the ear itself reaches 0.22. It ends at
  // 1.85, below the tip at 2.05, so a rim of the main colour remains.
  rabbit: (c, c2) => [
    {
      solid: both(lock([0.35, 0.8, 0, 0.2], [0.45, 1.4, -0.05, 0.27], [0.6, 2.05, -0.25, 0.12])),
      colour: run(c, 0.2),
      triangles: 360,
    },
    {
      solid: both(lock([0.36, 0.95, 0.16, 0.08], [0.45, 1.4, 0.18, 0.14], [0.58, 1.85, 0, 0.05])),
      colour: c2,
      triangles: 160,
    },
  ],
  // The root at x = 0.9 is 0.2 thick and sinks into the side of the head, so no gap shows. From
  // there the ear narrows to 0.03 while it runs outwards, up and back.
  elf: (c) => [
    {
      solid: both(lock([0.9, -0.12, 0.05, 0.2], [1.2, 0, -0.05, 0.16], [1.55, 0.28, -0.2, 0.03])),
      colour: run(c, 0.1),
      triangles: 260,
    },
  ],
  // The middle point lies further out (0.88) than root and tip (0.5 and 0.78), and this is what
  // makes the horns curve in again at the top.
  horns: (c) => [
    {
      solid: both(lock([0.5, 0.75, 0.1, 0.22], [0.88, 1.15, 0.1, 0.17], [0.78, 1.6, 0.2, 0.03])),
      colour: run(c, 0.4),
      triangles: 360,
    },
  ],
  // Sideways first, then up: the first stretch gains 0.6 in x and 0.15 in y, the second 0.22 in x
  // and 0.55 in y. The tips also come forward to z = 0.25.
  bull: (c) => [
    {
      solid: both(lock([0.8, 0.45, 0, 0.26], [1.4, 0.6, 0.05, 0.22], [1.62, 1.15, 0.25, 0.03])),
      colour: run(c, 0.4),
      triangles: 360,
    },
  ],
  // The first lock is the main beam and the other two are its branches. Each branch must start on
  // the beam: at y = 1.15 the beam passes x = 0.7, close to the first branch's 0.72. Move the beam
  // alone and the branches hang in the air. The antler is joined before mirroring, so both sides
  // match.
  antlers: (c) => [
    {
      solid: both(
        join(
          0.05,
          lock([0.45, 0.75, 0, 0.14], [0.8, 1.3, -0.1, 0.12], [0.75, 1.9, 0, 0.04]),
          lock([0.72, 1.15, -0.05, 0.1], [1.15, 1.35, 0, 0.08], [1.3, 1.7, 0.1, 0.03]),
          lock([0.8, 1.5, -0.08, 0.08], [1.05, 1.75, 0, 0.03]),
        ),
      ),
      colour: run(c, 0.3),
      triangles: 700,
    },
  ],
  // Four spikes from brow to nape. The square of i makes the roots drop faster the further back
  // they are, as the round skull does: 0.8, 0.71, 0.44 and -0.01. The tips drop faster still, from
  // 1.35 to 0.09, and lean further back each time. The blend of 0.06 softens the places where the
  // spikes meet.
  fin: (c) => [
    {
      solid: join(
        0.06,
        ...[0, 1, 2, 3].map((i) =>
          lock([0, 0.8 - i * i * 0.09, 0.3 - i * 0.42, 0.22], [0, 1.35 - i * i * 0.14, 0 - i * 0.48, 0.04]),
        ),
      ),
      colour: run(c, 0.35),
      triangles: 500,
    },
  ],
  /** Grows on the flat top of a stone head, and hangs over its brow. */
  moss: (c) => [
    {
      solid: join(
        0.12,
        ball([0, 0.86, 0], [0.72, 0.16, 0.68]),
        ball([0.45, 0.74, 0.6], [0.34, 0.2, 0.24]),
        ball([-0.2, 0.78, 0.66], [0.26, 0.16, 0.2]),
        ball([-0.7, 0.7, -0.2], [0.24, 0.26, 0.4]),
      ),
      colour: ['#3f8f4a', c],
      triangles: 360,
    },
  ],
  // The first lock is the stalk, thick at the root and bent to one side. The second is a thin
  // tendril that starts inside the stalk, climbs to 1.2 and droops to 0.9. Since nothing is
  // mirrored, the result is lopsided.
  stem: (c) => [
    {
      solid: join(
        0.06,
        lock([0, 0.78, 0, 0.26], [0.03, 1.1, 0, 0.15], [0.25, 1.4, 0.1, 0.11]),
        lock([0.1, 0.95, 0.1, 0.06], [0.6, 1.2, 0.3, 0.06], [0.75, 0.9, 0.5, 0.03]),
      ),
      colour: run(c, 0.3),
      triangles: 400,
    },
  ],
  // The tusks run forwards out of the mouth almost level, from -0.62 to -0.6, and then turn up to
  // -0.4. They are at most 0.09 thick and end at 0.02, so they are given a small voxel of their
  // own.
  tusks: (c) => [
    {
      solid: both(lock([0.3, -0.62, 0.84, 0.09], [0.42, -0.6, 1.0, 0.085], [0.5, -0.4, 1.08, 0.02])),
      colour: run(c, 0.15),
      triangles: 200,
      voxel: 0.02,
    },
  ],
  // The mirrored locks come down the cheeks and end at x = 0.3 and -0.3 beside the chin. With
  // thicknesses of 0.2 and 0.28 they overlap the middle lock, so the blend closes the beard below
  // the mouth. The middle lock alone makes the long point down to -1.6.
  beard: (c) => [
    {
      solid: join(
        0.08,
        both(lock([0.85, -0.1, 0.35, 0.2], [0.7, -0.55, 0.75, 0.25], [0.3, -0.85, 0.95, 0.2])),
        lock([0, -0.72, 0.9, 0.28], [0, -1.15, 0.95, 0.24], [0, -1.6, 0.9, 0.04]),
      ),
      colour: run(c, 0.25),
      triangles: 600,
    },
  ],
  // The nose is centred just outside the upper front of the snout and reaches z = 1.37, where the
  // snout ends at 1.29. It is therefore half sunk in and cannot come loose. Move both balls
  // together.
  snout: (c, c2) => [
    { solid: ball([0, -0.38, 0.95], [0.4, 0.28, 0.34]), colour: c, triangles: 200 },
    { solid: ball([0, -0.24, 1.27], [0.14, 0.1, 0.1]), colour: c2, triangles: 90 },
  ],
  /** A cow's: broad, with a golden ring through the nose. */
  muzzle: (c, c2) => [
    {
      solid: join(0.12, ball([0, -0.62, 0.92], [0.66, 0.3, 0.4]), ball([0, -0.48, 0.96], [0.5, 0.24, 0.34])),
      colour: run(c, 0.2),
      triangles: 260,
      warm: true,
    },
    {
      solid: both(ball([0.24, -0.5, 1.28], [0.11, 0.085, 0.07])),
      colour: c2,
      triangles: 120,
      voxel: 0.03,
    },
    {
      solid: move(turn(hoop([0.15, 0.24], [-0.045, 0.045], 0.03), [76, 0, 0]), [0, -0.76, 1.32]),
      colour: ['#f0a82a', '#ffe27a'],
      triangles: 260,
      voxel: 0.03,
    },
  ],
  /** Always open: somebody has to tell the bad news. */
  beak: (c, c2) => [
    {
      solid: size(
        lock([0, -0.3, 0.8, 0.32], [0, -0.28, 1.25, 0.23], [0, -0.42, 1.66, 0.12], [0, -0.64, 1.78, 0.02]),
        [0.86, 1, 1],
      ),
      colour: run(c, 0.25),
      triangles: 260,
    },
    {
      solid: size(lock([0, -0.64, 0.74, 0.2], [0, -0.78, 1.14, 0.15], [0, -0.84, 1.4, 0.03]), [0.9, 1, 1]),
      colour: run(c, 0.35),
      triangles: 180,
    },
    { solid: ball([0, -0.58, 0.96], [0.18, 0.1, 0.3]), colour: c2, triangles: 80 },
  ],
  /** Winter fur around the cheeks. */
  ruff: (c, c2) => [
    {
      solid: both(
        join(
          0.08,
          lock([0.72, -0.1, 0.2, 0.3], [1.1, -0.02, 0.1, 0.22], [1.5, 0.14, -0.1, 0.02]),
          lock([0.7, -0.4, 0.3, 0.3], [1.08, -0.46, 0.2, 0.22], [1.48, -0.5, 0, 0.02]),
          lock([0.5, -0.62, 0.4, 0.3], [0.8, -0.86, 0.35, 0.22], [1.05, -1.14, 0.2, 0.02]),
          lock([0.14, -0.7, 0.5, 0.3], [0.3, -1.04, 0.5, 0.22], [0.36, -1.4, 0.4, 0.02]),
        ),
      ),
      colour: [c2, c],
      triangles: 700,
    },
  ],
  /** Feathers that stand up when he is right again. */
  tuft: (c, c2) => [
    {
      solid: join(
        0.04,
        lock([0, 0.8, 0.2, 0.2], [0, 1.35, 0.15, 0.2], [0, 1.85, -0.25, 0.02]),
        both(lock([0.2, 0.78, 0.1, 0.18], [0.4, 1.2, 0, 0.17], [0.62, 1.55, -0.4, 0.02])),
        both(lock([0.35, 0.66, -0.2, 0.18], [0.65, 0.95, -0.4, 0.16], [0.95, 1.12, -0.85, 0.02])),
      ),
      colour: [c, c2],
      triangles: 520,
    },
  ],
  /** The frame of a paper lantern, open in front for the face, with a flame above. */
  frame: (c, c2) => [
    {
      solid: join(
        0,
        ...[65, 102, 140, 180, 220, 258, 295].map((angle) =>
          turn(
            limb(
              [
                [0, 0.9, 0.62, 0.07],
                [0, 0.45, 1, 0.08],
                [0, 0, 1.1, 0.08],
                [0, -0.45, 1, 0.08],
                [0, -0.9, 0.62, 0.07],
              ],
              3,
            ),
            [0, angle, 0],
          ),
        ),
        hoop([0.3, 0.7], [0.84, 1.04], 0.05),
        hoop([0.3, 0.68], [-1.02, -0.86], 0.05),
      ),
      colour: run(c, 0.3),
      triangles: 1100,
      voxel: 0.035,
      glow: 0.15,
    },
    {
      solid: lock([0, 0.9, 0, 0.36], [0, 1.3, 0.04, 0.34], [0.08, 1.75, -0.06, 0.14], [0.02, 2.05, 0, 0.02]),
      colour: [c2, '#ffe27a'],
      triangles: 240,
      glow: 1,
    },
    {
      solid: both(
        join(
          0.03,
          ball([1.12, -0.15, -0.1], 0.12),
          lock([1.14, -0.25, -0.1, 0.1], [1.2, -0.75, -0.12, 0.16], [1.2, -1.1, -0.12, 0.13]),
        ),
      ),
      colour: ['#d8302a', c],
      triangles: 300,
    },
  ],
  // A hoop lies flat around the upright axis, so the 90 degrees stand it up in front of the eye
  // and the 12 degrees turn it a little sideways with the curve of the face. Centred at 0.4 with a
  // radius of 0.3, it stays about 0.1 clear of the middle, so the mirrored rings do not touch.
  glasses: (c) => [
    {
      solid: both(move(turn(hoop([0.24, 0.3], [-0.03, 0.03], 0.015), [90, 12, 0]), [0.4, -0.12, 0.98])),
      colour: c,
      triangles: 400,
      voxel: 0.02,
    },
  ],
} satisfies Record<string, (c: string, c2: string) => Shape[]>;
/**
 * Follows the keys of the table, so renaming an entry shows up as a type error wherever the old
 * name is still used with this type.
 */
export type ExtraName = keyof typeof extras;
