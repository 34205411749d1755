import { drawFrom } from '../src/app/utils/random';
import type { BattleEntity } from '../src/battle/rules/entity/battle-entity';
import { BattleType } from '../src/battle/rules/entity/kinds';
import type { Target } from '../src/battle/rules/entity/registry/distances';
import type { BattleData } from '../src/battle/rules/match/battle-data';
import { castSlotSkill } from '../src/battle/rules/match/cast-slot-skill';
import { players } from '../src/battle/rules/simulation/players';
import { Vector3 } from '../src/engine/core/maths';

/** So near he stops to strike, by his career: warriors, archers, wizards. */
const reach = [0, 2.2, 7, 7];
const way = new Vector3();

let ghost: (() => void) | undefined;

/** Stands in for the player: hides or hunts as a ghost, else walks to whoever is nearest, and uses everything he has. */
export function playFor(battle: BattleData): void {
  const { playerInfo: player, entityComponent } = battle;
  if (battle.IsThisBattleType(BattleType.Ghost)) {
    ghost ??= players.good(player);
    drawFrom(battle.random, ghost);
    return;
  }
  const { moveComponent, statusComponent, weaponComponent } = player;
  if (statusComponent.isDead) return;
  const target = nearest(player, [...entityComponent.players, ...entityComponent.boxes]);
  if (!target) return;
  way.subVectors(target.moveComponent.pos, moveComponent.pos).setY(0);
  const isNear = way.length() < reach[player.roleConfig.Career]! + target.moveComponent.r;
  moveComponent.rotateDirection = way.normalize();
  statusComponent.isMove = isNear ? 0 : 1;
  statusComponent.commit();
  if (isNear) for (const slot of [...weaponComponent.slot].reverse()) castSlotSkill(player, slot);
}

/** Boxes only when nobody is about. */
function nearest(player: BattleEntity, all: readonly Target[]): Target | undefined {
  const { pos } = player.moveComponent;
  const far = (target: Target) => target.moveComponent.pos.distanceTo(pos) + ('roleType' in target ? 0 : 8);
  return all
    .filter(
      (other) => other.currentAttribute.IsAlive && !player.campElementComponent.IsSameCamp(other as never),
    )
    .sort((a, b) => far(a) - far(b))[0];
}
