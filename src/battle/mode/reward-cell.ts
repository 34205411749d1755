import type { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { type ItemConfig, ItemType } from '../../data/config/items';
import type { RewardInfo } from '../../data/records/reward-data';
import type { ViewOf } from '../../engine/ui';
import { showItem } from './item-card';

/** Shows a thing that can be won, or a line of a reward. A press on equipment opens its details. */
export function showReward(
  owner: BaseMediator,
  cell: ViewOf<'Reward/RewardItem'>,
  { ItemId, Count, Level = 0 }: RewardInfo,
  isLarge = false,
): void {
  const { assetSystem } = owner.app;
  const row = ConfigData.itemConfig.get(ItemId)!;
  const { quality_bg: quality, itemIcon: icon, lv_txt: level, career_txt: career } = cell;
  showItem(owner, { cell, quality, icon, level, career }, row);
  level.text = Level > 0 ? StringUtil.Format(GetLangStr('lv'), Level) : '';
  cell.image_quality.visible = row.Type === ItemType.Character_Get;
  cell.image_quality.skin = assetSystem.LoadRewardSpriteAsset(`quality_${row.Quality}`);
  cell.lock_img.visible = row.Type === ItemType.Character_Unlock;
  cell.frag_img.visible = row.Type === ItemType.Fragment;
  cell.num_txt.text = countText(row, Count);
  const isHero = cell.image_quality.visible || cell.lock_img.visible;
  cell.large.skin = isLarge && !isHero ? assetSystem.LoadPrizeAsset(row.Icon) : '';
}

function countText({ Type }: ItemConfig, count: string): string {
  if (Type === ItemType.Coin) return BigNumberHelper.converStr(count);
  return Type === ItemType.Diamond || Math.trunc(Number(count)) > 1 ? count : '';
}
