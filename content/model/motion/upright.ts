/** The motions of all who have a chest, a head and two free arms, whatever carries them. */
import { add, type Clip, type Pose, strike, type Wave, wave } from './clip';
import type { Strikes } from './strikes';

/** How somebody stands and moves, without the arms. */
export interface Gait {
  stand(s: Wave): Pose;
  move(s: Wave): Pose;
  /** Seconds of one round of each. */
  pace: { stand: number; move: number };
}

export const walking: Gait = {
  pace: { stand: 1.6, move: 0.56 },
  stand: (s) => ({ move: [0, s() * 0.01 - 0.005, 0], LegL: [0, 0, 5], LegR: [0, 0, -5] }),
  move: (s) => ({
    LegL: [s() * 52, 0, 2],
    LegR: [-s() * 52, 0, -2],
    FootL: [Math.max(0, s(0.25)) * 42, 0, 0],
    FootR: [Math.max(0, -s(0.25)) * 42, 0, 0],
    Hips: [8, s() * 10, 0],
    move: [0, Math.abs(s(0.02)) * -0.055 + 0.05, 0],
  }),
};

export const floating: Gait = {
  pace: { stand: 2.4, move: 1 },
  stand: (s) => ({ move: [0, 0.14 + s() * 0.06, 0], Hips: [0, 0, s(0.2) * 3] }),
  move: (s) => ({ move: [0, 0.16 + s(0, 2) * 0.035, 0], Hips: [24, 0, s() * 7] }),
};

const cheer: Pose = { ArmR: [-168, 0, -18], ArmL: [-150, 0, 30], Chest: [-8, 0, 0], Head: [-10, 0, 6] };

export const slumped: Pose = {
  Chest: [10, 0, 0],
  Head: [8, 0, 0],
  ArmL: [-34, 0, -4],
  ArmR: [-34, 0, 4],
  LegL: [-84, 0, 12],
  LegR: [-84, 0, -12],
  FootL: [20, 0, 0],
  FootR: [20, 0, 0],
  move: [0, -0.3, -0.02],
};

const fallen: Pose = {
  Hips: [-88, 0, 0],
  Chest: [0, 0, 0],
  Head: [-6, 18, 0],
  ArmL: [-20, 0, 70],
  ArmR: [-20, 0, -70],
  LegL: [-14, 0, 16],
  LegR: [6, 0, -16],
  move: [0, -0.3, -0.25],
};

/** `rest` is how the arms hold the weapon. */
export function upright(career: string, rest: Pose, strikes: Strikes, gait: Gait): Clip[] {
  const named = (motion: string) => `${career}_${motion}`;
  const stand = wave(named('Stand'), gait.pace.stand, (s) =>
    add(add(rest, gait.stand(s)), {
      Chest: [s() * 2, 0, 0],
      Head: [s(-0.12) * 2.5, s() * 2, 0],
      ArmL: [0, 0, s(-0.1) * 3],
      ArmR: [0, 0, -s(-0.1) * 3],
    }),
  );
  const move = wave(named('Move'), gait.pace.move, (s) =>
    add(gait.move(s), {
      Chest: [8, -s() * 18, 0],
      Head: [-12, s() * 8, s() * 3],
      ArmL: [-s() * 46 - 8, 0, 14],
      ArmR: [s() * 30 + (rest.ArmR?.[0] ?? 0), 0, -14],
      HandL: rest.HandL ?? [-25, 0, 0],
      HandR: rest.HandR ?? [0, 0, 0],
    }),
  );
  const fight = Object.entries(strikes).map(([motion, [length, keys]]) =>
    strike(named(motion), length, rest, keys),
  );
  return [
    stand,
    move,
    ...fight,
    ...(career === 'Warrior'
      ? fight.filter((clip) => clip.name.includes('Atk')).map((clip) => onTheRun(clip, move))
      : []),
    strike(named('Hited'), 0.3, rest, [
      [
        0.3,
        {
          Chest: [-26, 12, 0],
          Head: [-18, 0, 8],
          ArmL: [-30, 0, 46],
          ArmR: [-30, 0, -46],
          move: [0, 0.02, -0.07],
        },
      ],
    ]),
    strike(
      named('Die'),
      0.9,
      rest,
      [
        [
          0.2,
          {
            Hips: [-24, 0, 0],
            Chest: [-22, 0, 0],
            Head: [-20, 0, 0],
            ArmL: [-60, 0, 60],
            ArmR: [-60, 0, -60],
            move: [0, 0.16, -0.1],
          },
        ],
        [0.55, fallen],
        [0.66, { move: [0, -0.25, -0.25] }],
        [0.78, fallen],
      ],
      true,
    ),
    strike(named('Victory'), 2, rest, [
      [0.12, { Chest: [18, 0, 0], LegL: [-30, 0, 6], LegR: [-30, 0, -6], move: [0, -0.1, 0] }],
      [
        0.26,
        {
          ...cheer,
          LegL: [20, 0, 16],
          LegR: [20, 0, -16],
          FootL: [40, 0, 0],
          FootR: [40, 0, 0],
          move: [0, 0.34, 0],
        },
      ],
      [
        0.38,
        {
          ...cheer,
          LegL: [-14, 0, 10],
          LegR: [-14, 0, -10],
          FootL: [0, 0, 0],
          FootR: [0, 0, 0],
          move: [0, -0.04, 0],
        },
      ],
      [0.5, { ...cheer, move: [0, 0.14, 0] }],
      [0.62, { ...cheer, LegL: [0, 0, 8], LegR: [0, 0, -8], move: [0, 0, 0] }],
      [0.76, cheer],
    ]),
    strike(named('Defeated'), 1, rest, [[0.5, slumped]], true),
    wave(named('Defeated_Idle'), 1.8, (s) =>
      add(slumped, { Head: [s() * 4, 0, 0], Chest: [s(-0.1) * 2, 0, 0] }),
    ),
    wave(named('Stun'), 1, (s) =>
      add(add(rest, gait.stand(s)), {
        Chest: [10, 0, s() * 9],
        Head: [8, 0, s(-0.15) * 14],
        ArmL: [10, 0, s() * 6],
        ArmR: [10, 0, s() * 6],
      }),
    ),
  ];
}

/** A warrior strikes while running: the legs of the run under the body of the strike. */
const onTheRun = (clip: Clip, run: Clip): Clip => ({
  ...clip,
  name: clip.name.replace('_Atk', '_RunAtk'),
  pose(phase) {
    const steps = run.pose(((phase * clip.length) / run.length) % 1);
    const { LegL, LegR, FootL, FootR, move } = steps as Required<Pose>;
    return { ...clip.pose(phase), LegL: LegL!, LegR: LegR!, FootL: FootL!, FootR: FootR!, move: move! };
  },
});
