/*
 * Lists the weapons of the shop, tells their prices and sells them onto the merge board. The order
 * of the list is fixed when the screen is set up; refresh redraws the cells from it after a
 * purchase or a change of language. Currency and locks are worked out from mergeData whenever a
 * cell is drawn. A tap on the button goes through buy, which checks the money, and DoPurchase,
 * which checks for a free slot and sends the command.
 */
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { type ItemConfig, WeaponType } from '../../data/config/items';
import { JumpType } from '../../data/config/jump-type';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { CreateItem } from '../../data/records/create-item';
import { saleLead, weaponIds } from '../../data/records/merge-data';
import { createView, type ViewOf } from '../../engine/ui';
import { CurrencyViewMediator } from '../../services/money/currency-view-mediator';
import { screens } from '../../services/navigation/screens';
import { ScreenMediator } from '../../services/screen-mediator';
import { BuyWeaponCmd, canPay, coinPrice, diamondPrice } from '../board/buy-weapon-cmd';

type Cell = ViewOf<'WeaponShop/WeaponItem'>;

/** Below this level nothing costs diamonds. */
const firstDiamondLevel = 5;

export class WeaponShopMediator extends ScreenMediator {
  readonly view = createView('WeaponShop/WeaponShop');

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    ScreenAdapter.fit(view.adapter);
    system.addMediator(new CurrencyViewMediator(view.CurrencyView));
    app.touchSystem.Regist(this, view.btn_close, this.close, 'WeaponShop.close');
    view.list.renderHandler = (cell, index) => this.updateItem(cell, view.list.array[index] as ItemConfig);
    view.list.array = this.sortedWeapons();
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.refresh);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.fadeIn();
    return super.doStart();
  }

  /** What can be bought, the best first; then what is still locked, the nearest first. */
  private sortedWeapons(): ItemConfig[] {
    const weapons = ConfigData.itemConfig.filter(
      (item) => item.isWeapon && item.WeaponType !== WeaponType.Boss,
    );
    // The level is the id minus weaponIds, so ordering by id orders by level. With levels 1 to 4
    // unlocked the list runs 4, 3, 2, 1, 5, 6.
    const sold = weapons.filter((weapon) => this.isUnlock(weapon)).sort((a, b) => b.ID - a.ID);
    const locked = weapons.filter((weapon) => !this.isUnlock(weapon)).sort((a, b) => a.ID - b.ID);
    return [...sold, ...locked];
  }

  private isUnlock({ ID }: ItemConfig): boolean {
    return ID <= this.app.appData.mergeData.UnlockId;
  }

  /** The two best weapons on sale cost diamonds. */
  private isDiamond({ ID }: ItemConfig): boolean {
    const { MergeLevel } = this.app.appData.mergeData;
    const level = ID - weaponIds;
    // With a lead of 3, merge level 9 gives levels 6 and 5, both for diamonds; 8 gives 5 and 4,
    // and 4 stays with coins as it is below firstDiamondLevel. Math.max keeps the second from
    // dropping under level 1.
    const isBest = level === MergeLevel - saleLead || level === Math.max(1, MergeLevel - saleLead - 1);
    return isBest && level >= firstDiamondLevel;
  }

  private refresh(): void {
    this.view.list.refreshCells();
  }

  private updateItem(cell: Cell, weapon: ItemConfig): void {
    const { assetSystem } = this.app;
    const isUnlocked = this.isUnlock(weapon);
    const isDiamond = this.isDiamond(weapon);
    cell.weaponName.text = GetLangStr(weapon.Name);
    cell.fightNum.text = StringUtil.Format(GetLangStr('weaponShop_figthTxt'), this.calFightNum(weapon));
    cell.text_Level.text = String(weapon.ID - weaponIds);
    cell.bg.skin = assetSystem.LoadWeaponShopSpriteAsset(isUnlocked ? 'image_landi' : 'image_huidi');
    cell.moneyIcon.skin = assetSystem.LoadWeaponShopSpriteAsset(isDiamond ? 'image_zausnhi' : 'image_jinbi');
    cell.BuyBtn.visible = cell.price.visible = isUnlocked;
    cell.lockTxt.visible = !isUnlocked;
    cell.lockTxt.text = this.lockText(weapon);
    const price = isDiamond ? diamondPrice(this.app, weapon) : coinPrice(this.app, weapon);
    cell.price.text = BigNumberHelper.converStr(price);
    this.app.touchSystem.Regist(
      this,
      cell.BuyBtn,
      () => this.buy(weapon),
      'WeaponShop.buy',
      undefined,
      undefined,
      false,
    );
    this.showPicture(cell, weapon, isUnlocked);
  }

  private showPicture({ weapon: picture }: Cell, weapon: ItemConfig, isUnlocked: boolean): void {
    const { assetSystem, touchSystem } = this.app;
    // A cell is drawn again on a refresh, so the former handler has to go first, or one tap would
    // open the details several times and a cell that now shows a locked weapon could still open
    // them.
    picture.offAll();
    picture.scale(isUnlocked ? 0.5 : 1);
    picture.skin = isUnlocked
      ? assetSystem.LoadItemIconAsset(weapon.Icon)
      : assetSystem.LoadWeaponShopSpriteAsset('image_wenhao');
    if (!isUnlocked) return;
    touchSystem.RegistImage(this, picture, () =>
      this.stage.addSystem(new screens.EquipDesSystem(CreateItem(weapon.ID, 1))),
    );
  }

  private lockText({ ID }: ItemConfig): string {
    const { MergeLevel } = this.app.appData.mergeData;
    const level = ID - weaponIds;
    // The text names the merge level that unlocks the weapon if it isn't far off: at merge level 7
    // with a lead of 3 this holds for levels 5 to 7, and level 5 asks for 8.
    const isNear = level > MergeLevel - saleLead && level <= MergeLevel;
    // The level asked for must exist as an item too; the last weapons, which have none that far
    // above them, get the general text.
    const isReachable = ConfigData.itemConfig.has(ID + saleLead);
    return isNear && isReachable
      ? StringUtil.Format(GetLangStr('weaponShopItem_mergeLvLimit'), level + saleLead)
      : GetLangStr('weaponShopItem_locked');
  }

  /** Power of a weapon that nobody has worked on yet. */
  private calFightNum({ ID }: ItemConfig): number {
    return CreateItem(ID, 1).fight;
  }

  private buy(weapon: ItemConfig): void {
    const { app } = this;
    const isDiamond = this.isDiamond(weapon);
    // Money is checked before room: without enough of it the player is sent to get more, even if
    // the board is full.
    const isAffordable = isDiamond
      ? app.appData.userInfo.diamond >= diamondPrice(app, weapon)
      : canPay(app, weapon);
    if (isAffordable) void this.DoPurchase(weapon);
    else app.jumpSystem.JumpByJumpType(isDiamond ? JumpType.BuyDiamond : JumpType.BuyCoin);
  }

  async DoPurchase(weapon: ItemConfig): Promise<void> {
    const { app } = this;
    if (!app.appData.mergeData.GetEmptySlot()) {
      app.tipsSystem.show(GetLangStr('comp_slotFull'));
      return;
    }
    // Waited for, because the price drawn next depends on the purchase. If the command rejects,
    // neither the tip nor the redraw follows.
    await new BuyWeaponCmd(app).send(weapon.ID, this.isDiamond(weapon));
    app.tipsSystem.show(GetLangStr('weaponShop_buySuccess'));
    this.refresh();
  }
}
