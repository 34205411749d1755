import { CreateItem } from '../../../../data/records/create-item';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { SkillUtils } from '../../../rules/skill/skill-utils';

const healing = 1051;

/** What a video gives whoever is hurt. */
export function healPlayer(player: BattleEntity): void {
  for (const skill of CreateItem(healing, 1).skills) SkillUtils.CastAtOnce(player, skill);
}
