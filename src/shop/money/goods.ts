import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../../data/config/config-data';
import { claimReward } from '../../data/records/claim-reward';
import { claimPassGifts } from '../../data/records/pass-gifts';
import { ProductDef } from '../../data/records/product-def';
import { type RewardData, showBox } from '../../data/records/reward-data';
import { rewardOf } from '../reward-of';
import { BuyShopGemCmd, BuyShopPackCmd } from './buy-cmds';

/** The diamonds of the purchase shop, in the order of its shelf; the first are for a video. */
export const gemShelf: readonly string[] = [
  ProductDef.ShopGem_free,
  ProductDef.lumfa_tw_yx_dui_yb,
  ProductDef.lumfa_tw_qx_dui_yb,
  ProductDef.lumfa_tw_yx_dai_yb,
  ProductDef.lumfa_tw_qx_dai_yb,
  ProductDef.lumfa_tw_yxyb,
];

/** Each pass with the field of the purchases that tells whether the player has it. */
export const passes = {
  [ProductDef.lumfa_tw_txz_week]: 'hasWeekPass',
  [ProductDef.lumfa_tw_txz_month]: 'hasMonthPass',
} as const;

const isPass = (id: string): id is keyof typeof passes => id in passes;

/**
 * Claims what belongs to a product that was paid, now or before the game was closed. The first pack gives nothing yet;
 * a product that nobody knows has no answer.
 */
export function claimProduct(app: BaseApp, id: string): Promise<RewardData | null> | undefined {
  const { iapData, shopIAPData } = app.appData;
  if (id === ProductDef.lumfa_tw_fc) return Promise.resolve(null);
  if (isPass(id)) {
    iapData[passes[id]] = true;
    iapData.commit();
    return Promise.resolve(claimPassGifts(app)[0] ?? null);
  }
  const product = ConfigData.ProductConfigs.get(id);
  if (!product) return undefined;
  if (gemShelf.includes(id)) return new BuyShopGemCmd(app).send(product, id);
  const pack = shopIAPData.packList.find((other) => other.id === id);
  if (pack) return new BuyShopPackCmd(app).send(pack);
  const reward = rewardOf(app, product.RewardList, product.RewardCount);
  return Promise.resolve(claimReward(app, showBox(reward, '1003')));
}
