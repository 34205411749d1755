/** Bosses that do not stand on two legs: beasts run on four, slimes hop. */
import { type Clip, type Key, type Pose, strike, wave, withOwn } from './clip';
import { strikes } from './strikes';
import { type Gait, upright } from './upright';

const tail = (bend: number, swing: number): Pose => ({
  Cape1: [bend, swing, 0],
  Cape2: [bend / 2, swing, 0],
});

const roar: Key[] = [
  [0.25, { Hips: [8, 0, 0], Chest: [12, 0, 0], Head: [20, 0, 0], move: [0, -0.06, -0.05] }],
  [
    0.5,
    {
      Hips: [-24, 0, 0],
      Chest: [-14, 0, 0],
      Head: [-30, 0, 0],
      ArmL: [14, 0, 20],
      ArmR: [14, 0, -20],
      LegL: [20, 0, 0],
      LegR: [20, 0, 0],
      move: [0, 0.06, 0],
    },
  ],
  [0.76, { Head: [-26, 0, 10], Hips: [-22, 0, 0], move: [0, 0.06, 0] }],
];
const lying: Pose = {
  Hips: [0, 0, 84],
  Chest: [4, 0, 0],
  Head: [10, 0, 10],
  ArmL: [-30, 0, 0],
  ArmR: [-14, 0, 0],
  LegL: [24, 0, 0],
  LegR: [10, 0, 0],
  move: [0, -0.3, 0],
};

export const beast = (): Clip[] => [
  wave('Boss_Stand', 1.8, (s) => ({
    Chest: [s() * 2, 0, 0],
    Head: [s(-0.1) * 4, s(0.1) * 6, 0],
    move: [0, s() * 0.012, 0],
    ...tail(s() * 8, s(0.2) * 22),
  })),
  wave('Boss_Move', 0.6, (s) => ({
    ArmL: [s() * 46, 0, 0],
    ArmR: [s(0.12) * 46, 0, 0],
    LegL: [s(0.5) * 46, 0, 0],
    LegR: [s(0.62) * 46, 0, 0],
    Hips: [s(0.1) * 10, 0, 0],
    Chest: [-s(0.1) * 8, 0, 0],
    Head: [s(0.2) * 8, 0, 0],
    move: [0, 0.05 + s(0.3) * 0.06, 0],
    ...tail(-20 + s() * 12, s() * 10),
  })),
  strike('Boss_Hited', 0.3, {}, [[0.3, { Hips: [-8, 8, 0], Head: [-16, 0, 10], move: [0, 0.03, -0.08] }]]),
  strike(
    'Boss_Die',
    1,
    {},
    [
      [0.2, { Hips: [-14, 0, 10], Head: [-20, 0, 0], move: [0, 0.1, 0] }],
      [0.6, lying],
      [0.7, { move: [0, -0.25, 0] }],
      [0.8, lying],
      [1, lying],
    ],
    true,
  ),
  wave('Boss_Stun', 1, (s) => ({ Head: [14, 0, s() * 16], Chest: [6, 0, s(0.1) * 6], move: [0, -0.03, 0] })),
  strike('Boss_Victory', 2, {}, [[0.2, { Head: [20, 0, 0] }], ...roar.slice(1)]),
];

const hopping: Gait = {
  pace: { stand: 1.4, move: 0.7 },
  stand: (s) => ({ stretch: [s() * 0.05, -s() * 0.07, s() * 0.05] }),
  move: (s) => ({
    move: [0, Math.max(0, s()) * 0.34, 0],
    stretch: [-s(0.05) * 0.12, s(0.05) * 0.2, -s(0.05) * 0.12],
    Hips: [s(0.2) * 10, 0, 0],
  }),
};

const flat: Pose = {
  stretch: [0.4, -0.62, 0.4],
  Head: [10, 0, 12],
  ArmL: [0, 0, 50],
  ArmR: [0, 0, -50],
  move: [0, 0, 0],
};

export function slime(rest: Pose): Clip[] {
  const die = strike(
    'Boss_Die',
    1,
    rest,
    [
      [0.2, { stretch: [-0.16, 0.26, -0.16], ArmL: [-150, 0, 30], ArmR: [-150, 0, -30] }],
      [0.55, flat],
      [0.7, { stretch: [0.3, -0.5, 0.3] }],
      [0.85, flat],
      [1, flat],
    ],
    true,
  );
  return withOwn(upright('Boss', rest, strikes.Boss, hopping), [die]);
}
