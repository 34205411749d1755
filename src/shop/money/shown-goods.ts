import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../../data/config/config-data';
import type { ProductConfig } from '../../data/config/shops';
import type { UINode, ViewOf } from '../../engine/ui';
import { amountText } from '../reward-of';

/** Fills a row of slots with what a product gives; slots that are left over disappear. */
export function showGoods(app: BaseApp, row: UINode, { RewardList, RewardCount }: ProductConfig): void {
  const slots = row.children as ViewOf<'TreasureShop/PackItemItem'>[];
  slots.forEach((slot, i) => {
    const item = ConfigData.itemConfig.get(RewardList[i]!);
    slot.visible = item !== undefined;
    if (!item) return;
    slot.itemIcon.skin = app.assetSystem.LoadItemIconAsset(item.Icon);
    slot.num_txt.text = amountText(app, item.ID, RewardCount[i]!);
  });
}
