/*
 * Runs one equipment offer of the treasure shop, whose cell is given from outside. The currency in
 * the offer's row decides which of three buttons is shown and connected; each leads to
 * BuyShopEquipItemCmd, followed by a report and the opening of the reward. The offer's
 * ReceiveStatus is shared with the commands: a sale sets it to 1, a refresh back to 0, and
 * ITEM_CHANGE redraws the cell.
 */
import { showItem } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import { CurrencyType } from '../../data/config/shops';
import { ShopEquipInfo } from '../../data/records/shop-equips-data';
import { UserInfo } from '../../data/records/user-info';
import type { ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { payDiamonds, showDiamondPrice } from '../pay-diamonds';
import { BuyShopEquipItemCmd } from './buy-cmds';

/** The place whose sale for diamonds has a report of its own. */
const reportedPlace = 2;

/** A piece of equipment on offer: free, for a video or for diamonds. */
export class ShopItemMediator extends ScreenMediator {
  constructor(
    readonly view: ViewOf<'TreasureShop/EquipItem'>,
    private readonly offered: ShopEquipInfo,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app, offered } = this;
    const { Currency } = offered.config;
    // Currency has one value, so at most one button is visible, and just that one gets a handler.
    view.free_btn.visible = Currency === CurrencyType.Free;
    view.buy_btn.visible = Currency === CurrencyType.Diamond;
    view.ad_btn.visible = Currency === CurrencyType.Video;
    if (view.free_btn.visible) app.touchSystem.Regist(this, view.free_btn, this.take, 'Shop.freeEquip');
    if (view.buy_btn.visible) app.touchSystem.Regist(this, view.buy_btn, this.buy, 'Shop.gemEquip');
    if (view.ad_btn.visible)
      this.offer(view.ad_btn, 'Shop.AdEquip', this.takeForVideo, { canGive: () => this.isActive });
    // The mediator stays with its offer when new equipment arrives; the item inside the offer
    // changes, so everything drawn from ItemId has to be redrawn.
    this.listen(offered, ShopEquipInfo.ITEM_CHANGE, this.show);
    this.listen(app.appData.userInfo, UserInfo.DIAMOND_CHANGE, this.showPrice);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.show();
    return super.doStart();
  }

  private get isActive(): boolean {
    return this.offered.ReceiveStatus === 0;
  }

  private show(): void {
    const { view, offered } = this;
    const { icon, bg: quality, text_lv: level, career_txt: career } = view;
    // The cell's fields have other names than showItem expects, and the icon serves as the touched
    // cell too.
    showItem(this, { cell: icon, quality, icon, level, career }, ConfigData.itemConfig.get(offered.ItemId)!);
    this.showPrice();
    view.saleOut_img.visible = !this.isActive;
  }

  private showPrice(): void {
    showDiamondPrice(this.app, this.view.price_txt, this.offered.config.Price);
  }

  private async take(): Promise<void> {
    // The command does not test the status itself, so without this line a sold offer would be
    // given again.
    if (!this.isActive) return;
    const reward = await new BuyShopEquipItemCmd(this.app).send(this.offered);
    this.app.cpsSystem.EventRequest('12105');
    openReward(this.stage, reward);
  }

  /**
   * No test of the status here, as the offer was made with isActive as its canGive. One code is
   * sent before the piece is given, another after it.
   */
  private async takeForVideo(): Promise<void> {
    this.app.cpsSystem.EventRequest('12109');
    const reward = await new BuyShopEquipItemCmd(this.app).send(this.offered);
    this.app.cpsSystem.EventRequest('12107');
    openReward(this.stage, reward);
  }

  private async buy(): Promise<void> {
    const { app, offered } = this;
    // Has to come before payDiamonds, or the player would pay for a piece already sold.
    if (!this.isActive) return;
    const { Price, Pos } = offered.config;
    const reward = await payDiamonds(app, Price, () => new BuyShopEquipItemCmd(app).send(offered));
    // No reward means that no sale took place, so neither a report nor a reward screen follows.
    if (!reward) return;
    app.cpsSystem.EventRequest(Pos === reportedPlace ? '12106' : '12108');
    openReward(this.stage, reward);
  }
}
