/**
 * How each career strikes: length in seconds and the poses between rest and rest.
 * A strike winds up for a fifth of its time, hits a little before the middle and holds, so that it reads from far above.
 */
import type { V3 } from '../solid';
import type { Key, Pose } from './clip';

export type Strikes = Readonly<Record<string, readonly [length: number, keys: readonly Key[]]>>;

const slashAcross: Key[] = [
  [
    0.2,
    {
      Chest: [-8, -52, 0],
      Hips: [0, -16, 0],
      Head: [0, 34, 0],
      ArmR: [-96, -62, -30],
      HandR: [60, 0, 0],
      ArmL: [-50, 0, 26],
      LegR: [22, 0, 0],
      LegL: [-24, 0, 0],
      move: [0, 0, -0.05],
    },
  ],
  [
    0.42,
    {
      Chest: [18, 54, 0],
      Hips: [6, 18, 0],
      Head: [-8, -34, 0],
      ArmR: [-84, 46, 10],
      HandR: [112, 0, 0],
      ArmL: [34, 0, 46],
      LegR: [38, 0, 0],
      LegL: [-42, 0, 0],
      move: [0, -0.06, 0.2],
    },
  ],
  [0.62, { Chest: [16, 62, 0], ArmR: [-74, 58, 12], HandR: [108, 0, 0], move: [0, -0.05, 0.2] }],
];

const slashBack: Key[] = [
  [
    0.2,
    {
      Chest: [0, 54, 0],
      Head: [0, -32, 0],
      ArmR: [-82, 62, 10],
      HandR: [90, 0, 0],
      ArmL: [-20, 0, 30],
      LegL: [-20, 0, 0],
      LegR: [16, 0, 0],
    },
  ],
  [
    0.42,
    {
      Chest: [10, -56, 0],
      Hips: [0, -18, 0],
      Head: [0, 34, 0],
      ArmR: [-88, -66, -24],
      HandR: [114, 0, 0],
      ArmL: [-52, 0, 36],
      LegL: [-36, 0, 0],
      LegR: [34, 0, 0],
      move: [0, -0.04, 0.14],
    },
  ],
  [0.64, { Chest: [8, -64, 0], ArmR: [-80, -74, -26], HandR: [108, 0, 0], move: [0, -0.03, 0.14] }],
];

const leapAndSmash: Key[] = [
  [
    0.3,
    {
      Chest: [-26, 0, 0],
      Head: [10, 0, 0],
      ArmR: [-150, 0, -40],
      ArmL: [-150, 0, 40],
      HandR: [60, 0, -45],
      LegL: [-52, 0, 6],
      LegR: [28, 0, -6],
      FootL: [30, 0, 0],
      FootR: [30, 0, 0],
      move: [0, 0.34, 0.04],
    },
  ],
  [
    0.48,
    {
      Chest: [46, 0, 0],
      Head: [-28, 0, 0],
      ArmR: [-78, 10, 4],
      ArmL: [-70, -10, -4],
      HandR: [64, 0, 0],
      LegL: [-58, 0, 8],
      LegR: [34, 0, -8],
      FootL: [10, 0, 0],
      FootR: [10, 0, 0],
      move: [0, -0.12, 0.24],
    },
  ],
  [0.56, { Chest: [52, 0, 0], ArmR: [-70, 10, 4], move: [0, -0.17, 0.24], stretch: [0.08, -0.12, 0.08] }],
  [0.72, { Chest: [24, 0, 0], ArmR: [-62, 6, 2], move: [0, -0.02, 0.18], stretch: [-0.03, 0.05, -0.03] }],
];

const whirl: Key[] = [
  [
    0.16,
    { Hips: [0, -50, 0], Chest: [6, -20, 0], ArmR: [-84, -40, -40], HandR: [110, 0, 0], ArmL: [-40, 0, 70] },
  ],
  [
    0.8,
    {
      Hips: [0, 720, 0],
      Chest: [6, 10, 0],
      ArmR: [-88, -70, 0],
      HandR: [114, 0, 0],
      ArmL: [-20, 0, 84],
      LegL: [-10, 0, 16],
      LegR: [-10, 0, -16],
      move: [0, 0.05, 0],
    },
  ],
  [1, { Hips: [0, 720, 0] }],
];

