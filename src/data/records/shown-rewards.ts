import { ConfigData } from '../config/config-data';
import { type ItemConfig, ItemType } from '../config/items';
import type { RewardInfo } from './reward-data';

/** Of these one line holds all there is. */
const counted = new Set([ItemType.Coin, ItemType.Diamond, ItemType.Boss_Ticket, ItemType.Lottery_Card]);
const heroTypes = new Set([ItemType.Character_Skin, ItemType.Character_Unlock, ItemType.Character_Get]);

export const rowOf = ({ ItemId }: RewardInfo): ItemConfig => ConfigData.itemConfig.get(ItemId)!;
const typeOf = (reward: RewardInfo): ItemType => rowOf(reward).Type;

export const isHero = (reward: RewardInfo): boolean => heroTypes.has(typeOf(reward));

/** The lines as the player sees them: nothing empty, things of a kind side by side, currencies in one heap. */
export function mergeRewards(rewards: readonly RewardInfo[]): RewardInfo[] {
  const groups = new Map<ItemType, RewardInfo[]>();
  for (const reward of rewards) {
    if (Number(reward.Count) < 1) continue;
    const type = typeOf(reward);
    const group = groups.get(type);
    if (!group) groups.set(type, [reward]);
    else if (counted.has(type)) group[0]!.AddCount(reward);
    else group.push(reward);
  }
  return [...groups.values()].flat();
}
