/*
 * Commands that hand out what the treasure shop sells or gives away. Each one builds a reward and
 * passes it to claimReward; where the shop's own records change, they are changed and committed
 * first, and the command that saves them goes along as a callback. Payment is not made here: the
 * screens take the diamonds or show the video around these calls.
 */
import type { BaseApp } from '../../app/base-app';
import { MsgCmd } from '../../app/msg-cmd';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../../data/config/config-data';
import { KnownItem } from '../../data/config/known-items';
import { Tunable, tunable } from '../../data/config/tunables';
import { claimReward } from '../../data/records/claim-reward';
import { RewardData, RewardInfo } from '../../data/records/reward-data';
import { SaveShopBoxesCmd, SaveShopEquipsCmd, SaveShopFreeCmd } from '../../data/records/save-cmds';
import type { ShopBoxInfo } from '../../data/records/shop-boxes-data';
import type { ShopEquipInfo } from '../../data/records/shop-equips-data';
import type { ShopFreeInfo } from '../../data/records/shop-free-data';
import { rewardOf } from '../reward-of';

/** What the screens have tested before is not tested again: price, what was sold, the day. */

export class BuyShopEquipItemCmd extends MsgCmd {
  /**
   * There is no await before the offer is marked, so it counts as sold as soon as send is called,
   * and a second tap finds it taken. The item is looked up first: an unknown ItemId throws while
   * the offer is still unmarked.
   */
  async send(offer: ShopEquipInfo): Promise<RewardData> {
    const { ID, Level, Quality } = ConfigData.itemConfig.get(offer.ItemId)!;
    offer.ReceiveStatus = 1;
    offer.commit();
    const reward = new RewardData([new RewardInfo(ID, '1', Level, Quality)]);
    return claimReward(this.app, reward, () => void new SaveShopEquipsCmd(this.app).send());
  }
}

/** The place of the chest that is an epic one every few times, and the epic one. */
const countedPlace = 5;
const epicChest = 1009;

/**
 * Chests at other places leave no trace in the shop's records, so they need no save of their own.
 */
export class BuyShopBoxCmd extends MsgCmd {
  async send({ config }: ShopBoxInfo): Promise<RewardData> {
    if (config.Pos !== countedPlace) return claimReward(this.app, rewardOf(this.app, [config.ItemID], [1]));
    const { shopBoxesData } = this.app.appData;
    // Expects a count of at least 1. From 3 the openings leave 2, then 1, then 0; a zero gives the
    // epic chest and starts the count again from the tunable.
    const left = shopBoxesData.ShopBox2AwardCount - 1;
    shopBoxesData.ShopBox2AwardCount = left || tunable(Tunable.EpicChest);
    shopBoxesData.commit();
    const reward = rewardOf(this.app, [left ? config.ItemID : epicChest], [1]);
    return claimReward(this.app, reward, () => void new SaveShopBoxesCmd(this.app).send());
  }
}

/** What the shop gives away once a day. Coins are counted in portions that grow with the merge board. */
const gifts: Record<number, { item: number; count: (app: BaseApp) => string }> = {
  1: { item: KnownItem.Diamonds, count: () => String(tunable(Tunable.GiftDiamonds)) },
  2: { item: KnownItem.Diamonds, count: () => String(tunable(Tunable.GiftDiamonds, 1)) },
  3: {
    item: KnownItem.Coins,
    count: ({ appData }) => BigNumberHelper.cheng(appData.mergeData.GetFreeCoin(), 0.5),
  },
  4: {
    item: KnownItem.Coins,
    count: ({ appData }) => BigNumberHelper.cheng(appData.mergeData.GetFreeCoin(), 10),
  },
};

/**
 * Used both to show a gift and to give it. The count is worked out at each call, so an amount of
 * coins can differ between the two. An id outside 1 to 4 has no entry and throws.
 */
export function giftOf(app: BaseApp, { id }: ShopFreeInfo): RewardInfo {
  const { item, count } = gifts[id]!;
  return new RewardInfo(item, count(app), undefined, ConfigData.itemConfig.get(item)!.Quality);
}

export class BuyFreeItemCmd extends MsgCmd {
  async send(gift: ShopFreeInfo): Promise<RewardData> {
    const { shopFreeData } = this.app.appData;
    const reward = new RewardData([giftOf(this.app, gift)]);
    // The time is stamped before changeFreeStatus is called, so that the shop's status is renewed
    // with this gift already taken.
    gift.lastRewardTime = Date.now();
    gift.commit();
    shopFreeData.changeFreeStatus();
    shopFreeData.commit();
    return claimReward(this.app, reward, () => void new SaveShopFreeCmd(this.app).send());
  }
}
