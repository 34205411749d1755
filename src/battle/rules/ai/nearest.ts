import { isBox } from '../entity/guards';
import { BattleType } from '../entity/kinds';
import type { Target } from '../entity/registry/distances';
import type { AIEntityWorkingData } from './working-data';

const onlyBoxes = (_source: object, target: Target) => isBox(target);
const isAnyone = () => true;

function findPvpTarget({ player, battleData: { entityComponent } }: AIEntityWorkingData): Target | null {
  return (
    entityComponent.GetClosestBattleEntity(player, Number.MAX_VALUE) ??
    entityComponent.GetClosestEntity(player, Number.MAX_VALUE, onlyBoxes)
  );
}

function findBossTarget({ player, battleData }: AIEntityWorkingData): Target | null {
  const box = battleData.entityComponent.GetClosestEntity(player, Number.MAX_VALUE, onlyBoxes);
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
