import { AppLog } from '../../../app/app-log';
import { CastType, SkillType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../entity/battle-entity';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import { SetSkillTarget } from './aim';
import { CastOrder, InstantOrder, PreCastOrder, SpasticityOrder } from './cast-orders';
import type { SkillOrder } from './skill-order';

/** Queues one phase of a cast. Those of normal attacks are shorter the faster their caster attacks. */
function queue(order: SkillOrder, slot: WeaponSlot, skill: SkillInfo, seconds: number): void {
  const { source } = order;
  const isNormal = skill.skillConfig.SkillType === SkillType.normal;
  // of a cast that this one replaces nothing goes on but the cooldown
  source.RemoveOrder(order);
  if (order.slot) order.slot.isUpdateCd = true;
  order.clear();
  order.slot = slot;
  order.skill = skill;
  order.duration = isNormal ? seconds / source.attributeComponent.attackSpeedValue : seconds;
  source.AddOrder(order);
}

/** Aims skills and casts them. A cast takes the three phases, one after another, from the caster's next frame on. */
export const SkillUtils = {
  SetSkillTarget,

  UsePrecast(caster: BattleEntity, slot: WeaponSlot, skill: SkillInfo): void {
    const { statusComponent, weaponComponent } = caster;
    const { ID, SkillType: type, PreCastTime, NextStepId, NextStarTime, NextEndTime } = skill.skillConfig;
    queue(caster.GetOrder(PreCastOrder), slot, skill, PreCastTime);
    statusComponent.isNormalAttacking = type === SkillType.normal;
    statusComponent.isSkillAttacking = type !== SkillType.normal;
    if (NextStepId) {
      slot.stepSkillChangeTime = NextStarTime;
      slot.stepSkillEndTime = NextEndTime;
    }
    weaponComponent.CurrentSkillId = ID;
  },

  UseCast(caster: BattleEntity, slot: WeaponSlot, skill: SkillInfo): void {
    queue(caster.GetOrder(CastOrder), slot, skill, skill.skillConfig.CastTime);
  },

  UseSpasticity(caster: BattleEntity, slot: WeaponSlot, skill: SkillInfo): void {
    queue(caster.GetOrder(SpasticityOrder), slot, skill, skill.skillConfig.SpasticityTime);
  },

  /** Without phases, beside whatever the caster does. Only skills that he aims at himself work so. */
  CastAtOnce(caster: BattleEntity, skill: SkillInfo): void {
    const order = new InstantOrder(caster.battleData, caster); // one for each: several may come in a frame
    order.skill = skill;
    caster.AddAction(order);
  },

  /** What a fighter casts when he enters the battle. */
  CastAllAutoSkill(caster: BattleEntity): void {
    for (const skill of caster.skillComponent.GetSkillByCastType(CastType.AUTO)) {
      if (skill.skillConfig.SkillType === SkillType.moment) SkillUtils.CastAtOnce(caster, skill);
      else AppLog.error('错误的初始技能');
    }
  },
};
