import { EffectType, EffectValueType } from '../config/skill-codes';
import type { EffectConfig } from '../config/skills';
import { AttributeComponent, BaseFloatAttribute } from './attributes';

/** The name of a stat, in the game and in its tables. */
export type Stat = Exclude<
  {
    [Key in keyof AttributeComponent]: AttributeComponent[Key] extends BaseFloatAttribute ? Key : never;
  }[keyof AttributeComponent],
  never
>;

/** Every stat by its name. */
export const allStats = Object.entries(new AttributeComponent()).filter(
  (entry): entry is [Stat, BaseFloatAttribute] => entry[1] instanceof BaseFloatAttribute,
);

/** Effects that change stats. The first stat is the one that relative values refer to. */
export const statsByEffect: Partial<Record<EffectType, readonly Stat[]>> = {
  [EffectType.Rotate_Speed_Del]: ['rotateSpeedRate'],
};
for (const [name, { effect }] of allStats)
  if (effect) statsByEffect[effect] = [...(statsByEffect[effect] ?? []), name];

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
  const { roleValue, equipValue } = stats[changed[0]!];
  const amount = GetFinalValue(roleValue + equipValue, effect, skill) * sign;
  for (const name of changed) {
    stats[name][part] += amount;
    stats[name].commit();
  }
}
