import { type Point, Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import { chestBeside } from './chest-beside';
import { attackReach, usefulFrom } from './skill-sense';
import { flatDistance, Thumbs } from './thumbs';

/** Part of the hit points below which he lets others fight, as long as there are some. */
const hurt = 0.15;
/** From when on an enemy can't be ignored, and from when on two are too many. */
const close = 9;
const crowded = 5;
/** Whose attack reaches farther than that needs nobody beside him. Others live by the crowd. */
const far = 4;
/** So far within his attack's reach an enemy doesn't walk out of it during a blow. */
const grip = 1.5;
/** How far he goes for a prop, and for a box while he is healthy. */
const propWay = 12;
const boxWay = 7;
const healthy = 0.7;
/** Free ground to keep around marked ground. */
const margin = 0.5;

const middle = new Vector3();

/** Steps out of danger, avoids crowds, strikes whoever is weakest, opens boxes meanwhile and picks up what lies about. */
export function playWell(player: BattleEntity): () => void {
  const thumbs = new Thumbs(player);
  const { battleData, currentAttribute, attributeComponent, campElementComponent } = player;
  const { entityComponent, warnComponent, mapInfo } = battleData;
  const isEnemy = (other: BattleEntity) => campElementComponent.IsNotSameCamp(other);

  const isInCircle = (pos: Readonly<Point>) => {
    const radius = entityComponent.safeAreaEntity?.radius ?? Number.POSITIVE_INFINITY;
    return flatDistance(pos, middle) < radius;
  };

  /** Away from marked ground, or back into the circle, but no sooner: whoever shuns its edge gives up his victims there. */
  function avoidDanger(): boolean {
    const { pos } = thumbs;
    const danger = warnComponent.GetSkillRange(player.moveComponent, margin);
    if (danger && campElementComponent.IsNotSameCamp(danger.source)) {
      const { x, z } = danger.moveComponent.pos;
      // whoever stands in the very middle leaves to the side
      thumbs.steer(pos.x - x || 1, pos.z - z);
      return true;
    }
    if (isInCircle(pos)) return false;
    thumbs.walkTo(middle);
    return true;
  }

  /** A prop that is worth the way. */
  function findProp(): Readonly<Point> | null {
    for (const { Timer, place } of entityComponent.props)
      if (Timer === 0 && isInCircle(place) && flatDistance(place, thumbs.pos) < propWay) return place;
    return null;
  }

  /** Away from a crowd, and while he is hurt from whoever is better off, as long as others can fight it out. */
  function shouldLeave(nearest: BattleEntity): boolean {
    if (mapInfo.enemyCount < 2 || thumbs.reach < far) return false;
    let near = 0;
    for (const other of entityComponent.players)
      if (isEnemy(other) && other.currentAttribute.IsAlive && thumbs.distanceTo(other) < crowded) near += 1;
    if (near > 1) return true;
    const { hp } = currentAttribute;
    return near > 0 && hp < attributeComponent.maxHpValue * hurt && hp < nearest.currentAttribute.hp;
  }

  /** Among those who are close, the weaker and the nearer the better. */
  function findVictim(): BattleEntity | null {
    let victim: BattleEntity | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const other of entityComponent.players) {
      const { hp, IsDead } = other.currentAttribute;
      const distance = thumbs.distanceTo(other);
      if (IsDead || !isEnemy(other) || distance > close) continue;
      const trouble = hp / attributeComponent.maxHpValue + distance / close;
      if (trouble < least) [victim, least] = [other, trouble];
    }
    return victim ?? (mapInfo.enemyCount < 4 ? thumbs.nearest(entityComponent.players, isEnemy) : null);
  }

  /** No nearer than his blows need. Whoever backs away from there loses more of them than he is spared. */
  function approach(enemy: BattleEntity): void {
    if (thumbs.distanceTo(enemy) > thumbs.reach - grip) thumbs.walkTo(enemy.moveComponent.pos);
    else thumbs.stand();
  }

  function leave({ moveComponent }: BattleEntity): void {
    thumbs.steer(thumbs.pos.x - moveComponent.pos.x, thumbs.pos.z - moveComponent.pos.z);
  }

  /** Healthy, he goes on to the next enemy rather than far for a box. */
  function openBoxes(): void {
    const isHurt = currentAttribute.hp < attributeComponent.maxHpValue * healthy;
    const isWorthIt = (box: BoxEntity) =>
      isInCircle(box.moveComponent.pos) && (isHurt || thumbs.distanceTo(box) < boxWay);
    const box = thumbs.nearest(entityComponent.boxes, isWorthIt);
    const target = box ?? thumbs.nearest(entityComponent.players, isEnemy);
    if (target && thumbs.distanceTo(target) > 1.2) thumbs.walkTo(target.moveComponent.pos);
    else thumbs.stand();
    if (box) thumbs.castAt(box, attackReach);
  }

  return () => {
    if (currentAttribute.IsDead) return;
    const nearest = thumbs.nearest(entityComponent.players, isEnemy);
    if (nearest) thumbs.castAt(nearest, (skill) => usefulFrom(player, skill));
    if (avoidDanger()) return;
    const prop = findProp();
    const victim = chestBeside(thumbs) ? null : findVictim();
    if (nearest && shouldLeave(nearest)) leave(nearest);
    else if (prop && !(victim && thumbs.distanceTo(victim) < far)) thumbs.walkTo(prop);
    else if (victim) approach(victim);
    else openBoxes();
  };
}
