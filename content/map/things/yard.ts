/** All that stands in a haunted village: lamps, graves and what people left behind stand here. */

import { run, tone } from '../../model/paint';
import { ball, both, box, hoop, join, lathe, limb, move, plate, turn } from '../../model/solid';
import { buildings } from './buildings';
import { plants } from './plants';
import { beam, lantern, leaves, piece, red, stone, stoneRun, type Thing, wood } from './thing';

/**
 * Light and glowing piece are placed separately and have to be moved together: the post repeats
 * [0.55, 1.75, 0] for its `lamp` and its `lantern`, and the stone lamp puts its light at 1.12 in a
 * box centred at 1.1. `lantern` returns an array of pieces, hence the spread. The post blocks only
 * a radius of 0.25 around its pole, while the lantern starts at x = 0.55 - 0.26 = 0.29, so it
 * hangs over ground that stays open.
 */
const lamps = {
  post: {
    block: 0.25,
    lamp: { at: [0.55, 1.75, 0], colour: '#ff9a4a', size: 2.6 },
    pieces: [
      piece(
        join(
          0.02,
          beam([0, 0, 0], [0, 2.5, 0], 0.1, 0.08),
          beam([-0.1, 2.4, 0], [0.7, 2.5, 0], 0.06),
          beam([0, 2, 0], [0.35, 2.42, 0], 0.045),
        ),
        run(wood, 0.3),
        110,
        0.05,
      ),
      ...lantern([0.55, 1.75, 0]),
    ],
  },
  stoneLamp: {
    block: 0.4,
    lamp: { at: [0, 1.12, 0], colour: '#7af0ff', size: 2.2 },
    pieces: [
      piece(
        join(
          0.03,
          lathe(
            [
              [0, 0],
              [0.42, 0],
              [0.4, 0.14],
              [0.17, 0.24],
              [0.14, 0.7],
              [0.3, 0.8],
              [0.34, 0.9],
              [0, 0.9],
            ],
            0.02,
          ),
          both(box([0.24, 1.1, 0.24], [0.05, 0.22, 0.05], 0.02)),
          both(box([0.24, 1.1, -0.24], [0.05, 0.22, 0.05], 0.02)),
        ),
        stoneRun,
        260,
        0.055,
      ),
      piece(box([0, 1.1, 0], [0.2, 0.2, 0.2], 0.05), ['#4fe0ff', '#d0fbff'], 30, 0.05, 0.9),
      piece(
        join(
          0.02,
          lathe(
            [
              [0, 1.32],
              [0.5, 1.3],
              [0.44, 1.4],
              [0.14, 1.62],
              [0, 1.64],
            ],
            0.03,
          ),
          ball([0, 1.72, 0], 0.1),
        ),
        stoneRun,
        150,
        0.05,
      ),
    ],
  },
  bonfire: {
    block: 0.9,
    lamp: { at: [0, 0.5, 0], colour: '#ff8a3a', size: 4.2, fire: true },
    pieces: [
      piece(
        join(
          0,
          ...Array.from({ length: 8 }, (_, i) => {
            // Eight stones stand an eighth of a turn, 45 degrees, apart. As `i` ends at 7, no
            // stone lands on the first one again after a full turn. For `i` = 2 the angle is 2 / 8
            // * 2π = π / 2.
            const angle = (i / 8) * Math.PI * 2;
            // With that angle the stone sits at [0, 0.06, 0.8], straight in front. Neighbours are
            // about 0.61 apart and 0.4 thick, which leaves a gap of about 0.2 between them; a
            // larger radius than 0.3 would make them overlap. The low centre sinks each stone 0.14
            // into the ground and leaves 0.26 showing.
            return ball([Math.cos(angle) * 0.8, 0.06, Math.sin(angle) * 0.8], 0.2);
          }),
        ),
        stoneRun,
        190,
        0.06,
      ),
      piece(
        join(
          0,
          ...[0, 60, 120].map((angle) =>
            turn(beam([-0.55, 0.08, 0], [0.45, 0.4, 0], 0.1), [0, angle + 10, 0]),
          ),
        ),
        ['#4a2a30', '#ff7a2a'],
        110,
        0.05,
        0.3,
      ),
    ],
  },
} satisfies Record<string, Thing>;

/**
 * Nothing here has a `lamp`: the sign on the grave and the eyes of the guardian shine by the glow
 * of their own pieces, 0.3 and 1, and stay separate pieces for that reason. Both sit on the +z
 * side, the front of every thing. The outline of the gravestone is drawn from height 0 and then
 * lifted by 0.2, a little below the top of its base at 0.25, so no slit shows between them. The
 * two bars of the cross are joined before they are tilted, which keeps them square to each other.
 */
