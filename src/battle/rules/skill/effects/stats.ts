/*
 * Applies stat changes to the target's attributes and changes the cooldowns of chosen slots. One
 * shared handler serves each type listed in statsByEffect, and the cooldown effect has its own.
 */
import { EffectType } from '../../../../data/config/skill-codes';
import { changeStats, GetFinalValue, statsByEffect } from '../../../../data/stats/attribute-modifiers';
import { type Effect, type Effects, onFighter, ValidTarget } from './effect';

/** What a skill gives stays until the stats are worked out anew, what a buff gives until it ends. */
const changesStats: Effect = {
  ExecuteSkill(source, target, skill, effect) {
    if (target.attributeComponent && ValidTarget(source, target, effect))
      changeStats(target.attributeComponent, 'skillValue', effect, skill);
  },
  ExecuteBuff(source, target, skill, effect) {
    if (target.attributeComponent && ValidTarget(source, target, effect))
      changeStats(target.attributeComponent, 'buffValue', effect, skill);
  },
  RemoveBuff(_source, target, skill, effect) {
    // The factor -1 turns the change round, with the same effect and skill as when the buff gave
    // it.
    if (target.attributeComponent) changeStats(target.attributeComponent, 'buffValue', effect, skill, -1);
  },
};

const changesCooldown = onFighter(({ weaponComponent }, _source, skill, effect) => {
  for (const id of effect.TargetSkills) {
    const slot = weaponComponent.getSlotByOrignSkillSkillId(id);
    if (!slot) continue;
    // Worked out from the cooldown still left: with 8 seconds to go, a BaseValue of -5 leaves 3.
    slot.CDAdd(GetFinalValue(slot.cd, effect, skill));
    slot.commit();
  }
});

export const statEffects: Effects = {
  ...Object.fromEntries(Object.keys(statsByEffect).map((type) => [type, changesStats])),
  [EffectType.Change_Skill_Current_Cd]: changesCooldown,
};
