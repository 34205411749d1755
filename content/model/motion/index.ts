/** All motions, by the file that holds them. Several figures share a file; its clips bear the name of their career. */
import { beastRig, holding, type Rig, uprightRig } from '../rig';
import { bowBones } from '../string';
import type { Clip, Pose } from './clip';
import { beast, slime } from './creatures';
import { ghost, king } from './ghosts';
import { strikes } from './strikes';
import { floating, striding, upright, walking } from './upright';

/** How each career holds its weapon at rest. */
const rest = {
  Warrior: { ArmR: [-6, 0, -10], HandR: [-42, -62, 0], ArmL: [-12, 0, 10] },
  Archer: { ArmL: [-10, 0, 16], HandL: [-62, 74, 0], ArmR: [-10, 0, -10] },
  Wizard: { ArmR: [-30, -12, -14], HandR: [4, 0, 8], ArmL: [-8, 0, 14] },
  Boss: { ArmR: [-14, 0, -16], ArmL: [-14, 0, 16] },
} satisfies Record<string, Pose>;

export interface MotionSet {
  rig: Rig;
  clips(): Clip[];
}

export const motions: Record<string, MotionSet> = {
  Warrior: { rig: uprightRig(), clips: () => upright('Warrior', rest.Warrior, strikes.Warrior, walking) },
  Archer: {
    rig: holding(uprightRig(), bowBones),
    clips: () => upright('Archer', rest.Archer, strikes.Archer, walking),
  },
  Wizard: { rig: uprightRig(), clips: () => upright('Wizard', rest.Wizard, strikes.Wizard, walking) },
  Boss: { rig: uprightRig(), clips: () => upright('Boss', rest.Boss, strikes.Boss, striding) },
  Boss_wisp: { rig: uprightRig(), clips: () => upright('Boss', rest.Boss, strikes.Boss, floating) },
  Boss_slime: { rig: uprightRig(), clips: () => slime(rest.Boss) },
  Boss_beast: { rig: beastRig(), clips: beast },
  GhostMini: { rig: uprightRig(), clips: () => ghost('GhostMini') },
  GhostKing: { rig: uprightRig(), clips: king },
};
