/*
 * Connects configured rows with the code that carries them out. Each entry point picks the rows of
 * a skill phase, a hit or a buff, and run looks up the effect for each row's Type and calls the
 * method named by `how`. Effects thus act one after another in row order, and most entry points
 * then have the damage component show the outcome.
 */
import { CastType, type EffectType, type ExecuteTime } from '../../../data/config/skill-codes';
import type { EffectConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { Actor } from './actor';
import type { BuffInfo } from './buff-info';
import type { BulletEntity } from './bullet-entity';
import { effects } from './effects';
import type { Effect } from './effects/effect';

const noRows: readonly EffectConfig[] = [];

function run(
  how: keyof Effect,
  rows: readonly EffectConfig[],
  source: Actor,
  target: Actor,
  skill: SkillInfo,
): void {
  // An effect implements just the methods that concern it; a row whose type or method has no entry
  // is passed over without an error.
  for (const row of rows) effects[row.Type as EffectType]?.[how]?.(source, target, skill, row);
}

function runSkill(rows: readonly EffectConfig[], source: Actor, target: Actor, skill: SkillInfo): void {
  run('ExecuteSkill', rows, source, target, skill);
  // Passive skills leave the damage display alone.
  if (skill.skillConfig.CastType !== CastType.PASSIVE) SkillExecutor.ShowDamage(source);
}

/** Turns the rows of skills and buffs into what they do, in their order. What hurts or heals arrives at the end of each. */
export const SkillExecutor = {
  GetExecutorByType(type: EffectType): Effect | undefined {
    return effects[type];
  },

  ExecuteSkillPreCast(source: Actor, target: Actor, skill: SkillInfo): void {
    runSkill(skill.rows.preCast, source, target, skill);
  },

  ExecuteSkill(source: Actor, target: Actor, skill: SkillInfo, hit = 0): void {
    // A hit index beyond the configured ones runs no rows instead of failing.
    runSkill(skill.rows.hits[hit] ?? noRows, source, target, skill);
  },

  ExecuteBuffAddEffect(source: Actor, target: Actor, buff: BuffInfo): void {
    run('ExecuteBuff', buff.effectConfig, source, target, buff.skill);
  },

  ExecuteBuff(source: Actor, target: Actor, buff: BuffInfo): void {
    run('ExecuteBuff', buff.effectConfig, source, target, buff.skill);
    SkillExecutor.ShowDamage(source);
  },

  ExecuteRemoveBuff(target: Actor, buff: BuffInfo): void {
    // The source is the one stored in the buff, so whoever removes it needn't know who applied it.
    run('RemoveBuff', buff.effectConfig, buff.source, target, buff.skill);
  },

  /** What a projectile does to whom it touches. */
  ExecuteBulletBuffs(bullet: BulletEntity, target: Actor, occasion: ExecuteTime): void {
    for (const buff of bullet.buffComponent.buffs)
      if (buff.config.Occasion === occasion)
        run('ExecuteBuff', buff.effectConfig, bullet, target, buff.skill);
    SkillExecutor.ShowDamage(bullet);
  },

  ShowDamage(entity: Actor): void {
    entity.battleData.damageComponent.ShowDamage();
  },
};
