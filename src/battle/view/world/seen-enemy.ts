import type { BattleEntity } from '../../rules/fighter/battle-entity';
import type { BattleData } from '../../rules/match/battle-data';

/** An enemy who may be pointed out: nothing must betray who is cloaked or stands there as furniture. */
export function isSeenEnemy(fighter: BattleEntity, { playerInfo }: BattleData): boolean {
  const { currentAttribute, colorComponent, modelComponent, campElementComponent } = fighter;
  if (currentAttribute.IsDead || campElementComponent.IsSameCamp(playerInfo)) return false;
  return colorComponent.noChoaking && modelComponent.isRoleModel;
}
