/*
 * Decides where a new bullet starts, what moves it and, for some aims, how long it lives. An aim
 * runs when the bullet already has the time of its row and the caster's direction, so it sets only
 * what differs. Distances are measured from the bullet, which must therefore be placed before one
 * is asked for. The answer is a filled move action, or null for a bullet that stays where it was
 * put. `way` and `point` are shared scratch vectors, overwritten from shot to shot.
 */
import { AppLog } from '../../../../app/app-log';
import { GetRandomPointInRange } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import { ProjectileType, SkillType } from '../../../../data/config/skill-codes';
import type { ProjectileConfig } from '../../../../data/config/skills';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { Vector3 } from '../../../../engine/core/maths';
import { CurveMoveAction, DirectionMoveAction, TraceMoveAction } from '../../entity/moves/flights';
import { FollowMoveAction } from '../../entity/moves/follow-move-action';
import { HookMoveAction } from '../../entity/moves/hook-move-action';
import type { MoveAction } from '../../entity/moves/move-action';
import { StretchMoveAction } from '../../entity/moves/stretches';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BulletEntity } from '../bullet-entity';
import { takeMove } from '../take-move';

/** Places a new bullet, points it, gives it its time, and answers what moves it. */
export type Aim = (
  bullet: BulletEntity,
  caster: BattleEntity,
  skill: SkillInfo,
  config: ProjectileConfig,
) => MoveAction | null;

/** Nearer targets than this are simply shot at. */
const shortShot = 2;
const gravity = 9.8;
const way = new Vector3();
const point = new Vector3();

/** Normal attacks fly faster the faster their caster attacks. */
function speedOf(
  { attributeComponent }: BattleEntity,
  { skillConfig }: SkillInfo,
  { Speed }: ProjectileConfig,
) {
  // A row speed of 10 and an attack speed of 1.5 give 15; other skills keep 10.
  return skillConfig.SkillType === SkillType.normal ? Speed * attributeComponent.attackSpeedValue : Speed;
}

/** From the muzzle to where the skill was aimed; `forward` is a velocity. */
function shootAt(
  bullet: BulletEntity,
  caster: BattleEntity,
  { targetPoint }: SkillInfo,
  speed: number,
): void {
  const muzzle = caster.modelComponent.leftGunPos;
  bullet.moveComponent.pos = muzzle;
  // The height is dropped before the length is made 1, so the whole speed goes along the ground:
  // at speed 10 a point 3 across, 4 ahead and 2 below gives (6, 0, 8).
  bullet.moveComponent.forward = way
    .subVectors(targetPoint, muzzle)
    .setY(0)
    .normalize()
    .multiplyScalar(speed);
}

/** 0 without a target. */
function distanceToTarget({ moveComponent }: BulletEntity, { skillTarget }: SkillInfo): number {
  // Needs the bullet in place already. The 0 makes `aimed` shoot straight on and `thrown` fall
  // back on its row.
  return skillTarget[0] ? moveComponent.pos.distanceTo(skillTarget[0].moveComponent.pos) : 0;
}

const livesItsTime = ({ ProjectileType: bits }: ProjectileConfig) =>
  (bits & ProjectileType.time_bullet) !== 0;

/**
 * Follows the caster's facing and ignores the point that the skill was aimed at.
 */
export const straight: Aim = (bullet, caster, skill, config) => {
  const { moveComponent } = bullet;
  moveComponent.pos = caster.modelComponent.leftGunPos;
  way.copy(caster.moveComponent.forward).multiplyScalar(speedOf(caster, skill, config));
  moveComponent.forward = way;
  return takeMove(bullet, DirectionMoveAction, config.Time);
};

export const riding: Aim = (bullet, caster, { skillConfig }) => {
  // Replaces the time of the row: it rides along for as long as the cast takes.
  bullet.lifeTime = skillConfig.CastTime;
  bullet.moveComponent.pos = caster.moveComponent.pos;
  const action = takeMove(bullet, FollowMoveAction, skillConfig.CastTime);
  action.source = caster;
  return action;
};

