import { type Point, Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../entity/battle-entity';
import { SlotType } from '../../entity/components/weapon-slot';
import { flatDistance, Thumbs } from './thumbs';

/** Part of the hit points below which he lets others fight, as long as there are some. */
const hurt = 0.4;
/** From when on an enemy can't be ignored, and from when on two are too many. */
const close = 9;
const crowded = 7;
/** How far he goes for a prop. */
const propWay = 12;
/** Free ground to keep before the poison and around marked ground. */
const margin = 2;

const middle = new Vector3();

/** Steps out of danger, avoids crowds, strikes whoever is weakest, opens boxes meanwhile and picks up what lies about. */
export function playWell(player: BattleEntity): () => void {
  const thumbs = new Thumbs(player);
  const { battleData, currentAttribute, attributeComponent, campElementComponent } = player;
  const { entityComponent, warnComponent, mapInfo } = battleData;
  const isEnemy = (other: BattleEntity) => campElementComponent.IsNotSameCamp(other);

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
      if (Timer === 0 && flatDistance(place, thumbs.pos) < propWay) return place;
    return null;
  }

  /** Away from several at once, and from everybody while he is hurt and others can fight it out. */
  function shouldLeave(): boolean {
    if (mapInfo.enemyCount < 2) return false;
    let near = 0;
    for (const other of entityComponent.players)
      if (isEnemy(other) && other.currentAttribute.IsAlive && thumbs.distanceTo(other) < crowded) near += 1;
    return near > 1 || (near > 0 && currentAttribute.hp < attributeComponent.maxHpValue * hurt);
  }

  /** The weakest of those who are close. */
  function findVictim(): BattleEntity | null {
    let victim: BattleEntity | null = null;
    for (const other of entityComponent.players) {
      const { hp, IsDead } = other.currentAttribute;
      if (IsDead || !isEnemy(other) || thumbs.distanceTo(other) > close) continue;
      if (!victim || hp < victim.currentAttribute.hp) victim = other;
    }
    return victim ?? (mapInfo.enemyCount < 4 ? thumbs.nearest(entityComponent.players, isEnemy) : null);
  }

  /** Where his attack reaches the enemy and, if it reaches far, the enemy's doesn't reach him. */
  function keepDistance(enemy: BattleEntity): void {
    const reach = player.weaponComponent.slot[SlotType.Attack]!.skillInfo?.skillConfig.IndicateRange ?? 2;
    const distance = thumbs.distanceTo(enemy);
    if (distance > reach * 0.8) thumbs.walkTo(enemy.moveComponent.pos);
    else if (reach > 4 && distance < reach * 0.5) leave(enemy);
    else thumbs.stand();
  }

  function leave({ moveComponent }: BattleEntity): void {
    thumbs.steer(thumbs.pos.x - moveComponent.pos.x, thumbs.pos.z - moveComponent.pos.z);
  }

  function openBoxes(): void {
    const box = thumbs.nearest(entityComponent.boxes, () => true);
    if (box && thumbs.distanceTo(box) > 1.2) thumbs.walkTo(box.moveComponent.pos);
    else thumbs.stand();
    if (box) thumbs.castAt(box);
  }

  return () => {
    if (currentAttribute.IsDead) return;
    const nearest = thumbs.nearest(entityComponent.players, isEnemy);
    if (nearest) thumbs.castAt(nearest);
    if (avoidDanger()) return;
    const prop = findProp();
    const victim = findVictim();
    if (nearest && shouldLeave()) leave(nearest);
    else if (prop) thumbs.walkTo(prop);
    else if (victim) keepDistance(victim);
    else openBoxes();
  };
}
