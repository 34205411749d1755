/** What can be broken open. Both boxes share their motions: struck, opened, falling in again. */
import { run, tone } from '../paint';
import type { Piece } from '../skin';
import { ball, both, box, cut, join, limb, move, type Solid, size, type V3 } from '../solid';
import { type Model, motion } from './thing';

/**
 * Lids are drawn where they lie when shut. `boxModel` shifts their pieces back by this point and
 * puts the `Lid` node on it, which cancels out at rest: planks at y 1.05 are kept at 0.1 and land
 * at 1.05 again. A turn therefore swings the lid about its lower back edge. Only y and z are
 * shifted, so x has to stay 0.
 */
const hinge: V3 = [0, 0.95, -0.6];

/**
 * Keys are pairs of a share of the motion's length and a value; the tracks name the nodes `Box`
 * and `Lid`. In 'open' the lid waits until 0.15 * 0.9 s = 0.135 s, just after the box is squashed
 * flattest, swings past its rest to -125 degrees and settles at -114. In 'Down' the box lands at
 * 0.5 * 0.8 s = 0.4 s.
 */
const motions = [
  motion(
    'Idle',
    1,
    {
      Box: {
        size: [
          [0, 1],
          [1, 1],
        ],
      },
    },
    true,
  ),
  motion('atk', 0.25, {
    Box: {
      size: [
        [0, 1],
        [0.3, [1.16, 0.84, 1.16]],
        [0.65, [0.95, 1.08, 0.95]],
        [1, 1],
      ],
      turn: [
        [0, [0, 0, 0]],
        [0.3, [0, 0, 7]],
        [0.65, [0, 0, -5]],
        [1, [0, 0, 0]],
      ],
    },
  }),
  motion('open', 0.9, {
    Box: {
      size: [
        [0, 1],
        [0.12, [1.2, 0.75, 1.2]],
        [0.28, [0.9, 1.18, 0.9]],
        [0.42, [1.05, 0.94, 1.05]],
        [0.55, 1],
        [1, 1],
      ],
    },
    Lid: {
      turn: [
        [0, [0, 0, 0]],
        [0.15, [0, 0, 0]],
        [0.36, [-125, 0, 0]],
        [0.46, [-105, 0, 0]],
        [0.58, [-114, 0, 0]],
        [1, [-114, 0, 0]],
      ],
    },
  }),
  motion('Down', 0.8, {
    Box: {
      at: [
        [0, [0, 9, 0]],
        [0.5, [0, 0, 0]],
        [0.64, [0, 0.7, 0]],
        [0.78, [0, 0, 0]],
        [1, [0, 0, 0]],
      ],
      size: [
        [0, [0.9, 1.15, 0.9]],
        [0.48, [0.9, 1.15, 0.9]],
        [0.56, [1.2, 0.78, 1.2]],
        [0.7, 1],
        [0.8, [1.08, 0.9, 1.08]],
        [0.9, 1],
        [1, 1],
      ],
    },
  }),
];

/** The game looks for the animator on the first child of the first child. */
const boxModel = (body: readonly Piece[], lid: readonly Piece[], glow: string): Model => ({
  motions,
  children: {
    GameObject: {
      children: {
        Box: {
          extras: { animated: true },
          pieces: [
            ...body,
            { solid: box([0, 0.86, 0], [0.6, 0.04, 0.46], 0.02), colour: glow, triangles: 40, glow: 0.9 },
          ],
          children: {
            Lid: {
              at: hinge,
              pieces: lid.map((piece) => ({ ...piece, solid: move(piece.solid, [0, -hinge[1], -hinge[2]]) })),
            },
          },
        },
      },
    },
  },
});

const wood = '#b5763c';
/**
 * `high` and `deep` are half sizes. The cutters reach 1 up and down and 2 to front and back, so
 * they part the block right through, into three boards about 0.5 wide.
 */
const planks = (y: number, high: number, deep: number): Solid =>
  cut(
    box([0, y, 0], [0.74, high, deep], 0.05),
    join(0, ...[-0.25, 0.25].map((x) => both(box([x, y, 0], [0.012, 1, 2], 0)))),
    0.02,
  );
/**
 * Pass a little more than the body has, such as 0.48 and 0.63 around planks of 0.46 and 0.6, or
 * the bands would not stand out.
 */
const bands = (colour: string, y: number, high: number, deep: number): Piece => ({
  solid: both(box([0.6, y, 0], [0.09, high, deep], 0.04)),
  colour: run(colour, 0.25),
  triangles: 260,
});

const crate = boxModel(
  [
    { solid: planks(0.47, 0.46, 0.6), colour: run(wood, 0.3), triangles: 460 },
    bands('#6f7d96', 0.47, 0.48, 0.63),
    { solid: both(ball([0.6, 0.7, 0.64], 0.045)), colour: '#cdd6e6', triangles: 90 },
  ],
  [
    { solid: planks(1.05, 0.1, 0.62), colour: run(tone(wood, 1.12), 0.2), triangles: 360 },
    bands('#6f7d96', 1.05, 0.12, 0.65),
  ],
  '#ffe9a8',
);

/** A lid that is round from front to back. */
const vault = (grow: number): Solid =>
  cut(
    size(
      limb([
        [-0.34, 0, 0, 0.5],
        [0.34, 0, 0, 0.5],
      ]),
      [0.9 + grow, 0.9 + grow, 1.22 + grow],
    ),
    box([0, -1, 0], [2, 1, 2], 0),
  );

/**
 * The golden strips on the lid are a vault grown by 0.05 with its middle up to x 0.5 and its ends
 * from 0.7 cut away. What is left continues the bands of the body, which lie at 0.51 to 0.69.
 */
const treasure = boxModel(
  [
    { solid: box([0, 0.47, 0], [0.74, 0.46, 0.6], 0.07), colour: run('#c7364a', 0.35), triangles: 260 },
    bands('#ffc23a', 0.47, 0.49, 0.64),
    { solid: box([0, 0.88, 0], [0.78, 0.06, 0.64], 0.03), colour: '#ffc23a', triangles: 160 },
    {
      solid: join(0.03, box([0, 0.78, 0.64], [0.13, 0.15, 0.05], 0.04), ball([0, 0.78, 0.69], 0.055)),
      colour: '#fff0a8',
      triangles: 160,
      glow: 0.3,
    },
  ],
  [
    { solid: move(vault(0), [0, 0.94, 0]), colour: run('#e04a5c', 0.3), triangles: 420 },
    {
      solid: cut(
        move(vault(0.05), [0, 0.94, 0]),
        join(0, box([0, 1.2, 0], [0.5, 1, 2], 0), both(box([1.2, 1, 0], [0.5, 2, 2], 0))),
      ),
      colour: run('#ffc23a', 0.25),
      triangles: 420,
    },
  ],
  '#fff3b0',
);

export const boxes: Record<string, Model> = { Box_Crate: crate, Box_Treasure: treasure };
