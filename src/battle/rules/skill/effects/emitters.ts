import { GetRandomPointInRange } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import {
  BuffEffectType,
  EffectType,
  ExecuteTime,
  ProjectileType,
  SkillType,
} from '../../../../data/config/skill-codes';
import type { EffectConfig, ProjectileConfig } from '../../../../data/config/skills';
import { GetFinalValue } from '../../../../data/stats/attribute-modifiers';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { Vector3 } from '../../../../engine/core/maths';
import { BattleEntity } from '../../entity/battle-entity';
import { CurveMoveAction, DirectionMoveAction, TraceMoveAction } from '../../entity/moves/flights';
import { FollowMoveAction } from '../../entity/moves/follow-move-action';
import { HookMoveAction } from '../../entity/moves/hook-move-action';
import type { MoveAction } from '../../entity/moves/move-action';
import { StretchMoveAction } from '../../entity/moves/stretches';
import type { Actor } from '../actor';
import type { BulletEntity } from '../bullet-entity';
import { SkillExecutor } from '../skill-executor';
import { takeMove } from '../take-move';
import { giveBuffs } from './buffs';
import { type Effect, type Effects, shooterOf } from './effect';

/** Places a new bullet, points it, gives it its time, and answers what moves it. */
type Aim = (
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

/** Fires a bullet. Its attack is a part of the caster's, or all of it. */
function fire(aim: Aim, isScaled: boolean, hook = false) {
  return (source: Actor, _target: Actor, skill: SkillInfo, effect: EffectConfig): BulletEntity | null => {
    const caster = shooterOf(source);
    const config = ConfigData.projectileConfigs.get(effect.Projectile);
    if (!config || !(caster instanceof BattleEntity)) return null;
    const { bulletComponent } = caster.battleData;
    const bullet = (hook ? bulletComponent.hookPool : bulletComponent.pool).take();
    bullet.begin(caster, skill, effect);
    const attack = source.attributeComponent?.attackValue ?? 0;
    bullet.attributeComponent.attack.roleValue = isScaled ? GetFinalValue(attack, effect, skill) : attack;
    bullet.lifeTime = config.Time;
    bullet.moveComponent.forward = caster.moveComponent.forward;
    const action = aim(bullet, caster, skill, config);
    bullet.moveComponent.commit();
    bullet.lastPos.copy(bullet.moveComponent.pos);
    if (action) bullet.AddAction(action);
    bulletComponent.addBullet(bullet);
    bulletComponent.commit();
    giveBuffs(caster, bullet, skill, effect);
    for (const buff of caster.buffComponent.buffs)
      if (buff.config.Occasion === ExecuteTime.ATTACK_BEFORE) SkillExecutor.ExecuteBuff(caster, bullet, buff);
    return bullet;
  };
}

/** Normal attacks fly faster the faster their caster attacks. */
function speedOf(
  { attributeComponent }: BattleEntity,
  { skillConfig }: SkillInfo,
  { Speed }: ProjectileConfig,
) {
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
  bullet.moveComponent.forward = way
    .subVectors(targetPoint, muzzle)
    .setY(0)
    .normalize()
    .multiplyScalar(speed);
}

/** 0 without a target. */
function distanceToTarget({ moveComponent }: BulletEntity, { skillTarget }: SkillInfo): number {
  return skillTarget[0] ? moveComponent.pos.distanceTo(skillTarget[0].moveComponent.pos) : 0;
}

const livesItsTime = ({ ProjectileType: bits }: ProjectileConfig) =>
  (bits & ProjectileType.time_bullet) !== 0;

const straight: Aim = (bullet, caster, skill, config) => {
  const { moveComponent } = bullet;
  moveComponent.pos = caster.modelComponent.leftGunPos;
  way.copy(caster.moveComponent.forward).multiplyScalar(speedOf(caster, skill, config));
  moveComponent.forward = way;
  return takeMove(bullet, DirectionMoveAction, config.Time);
};

const riding: Aim = (bullet, caster, { skillConfig }) => {
  bullet.lifeTime = skillConfig.CastTime;
  bullet.moveComponent.pos = caster.moveComponent.pos;
  const action = takeMove(bullet, FollowMoveAction, skillConfig.CastTime);
  action.source = caster;
  return action;
};

const aimed: Aim = (bullet, caster, skill, config) => {
  shootAt(bullet, caster, skill, speedOf(caster, skill, config));
  const distance = distanceToTarget(bullet, skill);
  if (distance <= shortShot)
    return takeMove(
      bullet,
      DirectionMoveAction,
      livesItsTime(config) ? config.MaxLength / config.Speed : config.Time,
    );
  const seconds = distance / config.Speed;
  if (!livesItsTime(config)) bullet.lifeTime = seconds;
  return trace(bullet, skill, config, seconds);
};

function trace(
  bullet: BulletEntity,
  { skillTarget }: SkillInfo,
  config: ProjectileConfig,
  seconds: number,
): MoveAction {
  const action = takeMove(bullet, TraceMoveAction, seconds);
  action.target = skillTarget[0]!;
  action.perFrameAngle = config.RotateAngle;
  return action;
}

const placed: Aim = (bullet, _caster, { targetPoint }) => {
  bullet.moveComponent.pos = targetPoint;
  return null;
};

const growing: Aim = (bullet, caster, _skill, { Speed, Time }) => {
  bullet.moveComponent.pos = caster.modelComponent.leftGunPos;
  const action = takeMove(bullet, StretchMoveAction, Time);
  action.distance = Speed * Time;
  action.Speed = Speed;
  action.source = caster;
  return action;
};

const scattered: Aim = (bullet, _caster, { targetPoint, skillConfig, level }) => {
  const range = ConfigData.searchConfigs.get(skillConfig.SearchRule)?.GetRange(level) ?? 0;
  GetRandomPointInRange(targetPoint, 0, range, point);
  bullet.moveComponent.pos = point;
  return null;
};

/** Lands when it has covered its way. */
const thrown: Aim = (bullet, caster, skill, config) => {
  const { Speed, Time, MaxLength } = config;
  shootAt(bullet, caster, skill, Speed);
  const isTimed = livesItsTime(config);
  const distance = distanceToTarget(bullet, skill) || (isTimed ? MaxLength : Speed * Time);
  const seconds = distance / Speed;
  if (!isTimed) bullet.lifeTime = seconds;
  const action = takeMove(bullet, CurveMoveAction, seconds);
  action.InitUpSpeed.set(0, (gravity / 2) * seconds, 0);
  return action;
};

const haunting: Aim = (bullet, _caster, skill, config) => {
  bullet.moveComponent.pos = skill.targetPoint;
  return skill.skillTarget.length > 0 ? trace(bullet, skill, config, config.Time) : null;
};

const hooking: Aim = (bullet, caster) => {
  bullet.moveComponent.pos = caster.moveComponent.pos;
  const action = bullet.GetAction(HookMoveAction);
  action.setData(caster, bullet);
  return action;
};

const rain = fire(scattered, false);

/** What falls at random warns of the area that it will strike. */
const rainAndWarn: Effect['ExecuteSkill'] = (source, target, skill, effect) => {
  const bullet = rain(source, target, skill, effect);
  if (!bullet || !(bullet.config.ProjectileType & ProjectileType.warn)) return;
  const search = bullet.buffComponent.GetBuffBySkillAndType(skill, BuffEffectType.Attack)?.search;
  if (!search) return;
  const { pos, forward } = bullet.moveComponent;
  const { warnComponent } = bullet.battleData;
  bullet.sector.SetData(pos, search.GetRange(skill.level), forward, search.GetAngle(skill.level));
  bullet.indicateInfo = bullet.sector;
  warnComponent.addCastNoProperty(bullet);
  warnComponent.commit();
};

const place = fire(placed, false);

/** Things that fly, ride or lie about. Where they go depends on the skill's aim, never on whom the hit found. */
export const emitterEffects: Effects = {
  [EffectType.Direct_Bullet]: { ExecuteSkill: fire(straight, true) },
  [EffectType.Pos_Self_Bullet]: { ExecuteSkill: fire(riding, true) },
  [EffectType.Direction_Bullet]: { ExecuteSkill: fire(aimed, true) },
  [EffectType.Pos_Fall_Bullet]: { ExecuteSkill: place, ExecuteBuff: place },
  [EffectType.Extended_Bullet]: { ExecuteSkill: fire(growing, false) },
  [EffectType.Random_Pos_Fall_Bullet]: { ExecuteSkill: rainAndWarn, ExecuteBuff: rainAndWarn },
  [EffectType.Curve_Bullet]: { ExecuteSkill: fire(thrown, true) },
  [EffectType.Point_Trace_Bullet]: { ExecuteSkill: fire(haunting, false) },
  [EffectType.Hook_Bullet]: { ExecuteSkill: fire(hooking, false, true) },
};
