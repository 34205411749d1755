import { ConfigData } from '../config/config-data';
import type { EffectConfig } from '../config/skills';
import type { AttributeComponent, BaseFloatAttribute } from './attributes';
import type { SkillInfo } from './skill-info';

type Stat = Exclude<
  {
    [Key in keyof AttributeComponent]: AttributeComponent[Key] extends BaseFloatAttribute ? Key : never;
  }[keyof AttributeComponent],
  never
>;

/** Effect types that change stats, by number. The first stat is the one that relative values refer to. */
const statsByEffect: Partial<Record<number, readonly [Stat, ...Stat[]]>> = {
  1: ['attack'],
  2: ['attackRate'],
  3: ['attackSpeed'],
  4: ['attackSpeedRate'],
  5: ['moveSpeed'],
  6: ['moveSpeedRate'],
  7: ['maxHp'],
  8: ['maxHpRate'],
  9: ['dodge'],
  10: ['critical'],
  11: ['cure'],
  12: ['lifeSteal'],
  13: ['guard'],
  14: ['skillDamageAdd'],
  15: ['cdReduceRate'],
  16: ['skillDamageReduce', 'damageReduce'],
  17: ['rotateSpeed'],
  18: ['rotateSpeedRate'],
  19: ['rotateSpeedRate'],
};

enum ValueType {
  /** Adds to what role and equipment give. */
  Base = 1,
  /** A part of that. */
  BasePercent = 2,
}

/** Bits of an effect's target that the holder of a passive skill meets himself. */
const self = 1 | 16;

function amountOf(
  { BaseValue, LvUpValue, ValueType: type }: EffectConfig,
  level: number,
  base: number,
): number {
  const amount = BaseValue + LvUpValue * (level - 1);
  if (type === ValueType.Base) return base + amount;
  return type === ValueType.BasePercent ? base * amount : amount;
}

/** Adds what a passive skill gives to the stats of its holder. */
export function addPassiveSkill(stats: AttributeComponent, { skillConfig, level }: SkillInfo): void {
  for (const id of skillConfig.Effects[0] ?? []) {
    const effect = ConfigData.effectConfigs.get(id);
    const changed = effect && (effect.Target & self) !== 0 && statsByEffect[effect.Type];
    if (!changed) continue;
    const { roleValue, equipValue } = stats[changed[0]];
    const amount = amountOf(effect, level, roleValue + equipValue);
    for (const name of changed) {
      stats[name].skillValue += amount;
      stats[name].commit();
    }
  }
}
