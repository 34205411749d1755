/** Ghosts float: their arms drift, their cloth trails behind, and they play tricks instead of swinging weapons. */
import { add, type Clip, type Key, type Pose, strike, wave, withOwn } from './clip';
import type { Strikes } from './strikes';
import { floating, upright } from './upright';

const rest: Pose = { ArmL: [-20, 0, 26], ArmR: [-20, 0, -26], move: [0, 0.14, 0] };

/** Turns into something else, and back. */
const twirl: Key[] = [
  [0.2, { Hips: [0, -40, 0], move: [0, 0.04, 0], stretch: [0.12, -0.2, 0.12] }],
  [
    0.6,
    {
      Hips: [0, 540, 0],
      ArmL: [-30, 0, 80],
      ArmR: [-30, 0, -80],
      move: [0, 0.4, 0],
      stretch: [-0.16, 0.22, -0.16],
    },
  ],
  [0.85, { Hips: [0, 720, 0], move: [0, 0.1, 0], stretch: [0.08, -0.1, 0.08] }],
  [1, { Hips: [0, 720, 0] }],
];

const boo: Key[] = [
  [
    0.25,
    {
      Chest: [22, 0, 0],
      ArmL: [-60, -20, 0],
      ArmR: [-60, 20, 0],
      move: [0, 0.04, -0.06],
      stretch: [0.1, -0.16, 0.1],
    },
  ],
  [
    0.45,
    {
      Chest: [-18, 0, 0],
      Head: [-8, 0, 0],
      ArmL: [-130, 0, 50],
      ArmR: [-130, 0, -50],
      move: [0, 0.3, 0.16],
      stretch: [-0.08, 0.16, -0.08],
    },
  ],
  [0.7, { Chest: [-14, 0, 0], ArmL: [-124, 0, 54], ArmR: [-124, 0, -54], move: [0, 0.26, 0.16] }],
];

const dash: Key[] = [
  [0.2, { Chest: [-24, 0, 0], ArmL: [20, 0, 40], ArmR: [20, 0, -40], move: [0, 0.16, -0.14] }],
  [
    0.45,
    { Chest: [40, 0, 0], Head: [-34, 0, 0], ArmL: [-150, 0, 20], ArmR: [-150, 0, -20], move: [0, 0.16, 0.3] },
  ],
  [0.7, { Chest: [36, 0, 0], Head: [-30, 0, 0], move: [0, 0.16, 0.26] }],
];

const hide: Key[] = [
  [
    0.4,
    {
      Chest: [30, 0, 0],
      Head: [20, 0, 0],
      ArmL: [-110, -50, 0],
      ArmR: [-110, 50, 0],
      stretch: [0.06, -0.24, 0.06],
      move: [0, 0, 0],
    },
  ],
  [0.7, { Chest: [30, 0, 0], ArmL: [-112, -52, 0], ArmR: [-112, 52, 0], stretch: [0.06, -0.24, 0.06] }],
];

/** Shakes with laughter, arms in the air. */
const laugh: Key[] = [
  [
    0.1,
    {
      Chest: [26, 0, 0],
      ArmL: [-40, 0, 10],
      ArmR: [-40, 0, -10],
      stretch: [0.14, -0.2, 0.14],
      move: [0, 0.04, 0],
    },
  ],
  [
    0.24,
    {
      Chest: [-16, 0, 0],
      Head: [-8, 0, 0],
      ArmL: [-20, 0, 84],
      ArmR: [-20, 0, -84],
      stretch: [-0.12, 0.2, -0.12],
      move: [0, 0.42, 0],
    },
  ],
  ...[0.34, 0.42, 0.5, 0.58, 0.66, 0.74, 0.82].map((at, i): Key => {
    const side = i % 2 ? 1 : -1;
    return [
      at,
      {
        Chest: [-14 + side * 4, 0, side * 5],
        Head: [-8, 0, side * 4],
        ArmL: [-20, 0, 80 + side * 14],
        ArmR: [-20, 0, -80 + side * 14],
        stretch: [side * 0.04, -side * 0.06, side * 0.04],
        move: [0, 0.2 + side * 0.03, 0],
      },
    ];
  }),
];

const tricks: Strikes = {
  Atk_1: [0.6, boo],
  Atk_2: [0.7, dash],
  Atk_3: [0.8, twirl],
  Atk_4: [0.8, hide],
  Victory: [2, laugh],
};

