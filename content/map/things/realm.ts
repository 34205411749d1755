/** A temple terrace above the clouds: columns, fire bowls, crystals and the bones of something huge. */
import { run, tone } from '../../model/paint';
import { ball, both, box, cut, hoop, join, lathe, limb, move, turn } from '../../model/solid';
import { beam, gold, piece, stone, type Thing } from './thing';

/**
 * The plinths, the kerb, the crag and the foot of the crystals take their shades from this one
 * colour through `tone` and `run`, so a change here shifts them together. It is private to this
 * module: the `dark` in made-to-measure.ts is a different colour.
 */
const dark = '#6f66b0';
/**
 * Shared by the shafts and the rubble, so that broken bits match the columns they fell from. A
 * constant on its own has no expected type to lean on; without `as const` it would widen to a
 * plain `string[]` and lose the fact that it holds exactly two colours.
 */
const worn = [tone(dark, 0.7), tone(stone, 1.15)] as const;
/**
 * Rib, skull and the small bones share this pair, which keeps them apart from the violet stone
 * around them. The glowing eyes of the skull are a piece of their own, because colour and glow are
 * set once for a whole piece.
 */
const bone = ['#a08ac0', '#fff6e2'] as const;

/** Fluted, with a broken top when `top` cuts through it. */
const shaft = (high: number) =>
  cut(
    {
      lo: [-0.62, 0, -0.62],
      hi: [0.62, high, 0.62],
      // Negative inside and positive outside: the largest of three values wins, namely the
      // distance from the fluted side, from the top and from the ground. On the axis of
      // `shaft(1.5)` at height 1 they are -0.585, -0.5 and -1, so the top decides and the result
      // is -0.5 * 0.8 = -0.4.
      d(x, y, z) {
        // Nine waves run around the shaft, one every 40 degrees, and move its radius between 0.515
        // and 0.585. That must stay below the 0.62 of `lo` and `hi`, or the ridges would stick out
        // of the bounds. Keep the 9 a whole number: at the back `atan2` jumps from π to -π, and a
        // fraction such as 8.5 would leave a crease there.
        const flute = 0.035 * Math.cos(Math.atan2(x, z) * 9);
        // Fluting makes the value change faster than the true distance, by a factor of up to about
        // 1.17 at the surface. Scaling by 0.8 brings that down to about 0.94, so the field does
        // not overstate how far away the surface is. Deeper or more numerous flutes need a smaller
        // factor.
        return Math.max(Math.hypot(x, z) - 0.55 - flute, y - high, -y) * 0.8;
      },
    },
    turn(box([0, high + 1.1, 0], [2, 1.2, 2], 0.1), [0, 0, 16]),
  );

/**
 * After solid and colour, the numbers of a `piece` are its triangles, its voxel size and its glow.
 * Glow brightens only that piece; light around a thing comes from `lamp`, so the brazier has both.
 * Things without `block`, such as rubble and bones, do not bar the way. `satisfies` checks each
 * entry as a `Thing` yet keeps the exact names as keys, which an annotation with `Record<string,
 * Thing>` would lose.
 */
