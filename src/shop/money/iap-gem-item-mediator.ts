import type { ProductConfig } from '../../data/config/shops';
import { ProductDef } from '../../data/records/product-def';
import { ShopIAPData } from '../../data/records/shop-iap-data';
import type { ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { BuyShopGemCmd } from './buy-cmds';
import { sell } from './sell';

/** Diamonds for money, or the few that a video gives. */
export class IAPGemItemMediator extends ScreenMediator {
  constructor(
    readonly view: ViewOf<'TreasureShop/GemItem'>,
    private readonly product: ProductConfig,
  ) {
    super();
  }

  private get isFree(): boolean {
    return this.product.ID === ProductDef.ShopGem_free;
  }

  override doInit(): Promise<void> {
    const { view, app, product, isFree } = this;
    if (isFree) this.offer(view.buy_btn, 'ShopGem.Ad', this.take, { onPress: this.report });
    else app.touchSystem.Regist(this, view.iap_btn, () => void sell(app, product.ID), 'ShopGem.iap');
    view.buy_btn.visible = isFree;
    view.iap_btn.visible = !isFree;
    view.price_txt.text = `$${product.GetPrice()}`;
    view.count_txt.text = String(product.RewardCount[0]);
    view.itemIcon.skin = app.assetSystem.LoadShopAsset(product.Icon);
    this.listen(app.appData.shopIAPData, ShopIAPData.Gem_1ST_CHANGE, this.showBonus);
    this.showBonus();
    return super.doInit();
  }

  private showBonus(): void {
    const isBought = this.app.appData.shopIAPData.gem1stRecord.has(this.product.ID);
    this.view.bonus_img.visible = !this.isFree && !isBought;
  }

  private report(): void {
    this.app.cpsSystem.EventRequest(`${this.product.ID}_buy`);
  }

  private async take(): Promise<void> {
    this.report();
    openReward(this.stage, await new BuyShopGemCmd(this.app).send(this.product, this.product.ID));
  }
}
