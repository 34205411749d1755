import { GameState } from '../entity/game-state';
import { initTarget } from './nearest';
import { BTPrecondition, type BTWorkData } from './tree';
import type { AIEntityWorkingData } from './working-data';

/** Conditions are made without a name: they get the one of the action that they belong to. */
export class CON_Base extends BTPrecondition {
  override IsTrue(_data: BTWorkData): boolean {
    return true;
  }
}

/** The log shows the names of classes. */
export function named<Class extends object>(Condition: Class, name: string): Class {
  return Object.defineProperty(Condition, 'name', { value: name });
}

/** Makes a class of conditions that ask this one thing. */
export function condition<Data extends BTWorkData = AIEntityWorkingData>(
  name: string,
  holds: (data: Data) => boolean,
) {
  const Condition = class extends CON_Base {
    override IsTrue(data: Data): boolean {
      return holds(data);
    }
  };
  return named(Condition, name);
}

export const CON_Death = condition('CON_Death', ({ player }) => player.currentAttribute.IsDead);

export const CON_GameOver = condition(
  'CON_GameOver',
  ({ battleData }) => battleData.state >= GameState.GameOver,
);

export const CON_HasTarget = condition('CON_HasTarget', ({ target }) => target !== null);

export const CON_HpEscape = condition('CON_HpEscape', ({ player }) => {
  const { aIConfig, attributeComponent, currentAttribute } = player;
  return currentAttribute.hp <= (aIConfig!.EscapeHp / 100) * attributeComponent.maxHpValue;
});

export const CON_IsAttacking = condition('CON_IsAttacking', ({ isAttacking }) => isAttacking);

/** It still pauses after a walk. In the poison nobody does. */
export const CON_Wait = condition(
  'CON_Wait',
  ({ waitTime, battleData, player }) =>
    waitTime > 0 && battleData.entityComponent.isInSafeArea(player.moveComponent.pos),
);

/** So few are left, or so little room, that everyone fights. */
export const CON_ForceBattle = condition('CON_ForceBattle', isForcedToFight);

export function isForcedToFight({ player, battleData }: AIEntityWorkingData): boolean {
  const { safeAreaEntity } = battleData.entityComponent;
  const isClosed = safeAreaEntity !== null && safeAreaEntity.radius <= safeAreaEntity.minRadius;
  return isClosed || player.aIConfig!.MustFightCount >= battleData.mapInfo.enemyCount;
}

export const CON_EnemyNearBy = condition(
  'CON_EnemyNearBy',
  (data) => distanceToNearest(data) <= data.player.aIConfig!.GetMaxSearchRange() ** 2,
);

/** Squared, from centre to centre. */
export function distanceToNearest(data: AIEntityWorkingData): number {
  const target = initTarget(data);
  if (!target) return Number.POSITIVE_INFINITY;
  return data.player.moveComponent.pos.distanceToSquared(target.moveComponent.pos);
}