const graves = {
  grave: {
    block: [0.5, 0.35],
    pieces: [
      piece(box([0, 0.12, 0.05], [0.56, 0.13, 0.34], 0.05), run(stone, 0.2), 36, 0.06),
      piece(
        move(
          plate(
            [
              [-0.4, 0],
              [0.4, 0],
              [0.4, 0.72],
              [0.3, 0.98],
              [0, 1.12],
              [-0.3, 0.98],
              [-0.4, 0.72],
            ],
            0.1,
            0.04,
          ),
          [0, 0.2, 0],
        ),
        [tone(stone, 0.85), tone(stone, 1.3)],
        110,
        0.06,
      ),
      piece(box([0, 0.85, 0.15], [0.12, 0.26, 0.015], 0.01), '#ffe27a', 20, 0.03, 0.3),
    ],
  },
  cross: {
    block: [0.4, 0.3],
    pieces: [
      piece(ball([0, -0.05, 0.1], [0.62, 0.24, 0.45]), run('#6a5a8a', 0.3), 60, 0.07),
      piece(
        turn(
          join(0.01, box([0, 0.6, 0], [0.1, 0.65, 0.07], 0.03), box([0, 0.8, 0], [0.38, 0.1, 0.06], 0.03)),
          [0, 0, -7],
        ),
        run(wood, 0.35),
        70,
        0.05,
      ),
    ],
  },
  /** A stone fox with burning eyes that watches over the dead. */
  guardian: {
    block: 0.6,
    pieces: [
      piece(box([0, 0.25, 0], [0.5, 0.27, 0.5], 0.06), run(stone, 0.2), 36, 0.08),
      piece(
        join(
          0.1,
          ball([0, 0.9, -0.08], [0.3, 0.42, 0.34]),
          ball([0, 1.42, 0.12], [0.3, 0.26, 0.27]),
          beam([0, 1.36, 0.3], [0, 1.33, 0.46], 0.11, 0.07),
          both(beam([0.17, 1.6, 0.1], [0.27, 1.92, 0.05], 0.11, 0.03)),
          both(beam([0.17, 0.85, 0.2], [0.17, 0.5, 0.3], 0.1)),
          limb([
            [0, 0.65, -0.3, 0.12],
            [0.3, 0.85, -0.5, 0.15],
            [0.35, 1.3, -0.45, 0.05],
          ]),
        ),
        [tone(stone, 0.75), tone(stone, 1.3)],
        420,
        0.055,
      ),
      piece(both(ball([0.12, 1.46, 0.35], [0.055, 0.04, 0.04])), '#ffb84a', 30, 0.025, 1),
    ],
  },
} satisfies Record<string, Thing>;

/**
 * Several parts depend on each other's numbers. The wheels of the cart are rings around the y
 * axis, turned by 90 degrees to stand up and only then moved; their centre is at 0.45, equal to
 * their outer radius, so they just touch the ground. Its bed and both sides need the same 8
 * degrees of tilt to stay together. The lid of the jar begins at 0.76, below the rim at 0.8, to
 * leave no slit. The boards of the fence get their uneven look from `i` alone: tilts of -1, 0, 1,
 * -1 and 0 degrees, the same on each build.
 */
