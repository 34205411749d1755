/*
 * Shows the looks of one kind of weapon per tab and acts on presses on their cards. The list is
 * filled only in refresh, which a change of tab, skin or language and an unlocking all reach.
 * Pressing a card may send SelectWeaponSkinCmd, which announces the change on the record this
 * screen listens to. Unlocking pays with pieces and then opens the pop-up with the gift in the
 * same system.
 */
import type { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { WeaponType } from '../../data/config/items';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { WeaponSkinData, type WeaponSkinInfo } from '../../data/records/weapon-skin-data';
import { createView, type ViewOf } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { NewWeaponSkinMediator } from './new-weapon-skin-mediator';
import { piecesOf, showLook } from './show-look';
import { SelectWeaponSkinCmd, unlockSkin } from './skin-cmds';
import { listLooks, type WeaponLook } from './weapon-look';

/** Lets the player collect looks for his weapons, and choose one for each kind. */
export class WeaponSkinMediator extends ScreenMediator<BaseSystem<WeaponType>> {
  readonly view = createView('WeaponSkin/WeaponSkin');

  override doInit(): Promise<void> {
    const { view, app } = this;
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.btn_close, this.close, 'WeaponSkin.close');
    view.tab.selectHandler = () => this.showKind();
    view.list.renderHandler = (cell) => this.showCell(cell, cell.dataSource as WeaponLook);
    this.listen(app.appData.weaponSkinData, WeaponSkinData.SKIN_CHANGE, this.refresh);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.refresh);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view } = this;
    // systemData is the kind to begin with, and tab 0 stands for swords. The list gets its first
    // content through selectHandler, which doInit has to set beforehand.
    view.tab.selectedIndex = this.systemData - WeaponType.Sword;
    this.fadeIn();
    return super.doStart();
  }

  private showKind(): void {
    this.app.audioSystem.playClick();
    // Another kind has its own list, so it begins at the top.
    this.view.list.scrollValue = 0;
    this.refresh();
  }

  private refresh(): void {
    const { tab, list } = this.view;
    list.array = listLooks(this.app.appData, WeaponType.Sword + tab.selectedIndex);
  }

  private showCell(cell: ViewOf<'WeaponSkin/WeaponSkinItem'>, look: WeaponLook): void {
    const { touchSystem, jumpSystem } = this.app;
    const { skin } = look;
    showLook(this.app, cell, look);
    // The tip is read at the moment of the press, from the text that showLook wrote.
    touchSystem.RegistImage(this, cell.bg, () => this.choose(look, cell.text_tip.text));
    // The weapon's own look has no config to read, and showPieces hides both buttons for it.
    if (!skin) return;
    const { Way, WayDesc } = skin.config;
    touchSystem.Regist(this, cell.btn_unlock, () => this.unlock(skin), 'WeaponSkin.unlock');
    touchSystem.Regist(
      this,
      cell.btn_way,
      () => jumpSystem.JumpByJumpType(Way, GetLangStr(WayDesc)),
      'WeaponSkin.jump2Tip',
    );
  }

  private choose({ skin, isUsed, isUnlocked, isInHand }: WeaponLook, tip: string): void {
    const { app } = this;
    // The weapon in hand is checked first, so even a locked skin of another kind answers with the
    // tip. In the right hand, a look that is used or locked does nothing. A null skin gets here
    // only for the kind in hand, which is the kind the command then falls back on.
    if (!isInHand) app.tipsSystem.show(tip);
    else if (!isUsed && isUnlocked) void new SelectWeaponSkinCmd(app).send(skin);
  }

  private unlock(skin: WeaponSkinInfo): void {
    const { app } = this;
    // This is where the pieces are counted: unlockSkin grants the diamonds and subtracts the price
    // without comparing the two numbers. With 4 of 10 nothing happens; 50 of 50 leaves 0.
    if (!skin.IsLock || piecesOf(app, skin) < skin.config.Fragment) return;
    const gift = unlockSkin(app, skin);
    // UnlockWeaponSkinCmd does not call ChangeSkin, so the list is rebuilt here to show the card
    // as unlocked.
    this.refresh();
    this.system.addMediator(new NewWeaponSkinMediator(skin, gift));
  }
}
