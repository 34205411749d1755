import type { BaseMediator } from '../../app/base-mediator';
import { Constants } from '../../app/constants';
import { GetLangStr } from '../../app/language';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { StringUtil } from '../../app/utils/string-util';
import { type ItemConfig, ItemType } from '../../data/config/items';
import { CreateItem } from '../../data/records/create-item';
import { careerNameOfWeapon, type ItemInfo } from '../../data/records/item-info';
import type { ImageNode, Label, UINode, ViewOf } from '../../engine/ui';
import { screens } from '../../services/navigation/screens';

/** The parts of a cell that shows an item. */
interface Card {
  cell: UINode;
  quality: ImageNode;
  icon: ImageNode;
  level: Label;
  career: Label;
}

/**
 * Shows an item. Equipment tells its level and career, too, and a press opens its details: those of `item`, or of a new
 * one.
 */
export function showItem(owner: BaseMediator, card: Card, row: ItemConfig, item?: ItemInfo): void {
  const { assetSystem } = owner.app;
  const isEquip = row.Type === ItemType.Equip;
  card.quality.skin = assetSystem.LoadItemQualityBgAsset(row.Quality);
  card.icon.skin = assetSystem.LoadItemIconAsset(row.Icon);
  card.level.visible = card.career.visible = isEquip;
  card.cell.offAll('click');
  if (!isEquip) return;
  card.level.text = StringUtil.Format(GetLangStr('lv'), row.Level);
  card.career.text = careerNameOfWeapon(row.WeaponType);
  card.career.color = Constants.SwitchQualityColor(row.Quality) ?? '';
  card.cell.on('click', owner, () => {
    owner.stage.addSystem(new screens.EquipDesSystem(item ?? CreateItem(row.ID, 1)));
  });
}

/** Shows a thing that was won, with its count. */
export function showLoot(
  owner: BaseMediator,
  cell: ViewOf<'BattleResult/BattleRsltItem'>,
  item: ItemInfo,
): void {
  const { itemBG_img: quality, itemIcon_img: icon, text_level: level, career_txt: career } = cell;
  showItem(owner, { cell, quality, icon, level, career }, item.config, item);
  cell.itemNum_txt.text = item.count > 1 ? BigNumberHelper.converStr(item.count) : '';
}
