import { ConfigData } from '../../../../data/config/config-data';
import { BuffType, EffectType } from '../../../../data/config/skill-codes';
import type { BuffConfig, EffectConfig } from '../../../../data/config/skills';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { effectsOf } from '../../../../data/stats/skill-rows';
import type { Actor } from '../actor';
import type { BuffComponent } from '../buff-component';
import { BuffInfo } from '../buff-info';
import { createFxEntity, prolongFx } from '../create-fx';
import { type Effects, on, shooterOf, ValidTarget } from './effect';

/** None for those who can't hold buffs, and for the dead. */
function buffsOf(target: Actor): BuffComponent | undefined {
  return target.statusComponent?.isDead ? undefined : target.buffComponent;
}

const isStun = ({ Type }: EffectConfig) => Type === EffectType.Stun;

/** Whether somebody takes a buff: harmful ones can be refused. */
function IsAddBuff(buff: BuffConfig, { statusComponent: status }: Actor): boolean {
  if (buff.Type !== BuffType.Defbuff || !status) return true;
  return status.isCanAddDeBuff && !(status.immuneStun > 0 && effectsOf(buff).some(isStun));
}

/** Gives the buffs of an effect's row. One that the target holds already begins anew. */
export function giveBuffs(source: Actor, target: Actor, skill: SkillInfo, { Buff }: EffectConfig): void {
  const buffs = buffsOf(target);
  if (!buffs) return;
  for (const id of Buff) {
    const config = ConfigData.buffConfigs.get(id);
    if (!config || !IsAddBuff(config, target)) continue;
    const time = config.Time + config.LvTime * (skill.level - 1);
    const held = buffs.getBuffById(id);
    if (held) {
      Object.assign(held, { source, skill, time, interval: config.Interval });
      prolongFx(held);
    } else {
      const buff = new BuffInfo(source, target, skill, config, time);
      buffs.AddBuff(buff);
      buffs.commit();
      const fx = ConfigData.fxConfigs.get(config.Fx);
      if (fx) createFxEntity(source, target, skill, fx, time, buff);
    }
  }
}

/** Passive skills run again and again: each gives its buffs once. Without a time they last as long as their holder. */
function giveLevelBuffs(source: Actor, target: Actor, skill: SkillInfo, { Buff }: EffectConfig): void {
  const buffs = buffsOf(target);
  if (!buffs) return;
  for (const id of Buff) {
    const config = ConfigData.buffConfigs.get(id);
    if (!config || buffs.HasBuffBySkill(skill, id)) continue;
    if (config.Type === BuffType.Defbuff && (target.statusComponent?.invincible ?? 0) > 0) continue;
    buffs.AddBuff(new BuffInfo(source, target, skill, config, config.Time || Number.MAX_VALUE));
    buffs.commit();
  }
}

export const buffEffects: Effects = {
  [EffectType.Add_Buff]: on((source, target, skill, effect) =>
    giveBuffs(shooterOf(source), target, skill, effect),
  ),
  [EffectType.Search_To_Add_Buff]: {
    ExecuteBuff(source, target, skill, effect) {
      if (ValidTarget(source, target, effect)) giveBuffs(source, target, skill, effect);
    },
  },
  [EffectType.Add_Level_Buff]: on((source, target, skill, effect) =>
    giveLevelBuffs(shooterOf(source), target, skill, effect),
  ),
  /** They end with the holder's next frame. */
  [EffectType.Remove_Buff]: on((_source, target, _skill, { Buff }) => {
    for (const id of Buff) {
      const buff = buffsOf(target)?.getBuffById(id);
      if (buff) buff.time = 0;
    }
  }),
};