const cast: Key[] = [
  [
    0.24,
    {
      Chest: [-14, -26, 0],
      Head: [4, 18, 0],
      ArmR: [-150, -10, -24],
      HandR: [-24, 0, 0],
      ArmL: [-40, 0, 30],
      move: [0, 0, -0.05],
    },
  ],
  [
    0.44,
    {
      Chest: [18, 28, 0],
      Head: [-10, -18, 0],
      ArmR: [-82, 16, 0],
      HandR: [104, 0, 0],
      ArmL: [26, 0, 40],
      LegL: [-26, 0, 0],
      LegR: [26, 0, 0],
      move: [0, -0.02, 0.12],
    },
  ],
  [0.66, { ArmR: [-78, 18, 0], HandR: [104, 0, 0], move: [0, -0.02, 0.12] }],
];

/** The wand comes back from the other side. */
const castBack: Key[] = [
  [
    0.24,
    {
      Chest: [-8, 44, 0],
      Head: [0, -28, 0],
      ArmR: [-118, 56, 20],
      HandR: [-10, 0, 0],
      ArmL: [-16, 0, 34],
      LegL: [10, 0, 0],
      LegR: [-10, 0, 0],
      move: [0, 0.05, -0.05],
    },
  ],
  [
    0.44,
    {
      Chest: [18, 14, 0],
      Head: [-10, -8, 0],
      ArmR: [-80, 22, 2],
      HandR: [104, 0, 0],
      ArmL: [-40, 0, 56],
      LegL: [26, 0, 0],
      LegR: [-26, 0, 0],
      move: [0, -0.02, 0.12],
    },
  ],
  [
    0.7,
    { Chest: [10, -24, 0], Head: [-4, 16, 0], ArmR: [-62, 0, -8], HandR: [90, 0, 0], move: [0, 0, 0.06] },
  ],
];

/** `hand` turns the weapon so that it points ahead. */
const pushForth = (hand: V3): Key[] => [
  [
    0.3,
    {
      Chest: [-16, 0, 0],
      Head: [-10, 0, 0],
      ArmR: [-64, -34, -74],
      ArmL: [-64, 34, 74],
      move: [0, 0, -0.06],
    },
  ],
  [
    0.5,
    {
      Chest: [16, 0, 0],
      Head: [-12, 0, 0],
      ArmR: [-94, 24, 10],
      ArmL: [-94, -24, -10],
      HandR: hand,
      LegL: [-24, 0, 4],
      LegR: [22, 0, -4],
      move: [0, -0.02, 0.12],
    },
  ],
  [0.74, { ArmR: [-92, 20, 6], ArmL: [-92, -20, -6], move: [0, -0.02, 0.12] }],
];

const summon = (raised: Pose): Key[] => [
  [
    0.3,
    {
      Chest: [22, 0, 0],
      ArmR: [-30, 0, -10],
      ArmL: [-20, 0, 20],
      LegL: [-30, 0, 0],
      LegR: [14, 0, 0],
      move: [0, -0.12, 0],
    },
  ],
  [
    0.5,
    {
      Chest: [-20, 0, 0],
      Head: [-16, 0, 0],
      ...raised,
      LegL: [16, 0, 8],
      LegR: [26, 0, -8],
      FootL: [40, 0, 0],
      FootR: [40, 0, 0],
      move: [0, 0.28, 0],
    },
  ],
  [0.76, { ...raised, move: [0, 0.22, 0] }],
];

/** How an archer stands while the string is drawn, and once it is let go. */
interface Stance {
  aim?: Pose;
  loose?: Pose;
  land?: Pose;
}

/**
 * The arrow leaves after three eighths of the time, when the game lets it fly. The bow lies, so that it can be seen
 * from above, and the hands stay low: the head is in the way of everything else.
 */