/** Melts into a heap of cloth that looks up. */
const heap: Pose = {
  Chest: [-34, 0, 0],
  Head: [-20, 0, 12],
  ArmL: [-10, 0, 60],
  ArmR: [-10, 0, -60],
  move: [0, 0, 0],
  stretch: [0.26, -0.46, 0.26],
};
/** Makes himself thin for his coffin. */
const tucked: Pose = {
  Head: [6, 0, 0],
  ArmL: [-60, 0, -40],
  ArmR: [-60, 0, 40],
  move: [0, 0, -0.1],
  stretch: [-0.42, -0.24, -0.55],
};
const gone: Key[] = [
  [
    0.25,
    {
      Chest: [-24, 0, 0],
      ArmL: [-30, 0, 84],
      ArmR: [-30, 0, -84],
      move: [0, 0.4, -0.1],
      stretch: [-0.1, 0.2, -0.1],
    },
  ],
  [0.6, heap],
  [0.72, { move: [0, 0.03, 0], stretch: [0.16, -0.36, 0.16] }],
  [0.84, heap],
  [1, heap],
];

const sulk: Pose = {
  Chest: [-4, 0, 0],
  Head: [4, 0, 10],
  ArmL: [-8, 0, 6],
  ArmR: [-8, 0, -6],
  move: [0, 0.02, 0],
  stretch: [0.1, -0.2, 0.1],
};

export function ghost(career: 'GhostMini' | 'GhostKing'): Clip[] {
  const named = (motion: string) => `${career}_${motion}`;
  const own = [
    strike(named('Die'), 1, rest, gone, true),
    strike(
      named('Defeated'),
      1,
      rest,
      [
        [0.5, sulk],
        [1, sulk],
      ],
      true,
    ),
    wave(named('Defeated_Idle'), 2, (s) =>
      add(sulk, {
        Chest: [0, 0, s() * 5],
        Head: [s(0, 2) * 4, 0, s(0.1) * 6],
        // sobs twice and takes a breath
        stretch: [0, Math.max(0, s()) * s(0, 4) * 0.03, 0],
      }),
    ),
  ];
  return withOwn(upright(career, rest, tricks, floating), own);
}

const throwHook: Key[] = [
  [0.1, { Chest: [-10, -50, 0], Head: [0, 40, 0], ArmR: [-150, -40, -30], ArmL: [-40, 0, 40] }],
  [
    0.25,
    { Chest: [18, 44, 0], Head: [-8, -30, 0], ArmR: [-94, 30, 0], ArmL: [20, 0, 50], move: [0, 0.14, 0.16] },
  ],
  [0.8, { Chest: [16, 46, 0], ArmR: [-92, 32, 0], move: [0, 0.14, 0.16] }],
];

/** The king is also held by seals, beaten, and pulls back his hook. */
export const king = (): Clip[] => [
  ...ghost('GhostKing'),
  strike('GhostKing_Gouzi', 0.7, rest, throwHook),
  wave('GhostKing_Gouzi2', 0.5, (s) => ({
    Chest: [-8 + s() * 5, 26, 0],
    Head: [0, -20, 0],
    ArmR: [-92 + s() * 12, 22, 0],
    ArmL: [-86 - s() * 12, -12, 0],
    move: [0, 0.14, -0.04 + s() * 0.03],
  })),
  wave('GhostKing_Trapped', 0.8, (s) => ({
    Chest: [8, s() * 10, s(0.1, 2) * 5],
    Head: [-14, -s() * 12, 0],
    ArmL: [-150 + s() * 14, 0, 24],
    ArmR: [-150 - s() * 14, 0, -24],
    move: [s(0, 2) * 0.02, 0.08, 0],
    stretch: [s() * 0.03, -s() * 0.04, s() * 0.03],
  })),
  strike(
    'GhostKing_Down',
    2,
    rest,
    [
      [
        0.1,
        {
          Chest: [-30, 0, 0],
          Head: [-20, 0, 0],
          ArmL: [-150, 0, 50],
          ArmR: [-150, 0, -50],
          move: [0, 0.3, -0.05],
        },
      ],
      [0.3, { ...tucked, move: [0, 0.35, -0.1] }],
      [0.42, { ...tucked, stretch: [-0.36, -0.36, -0.55] }],
      [0.55, tucked],
      [1, tucked],
    ],
    true,
  ),
];
