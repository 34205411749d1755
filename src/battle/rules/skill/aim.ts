/*
 * Turns a skill's Indicate code into whom it strikes and a point on the ground. Nothing is
 * returned: the list and the point belong to the skill and are overwritten in place. The list is
 * emptied first, so a code without a branch here leaves nobody in it and the point as it was.
 */
import { GetRandomNumber } from '../../../app/utils/random';
import { IndicateType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import type { MoveComponent } from '../entity/components/move-component';
import { isBox, isFighter } from '../entity/guards';
import type { BattleEntityComponent } from '../entity/registry/battle-entity-component';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BoxEntity } from '../fighter/box-entity';

/** A target must be this much nearer than the skill reaches. */
const margin = 0.1;
/** Points that nobody stands on lie a little above the ground. */
const aboveGround = 0.1;
/**
 * Scratch space shared by all casts; its value means nothing after the call.
 */
const point = new Vector3();

function isNear(source: BattleEntity, target: BattleEntity | BoxEntity, range: number): boolean {
  // A skill that reaches 5 units looks for targets within 4.9.
  return source.moveComponent.IsInRange(target.moveComponent, range - margin);
}

function IsBattleEntity(source: BattleEntity, target: BattleEntity | BoxEntity, range: number): boolean {
  return (
    isFighter(target) && source.campElementComponent.IsNotSameCamp(target) && isNear(source, target, range)
  );
}

function IsBoxEntity(source: BattleEntity, target: BattleEntity | BoxEntity, range: number): boolean {
  return isBox(target) && isNear(source, target, range);
}

/** Chooses whom, or which point, a cast aims at. */
export function SetSkillTarget(
  skill: SkillInfo,
  { pos, forward }: MoveComponent,
  entities: BattleEntityComponent,
  caster: BattleEntity,
): void {
  const { skillTarget, targetPoint } = skill;
  const { Indicate, IndicateRange: range } = skill.skillConfig;
  // The point lies exactly `range` away only if `forward` has length 1.
  const ahead = () => targetPoint.copy(pos).addScaledVector(forward, range);
  skillTarget.length = 0;
  if (Indicate === IndicateType.Front) ahead();
  else if (Indicate === IndicateType.Self) {
    skillTarget.push(caster);
    targetPoint.copy(pos);
  } else if (Indicate === IndicateType.Auto_Near_Point) {
    // Boxes are looked for only when no enemy fighter is in reach, so a fighter wins even over a
    // nearer box.
    const target =
      entities.GetClosestEntity(caster, range, IsBattleEntity) ??
      entities.GetClosestEntity(caster, range, IsBoxEntity);
    if (target) aimAt(skill, target);
    else ahead();
  } else if (Indicate === IndicateType.RandomEnemy) {
    // Here the whole range counts, without the margin: at a range of 5 the squared distance must
    // be below 25.
    const target = entities.GetRandomEntity(
      caster,
      (other) =>
        caster.campElementComponent.IsNotSameCamp(other) &&
        pos.distanceToSquared(other.moveComponent.pos) < range * range,
    );
    if (target) aimAt(skill, target);
    else {
      // The height also keeps the vector from having no length should both random numbers be 0, so
      // normalising always has a direction to work with.
      point.set(GetRandomNumber(-1, 1), aboveGround, GetRandomNumber(-1, 1)).normalize();
      targetPoint.copy(pos).addScaledVector(point, range);
    }
  }
}

function aimAt({ skillTarget, targetPoint }: SkillInfo, target: BattleEntity | BoxEntity): void {
  skillTarget.push(target);
  // Copied, so the point stays where the target stood even if he walks on.
  targetPoint.copy(target.moveComponent.pos);
}
