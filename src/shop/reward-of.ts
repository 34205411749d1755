import type { BaseApp } from '../app/base-app';
import { BigNumberHelper } from '../app/utils/big-number-helper';
import { ConfigData } from '../data/config/config-data';
import { type ItemConfig, ItemType } from '../data/config/items';
import { ItemUtils } from '../data/records/item-utils';
import { RewardData, showBox } from '../data/records/reward-data';

/** Items with their counts as a reward. A chest among them is opened before the player's eyes. */
export function rewardOf(app: BaseApp, ids: readonly number[], counts: readonly number[]): RewardData {
  const reward = new RewardData(ItemUtils.OpenRewardList(app, ids, counts));
  const chest = ids
    .map((id) => ConfigData.itemConfig.get(id)!)
    .filter(isChest)
    .at(-1);
  return chest ? showBox(reward, chest.Icon) : reward;
}

const isChest = ({ Type }: ItemConfig): boolean => Type === ItemType.Chest;

/** How many of an item a screen promises. Coins are counted in portions that grow with the merge board. */
export function amountText(app: BaseApp, id: number, count: number): string {
  if (ConfigData.itemConfig.get(id)?.Type !== ItemType.Coin) return String(count);
  return BigNumberHelper.converStr(BigNumberHelper.cheng(app.appData.mergeData.GetFreeCoin(), count));
}
