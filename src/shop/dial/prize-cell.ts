/*
 * Fills a prize cell from the prize's config and the player's dial record. Without a prize it
 * shows the empty place and leaves the hidden rest as it was.
 */
import type { BaseApp } from '../../app/base-app';
import { iconOf } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import { ItemType } from '../../data/config/items';
import type { LotteryConfig } from '../../data/config/rewards';
import type { ViewOf } from '../../engine/ui';
import { amountText } from '../reward-of';

export type PrizeCell = ViewOf<'Dial/RewardItem'>;

/** Shows a prize, or an empty place, on the wheel and in the table of all prizes. */
export function showPrize(app: BaseApp, cell: PrizeCell, prize: LotteryConfig | undefined): void {
  cell.btn.visible = !prize;
  cell.box.visible = Boolean(prize);
  if (!prize) return;
  const { dialData } = app.appData;
  const item = ConfigData.itemConfig.get(prize.ItemId)!;
  // With an UnLockCount of 5, the prize is locked after four spins and open after the fifth.
  const isLocked = dialData.DailCount < prize.UnLockCount;
  const isUsedUp = dialData.HaveGot(prize);
  // A single item needs no number, but coins show theirs even when it is 1.
  const hasCount = item.Type === ItemType.Coin || prize.ItemNum > 1;
  cell.text_count.text = hasCount ? amountText(app, item.ID, prize.ItemNum) : '';
  cell.text_name.text = '';
  cell.bg.skin = app.assetSystem.LoadItemQualityBgAsset(item.Quality);
  cell.icon.skin = iconOf(app, item);
  cell.image_fragment.visible = item.Type === ItemType.Fragment;
  cell.Lock.visible = isLocked;
  cell.haveGot.visible = isUsedUp;
  cell.image_mask.visible = isLocked || isUsedUp;
  // The wheel lights the place it lands on afterwards, and the next redraw puts it out here.
  cell.light.visible = false;
}
