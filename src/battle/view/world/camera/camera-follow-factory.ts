import { BattleType } from '../../../rules/entity/kinds';
import type { BattleData } from '../../../rules/match/battle-data';
import { CameraFollowAndWin } from './camera-follow-and-win';
import { CameraFollowBase } from './camera-follow-base';
import { CameraFollowBoss } from './camera-follow-boss';
import { CameraFollowSelfAuto } from './camera-follow-self-auto';

/** Each kind of battle is seen in its own way. */
export const CameraFollowFactory = {
  /** Follows the player during the fight. */
  CreateCameraFollowRole({ battleType }: BattleData): CameraFollowBase {
    if (battleType === BattleType.PvP) return new CameraFollowAndWin();
    if (battleType === BattleType.Boss) return new CameraFollowBase();
    if (battleType === BattleType.Ghost) return new CameraFollowSelfAuto();
    throw new Error('No this Type');
  },

  /** Shows something before the fight. */
  CreateStartFollow({ battleType, bossInfo, playerInfo }: BattleData): CameraFollowBase | undefined {
    if (battleType !== BattleType.Boss || !bossInfo) return undefined;
    return Object.assign(new CameraFollowBoss(playerInfo), { entity: bossInfo });
  },
};
