import { ConfigData } from '../../../../data/config/config-data';
import { rowsOf, type SkillRows } from '../../../../data/stats/skill-rows';
import { BattleType } from '../../../rules/entity/kinds';
import type { BattleData } from '../../../rules/match/battle-data';
import { houseFire } from '../../../rules/match/ghost/fire-god-entity';

/** What the casts of a battle can need: those of all skills that somebody holds, or can learn when he reaches a level. */
export function rowsToCome({ entityComponent, battleType }: BattleData): SkillRows[] {
  const held = new Set(
    entityComponent.players.flatMap(({ skillComponent }) => skillComponent.skills.map(({ id }) => id)),
  );
  if (battleType === BattleType.Ghost) held.add(houseFire);
  return ConfigData.skillConfigs
    .filter(
      ({ ID, Weight, Original }) => held.has(ID) || (Weight > 0 && (Original === '' || held.has(Original))),
    )
    .map(rowsOf);
}
