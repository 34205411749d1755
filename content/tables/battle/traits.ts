/**
 * Passive skills that raise one attribute; heroes, equipment, suits and computer players are built from them.
 * "10001" raises attribute 1 and so on. Flat ones give a whole or a tenth a level, rates a hundredth of a percent.
 */
import { EffectType, EffectValueType, ExecuteTime, TargetType } from '../../../src/data/config/skill-codes';
import { Attribute, Trait } from '../vocabulary';
import type { Part } from './parts';
import { passive } from './skill';

const whole = 1;
const tenth = 0.1;
const hundredth = 0.01;

const traits = [
  ['attack', whole],
  ['attackRate', hundredth],
  ['attackSpeed', tenth],
  ['attackSpeedRate', hundredth],
  ['moveSpeed', tenth],
  ['moveSpeedRate', hundredth],
  ['hp', whole],
  ['hpRate', hundredth],
  ['dodge', hundredth],
  ['critical', hundredth],
  ['cure', whole],
  ['lifeSteal', hundredth],
  ['guard', hundredth],
  ['skillDamage', hundredth],
  ['coolDown', hundredth],
  /** Negative: less damage is taken. Level 700 of the first rank takes off 35 %. */
  ['damageTaken', -0.05],
  ['turnSpeed', whole],
  ['turnSpeedRate', hundredth],
] as const;

export const perLevel = (Type: number, value: number): Part => ({
  Type,
  Target: TargetType.SELF,
  BaseValue: value,
  LvUpValue: value,
  ValueType: EffectValueType.EFFECT_VALUE,
});

/** The attribute is a mere number, so the skill itself gives the healing that it promises. */
const healing: Part = {
  Type: EffectType.Add_Level_Buff,
  Target: TargetType.SELF,
  buffs: [{ does: [perLevel(EffectType.Hp_Recover, 1)], lasts: 0, when: ExecuteTime.TIME, every: 5 }],
};

for (const [name, value] of traits) {
  const type = Attribute[name];
  const raise = { ...perLevel(type, value), Des: `effect_${name}_Des` };
  passive(Trait[name], name === 'cure' ? [raise, healing] : [raise], { effect: String(100000 + type) });
}

/**
 * Hit points of weapons. They need a skill of their own: a hero's row sets the level of every skill that it
 * names, even of one that a weapon brings.
 */
passive(Trait.weaponHp, [{ ...perLevel(EffectType.Max_Hp_Add, whole), Des: 'effect_hp_Des' }], {
  effect: '100019',
});
// numbers below 10100 are for attributes

/** What finer heroes are born with, for the same reason apart from the attack of their equipment. */
export const talent = passive('10101', [perLevel(EffectType.Attack_Rate, hundredth)]);
/** How much less somebody feels of each blow, in percent: for heroes who have to come close to strike. */
export const toughness = passive('10102', [perLevel(EffectType.Skill_Damage_Reduce, -1)]);
