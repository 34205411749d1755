import { EMath } from '../../../../app/utils/e-math';
import type { BattleEntity } from '../../../rules/entity/battle-entity';
import { GameState } from '../../../rules/match/game-state';

/** How near the ghost king must be to be heard, and where he is next to a mini. */
const [far, near] = [12, 2.5];

/** How much a mini fears to be found now, from 0 to 1. */
export function fearOf({ battleData, moveComponent, currentAttribute }: BattleEntity): number {
  if (battleData.isNotThisState(GameState.Fight) || currentAttribute.IsDead) return 0;
  const distance = moveComponent.pos.distanceTo(battleData.bossInfo!.moveComponent.pos);
  return EMath.Clamp01((far - distance) / (far - near));
}
