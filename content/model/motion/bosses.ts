/**
 * What only bosses do: they arrive, announce each of their six moves with a gesture of its own, strike, stand out of
 * breath, and burst when they have fallen. Times are seconds, those of the hits in `tables/battle/bosses.ts`.
 */
import { add, type Clip, type Key, keyed, type Pose } from './clip';

/** Poses that tell the moves apart from high above. Where a pose is one of two, the other mirrors it. */
export interface Gestures {
  rest: Pose;
  raise: Pose;
  crash: Pose;
  inhale: Pose;
  blow: Pose;
  duck: Pose;
  scrape: Pose;
  ram: Pose;
  call: Pose;
  beckon: Pose;
  gather: Pose;
  throw: Pose;
  lift: Pose;
  stamp: Pose;
  spent: Pose;
  roar: Pose;
}

const still = [0, 0, 0] as const;
const swapped = (bone: string) => bone.replace(/[LR]$/, (side) => (side === 'L' ? 'R' : 'L'));
const mirrored = (pose: Pose): Pose =>
  Object.fromEntries(
    Object.entries(pose).map(([bone, [x, y, z]]) =>
      bone === 'move'
        ? [bone, [-x, y, z]]
        : bone === 'stretch'
          ? [bone, [x, y, z]]
          : [swapped(bone), [x, -y, -z]],
    ),
  );

/** Every bone that one of the poses names is in all of them, so that none keeps what the pose before did with it. */
function told(name: string, length: number, rest: Pose, keys: readonly Key[]): Clip {
  const bones = [...new Set(keys.flatMap(([, pose]) => Object.keys(pose))), ...Object.keys(rest)];
  const base = { ...Object.fromEntries(bones.map((bone) => [bone, still])), ...rest };
  return keyed(
    name,
    length,
    keys.map(([at, pose]) => [at / length, { ...base, ...pose }]),
  );
}

/** A pose that trembles more and more from one moment to the other. */
const strained = (pose: Pose, from: number, until: number): Key[] => {
  const count = Math.round((until - from) / 0.1);
  return Array.from({ length: count + 1 }, (_, i) => {
    const force = i / count;
    const shake: Pose = {
      Chest: [0, 0, (i % 2 ? 5 : -5) * force],
      stretch: [0.08 * force, 0.08 * force, 0.08 * force],
    };
    return [from + (i * (until - from)) / count, add(pose, shake)];
  });
};

/** How full he is after each gulp of air, before he breathes it out. */
const filled = (inhale: Pose, part: number): Pose => {
  const pose = Object.entries(inhale).map(([bone, [x, y, z]]) => [bone, [x * part, y * part, z * part]]);
  const size = Math.max(0, part - 0.8) * 0.5;
  return add(Object.fromEntries(pose), { stretch: [size, size, size] });
};
const gulps = [
  [0.3, 0.8],
  [0.5, 0.4],
  [0.8, 1],
  [1, 0.6],
  [1.35, 1.25],
] as const;

/** Out of breath: nobody is easier to hit. */
const panting = (spent: Pose, from: number, until: number): Key[] => {
  const breaths = Math.max(1, Math.round((until - from) / 0.32));
  return Array.from({ length: breaths + 1 }, (_, i) => {
    const breath: Pose =
      i % 2 ? { Chest: [-9, 0, 0], stretch: [0.05, 0.07, 0.05] } : { stretch: [0, -0.05, 0] };
    return [from + (i * (until - from)) / breaths, add(spent, breath)];
  });
};

/** The three motions of a move: how it is announced, and the blow with the rest that follows it. */
interface Telling {
  ready: readonly [seconds: number, keys: readonly Key[]];
  blow: readonly [seconds: number, hit: readonly Key[], spentFrom: number];
}

const pumped = (g: Gestures, times: readonly number[], until: number): Key[] =>
  times.flatMap((at): Key[] => [
    [at, g.beckon],
    [at + until, g.call],
  ]);

const movesOf = (g: Gestures): Record<string, Telling> => ({
  Slam: {
    ready: [1.6, [[0, g.rest], ...strained(g.raise, 0.5, 1.6)]],
    blow: [
      2.2,
      [
        [0, g.raise],
        [0.22, add(g.raise, { move: [0, 0.55, 0], stretch: [-0.08, 0.16, -0.08] })],
        [0.4, g.crash],
        [0.62, g.crash],
      ],
      0.9,
    ],
  },
  Breath: {
    ready: [
      1.85,
      [
        [0, g.rest],
        ...gulps.map(([at, part]): Key => [at, filled(g.inhale, part)]),
        ...strained(filled(g.inhale, 1.25), 1.45, 1.85),
      ],
    ],
    blow: [
      2.5,
      [
        [0, filled(g.inhale, 1.25)],
        [0.14, add(g.blow, { Hips: [0, -34, 0] })],
        [0.8, add(g.blow, { Hips: [0, 34, 0] })],
      ],
      1.05,
    ],
  },
  Charge: {
    ready: [
      1.95,
      [
        [0, g.rest],
        [0.35, g.duck],
        ...[0.6, 1, 1.4].flatMap((at): Key[] => [
          [at, add(g.duck, g.scrape)],
          [at + 0.2, g.duck],
        ]),
        [1.95, add(g.duck, { move: [0, 0, -0.15] })],
      ],
    ],
    blow: [
      2.4,
      [
        [0, g.duck],
        [0.1, g.ram],
        [0.55, g.ram],
        [0.72, add(g.rest, { Hips: [-16, 0, 0] })],
      ],
      0.95,
    ],
  },
  Rain: {
    ready: [
      0.6,
      [
        [0, g.rest],
        [0.3, g.crash],
        [0.6, g.call],
      ],
    ],
    blow: [3.6, pumped(g, [0.1, 0.4, 0.7, 1, 1.3, 1.6, 1.9], 0.16), 2.3],
  },
  Flames: {
    ready: [0.6, [[0, g.rest], ...strained(g.gather, 0.25, 0.6)]],
    blow: [
      2.4,
      [
        [0, g.gather],
        [0.1, g.throw],
        [0.4, mirrored(g.throw)],
        [0.7, g.throw],
      ],
      0.95,
    ],
  },
  Swamp: {
    ready: [0.8, [[0, g.rest], ...strained(g.lift, 0.35, 0.8)]],
    blow: [
      2.6,
      [
        [0, g.lift],
        [0.1, g.stamp],
        [0.32, mirrored(g.lift)],
        [0.5, mirrored(g.stamp)],
        [0.72, g.lift],
        [0.9, g.stamp],
      ],
      1.15,
    ],
  },
});

