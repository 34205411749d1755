import type { BaseMediator } from '../../../app/base-mediator';
import { BigNumberHelper } from '../../../app/utils/big-number-helper';
import { ConfigData } from '../../../data/config/config-data';
import { ItemType } from '../../../data/config/items';
import { createView, type UINode } from '../../../engine/ui';
import { showItem } from '../item-card';

/** From an icon's own size to that of the frame. */
const iconScale = 135 / 96;

/** Shows something that can be won, as rewards show it. */
export function addPrize(owner: BaseMediator, parent: UINode, id: number, count: number): void {
  const row = ConfigData.itemConfig.get(id)!;
  const cell = parent.addChild(createView('Reward/RewardItem'));
  const { quality_bg: quality, itemIcon: icon, lv_txt: level, career_txt: career } = cell;
  showItem(owner, { cell, quality, icon, level, career }, row);
  icon.scale(iconScale);
  cell.image_quality.visible = false;
  cell.frag_img.visible = row.Type === ItemType.Fragment;
  cell.lock_img.visible = row.Type === ItemType.Character_Unlock;
  cell.num_txt.text = count > 1 ? BigNumberHelper.converStr(count) : '';
}
