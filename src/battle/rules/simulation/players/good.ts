import { type Point, Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../entity/battle-entity';
import { SlotType } from '../../entity/components/weapon-slot';
import { flatDistance, Thumbs } from './thumbs';

/** Part of the hit points below which he would rather not be hit. */
const hurt = 0.35;
/** From when on an enemy can't be ignored. */
const close = 12;
/** Free ground to keep before the poison and around marked ground. */
const margin = 2;

const middle = new Vector3();

/** Keeps his distance, steps out of danger, flees when he is hurt, and picks up what lies about. */
export function playWell(player: BattleEntity): () => void {
  const thumbs = new Thumbs(player);
  const { battleData, currentAttribute, attributeComponent, campElementComponent } = player;
  const { entityComponent, warnComponent } = battleData;
  const isEnemy = (other: BattleEntity) => campElementComponent.IsNotSameCamp(other);
  const isHurt = () => currentAttribute.hp < attributeComponent.maxHpValue * hurt;

  /** Away from marked ground, or back into the circle. */
  function avoidDanger(): boolean {
    const { pos } = thumbs;
    const danger = warnComponent.GetSkillRange(player.moveComponent, margin / 4);
    if (danger && campElementComponent.IsNotSameCamp(danger.source)) {
      const { x, z } = danger.moveComponent.pos;
      // whoever stands in the very middle leaves to the side
      thumbs.steer(pos.x - x || 1, pos.z - z);
      return true;
    }
    const radius = entityComponent.safeAreaEntity?.radius ?? Number.POSITIVE_INFINITY;
    if (flatDistance(pos, middle) < radius - margin) return false;
    thumbs.walkTo(middle);
    return true;
  }

  /** A prop that is worth the way. */
  function findProp(): Readonly<Point> | null {
    for (const { Timer, place } of entityComponent.props)
      if (Timer === 0 && flatDistance(place, thumbs.pos) < close) return place;
    return null;
  }

  /** Part of the attack's reach, so that the enemy doesn't walk out of it. */
  function keepDistance(enemy: BattleEntity): void {
    const reach = player.weaponComponent.slot[SlotType.Attack]!.skillInfo?.skillConfig.IndicateRange ?? 2;
    const distance = thumbs.distanceTo(enemy);
    const { pos } = enemy.moveComponent;
    if (distance > reach * 0.8) thumbs.walkTo(pos);
    else if (reach > 4 && distance < reach * 0.5) thumbs.steer(thumbs.pos.x - pos.x, thumbs.pos.z - pos.z);
    else thumbs.stand();
  }

  return () => {
    if (currentAttribute.IsDead) return;
    const enemy = thumbs.nearest(entityComponent.players, isEnemy);
    const distance = enemy ? thumbs.distanceTo(enemy) : Number.POSITIVE_INFINITY;
    if (enemy && distance < close) thumbs.castAt(enemy);
    if (avoidDanger()) return;
    const prop = findProp();
    if (prop) thumbs.walkTo(prop);
    else if (enemy && isHurt() && distance < close)
      thumbs.steer(thumbs.pos.x - enemy.moveComponent.pos.x, thumbs.pos.z - enemy.moveComponent.pos.z);
    else if (enemy && distance < close) keepDistance(enemy);
    else {
      const box = thumbs.nearest(entityComponent.boxes, () => true);
      if (box && thumbs.distanceTo(box) > 1.2) thumbs.walkTo(box.moveComponent.pos);
      else if (enemy && !box) keepDistance(enemy);
      else thumbs.stand();
      if (box) thumbs.castAt(box);
    }
  };
}