const shoot = ({ aim = {}, loose = {}, land = {} }: Stance = {}): Key[] => [
  [
    0.1,
    {
      Chest: [0, -44, 0],
      Head: [0, 42, 0],
      ArmL: [-66, 44, 0],
      HandL: [-5, 74, -23],
      ArmR: [-64, 26, 0],
      draw: [0, 0, 0],
      reach: [0, 0, 0.14],
      LegL: [-18, 0, 6],
      LegR: [18, 0, -6],
    },
  ],
  [0.12, { draw: [1, 0, 0] }],
  [
    0.27,
    {
      Chest: [0, -70, 0],
      Head: [0, 66, 0],
      ArmL: [-70, 66, 0],
      HandL: [-7, 75, -18],
      ArmR: [-62, -16, -10],
      move: [0, 0, -0.04],
      ...aim,
    },
  ],
  [0.36, { ArmR: [-62, -22, -14], draw: [1, 0, 0], ...aim }],
  [0.38, { draw: [0, 0, 0] }],
  [
    0.5,
    {
      Chest: [-8, -56, 0],
      ArmL: [-74, 56, 0],
      HandL: [-3, 67, -10],
      ArmR: [-50, -66, -60],
      reach: [0, 0, 0.12],
      move: [0, 0, -0.1],
      ...loose,
    },
  ],
  [0.74, { ArmL: [-68, 50, 0], ArmR: [-46, -60, -56], ...land }],
];

/** Ducks into a long lunge, the bow far ahead; letting go throws it back. */
const lowShot = shoot({
  aim: {
    Chest: [16, -70, 0],
    Head: [-6, 66, 14],
    LegL: [-70, 0, 26],
    LegR: [56, 0, -30],
    reach: [0, -0.06, 0.36],
    stretch: [0.16, -0.26, 0.16],
    move: [0.1, -0.06, 0.3],
  },
  loose: {
    Chest: [6, -40, 0],
    ArmR: [-40, -80, -84],
    stretch: [0.1, -0.16, 0.1],
    move: [0, -0.06, -0.12],
  },
  land: { stretch: [-0.03, 0.05, -0.03], move: [0, 0, -0.06] },
});

/** Stretches towards the sky for a long draw; the string throws it into a hop backwards. */
const highShot = shoot({
  aim: {
    Chest: [-20, -74, 0],
    Head: [-16, 60, 0],
    ArmR: [-66, -34, -24],
    LegL: [-34, 0, 10],
    FootR: [34, 0, 0],
    reach: [0, 0.26, 0.26],
    stretch: [-0.08, 0.2, -0.08],
    move: [0, 0.08, -0.06],
  },
  loose: {
    Chest: [20, -40, 0],
    Head: [-6, 34, 0],
    LegL: [-56, 0, 14],
    LegR: [-24, 0, -14],
    stretch: [0, 0, 0],
    move: [0, 0.5, -0.42],
  },
  land: { LegL: [-30, 0, 10], LegR: [10, 0, -10], stretch: [0.14, -0.2, 0.14], move: [0, -0.04, -0.5] },
});

/** Ducks, and hops as the string is let go. */
const hopShot = shoot({
  aim: { LegL: [-34, 0, 8], LegR: [12, 0, -8], stretch: [0.1, -0.15, 0.1], move: [0, -0.06, 0] },
  loose: {
    Chest: [-14, -46, 0],
    LegL: [-46, 0, 12],
    LegR: [-20, 0, -12],
    stretch: [-0.05, 0.1, -0.05],
    move: [0, 0.28, -0.06],
  },
  land: { LegL: [-10, 0, 6], LegR: [6, 0, -6], stretch: [0.08, -0.1, 0.08], move: [0, -0.03, -0.04] },
});

/** Leans far back to aim high. */
const tallShot = shoot({
  aim: {
    Chest: [-20, -74, 0],
    Head: [-14, 60, 0],
    ArmR: [-66, -34, -24],
    stretch: [-0.08, 0.18, -0.08],
    reach: [0, 0.2, 0.26],
    move: [0, 0.06, -0.06],
  },
  loose: { Chest: [14, -44, 0], stretch: [0.06, -0.08, 0.06], move: [0, -0.04, 0.04] },
});

const leapShot: Key[] = [
  [
    0.1,
    {
      Hips: [0, -180, 0],
      move: [0, 0.34, 0],
      ArmL: [-60, 0, 40],
      HandL: [0, 0, 0],
      ArmR: [-60, 0, -40],
      draw: [0, 0, 0],
    },
  ],
  ...shoot({
    aim: { Hips: [0, -360, 0], move: [0, 0.26, -0.04], LegL: [-50, 0, 8], LegR: [10, 0, -8] },
    loose: { move: [0, 0.2, -0.1] },
  }).slice(1),
  [1, { Hips: [0, -360, 0] }],
];

