import { Tunable, tunable } from '../../../../data/config/tunables';
import type { BattleEntity } from '../../fighter/battle-entity';

/** Deaths of somebody who fell to a boss, after the first and as far as they make his revival dearer and longer. */
export function revivalSteps({ currentAttribute }: BattleEntity): number {
  return Math.min(currentAttribute.DeadCount, tunable(Tunable.RevivalSteps)) - 1;
}

/** Seconds until he comes back for nothing. */
export function revivalSeconds(hero: BattleEntity): number {
  return tunable(Tunable.RevivalSeconds) + tunable(Tunable.RevivalSecondsStep) * revivalSteps(hero);
}
