import { ItemType } from '../../../../data/config/items';
import type { ItemInfo } from '../../../../data/records/item-info';

/** Models of what drops, and how many of each may be seen at once before more have to be made. */
export const dropModels: Readonly<Record<string, number>> = {
  exp: 30,
  coin: 20,
  diamond: 20,
  equip_1: 10,
  equip_2: 10,
  equip_3: 10,
  equip_4: 10,
  equip_5: 10,
};

/** Gear shows how good it is. Whatever has no model of its own looks like experience. */
export function dropModelOf({ config, quality }: ItemInfo): string {
  if (config.Type === ItemType.Coin) return 'coin';
  if (config.Type === ItemType.Diamond) return 'diamond';
  return config.Type === ItemType.Equip ? `equip_${quality}` : 'exp';
}
