import { GetRandomInList, GetRandomInt } from '../../../../app/utils/random';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import type { BattleEntity } from '../../fighter/battle-entity';
import { castTime } from '../chase-base';

/** How many blows of a chain somebody means to strike. */
function comboLength(rates: readonly number[]): number {
  const rate = GetRandomInList(rates);
  return rate === undefined || GetRandomInt(0, 100) > rate ? 1 : rates.indexOf(rate) + 2;
}

/** Lets further blows follow the first one, and answers how many seconds all of them take. */
export function addCombo(player: BattleEntity, first: SkillInfo): number {
  let time = castTime(first);
  let skill: SkillInfo | null = first;
  for (let left = comboLength(player.aIConfig!.ComboRate); left > 1; left--) {
    skill = player.skillComponent.GetSkillByConfigId(skill.skillConfig.NextStepId);
    if (!skill) break;
    player.AddToCacheOrder(skill);
    time += castTime(skill);
  }
  return time / player.attributeComponent.attackSpeedValue;
}