/** Arms and weapon held up beside the head, where they can be seen from above. */
const raised = {
  Warrior: { ArmR: [-20, 0, -100], HandR: [55, -36, 54], ArmL: [-20, 0, 104] },
  Archer: { ArmL: [-20, 0, 100], HandL: [32, 71, -19], ArmR: [-20, 0, -104] },
  Wizard: { ArmR: [-20, 0, -100], HandR: [18, 0, 102], ArmL: [-20, 0, 104] },
  Boss: { ArmR: [-20, 0, -100], HandR: [10, -32, 100], ArmL: [-20, 0, 104] },
} satisfies Record<string, Pose>;

/** Crouches, then shows all its strength. */
const gather = (arms: Pose): Key[] => [
  [
    0.25,
    {
      Chest: [24, 0, 0],
      ArmL: [-40, 30, 0],
      ArmR: [-40, -30, 0],
      LegL: [-30, 0, 12],
      LegR: [-30, 0, -12],
      move: [0, -0.1, 0],
      stretch: [0.08, -0.1, 0.08],
    },
  ],
  [
    0.5,
    {
      Chest: [-16, 0, 0],
      Head: [-8, 0, 0],
      ...arms,
      LegL: [0, 0, 20],
      LegR: [0, 0, -20],
      move: [0, 0.02, 0],
      stretch: [-0.04, 0.08, -0.04],
    },
  ],
  [0.8, { ...arms, LegL: [0, 0, 20], LegR: [0, 0, -20], stretch: [0, 0, 0] }],
];

/** Jumps for joy with a whole turn, lands softly and waves what it holds. */
const rejoice = (arms: Pose): Key[] => [
  [
    0.1,
    {
      Chest: [20, 0, 0],
      ArmL: [30, 0, 30],
      ArmR: [30, 0, -30],
      LegL: [-34, 0, 6],
      LegR: [-34, 0, -6],
      move: [0, -0.1, 0],
      stretch: [0.1, -0.14, 0.1],
      Hips: [0, -20, 0],
    },
  ],
  [
    0.24,
    {
      ...arms,
      Chest: [-10, 0, 0],
      Head: [-6, 0, 0],
      LegL: [-50, 0, 20],
      LegR: [24, 0, -20],
      FootL: [40, 0, 0],
      FootR: [40, 0, 0],
      move: [0, 0.2, 0], // higher, and tall hats leave the hero's portrait
      stretch: [-0.03, 0.06, -0.03],
      Hips: [0, 210, 0],
    },
  ],
  [
    0.38,
    {
      ...arms,
      Chest: [4, 0, 0],
      LegL: [-20, 0, 14],
      LegR: [-20, 0, -14],
      FootL: [0, 0, 0],
      FootR: [0, 0, 0],
      move: [0, -0.06, 0],
      stretch: [0.1, -0.14, 0.1],
      Hips: [0, 360, 0],
    },
  ],
  [
    0.46,
    {
      Chest: [-6, 0, -8],
      Head: [0, 0, -10],
      LegL: [0, 0, 12],
      LegR: [0, 0, -12],
      move: [0, 0.04, 0],
      stretch: [-0.02, 0.04, -0.02],
    },
  ],
  [0.58, { Chest: [-6, 0, 8], Head: [0, 0, 10], move: [0, 0, 0], stretch: [0, 0, 0] }],
  [0.7, { Chest: [-6, 0, -8], Head: [0, 0, -10], move: [0, 0.04, 0] }],
  [0.82, { ...arms, Chest: [-6, 0, 4], Head: [0, 0, 6], move: [0, 0, 0] }],
  [1, { Hips: [0, 360, 0] }],
];

