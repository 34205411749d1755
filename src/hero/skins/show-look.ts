/*
 * Draws one card in the list of weapon looks. showLook fills what every look has, then showPieces
 * deals with the progress and the buttons of a locked skin. Visibility is written both ways on
 * each call, so a cell that showed another look before keeps none of its marks. The screen's check
 * before unlocking uses the same piecesOf, so it agrees with the button shown here.
 */
import type { BaseApp } from '../../app/base-app';
import { GetLangStr } from '../../app/language';
import { listTexts } from '../../app/utils/list-texts';
import { StringUtil } from '../../app/utils/string-util';
import { writeInQuality } from '../../app/utils/write-in-quality';
import { WeaponType } from '../../data/config/items';
import { careerNameOfWeapon } from '../../data/records/item-info';
import type { WeaponSkinInfo } from '../../data/records/weapon-skin-data';
import type { ViewOf } from '../../engine/ui';
import type { WeaponLook } from './weapon-look';

type Cell = ViewOf<'WeaponSkin/WeaponSkinItem'>;

/** A line for each skill that a skin brings into battle. */
export const giftsOf = ({ config }: WeaponSkinInfo): string[] =>
  config.getSkillInfos().map((skill) => skill.GetEffectDesc());

/** How many pieces of a skin the player has. */
export const piecesOf = ({ appData }: BaseApp, { config }: WeaponSkinInfo): number =>
  appData.itemData.countOf(config.PartId);

/** Fills the card of a look. */
export function showLook(app: BaseApp, cell: Cell, look: WeaponLook): void {
  const { skin, type, quality, icon, isUsed, isUnlocked, isInHand } = look;
  const { assetSystem } = app;
  cell.bg.skin = assetSystem.LoadWeaponSkinSprite(
    isUsed ? 'image_xuanzhongzhuangtai' : 'image_changtaikuang',
  );
  cell.weapon_bg.skin = assetSystem.LoadItemQualityBgAsset(quality);
  cell.Icon.skin = assetSystem.LoadItemIconAsset(icon);
  cell.text_name.text = GetLangStr(skin?.config.Name ?? 'weaponSkin_default');
  writeInQuality(cell.career_txt, careerNameOfWeapon(type), quality);
  // Written even when the card hides it, because the screen shows this very text as a toast when
  // the card is pressed. The enum's member name serves as the language key.
  cell.text_tip.text = StringUtil.Format(GetLangStr('WeaponSkin_weaponTip'), GetLangStr(WeaponType[type]));
  // Of this tip, the usable mark and the using mark, at most one shows: a look in use hides the
  // first two, and isInHand decides between them.
  cell.text_tip.visible = isUnlocked && !isUsed && !isInHand;
  cell.usable.visible = isUnlocked && !isUsed && isInHand;
  cell.text_define.visible = !skin;
  cell.using.visible = isUsed;
  listTexts(cell.attr_list, skin ? giftsOf(skin) : []);
  showPieces(app, cell, skin);
}

/** How far the player is from a locked skin, and the button that leads on. */
function showPieces(app: BaseApp, cell: Cell, skin: WeaponSkinInfo | null): void {
  // The weapon's own look has no skin and so never counts as locked.
  const isLocked = !!skin?.IsLock;
  const needed = skin?.config.Fragment ?? 0;
  const owned = skin ? piecesOf(app, skin) : 0;
  const isEnough = owned >= needed;
  for (const part of [cell.image_pre, cell.text_fragment_num, cell.image_fragment, cell.pre_bg])
    part.visible = isLocked;
  // A locked skin shows exactly one of the two buttons; any other look shows neither.
  cell.btn_way.visible = isLocked && !isEnough;
  cell.btn_unlock.visible = isLocked && isEnough;
  // Also keeps the weapon's own look, with 0 needed, away from the division below.
  if (!isLocked) return;
  cell.text_fragment_num.text = `${owned}/${needed}`;
  cell.image_pre.skin = app.assetSystem.LoadWeaponSkinSprite(isEnough ? 'image_jindutiaoman' : 'image_jindu');
  // 4 of 10 pieces uncover 0.4 of the bar, and 60 of 50 no more than the whole. With no pieces the
  // width is 1, not 0.
  cell.image_pre_mask.width = Math.max(1, cell.image_pre.width * Math.min(owned / needed, 1));
}
