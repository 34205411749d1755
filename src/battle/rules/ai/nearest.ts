import type { BattleEntity } from '../entity/battle-entity';
import { BattleType } from '../entity/kinds';
import type { Target } from '../entity/registry/distances';
import type { AIEntityWorkingData } from './working-data';

/** Fighters and boxes are told apart by what they have: their classes know the trees, in the end. */
export function isFighter(target: Target | null): target is BattleEntity {
  return target !== null && 'roleType' in target;
}

const isBox = (_source: object, target: Target) => !isFighter(target);
const isAnyone = () => true;

function findPvpTarget({ player, battleData: { entityComponent } }: AIEntityWorkingData): Target | null {
  return (
    entityComponent.GetClosestBattleEntity(player, Number.MAX_VALUE) ??
    entityComponent.GetClosestEntity(player, Number.MAX_VALUE, isBox)
  );
}

function findBossTarget({ player, battleData }: AIEntityWorkingData): Target | null {
  const box = battleData.entityComponent.GetClosestEntity(player, Number.MAX_VALUE, isBox);
  const { bossInfo } = battleData;
  return box ?? (bossInfo?.currentAttribute.IsAlive ? bossInfo : null);
}

function findGhostTarget({ player, battleData: { entityComponent } }: AIEntityWorkingData): Target | null {
  return entityComponent.GetClosestEntity(player, Number.MAX_VALUE, isAnyone);
}

const finders = {
  [BattleType.PvP]: findPvpTarget,
  [BattleType.Boss]: findBossTarget,
  [BattleType.Ghost]: findGhostTarget,
};

/** Whom a fighter would turn to: the nearest one that its kind of battle is about. Several conditions ask in a frame. */
export function initTarget(data: AIEntityWorkingData): Target | null {
  if (data.nearest === undefined) data.nearest = finders[data.battleData.battleType](data);
  return data.nearest;
}
