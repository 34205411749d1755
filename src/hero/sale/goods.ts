import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import { EquipType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import { SaleType } from '../window/role-and-equip-data';

/** What one kind of sale offers, and the first way to choose among it. The other way is the level. */
interface Goods {
  /** Of language keys. */
  tip: string;
  kinds: readonly string[];
  anyLevel: string;
  upToLevel: string;
  isOffered: (kind: EquipType) => boolean;
  /** Whether an item belongs to the chosen one of `kinds`, of which the first takes all. */
  isOfKind: (item: ItemInfo, chosen: number) => boolean;
}

const highestLevel = 20;

/** Weapons are never sold here. */
export const goodsOf: Readonly<Record<SaleType, Goods>> = {
  [SaleType.Equip]: {
    tip: 'equipSell_breakDown',
    kinds: [
      'sale_selectQuality',
      'quality_underCommon',
      'quality_underSenior',
      'quality_underRare',
      'quality_underLegend',
      'quality_underEpic',
    ],
    anyLevel: 'sale_selectLevel',
    upToLevel: 'level_underContext',
    isOffered: (kind) => kind > EquipType.Weapon && kind <= EquipType.Legs,
    isOfKind: ({ quality }, chosen) => quality <= chosen,
  },
  [SaleType.Rune]: {
    tip: 'runeSell_breakDown',
    kinds: ['rune_sale_selectQuality', ...[1, 2, 3, 4, 5, 6].map((kind) => `rune_quality_${kind}`)],
    anyLevel: 'rune_sale_selectLevel',
    upToLevel: 'rune_level_underContext',
    isOffered: (kind) => kind >= EquipType.ATK,
    isOfKind: ({ config }, chosen) => config.EquipType === chosen + EquipType.Legs,
  },
};

/** The texts of the level filter: any, then up to each level. */
export function levelTexts({ anyLevel, upToLevel }: Goods): string[] {
  const levels = Array.from({ length: highestLevel }, (_, i) => i + 1);
  const format = GetLangStr(upToLevel);
  return [GetLangStr(anyLevel), ...levels.map((level) => StringUtil.Format(format, level))];
}

/** What is for sale, the best first: nothing that a hero wears. */
export function listGoods({ isOffered }: Goods, items: readonly ItemInfo[]): ItemInfo[] {
  return items
    .filter((item) => !item.state && isOffered(item.config.EquipType))
    .sort((one, other) => other.level - one.level || other.quality - one.quality);
}
