import { GetLangStr } from '../../app/language';
import { ProductDef } from '../../data/records/product-def';
import { ShopPackInfo } from '../../data/records/shop-iap-data';
import type { ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { BuyShopPackCmd } from './buy-cmds';
import { sell } from './sell';
import { showGoods } from './shown-goods';

/** A pack that can be had once a day, for money or for a video. */
export class PackItemMediator extends ScreenMediator {
  constructor(
    readonly view: ViewOf<'TreasureShop/PackItem'>,
    private readonly pack: ShopPackInfo,
  ) {
    super();
  }

  private get isFree(): boolean {
    return this.pack.id === ProductDef.ShopPack_free;
  }

  override doInit(): Promise<void> {
    const { view, app, pack } = this;
    const { assetSystem } = app;
    if (this.isFree)
      this.offer(view.ad_btn, 'ShopPack.Ad', this.take, { canGive: () => pack.Active, onPress: this.report });
    else app.touchSystem.Regist(this, view.iap_btn, this.buy, 'ShopPack.iap');
    this.listen(pack, ShopPackInfo.ACTIVE_CHANGE, this.showButton);
    view.packIcon_img.skin = assetSystem.LoadShopAsset(pack.id);
    view.packName_img.skin = assetSystem.LoadShopAsset(`${pack.id}_name`);
    view.packName_txt.text = GetLangStr(`${pack.id}_name`);
    showGoods(app, view.itemSet, pack.config);
    this.showButton();
    return super.doInit();
  }

  private showButton(): void {
    const { view, pack, isFree } = this;
    view.ad_btn.visible = isFree && pack.Active;
    view.iap_btn.visible = !view.ad_btn.visible;
    view.iap_btn.disabled = !pack.Active;
    view.price_txt.text = pack.Active ? `$${pack.config.GetPrice()}` : GetLangStr('soldOut');
  }

  private report(): void {
    this.app.cpsSystem.EventRequest(`${this.pack.id}_buy`);
  }

  private buy(): void {
    if (this.pack.Active) void sell(this.app, this.pack.id, { paid: '_succsss' });
  }

  private async take(): Promise<void> {
    this.report();
    openReward(this.stage, await new BuyShopPackCmd(this.app).send(this.pack));
  }
}
