import { ConfigData } from '../../../../data/config/config-data';
import { rowsOf, type SkillRows } from '../../../../data/stats/skill-rows';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';

/** What the casts of a battle can need: those of all skills that somebody holds, or can learn when he reaches a level. */
export function rowsToCome(players: readonly BattleEntity[], ...others: string[]): SkillRows[] {
  const held = new Set([
    ...players.flatMap(({ skillComponent }) => skillComponent.skills.map(({ id }) => id)),
    ...others,
  ]);
  return ConfigData.skillConfigs
    .filter(
      ({ ID, Weight, Original }) => held.has(ID) || (Weight > 0 && (Original === '' || held.has(Original))),
    )
    .map(rowsOf);
}