const clutter = {
  jar: {
    block: 0.35,
    pieces: [
      piece(
        lathe(
          [
            [0, 0],
            [0.22, 0],
            [0.36, 0.25],
            [0.36, 0.5],
            [0.2, 0.72],
            [0.24, 0.8],
            [0, 0.8],
          ],
          0.02,
        ),
        run('#3f8f9f', 0.4),
        130,
        0.05,
      ),
      piece(
        lathe(
          [
            [0, 0.76],
            [0.22, 0.76],
            [0.26, 0.84],
            [0, 0.92],
          ],
          0.02,
        ),
        red,
        50,
        0.04,
      ),
    ],
  },
  rock: {
    block: 0.55,
    pieces: [
      piece(
        join(
          0.1,
          ball([0, 0.15, 0], [0.6, 0.42, 0.5]),
          ball([0.45, 0.05, 0.25], [0.34, 0.26, 0.3]),
          ball([-0.15, 0.4, -0.1], [0.35, 0.32, 0.33]),
        ),
        [tone(stone, 0.7), tone(stone, 1.2)],
        90,
        0.09,
      ),
    ],
  },
  fence: {
    block: [1, 0.15],
    pieces: [
      piece(
        join(
          0,
          ...[-0.8, -0.4, 0, 0.4, 0.8].map((x, i) =>
            turn(box([x, 0.45, 0], [0.08, 0.48 + (i % 2) * 0.05, 0.05], 0.02), [0, 0, (i % 3) - 1]),
          ),
          box([0, 0.3, 0.04], [1, 0.06, 0.04], 0.015),
          box([0, 0.65, 0.04], [1, 0.06, 0.04], 0.015),
        ),
        run(wood, 0.35),
        190,
        0.05,
      ),
    ],
  },
  cart: {
    block: [1, 0.6],
    pieces: [
      piece(
        join(
          0,
          turn(box([0, 0.62, 0], [0.85, 0.08, 0.5], 0.03), [0, 0, 8]),
          turn(box([0, 0.78, 0.5], [0.85, 0.16, 0.05], 0.02), [0, 0, 8]),
          turn(box([0, 0.78, -0.5], [0.85, 0.16, 0.05], 0.02), [0, 0, 8]),
          both(beam([0.8, 0.75, 0.35], [1.5, 0.95, 0.35], 0.05)),
        ),
        run(wood, 0.35),
        180,
        0.06,
      ),
      piece(
        join(
          0,
          ...[0.62, -0.62].map((z) =>
            move(turn(hoop([0.3, 0.45], [-0.05, 0.05], 0.02), [90, 0, 0]), [-0.15, 0.45, z]),
          ),
        ),
        run('#6a3f3a', 0.3),
        220,
        0.05,
      ),
      piece(
        leaves(0.1, ball([-0.3, 0.95, 0], [0.42, 0.26, 0.4]), ball([0.3, 0.98, 0.05], [0.4, 0.22, 0.36])),
        ['#c08a3a', '#ffdf8a'],
        110,
        0.07,
      ),
    ],
  },
  scarecrow: {
    block: 0.35,
    pieces: [
      piece(
        join(0, beam([0, 0, 0], [0, 1.7, 0], 0.06), beam([-0.8, 1.25, 0], [0.8, 1.32, 0], 0.05)),
        run(wood, 0.3),
        70,
        0.05,
      ),
      piece(
        join(
          0.06,
          lathe(
            [
              [0, 0.55],
              [0.36, 0.5],
              [0.2, 1.35],
              [0, 1.4],
            ],
            0.03,
          ),
          both(beam([0.1, 1.28, 0], [0.68, 1.27, 0], 0.12, 0.15)),
        ),
        run('#6a4fb8', 0.35),
        180,
        0.05,
      ),
      piece(ball([0, 1.66, 0], [0.25, 0.24, 0.24]), ['#c8924a', '#f3d08a'], 70, 0.05),
      piece(
        lathe(
          [
            [0, 1.78],
            [0.46, 1.76],
            [0.44, 1.8],
            [0.2, 1.86],
            [0.04, 2.3],
            [0, 2.3],
          ],
          0.02,
        ),
        run('#4a3a8a', 0.3),
        110,
        0.05,
      ),
    ],
  },
  banner: {
    block: 0.2,
    pieces: [
      piece(
        join(0, beam([0, 0, 0], [0, 3, 0], 0.07), beam([-0.1, 2.8, 0], [0.8, 2.8, 0], 0.045)),
        run(wood, 0.3),
        70,
        0.05,
      ),
      piece(
        {
          lo: [0.05, 0.9, -0.2],
          hi: [0.8, 2.75, 0.2],
          // The cloth waves because the box is placed anew for each sample, with a depth that
          // depends on the height asked for: at y = 1.57 the sine is about -1 and the centre lies
          // at z = -0.07. With half a thickness of 0.04 the cloth reaches about 0.11, inside the
          // 0.2 of `lo` and `hi`; a wave higher than 0.16 would leave them. Bending makes the
          // value change slightly too fast, by about 2 percent, which the factor 0.9 more than
          // makes up for.
          d: (x, y, z) => box([0.42, 1.85, Math.sin(y * 3) * 0.07], [0.34, 0.9, 0.04], 0.02).d(x, y, z) * 0.9,
        },
        ['#8a2450', '#f04f6a'],
        90,
        0.05,
      ),
    ],
  },
} satisfies Record<string, Thing>;

/**
 * Names have to be unique across all five groups. On a clash the later spread silently replaces
 * the earlier thing, so a `jar` among the plants would lose to the one in `clutter`, and the
 * `satisfies` checks, which look at one group at a time, would not notice. The exact names survive
 * the merge, so a misspelt `yard.jarr` fails to compile.
 */
export const yard = { ...buildings, ...lamps, ...graves, ...plants, ...clutter };
