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

/** Steps as long and as fast as a hero's 4.5 units a second need, so that no foot slides. */
export const walking: Gait = {
  pace: { stand: 1.6, move: 0.44 },
  stand: (s) => ({ move: [0, s() * 0.01 - 0.005, 0], LegL: [0, 0, 5], LegR: [0, 0, -5] }),
  move: (s) => ({
    LegL: [s() * 58, 0, 2],
    LegR: [-s() * 58, 0, -2],
    FootL: [Math.max(0, s(0.25)) * 42, 0, 0],
    FootR: [Math.max(0, -s(0.25)) * 42, 0, 0],
    Hips: [8, s() * 10, 0],
    move: [0, Math.abs(s(0.02)) * -0.055 + 0.05, 0],
  }),
};

/** Longer legs take fewer steps. */
export const striding: Gait = { ...walking, pace: { stand: 1.6, move: 0.7 } };

export const floating: Gait = {
  pace: { stand: 2.4, move: 1 },
  stand: (s) => ({ move: [0, 0.14 + s() * 0.06, 0], Hips: [0, 0, s(0.2) * 3] }),
  move: (s) => ({ move: [0, 0.16 + s(0, 2) * 0.035, 0], Hips: [24, 0, s() * 7] }),
};

const slumped: Pose = {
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

const hands = ({ HandL, HandR }: Pose): Pose => ({ ...(HandL && { HandL }), ...(HandR && { HandR }) });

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
      ArmR: [s() * 30 + (rest.ArmR?.[0] ?? 0), 0, rest.ArmR?.[2] ?? -14],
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
    strike(named('Hited'), 0.35, rest, [
      [0.12, { stretch: [0.14, -0.18, 0.14] }],
      [
        0.36,
        {
          Chest: [-28, 14, 0],
          Head: [-12, 0, 14],
          ArmL: [-30, 0, 76],
          ArmR: [-30, 0, -76],
          move: [0, 0.05, -0.12],
          stretch: [-0.06, 0.1, -0.06],
        },
      ],
      [0.7, { Head: [10, 0, -8], stretch: [0.03, -0.04, 0.03] }],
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
    strike(named('Defeated'), 1, rest, [[0.5, slumped]], true),
    // sobs twice and takes a breath
    wave(named('Defeated_Idle'), 1.8, (s) =>
      add(slumped, {
        Chest: [Math.max(0, s()) * s(0, 4) * 5, 0, 0],
        Head: [s(0.1) * 5, 0, s(0.3) * 4],
        stretch: [0, Math.max(0, s()) * s(0, 4) * 0.025, 0],
      }),
    ),
    // the head circles, the rest tries to stay below it
    wave(named('Stun'), 1.2, (s) =>
      add(gait.stand(s), {
        Hips: [s(0.3) * 4, 0, s(0.05) * 6],
        Chest: [s(0.25) * 8, 0, s() * 10],
        Head: [s(0.2) * 14 - 4, 0, s(-0.05) * 20],
        ArmL: [s() * 10, 0, 34 + s(0.1) * 12],
        ArmR: [-s() * 10, 0, -34 + s(0.1) * 12],
        ...hands(rest),
      }),
    ),
  ];
}

/** A warrior strikes while running without a leap or a lunge: his legs run on below the strike. */
const onTheRun = (clip: Clip, run: Clip): Clip => ({
  ...clip,
  name: clip.name.replace('_Atk', '_RunAtk'),
  pose: (phase) => ({ ...clip.pose(phase), move: run.pose(((phase * clip.length) / run.length) % 1).move! }),
});
