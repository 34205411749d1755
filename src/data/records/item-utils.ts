import type { BaseApp } from '../../app/base-app';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { GetItemByWeight } from '../../app/utils/random';
import type { CareerType } from '../config/career-type';
import { ConfigData } from '../config/config-data';
import { type BoxConfig, type ItemConfig, ItemType, type WeaponType } from '../config/items';
import { KnownItem } from '../config/known-items';
import { CreateItem } from './create-item';
import { grantReward } from './grant-reward';
import { careerOfWeapon, type ItemInfo } from './item-info';
import { RewardInfo } from './reward-data';

/** All that chests depend on. */
type Owner = Pick<BaseApp, 'appData'>;

/** Where rewards hold coins, their count is the merge board's free-coin amount. */
const freeCoins = KnownItem.Coins;

function createItemLlist(rows: readonly ItemConfig[]): ItemInfo[] {
  return rows.map((row) => CreateItem(row.ID, 1));
}

/** One row from each group of the chest, as far as there is one for the player's dan. */
function roll(app: Owner, chest: ItemConfig): BoxConfig[] {
  const { Dan } = app.appData.userInfo;
  return chest.Param.flatMap((group) => {
    const rows = ConfigData.boxByBoxIdConfigs.get(Number(group)) ?? [];
    const row = GetItemByWeight(
      rows.filter(({ LevelRange }) => !LevelRange.length || LevelRange.includes(Dan)),
    );
    return row?.ItemId ? row : [];
  });
}

/** Opens a chest once; free coins keep the count of its row. */
function oponChest(chest: ItemConfig, app: Owner): RewardInfo[] {
  return roll(app, chest).map(
    ({ ItemId, ItemNum, Level, Quality }) => new RewardInfo(ItemId, String(ItemNum), Level, Quality),
  );
}

function OpenBox2RewardList(app: Owner, chest: ItemConfig, count = 1): RewardInfo[] {
  const rewards = Array.from({ length: count }, () => oponChest(chest, app)).flat();
  for (const reward of rewards) {
    if (reward.ItemId === freeCoins) reward.Count = app.appData.mergeData.GetFreeCoin();
  }
  return rewards;
}

/** Turns items with their counts into a reward. Chests are opened. */
function OpenRewardList(app: Owner, ids: readonly number[], counts: readonly number[]): RewardInfo[] {
  return ids.flatMap((id, i) => {
    const row = ConfigData.itemConfig.get(id)!;
    const count = counts[i] ?? 0;
    if (row.Type === ItemType.Chest) return OpenBox2RewardList(app, row, count);
    if (id !== freeCoins) return new RewardInfo(id, String(count), row.Level, row.Quality);
    return new RewardInfo(id, BigNumberHelper.cheng(app.appData.mergeData.GetFreeCoin(), count));
  });
}

/** Opens a chest into items that nobody owns yet. Coins lose their decimals. */
function OpenBox2ItemList(app: Owner, chest: ItemConfig, count = 1): ItemInfo[] {
  return OpenBox2RewardList(app, chest, count).map(({ ItemId, Count }) =>
    CreateItem(ItemId, Math.trunc(Number(Count))),
  );
}

function OpenItemList(app: Owner, ids: readonly number[], counts: readonly number[]): ItemInfo[] {
  return ids.flatMap((id, i) => {
    const row = ConfigData.itemConfig.get(id)!;
    const count = counts[i] ?? 0;
    return row.Type === ItemType.Chest ? OpenBox2ItemList(app, row, count) : CreateItem(id, count);
  });
}

/** The reward, so many times: currencies in one line, everything else in a line for each time. */
function RateReward(rewards: readonly RewardInfo[], rate = 1): RewardInfo[] {
  return rewards.flatMap(({ ItemId, Count, Level, Quality }) => {
    const copy = (count: string) => new RewardInfo(ItemId, count, Level, Quality);
    const type = ConfigData.itemConfig.get(ItemId)!.Type;
    const isCurrency = type === ItemType.Coin || type === ItemType.Diamond;
    if (isCurrency) return copy(BigNumberHelper.toBigNumber(Count).times(rate).toFixed());
    return Array.from({ length: rate }, () => copy(Count));
  });
}

function ConvertTWeapon2TCareer(type: WeaponType): CareerType | undefined {
  return careerOfWeapon[type];
}

/** Makes items, opens chests, and grants rewards. */
export const ItemUtils = {
  CreateItem,
  createItemLlist,
  oponChest,
  OpenBox2RewardList,
  OpenRewardList,
  OpenBox2ItemList,
  OpenItemList,
  RateReward,
  ConvertTWeapon2TCareer,
  GetReward: grantReward,
};
