import { EffectType, EffectValueType } from '../config/skill-codes';
import type { EffectConfig } from '../config/skills';
import type { AttributeComponent, BaseFloatAttribute } from './attributes';

type Stat = Exclude<
  {
    [Key in keyof AttributeComponent]: AttributeComponent[Key] extends BaseFloatAttribute ? Key : never;
  }[keyof AttributeComponent],
  never
>;

/** Effects that change stats. The first stat is the one that relative values refer to. */
export const statsByEffect: Partial<Record<EffectType, readonly [Stat, ...Stat[]]>> = {
  [EffectType.Attack_Add]: ['attack'],
  [EffectType.Attack_Rate]: ['attackRate'],
  [EffectType.Attack_Speed]: ['attackSpeed'],
  [EffectType.Attack_Speed_Rate]: ['attackSpeedRate'],
  [EffectType.Move_Speed]: ['moveSpeed'],
  [EffectType.Move_Speed_Rate]: ['moveSpeedRate'],
  [EffectType.Max_Hp_Add]: ['maxHp'],
  [EffectType.Max_Hp_Add_Rate]: ['maxHpRate'],
  [EffectType.Dodge_Add]: ['dodge'],
  [EffectType.Critical_Add]: ['critical'],
  [EffectType.Cure_Add]: ['cure'],
  [EffectType.Life_Steal_Add]: ['lifeSteal'],
  [EffectType.Guard_Add]: ['guard'],
  [EffectType.Skill_Damage_Add]: ['skillDamageAdd'],
  [EffectType.Skill_Cd_Del]: ['cdReduceRate'],
  [EffectType.Skill_Damage_Reduce]: ['skillDamageReduce', 'damageReduce'],
  [EffectType.Rotate_Speed]: ['rotateSpeed'],
  [EffectType.Rotate_Speed_Add]: ['rotateSpeedRate'],
  [EffectType.Rotate_Speed_Del]: ['rotateSpeedRate'],
};

/** What an effect amounts to at a skill's level. What `base` is depends on the effect. */
export function GetFinalValue(
  base: number,
  { BaseValue, LvUpValue, ValueType }: EffectConfig,
  { level }: { level: number },
): number {
  const value = BaseValue + LvUpValue * (level - 1);
  if (ValueType === EffectValueType.BASE_VALUE) return base + value;
  return ValueType === EffectValueType.BASE_PERCENT ? base * value : value;
}

/** Adds what an effect gives to the part that skills or buffs own, or takes it back. */
export function changeStats(
  stats: AttributeComponent,
  part: 'skillValue' | 'buffValue',
  effect: EffectConfig,
  skill: { level: number },
  sign: 1 | -1 = 1,
): void {
  const changed = statsByEffect[effect.Type as EffectType]!;
  const { roleValue, equipValue } = stats[changed[0]];
  const amount = GetFinalValue(roleValue + equipValue, effect, skill) * sign;
  for (const name of changed) {
    stats[name][part] += amount;
    stats[name].commit();
  }
}