export const realm = {
  column: {
    block: 0.95,
    pieces: [
      piece(box([0, 0.18, 0], [0.9, 0.2, 0.9], 0.08), run(dark, 0.3), 36, 0.1),
      piece(move(shaft(4.4), [0, 0.3, 0]), worn, 260, 0.1),
      piece(hoop([0, 0.68], [1.9, 2.15], 0.03), gold, 70, 0.07, 0.15),
    ],
  },
  stump: {
    block: 0.95,
    pieces: [
      piece(box([0, 0.18, 0], [0.9, 0.2, 0.9], 0.08), run(dark, 0.3), 36, 0.1),
      piece(move(shaft(1.5), [0, 0.3, 0]), worn, 170, 0.1),
    ],
  },
  /** A column that has fallen over. */
  fallen: {
    block: [1.7, 0.65],
    pieces: [
      piece(move(turn(shaft(2.9), [0, 0, 90]), [1.5, 0.5, 0]), worn, 230, 0.1),
      piece(
        join(0.05, box([-1.75, 0.2, 0.3], [0.3, 0.24, 0.28], 0.08), ball([1.7, 0.1, -0.5], 0.28)),
        run(dark, 0.35),
        80,
        0.09,
      ),
    ],
  },
  brazier: {
    block: 0.6,
    lamp: { at: [0, 1.5, 0], colour: '#ff8a3a', size: 4, fire: true },
    pieces: [
      piece(
        join(
          0.03,
          lathe(
            [
              [0, 0],
              [0.5, 0],
              [0.42, 0.16],
              [0.16, 0.3],
              [0.13, 0.85],
              [0.3, 1],
              [0.66, 1.35],
              [0.6, 1.42],
              [0, 1.2],
            ],
            0.02,
          ),
          ...[0, 120, 240].map((angle) =>
            turn(
              limb([
                [0.62, 1.35, 0, 0.07],
                [0.82, 1.6, 0, 0.06],
                [0.74, 1.9, 0, 0.02],
              ]),
              [0, angle, 0],
            ),
          ),
        ),
        [tone(dark, 0.6), '#d8b06a'],
        330,
        0.06,
      ),
      piece(ball([0, 1.32, 0], [0.52, 0.12, 0.52]), ['#ff6a2a', '#ffe27a'], 50, 0.06, 1),
    ],
  },
  crystal: {
    block: 0.7,
    lamp: { at: [0, 0.9, 0], colour: '#5ad8ff', size: 2.8 },
    pieces: [
      piece(
        join(
          0,
          ...(
            [
              [0, 0, 1.9, 0.34],
              [24, 30, 1.3, 0.24],
              [-28, 10, 1.2, 0.25],
              [12, 150, 1, 0.2],
              [-20, 210, 0.85, 0.2],
            ] as const
          ).map(([lean, around, high, wide]) =>
            turn(
              lathe([
                [0, -0.2],
                [wide * 0.7, -0.2],
                [wide, high * 0.7],
                [0, high],
              ]),
              [0, around, lean],
            ),
          ),
        ),
        ['#3a5ae0', '#a8f4ff'],
        190,
        0.06,
        0.55,
      ),
      piece(
        join(0.1, ball([0.3, 0, 0.2], 0.35), ball([-0.35, 0, 0.1], 0.32), ball([0, 0, -0.3], 0.36)),
        run(dark, 0.3),
        70,
        0.08,
      ),
    ],
  },
  /** A rib of the beast that lies under the temple; it leans over whoever stands on its +z side. */
  rib: {
    block: 0.7,
    pieces: [
      piece(
        limb([
          [0, -0.4, 0, 0.55],
          [0, 1.6, -0.75, 0.46],
          [0, 3.6, -0.6, 0.34],
          [0, 5.2, 0.5, 0.2],
          [0, 5.9, 1.6, 0.05],
        ]),
        bone,
        230,
        0.11,
      ),
    ],
  },
  skull: {
    block: [1.6, 1.3],
    lamp: { at: [0, 0.95, 0.9], colour: '#ff7a4a', size: 2.6 },
    pieces: [
      piece(
        cut(
          join(
            0.2,
            ball([0, 1.25, -0.1], [1.35, 1.15, 1.2]),
            box([0, 0.5, 0.85], [0.75, 0.5, 0.5], 0.2),
            both(
              limb([
                [0.95, 2, -0.3, 0.34],
                [1.9, 2.5, -0.3, 0.24],
                [2.1, 3.3, 0, 0.05],
              ]),
            ),
          ),
          join(
            0,
            both(ball([0.52, 1.2, 1], [0.34, 0.36, 0.5])),
            ball([0, 0.82, 1.35], [0.13, 0.2, 0.3]),
            ...[-0.45, -0.15, 0.15, 0.45].map((x) => box([x, 0.15, 1.35], [0.035, 0.28, 0.2], 0.01)),
          ),
          0.06,
        ),
        bone,
        900,
        0.08,
      ),
      piece(both(ball([0.52, 1.2, 0.78], [0.2, 0.2, 0.12])), '#ff9a4a', 60, 0.05, 1),
    ],
  },
  rubble: {
    pieces: [
      piece(
        join(
          0,
          ball([0, 0.08, 0], [0.3, 0.2, 0.24]),
          ball([0.5, 0.05, 0.2], [0.16, 0.13, 0.18]),
          box([-0.4, 0.06, 0.3], [0.2, 0.1, 0.16], 0.04),
        ),
        worn,
        60,
        0.07,
      ),
    ],
  },
  /** Of those who came before. */
  bones: {
    pieces: [
      piece(
        join(
          0.02,
          cut(ball([0, 0.22, 0], [0.25, 0.23, 0.26]), both(ball([0.1, 0.22, 0.24], 0.075))),
          beam([0.3, 0.05, 0.1], [0.85, 0.05, 0.4], 0.06),
          ball([0.87, 0.06, 0.41], 0.09),
          beam([-0.3, 0.05, 0.3], [-0.75, 0.05, -0.1], 0.055),
          ball([-0.77, 0.06, -0.12], 0.085),
        ),
        bone,
        190,
        0.045,
      ),
    ],
  },
  /** The edge of the terrace, on which nobody can step. */
  kerb: {
    block: [1.3, 0.4],
    pieces: [
      piece(box([0, 0.2, 0], [1.32, 0.28, 0.4], 0.08), [tone(dark, 0.8), tone(stone, 1.1)], 30, 0.1),
      piece(box([0, -1.2, -0.25], [1.34, 1.25, 0.35], 0.1), [tone(dark, 0.35), tone(dark, 0.8)], 26, 0.14),
    ],
  },
  /** What the terrace stands on, hanging into the clouds. */
  crag: {
    pieces: [
      piece(
        join(
          0.4,
          ball([0, -2.2, 0], [2.2, 1.6, 1.3]),
          ball([0.7, -4, -0.2], [1.3, 2, 1]),
          ball([-0.9, -3.4, 0.1], [1.2, 1.7, 1]),
        ),
        [tone(dark, 0.35), tone(dark, 0.85)],
        150,
        0.28,
      ),
    ],
  },
  /** A piece of the mountain that floats by. */
  islet: {
    pieces: [
      piece(
        join(
          0.3,
          lathe(
            [
              [0, -2.2],
              [0.5, -1.6],
              [1.5, -0.3],
              [1.6, 0],
              [0, 0.05],
            ],
            0.1,
          ),
          ball([0.5, 0.1, 0.2], [0.7, 0.4, 0.6]),
        ),
        [tone(dark, 0.4), tone(stone, 1)],
        150,
        0.14,
      ),
      piece(
        limb([
          [-0.4, 0, 0, 0.16],
          [-0.5, 0.9, 0, 0.1],
          [-0.1, 1.6, 0.1, 0.03],
        ]),
        ['#4a3560', '#8a6fa8'],
        50,
        0.07,
      ),
    ],
  },
} satisfies Record<string, Thing>;
