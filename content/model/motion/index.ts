/** All motions, by the file that holds them. Several figures share a file; its clips bear the name of their career. */
import { beastRig, holding, type Rig, uprightRig } from '../rig';
import { bowBones } from '../string';
import { arrivals, asBoss } from './bosses';
import type { Clip, Pose } from './clip';
import { beast, slime } from './creatures';
import { gazes, lookingUp } from './gaze';
import { prowling, standing } from './gestures';
import { ghost, king } from './ghosts';
import { strikes } from './strikes';
import { floating, type Gait, striding, upright, walking } from './upright';

/** How each career holds its weapon at rest. */
const rest = {
  Warrior: { ArmR: [-6, 0, -10], HandR: [-42, -62, 0], ArmL: [-12, 0, 10] },
  Archer: { ArmL: [-10, 0, 16], HandL: [-62, 74, 0], ArmR: [-10, 0, -10] },
  Wizard: { ArmR: [-30, -12, 12], HandR: [4, 0, 14], ArmL: [-8, 0, 14] },
  Boss: { ArmR: [-14, 0, -16], ArmL: [-14, 0, 16] },
} satisfies Record<string, Pose>;

export interface MotionSet {
  rig: Rig;
  clips(): Clip[];
}

const hero = (career: 'Warrior' | 'Archer' | 'Wizard') => () =>
  lookingUp(gazes.hero, upright(career, rest[career], strikes[career], walking));
const boss = (gait: Gait) => upright('Boss', rest.Boss, strikes.Boss, gait);
const gestures = standing(rest.Boss);

export const motions: Record<string, MotionSet> = {
  Warrior: { rig: uprightRig(), clips: hero('Warrior') },
  Archer: { rig: holding(uprightRig(), bowBones), clips: hero('Archer') },
  Wizard: { rig: uprightRig(), clips: hero('Wizard') },
  Boss: {
    rig: uprightRig(),
    clips: () => lookingUp(gazes.boss, asBoss(boss(striding), gestures, arrivals.falling)),
  },
  Boss_wisp: {
    rig: uprightRig(),
    clips: () => lookingUp(gazes.wisp, asBoss(boss(floating), gestures, arrivals.rising)),
  },
  Boss_slime: {
    rig: uprightRig(),
    clips: () => lookingUp(gazes.boss, asBoss(slime(rest.Boss), gestures, arrivals.welling)),
  },
  Boss_beast: {
    rig: beastRig(),
    clips: () => lookingUp(gazes.beast, asBoss(beast(), prowling, arrivals.leaping)),
  },
  GhostMini: { rig: uprightRig(), clips: () => ghost('GhostMini') },
  GhostKing: { rig: uprightRig(), clips: king },
};
