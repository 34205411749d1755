import type { BaseApp } from '../../app/base-app';
import type { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { StringUtil } from '../../app/utils/string-util';
import { writeInQuality } from '../../app/utils/write-in-quality';
import { type ItemConfig, ItemType } from '../../data/config/items';
import { CreateItem } from '../../data/records/create-item';
import { careerNameOfWeapon, type ItemInfo } from '../../data/records/item-info';
import type { ImageNode, Label, UINode, ViewOf } from '../../engine/ui';
import { screens } from '../../services/navigation/screens';

/** Where an item is shown. */
interface Face {
  quality: { skin: string };
  icon: ImageNode;
  level?: Label;
  career?: Label;
}

interface Card extends Face {
  cell: UINode;
}

const heroGifts = [ItemType.Character_Get, ItemType.Character_Unlock];

/** Heroes that are given away have their pictures among the heroes. */
export function iconOf({ assetSystem }: BaseApp, { Type, Icon }: ItemConfig): string {
  return heroGifts.includes(Type) ? assetSystem.LoadRoleIconAsset(Icon) : assetSystem.LoadItemIconAsset(Icon);
}

/** Draws an item in the frame of its quality. Equipment tells its level, and the career that it is for. */
export function drawItem(app: BaseApp, { quality, icon, level, career }: Face, row: ItemConfig): void {
  const isEquip = row.Type === ItemType.Equip;
  quality.skin = app.assetSystem.LoadItemQualityBgAsset(row.Quality);
  icon.skin = iconOf(app, row);
  if (level) level.text = isEquip && row.Level > 0 ? StringUtil.Format(GetLangStr('lv'), row.Level) : '';
  if (career) writeInQuality(career, isEquip ? careerNameOfWeapon(row.WeaponType) : '', row.Quality);
}

/** Draws an item whose details open at a press, if it is equipment: those of `item`, or of a new one. */
export function showItem(owner: BaseMediator, card: Card, row: ItemConfig, item?: ItemInfo): void {
  drawItem(owner.app, card, row);
  card.cell.offAll('click');
  if (row.Type !== ItemType.Equip) return;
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