/** After its target as long as it would take to get there, or for the time of its row: then runners don't escape. */
export const aimed: Aim = (bullet, caster, skill, config) => {
  const isTimed = livesItsTime(config);
  shootAt(bullet, caster, skill, speedOf(caster, skill, config));
  const distance = distanceToTarget(bullet, skill);
  if (distance <= shortShot) {
    // A missing target comes here too, with distance 0. A timed bullet with a length of 20 and a
    // speed of 10 moves for 2 seconds, one without a length for the time of its row.
    const seconds = isTimed && config.MaxLength > 0 ? config.MaxLength / config.Speed : config.Time;
    return takeMove(bullet, DirectionMoveAction, seconds);
  }
  // Set before `trace`, which takes its duration from the life: 12 away at speed 8 makes 1.5
  // seconds.
  if (!isTimed) bullet.lifeTime = distance / config.Speed;
  return trace(bullet, skill, config);
};

/**
 * Needs a first target. `aimed` gets here only with a distance above 0, and `haunting` looks at
 * the list itself.
 */
function trace(
  bullet: BulletEntity,
  { skillTarget }: SkillInfo,
  { RotateAngle }: ProjectileConfig,
): MoveAction {
  const action = takeMove(bullet, TraceMoveAction, bullet.lifeTime);
  action.target = skillTarget[0]!;
  action.perFrameAngle = RotateAngle;
  return action;
}

export const placed: Aim = (bullet, _caster, { targetPoint }) => {
  bullet.moveComponent.pos = targetPoint;
  return null;
};

export const growing: Aim = (bullet, caster, _skill, { Speed, Time }) => {
  bullet.moveComponent.pos = caster.modelComponent.leftGunPos;
  const action = takeMove(bullet, StretchMoveAction, Time);
  // The full length: a speed of 6 for 0.5 seconds makes 3.
  action.distance = Speed * Time;
  action.Speed = Speed;
  action.source = caster;
  return action;
};

export const scattered: Aim = (bullet, _caster, { targetPoint, skillConfig, level }) => {
  // A skill without a search row has range 0, which leaves only the target point.
  const range = ConfigData.searchConfigs.get(skillConfig.SearchRule)?.GetRange(level) ?? 0;
  GetRandomPointInRange(targetPoint, 0, range, point);
  bullet.moveComponent.pos = point;
  return null;
};

/** Lands when it has covered its way. */
export const thrown: Aim = (bullet, caster, skill, config) => {
  const { Speed, Time, MaxLength } = config;
  shootAt(bullet, caster, skill, Speed);
  const isTimed = livesItsTime(config);
  // Without a target it goes the length of its row if it is timed, or else as far as its speed
  // carries it in its time.
  const distance = distanceToTarget(bullet, skill) || (isTimed ? MaxLength : Speed * Time);
  const seconds = distance / Speed;
  if (!isTimed) bullet.lifeTime = seconds;
  const action = takeMove(bullet, CurveMoveAction, seconds);
  // Rising at half the gravity times the flight, it is back at its starting height just at the
  // end: for 2 seconds it begins with 9.8 upwards and loses 19.6 on the way.
  action.InitUpSpeed.set(0, (gravity / 2) * seconds, 0);
  return action;
};

export const haunting: Aim = (bullet, _caster, skill, config) => {
  AppLog.log('发射定点追踪攻击子弹');
  // Starts at the aimed point, not at the muzzle, and hunts from there for the time of its row.
  bullet.moveComponent.pos = skill.targetPoint;
  return skill.skillTarget.length > 0 ? trace(bullet, skill, config) : null;
};

export const hooking: Aim = (bullet, caster) => {
  bullet.moveComponent.pos = caster.moveComponent.pos;
  const action = bullet.GetAction(HookMoveAction);
  action.setData(caster, bullet);
  return action;
};
