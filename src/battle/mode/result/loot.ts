import { type ItemConfig, ItemType } from '../../../data/config/items';
import { CreateItem } from '../../../data/records/create-item';
import type { ItemInfo } from '../../../data/records/item-info';
import { RewardInfo } from '../../../data/records/reward-data';

const counted = [ItemType.Diamond, ItemType.Coin, ItemType.Fragment];

/** What the player takes home of all that fell to him: counted things in one heap each, equipment piece by piece. */
export function lootOf(drops: readonly ItemInfo[]): ItemInfo[] {
  const loot: ItemInfo[] = [];
  for (const drop of drops) {
    const { Type }: ItemConfig = drop.config;
    const isCounted = counted.includes(Type);
    const heap = isCounted && loot.find(({ ID }) => ID === drop.ID);
    if (heap) heap.count += drop.count;
    else if (isCounted) loot.push(CreateItem(drop.ID, drop.count));
    else if (Type === ItemType.Equip) loot.push(drop);
  }
  return loot;
}

export const rewardsOf = (loot: readonly ItemInfo[]): RewardInfo[] =>
  loot.map(({ ID, count, level, quality }) => new RewardInfo(ID, String(count), level, quality));
