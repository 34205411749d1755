import { FXType } from '../../../data/config/skill-codes';
import { arenaSounds, battleSounds, bossSounds, huntSounds } from '../../../services/audio/sound-define';
import { BattleType } from '../../rules/entity/kinds';
import type { BattleData } from '../../rules/match/battle-data';
import { rowsToCome } from './cast/skills-to-come';

const ofKind: Partial<Record<BattleType, readonly string[]>> = {
  [BattleType.PvP]: arenaSounds,
  [BattleType.Boss]: bossSounds,
  [BattleType.Ghost]: huntSounds,
};

/** All that can be heard in a battle. */
export function soundsToCome(battle: BattleData): string[] {
  const looks = rowsToCome(battle).flatMap(({ fx }) => fx);
  const ofSkills = looks.filter(({ Type }) => Type === FXType.SFX).map(({ Path }) => Path);
  return [...battleSounds, ...(ofKind[battle.battleType] ?? []), ...ofSkills];
}
