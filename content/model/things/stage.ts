/** What the ghost king's scenes need: the vortex below him, his coffin, and the eye over a mini that he has found. */
import { run } from '../paint';
import { ball, box, cut, join, move, type Outline, plate } from '../solid';
import { type Model, motion, piecesOf, spinning } from './thing';

const outline: Outline = [
  [-0.7, 0.1],
  [0.7, 0.1],
  [0.95, 2.4],
  [0.6, 3.3],
  [-0.6, 3.3],
  [-0.95, 2.4],
];
const inner: Outline = outline.map(([x, y]) => [x * 0.82, (y - 1.7) * 0.9 + 1.7]);

const piece = piecesOf(0.05);

const seconds = 6.5;

export const stage: Record<string, Model> = {
  Xuanwo: {
    children: {
      Light: {
        extras: {
          particles: [
            {
              sprite: 'circle',
              count: 1,
              life: 3,
              loop: true,
              face: 'ground',
              size: 5,
              spin: 120,
              colour: '#c05cff',
              shine: true,
            },
            {
              sprite: 'puff',
              count: 3,
              life: 3,
              over: 3,
              loop: true,
              warm: true,
              face: 'ground',
              size: [7, 1],
              spin: -240,
              colour: ['#2a124a00', '#4a1f8ae0', '#1a0a30f0'],
            },
            {
              sprite: 'spark',
              count: 24,
              life: 1,
              over: 1,
              loop: true,
              ring: true,
              radius: 2.6,
              speed: -2.4,
              size: [0.5, 0],
              colour: '#e0a8ff',
              shine: true,
            },
          ],
        },
      },
    },
  },
  /** The game sinks it together with the king; the motion closes and seals it. */
  Guancai: {
    motions: [
      motion('Guancai_Return', seconds, {
        Lid: {
          at: [
            [0, [2.6, 0, 1.4]],
            [0.06, [2.6, 0, 1.4]],
            [0.14, [0, 0, 0.7]],
            [0.17, [0, 0, 0]],
            [1, [0, 0, 0]],
          ],
          turn: [
            [0, [0, 70, 0]],
            [0.06, [0, 70, 0]],
            [0.14, [0, 0, 0]],
            [1, [0, 0, 0]],
          ],
        },
        Chest: {
          turn: [0.17, 0.2, 0.23, 0.26, 0.29, 0.32, 1].map((at, i) => [
            at,
            [0, 0, [0, 5, -5, 4, -3, 0, 0][i]!],
          ]),
        },
      }),
    ],
    children: {
      Guancai: {
        extras: { animated: true },
        children: {
          Chest: {
            pieces: [
              piece(
                cut(plate(outline, 0.5, 0.06), move(plate(inner, 0.5, 0.02), [0, 0, 0.2])),
                run('#5a3a5a', 0.4),
                420,
              ),
            ],
            children: {
              Lid: {
                pieces: [
                  piece(move(plate(outline, 0.08, 0.05), [0, 0, 0.6]), run('#7a4a6a', 0.35), 220),
                  piece(
                    join(
                      0.03,
                      box([0, 2.1, 0.74], [0.1, 0.62, 0.05], 0.03),
                      box([0, 2.3, 0.74], [0.36, 0.1, 0.05], 0.03),
                    ),
                    '#ffcf4a',
                    160,
                    0.3,
                  ),
                ],
              },
            },
          },
        },
      },
    },
  },
  Eye: {
    motions: [spinning('Body', 2.4)],
    children: {
      GameObject: {
        extras: { animated: true },
        children: {
          Body: {
            pieces: [
              piece(ball([0, 0, 0], [0.42, 0.26, 0.2]), '#ffffff', 160, 0.4),
              piece(ball([0, 0, 0], [0.18, 0.18, 0.24]), '#e8423f', 120, 0.5),
              piece(ball([0, 0, 0], [0.08, 0.09, 0.28]), '#2b1a3a', 100),
            ],
          },
        },
      },
    },
  },
};
