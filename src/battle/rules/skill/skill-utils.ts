import { AppLog } from '../../../app/app-log';
import { CastType, SkillType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../fighter/battle-entity';
import { SetSkillTarget } from './aim';
import { InstantOrder } from './cast-orders';

/** Aims skills, and casts those without phases; `Cast` of a fighter is for the others. */
export const SkillUtils = {
  SetSkillTarget,

  /** Beside whatever the caster does. Only skills that he aims at himself work so. */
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
