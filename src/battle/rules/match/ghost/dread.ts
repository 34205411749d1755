/** What the king is to those who hide: they hear him from afar, and their hearts beat when he is near. */
import { EMath } from '../../../../app/utils/e-math';
import { GameState } from '../../entity/game-state';
import type { BattleEntity } from '../../fighter/battle-entity';

/** How near the ghost king must be to be feared, and where he is next to a mini. */
const [far, near] = [12, 2.5];
/** How far a noise comes through all walls, and how loud it is at the end of its reach. */
const reach = 100;
const softest = 0.15;

/** Between the ghost king and a mini. */
const distanceOfKing = ({ battleData, moveComponent }: BattleEntity) =>
  moveComponent.pos.distanceTo(battleData.bossInfo!.moveComponent.pos);

/** How much a mini fears to be found now, from 0 to 1. */
export function fearOf(mini: BattleEntity): number {
  if (mini.battleData.isNotThisState(GameState.Fight) || mini.currentAttribute.IsDead) return 0;
  return EMath.Clamp01((far - distanceOfKing(mini)) / (far - near));
}

/** How loud a mini and the king hear each other through the walls, from 0 to 1: louder as he comes, and softer again. */
export function heardThroughWalls(mini: BattleEntity): number {
  const nearness = Math.max(0, 1 - distanceOfKing(mini) / reach);
  return nearness && Math.max(softest, nearness ** 2.2);
}