const moves = (g: Gestures): Clip[] =>
  Object.entries(movesOf(g)).flatMap(([move, { ready, blow }]) => {
    const [seconds, hit, spentFrom] = blow;
    const rest: Key[] = [...panting(g.spent, spentFrom, seconds - 0.25), [seconds, g.rest]];
    return [
      told(`Boss_${move}Ready`, ready[0], g.rest, ready[1]),
      told(`Boss_${move}Atk`, seconds, g.rest, [...hit, ...rest]),
    ];
  });

/** When he is there with a crash, begins to roar and has done so. */
const arrival = { lands: 1.5, roars: 2.1, ends: 2.9, length: 3.1 };

/** From where a boss comes, until he lands. */
export const arrivals = {
  /** Out of the sky. */
  falling: (g: Gestures): Key[] => [
    [0, add(g.raise, { move: [0, 7, 0] })],
    [1.1, add(g.raise, { move: [0, 7, 0] })],
    [1.4, add(g.raise, { move: [0, 1.6, 0] })],
  ],
  /** Out of the ground, turning. */
  rising: (g: Gestures): Key[] => [
    [0, add(g.gather, { move: [0, -2.2, 0] })],
    [1.1, add(g.gather, { move: [0, -2.2, 0] })],
    [1.42, add(g.raise, { move: [0, 0.5, 0], Hips: [0, 360, 0] })],
  ],
  /** Out of a puddle that grows. */
  welling: (g: Gestures): Key[] => [
    [0, { ...g.rest, stretch: [-0.9, -0.96, -0.9] }],
    [0.9, { ...g.rest, stretch: [-0.6, -0.95, -0.6] }],
    [1.28, { ...g.rest, stretch: [0.7, -0.9, 0.7] }],
    [1.42, add(g.raise, { move: [0, 0.5, 0], stretch: [-0.25, 0.5, -0.25] })],
  ],
  /** In one great leap from behind. */
  leaping: (g: Gestures): Key[] => [
    [0, add(g.raise, { move: [0, 3, -9] })],
    [1.05, add(g.raise, { move: [0, 3, -9] })],
    [1.35, add(g.ram, { move: [0, 1.6, -2] })],
  ],
} satisfies Record<string, (g: Gestures) => Key[]>;

const enter = (g: Gestures, arrives: (g: Gestures) => Key[]): Clip => {
  const { lands, roars, ends, length } = arrival;
  return told('Boss_Enter', length, g.rest, [
    ...arrives(g),
    [lands, g.crash],
    [lands + 0.25, g.crash],
    [roars - 0.12, g.inhale],
    ...strained(g.roar, roars + 0.1, ends),
    [length, g.rest],
  ]);
};

/** He lies, swells and is gone, a moment after what he bursts into begins to hide him. */
const burst = { swells: 1.2, bursts: 1.95, length: 2 };

const bursting = (fall: Clip): Clip => ({
  ...fall,
  length: burst.length,
  pose(phase) {
    const time = phase * burst.length;
    const pose = fall.pose(Math.min(1, time / fall.length));
    if (time < burst.swells) return { stretch: [0, 0, 0], ...pose };
    const swelling = Math.min(1, (time - burst.swells) / (burst.bursts - burst.swells));
    const more = 0.45 * swelling ** 2 + 0.04 * Math.sin(time * 60);
    const [x, y, z] = pose.stretch ?? still;
    const size = (value: number) => (time < burst.bursts ? (1 + value) * (1 + more) - 1 : -0.999);
    return { ...pose, stretch: [size(x), size(y), size(z)] };
  },
});

/** A boss's own motions, among those that carry his body. */
export const asBoss = (
  clips: readonly Clip[],
  gestures: Gestures,
  arrives: (g: Gestures) => Key[],
): Clip[] => [
  ...clips.map((clip) => (clip.name === 'Boss_Die' ? bursting(clip) : clip)),
  ...moves(gestures),
  enter(gestures, arrives),
];
