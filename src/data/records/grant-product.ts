import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../config/config-data';
import { ItemUtils } from './item-utils';
import { ProductDef } from './product-def';

/** These need no more than the note that they were bought. */
const notedOnly: readonly string[] = [
  ProductDef.lumfa_tw_txz_week,
  ProductDef.lumfa_tw_txz_month,
  ProductDef.lumfa_tw_fc,
];

/** Gives the player the goods of a product that was paid. Answers whether they are known. */
export function grantProduct(app: BaseApp, productId: string): boolean {
  if (notedOnly.includes(productId)) return true;
  const product = ConfigData.ProductConfigs.get(productId);
  if (product)
    ItemUtils.GetReward(app, ItemUtils.OpenRewardList(app, product.RewardList, product.RewardCount));
  return product !== undefined;
}
