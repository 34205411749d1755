import { type EquipSuitInfo, SuitState } from '../../data/records/equip-suit-data';
import { BaseFloatAttribute } from '../../data/stats/attributes';
import { attributesOf } from '../attributes-of';

/** What all suits give together, one line for each attribute. Those that are still locked count 0. */
export function sumOfSuits(suits: readonly EquipSuitInfo[]): string[] {
  const sums = new Map<number, BaseFloatAttribute>();
  for (const suit of suits) {
    for (const { icon, type, skillValue } of attributesOf(suit)) {
      const sum = sums.get(icon) ?? new BaseFloatAttribute(icon, type);
      if (suit.state === SuitState.UnLock) sum.skillValue += skillValue;
      sums.set(icon, sum);
    }
  }
  return [...sums.values()].map((sum) => sum.GetString());
}