/** An archer lands, draws the bow sideways for all to see, and lets go. */
const showOff = (arms: Pose): Key[] => {
  const times = [0.5, 0.51, 0.6, 0.76, 0.77, 0.8, 0.9];
  return [
    ...rejoice(arms).filter(([at]) => at < 0.4),
    [0.48, { stretch: [0, 0, 0], move: [0, 0, 0] }],
    ...shoot().map(
      ([, { Head, HandL, ...pose }], i): Key => [
        times[i]!,
        { ...pose, ...(HandL && { HandL: [-16, 50, 0], Head: [0, 26, 0], Hips: [0, 410, 0] }) },
      ],
    ),
    [1, { Hips: [0, 360, 0] }],
  ];
};

/** What the careers have in common, with their arms. */
const shows = (arms: Pose) => ({ Save: [0.6, gather(arms)], Victory: [2, rejoice(arms)] }) satisfies Strikes;

/** Two strikes in one go. Between them the figure goes on moving, or it would seem to stop there. */
const twice = (first: readonly Key[], between: readonly Key[], second: readonly Key[]): Key[] => [
  ...first.map(([at, pose]): Key => [at / 2, pose]),
  ...between,
  ...second.map(([at, pose]): Key => [(1 + at) / 2, pose]),
];

/** The hand takes the next arrow from behind the shoulder. */
const reload: Key[] = [
  [
    0.43,
    {
      Chest: [10, -16, 0],
      Head: [2, 18, 0],
      ArmL: [-44, 26, 14],
      HandL: [-30, 74, -20],
      ArmR: [-168, -10, -24],
      stretch: [0.05, -0.07, 0.05],
      move: [0, -0.04, 0],
    },
  ],
];

/** The sword goes over the head to where the way back begins. */
const overhead: Key[] = [
  [
    0.45,
    {
      Chest: [-12, 24, 0],
      Hips: [0, 0, 0],
      Head: [6, -14, 0],
      ArmR: [-150, 0, -40],
      HandR: [60, 0, -45],
      ArmL: [-30, 0, 56],
      LegR: [-8, 0, 0],
      LegL: [10, 0, 0],
      move: [0, 0.08, 0.04],
    },
  ],
];

/** The swing carries him once around, into the same cut again. */
const spin: Key[] = [
  [
    0.45,
    {
      Hips: [0, 190, 0],
      Chest: [4, 0, 0],
      Head: [0, 0, 0],
      ArmR: [-88, -70, 0],
      HandR: [114, 0, 0],
      ArmL: [-20, 0, 84],
      LegR: [-10, 0, -12],
      LegL: [-26, 0, 12],
      move: [0, 0.16, 0.06],
    },
  ],
];
const aroundAgain = slashAcross.map(([at, { Hips, ...pose }]): Key => {
  const [x, y, z] = Hips ?? [0, 0, 0];
  return [at, { ...pose, Hips: [x, y + 360, z] }];
});
const spinningCut: Key[] = [...twice(slashAcross, spin, aroundAgain), [1, { Hips: [0, 360, 0] }]];

export const strikes = {
  Warrior: {
    Atk_1: [0.5, slashAcross],
    Atk_2: [0.5, slashBack],
    Atk_3: [0.75, leapAndSmash],
    Atk_4: [0.9, whirl],
    Atk_5: [0.8, twice(slashAcross, overhead, slashBack)],
    Atk_6: [0.8, spinningCut],
    ...shows(raised.Warrior),
  },
  Archer: {
    Atk_1: [0.5, shoot()],
    Atk_2: [0.5, lowShot],
    Atk_3: [0.6, leapShot],
    Atk_4: [0.5, highShot],
    Atk_5: [0.8, twice(shoot(), reload, hopShot)],
    Atk_6: [0.8, twice(lowShot, reload, tallShot)],
    Atk_7: [0.8, leapShot],
    ...shows(raised.Archer),
    Victory: [2, showOff(raised.Archer)],
  },
  Wizard: {
    Atk_1: [0.5, cast],
    Atk_2: [0.65, pushForth([104, 0, 0])],
    Atk_3: [0.9, summon(raised.Wizard)],
    Atk_4: [0.9, whirl],
    Atk_5: [0.8, twice(cast, [], castBack)],
    Atk_7: [0.8, pushForth([104, 0, 0])],
    ...shows(raised.Wizard),
  },
  Boss: {
    Victory: [2, rejoice(raised.Boss)],
  },
} satisfies Record<string, Strikes>;
