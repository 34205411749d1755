import { MsgCmd } from '../../app/msg-cmd';
import type { ProductConfig } from '../../data/config/shops';
import { claimReward } from '../../data/records/claim-reward';
import { ItemUtils } from '../../data/records/item-utils';
import { ProductDef } from '../../data/records/product-def';
import { RewardData } from '../../data/records/reward-data';
import { SaveShopIAPCmd } from '../../data/records/save-cmds';
import type { ShopPackInfo } from '../../data/records/shop-iap-data';

/** Claims diamonds of the purchase shop: the first time twice as many, if they were paid. */
export class BuyShopGemCmd extends MsgCmd {
  async send({ RewardList, RewardCount }: ProductConfig, productId: string): Promise<RewardData> {
    const { shopIAPData } = this.app.appData;
    const isFirst = !shopIAPData.gem1stRecord.has(productId);
    if (isFirst) {
      shopIAPData.gem1stRecord.set(productId, 1);
      shopIAPData.Gem1stChange();
      shopIAPData.commit();
    }
    const times = isFirst && productId !== ProductDef.ShopGem_free ? 2 : 1;
    const goods = ItemUtils.OpenRewardList(this.app, RewardList.slice(0, 1), [RewardCount[0]! * times]);
    return claimReward(this.app, new RewardData(goods), () => void new SaveShopIAPCmd(this.app).send());
  }
}

/** Claims a pack of the day. */
export class BuyShopPackCmd extends MsgCmd {
  async send(pack: ShopPackInfo): Promise<RewardData> {
    const { RewardList, RewardCount } = pack.config;
    const goods = ItemUtils.OpenRewardList(this.app, RewardList, RewardCount);
    pack.Active = false;
    pack.commit();
    return claimReward(this.app, new RewardData(goods), () => void new SaveShopIAPCmd(this.app).send());
  }
}
