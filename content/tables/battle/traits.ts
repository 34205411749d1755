/**
 * Passive skills that raise one stat; heroes, equipment, suits and computer players are built from them.
 * "10001" raises what effect 1 does, and so on.
 */
import { EffectType, EffectValueType, ExecuteTime, TargetType } from '../../../src/data/config/skill-codes';
import { allStats, type Stat, statsByEffect } from '../../../src/data/stats/attribute-modifiers';
import { Scale } from '../../../src/data/stats/attributes';
import { Trait } from '../vocabulary';
import type { Part } from './parts';
import { passive } from './skill';

const whole = 1;
const tenth = 0.1;
const hundredth = 0.01;

/** What a level adds, where it isn't a hundredth of a percent, or a whole point. */
const steps: { readonly [name in Stat]?: number } = {
  attackSpeed: tenth,
  moveSpeed: tenth,
  /** Negative: less damage is taken. Level 700 of the first dan takes off 7 %: whoever plays no arenas stays there. */
  skillDamageReduce: -0.01,
};

export const perLevel = (Type: number, value: number): Part => ({
  Type,
  Target: TargetType.SELF,
  BaseValue: value,
  LvUpValue: value,
  ValueType: EffectValueType.EFFECT_VALUE,
});

/** The stat is a mere number, so the skill itself gives the healing that it promises. */
const healing: Part = {
  Type: EffectType.Add_Level_Buff,
  Target: TargetType.SELF,
  buffs: [{ does: [perLevel(EffectType.Hp_Recover, 1)], lasts: 0, when: ExecuteTime.TIME, every: 5 }],
};

for (const [name, { effect, type }] of allStats) {
  if (!effect || statsByEffect[effect]![0] !== name) continue;
  const step = steps[name] ?? (type === Scale.Rate ? hundredth : whole);
  const raise = { ...perLevel(effect, step), Des: `effect_${name}_Des` };
  passive(Trait[name], name === 'cure' ? [raise, healing] : [raise], { effect: String(100000 + effect) });
}

/**
 * Hit points of weapons. They need a skill of their own: a hero's row sets the level of every skill that it
 * names, even of one that a weapon brings.
 */
passive(Trait.weaponHp, [{ ...perLevel(EffectType.Max_Hp_Add, whole), Des: 'effect_maxHp_Des' }], {
  effect: '100019',
});
// numbers below 10100 are for stats

/** What finer heroes are born with, for the same reason apart from the attack of their equipment. */
export const talent = passive('10101', [perLevel(EffectType.Attack_Rate, hundredth)]);
/**
 * How much less somebody feels of each blow, in percent: for heroes who have to come close to strike. Skills below 10000
 * add nothing to the power that players see.
 */
export const toughness = passive('9001', [perLevel(EffectType.Skill_Damage_Reduce, -1)]);

const everyTenSeconds = (lasts: number, does: Part) => ({
  does: [does],
  lasts,
  when: ExecuteTime.TIME,
  every: 10,
});
/**
 * Computer players of the arena grow wilder as the night goes on: with each level they hit 1 % harder every 10 seconds, so
 * that no fight is endless, and for 2 minutes feel 0.45 % less.
 */
export const fury = passive('10103', [
  {
    Type: EffectType.Add_Level_Buff,
    Target: TargetType.SELF,
    buffs: [
      everyTenSeconds(600, perLevel(EffectType.Attack_Rate, 1)),
      everyTenSeconds(120, perLevel(EffectType.Skill_Damage_Reduce, -0.45)),
    ],
  },
]);
