/*
 * Turns emitter effects into bullets in the battle. `fire` joins an aim with a way to reckon the
 * attack, and the table gives each effect type such a pair. A shot takes a bullet from a pool,
 * fills it with the caster's values, lets the aim place it, then enters it in the battle and gives
 * it the buffs of the effect's row. The random rain builds on this: it looks among those buffs for
 * the area to warn of.
 */
import { ConfigData } from '../../../../data/config/config-data';
import { BuffEffectType, EffectType, ProjectileType } from '../../../../data/config/skill-codes';
import type { EffectConfig } from '../../../../data/config/skills';
import { GetFinalValue } from '../../../../data/stats/attribute-modifiers';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { isFighter } from '../../entity/guards';
import type { Actor } from '../actor';
import type { BulletEntity } from '../bullet-entity';
import { giveBuffs } from './buffs';
import { type Effect, type Effects, shooterOf } from './effect';
import {
  type Aim,
  aimed,
  growing,
  haunting,
  hooking,
  placed,
  riding,
  scattered,
  straight,
  thrown,
} from './flights';

/** Fires a bullet. It has all of the caster's attack, or as much as `attackOf` says. */
function fire(aim: Aim, attackOf: typeof GetFinalValue = (attack) => attack) {
  return (source: Actor, _target: Actor, skill: SkillInfo, effect: EffectConfig): BulletEntity | null => {
    const caster = shooterOf(source);
    const config = ConfigData.projectileConfigs.get(effect.Projectile);
    if (!config || !isFighter(caster)) return null;
    const { bulletComponent } = caster.battleData;
    // Compared by identity: an aim that merely wraps `hooking` would draw from the common pool.
    const bullet = (aim === hooking ? bulletComponent.hookPool : bulletComponent.pool).take();
    bullet.begin(caster, skill, effect);
    // From the source, not the caster: a bullet with 80 attack hands 80 to what it places, though
    // its shooter may have 100 by now.
    const attack = source.attributeComponent?.attackValue ?? 0;
    bullet.attributeComponent.attack.roleValue = attackOf(attack, effect, skill);
    // Time and direction are only defaults here, since the aim runs later and may replace them.
    // Aims that set no direction leave the bullet facing as its caster does.
    bullet.lifeTime = config.Time;
    bullet.moveComponent.forward = caster.moveComponent.forward;
    const action = aim(bullet, caster, skill, config);
    bullet.moveComponent.commit();
    // Copied after the aim, so that the last position is where the bullet starts and not where it
    // was before.
    bullet.lastPos.copy(bullet.moveComponent.pos);
    if (action) bullet.AddAction(action);
    bulletComponent.addBullet(bullet);
    bulletComponent.commit();
    giveBuffs(caster, bullet, skill, effect);
    caster.buffComponent.prepareShot(bullet);
    return bullet;
  };
}

const rain = fire(scattered);

/** What falls at random warns of the area that it will strike. */
const rainAndWarn: Effect['ExecuteSkill'] = (source, target, skill, effect) => {
  const bullet = rain(source, target, skill, effect);
  if (!bullet || !(bullet.config.ProjectileType & ProjectileType.warn)) return;
  // `fire` has given the bullet its buffs by now. Without an attack buff that searches there is no
  // area to show.
  const search = bullet.buffComponent.GetBuffBySkillAndType(skill, BuffEffectType.Attack)?.search;
  if (!search) return;
  const { pos, forward } = bullet.moveComponent;
  const { warnComponent } = bullet.battleData;
  bullet.sector.SetData(pos, search.GetRange(skill.level), forward, search.GetAngle(skill.level));
  bullet.indicateInfo = bullet.sector;
  warnComponent.addCastNoProperty(bullet);
  warnComponent.commit();
};

const place = fire(placed);

/** Things that fly, ride or lie about. Where they go depends on the skill's aim, never on whom the hit found. */
export const emitterEffects: Effects = {
  [EffectType.Direct_Bullet]: { ExecuteSkill: fire(straight, GetFinalValue) },
  [EffectType.Pos_Self_Bullet]: { ExecuteSkill: fire(riding, GetFinalValue) },
  [EffectType.Direction_Bullet]: { ExecuteSkill: fire(aimed, GetFinalValue) },
  [EffectType.Pos_Fall_Bullet]: { ExecuteSkill: place, ExecuteBuff: place },
  [EffectType.Extended_Bullet]: { ExecuteSkill: fire(growing) },
  [EffectType.Random_Pos_Fall_Bullet]: { ExecuteSkill: rainAndWarn, ExecuteBuff: rainAndWarn },
  [EffectType.Curve_Bullet]: { ExecuteSkill: fire(thrown, GetFinalValue) },
  [EffectType.Point_Trace_Bullet]: { ExecuteSkill: fire(haunting) },
  [EffectType.Hook_Bullet]: { ExecuteSkill: fire(hooking) },
};
