/*
 * Opens the gifts of the week and month passes at most once a day each. The passes are refreshed
 * first, since what follows relies on which ones are running.
 */
import type { BaseApp } from '../../app/base-app';
import { isToday } from '../../app/utils/calendar';
import { ConfigData } from '../config/config-data';
import { claimReward } from './claim-reward';
import { ItemUtils } from './item-utils';
import { ProductDef } from './product-def';
import { RewardData } from './reward-data';
import { SaveShopIAPCmd } from './save-cmds';

/** Claims what the player's passes give today, if he has not had it yet. */
export function claimPassGifts(app: BaseApp): RewardData[] {
  const { iapData } = app.appData;
  iapData.refreshPasses();
  const gifts = [
    iapData.hasWeekPass && claimGift(app, ProductDef.lumfa_tw_txz_week),
    iapData.hasMonthPass && claimGift(app, ProductDef.lumfa_tw_txz_month),
  ];
  // Drops both the false of a pass that isn't held and the null of one that gave its gift today.
  return gifts.filter((gift) => gift instanceof RewardData);
}

function claimGift(app: BaseApp, id: string): RewardData | null {
  const pass = app.appData.iapData.GetProductByProductId(id)!;
  const goods = ConfigData.ProductConfigs.get(id);
  if (!goods || isToday(pass.lastGiftTime)) return null;
  // Marked before the gift is opened, so that another call today returns null above.
  pass.lastGiftTime = Date.now();
  const gift = new RewardData(ItemUtils.OpenRewardList(app, goods.RewardList, goods.RewardCount));
  return claimReward(app, gift, () => void new SaveShopIAPCmd(app).send());
}
