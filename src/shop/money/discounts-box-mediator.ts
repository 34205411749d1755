import type { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
import { GetRandomInList } from '../../app/utils/random';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import type { ProductConfig } from '../../data/config/shops';
import { ProductDef } from '../../data/records/product-def';
import { createView } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { amountText } from '../reward-of';
import type { ShopSystemData } from '../shop-system-data';
import { sell } from './sell';

/** The kind of product that is sold here. */
const discountType = 2;
const places = [1, 2, 3] as const;

export class DiscountsBoxMediator extends ScreenMediator<BaseSystem<ShopSystemData | undefined>> {
  readonly view = createView('DiscountsBox/DiscountsBox');
  private goods: ProductConfig | undefined;

  override doInit(): Promise<void> {
    const { view, app } = this;
    this.goods =
      this.systemData?.from === 'dial'
        ? ConfigData.ProductConfigs.get(ProductDef.lumfa_tw_zpxslb)
        : GetRandomInList(ConfigData.ProductConfigs.filter(({ type }) => type === discountType));
    app.touchSystem.Regist(this, view.btn_close, this.close, 'DiscountsBox.close');
    app.touchSystem.Regist(this, view.btn_buy, this.buy, 'DiscountsBox.buy');
    return super.doInit();
  }

  /** Without anything to sell it is over before it is seen. */
  override async doStart(): Promise<void> {
    const { view, goods } = this;
    view.visible = !!goods;
    if (goods) this.show(goods);
    await super.doStart();
    if (goods) view.ani1.play(true);
    else this.close();
  }

  private show({ Price, RewardList, RewardCount }: ProductConfig): void {
    const { view, app } = this;
    view.text_buy.text = StringUtil.Format(GetLangStr('Money'), Price / 100);
    for (const place of places) {
      const item = ConfigData.itemConfig.get(RewardList[place - 1]!);
      const frame = view[`image_bg_${place}`];
      frame.parent!.visible = item !== undefined;
      if (!item) continue;
      frame.skin = app.assetSystem.LoadItemQualityBgAsset(item.Quality);
      view[`image_icon_${place}`].skin = app.assetSystem.LoadItemIconAsset(item.Icon);
      view[`text_num_${place}`].text = amountText(app, item.ID, RewardCount[place - 1]!);
    }
  }

  private async buy(): Promise<void> {
    const { ID, Price } = this.goods!;
    if (await sell(this.app, ID, { amount: Price })) this.close();
  }
}
