import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import { showItem } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import { IapData } from '../../data/records/iap-data';
import { ProductDef } from '../../data/records/product-def';
import { createView } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { GetFirstPackCmd } from './get-first-pack-cmd';
import { sell } from './sell';

const id = ProductDef.lumfa_tw_fc;
const days = [1, 2, 3] as const;
const places = [1, 2] as const;

export class FirstPackMediator extends ScreenMediator {
  readonly view = createView('FirstPack/FirstPack');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { touchSystem, appData } = app;
    app.layerSystem.addToModuleLayer(view);
    touchSystem.Regist(this, view.btn_close, this.close, 'FirstPack.close');
    touchSystem.Regist(this, view.btn_buy, this.buy, 'FirstPack.buy');
    touchSystem.Regist(this, view.btn_get, this.claim, 'FirstPack.get');
    this.listen(appData.iapData, IapData.STATUS_CHANGE, this.showButtons);
    this.showTexts();
    this.showDays();
    this.showButtons();
    return super.doInit();
  }

  private showTexts(): void {
    const { view } = this;
    const { ProductConfig } = this.app.appData.firstPackData;
    view.text_buy.text = StringUtil.Format(GetLangStr('Money'), ProductConfig?.GetPrice() ?? '');
    for (const day of days) {
      view[`text_day_${day}`].text = GetLangStr(`FirstPack_day_${day}`);
      view[`text_tip_${day}`].text = GetLangStr(`FirstPack_tip_${day}`);
    }
  }

  private showDays(): void {
    for (const day of days) for (const place of places) this.showGift(day, place);
  }

  private showGift(day: (typeof days)[number], place: (typeof places)[number]): void {
    const { view, app } = this;
    const { firstPackData } = app.appData;
    const item = ConfigData.itemConfig.get(ConfigData.FirstPackConfig.get(day)!.Items[place - 1]!)!;
    const icon = view[`image_icon_${day}_${place}`];
    const isClaimed = firstPackData.IsGetted(day);
    showItem(this, { cell: icon, quality: view[`image_bg_${day}_${place}`], icon }, item);
    view[`image_mask_${day}_${place}`].visible = isClaimed;
    if (isClaimed) icon.offAll('click');
  }

  private get isBought(): boolean {
    return this.app.appData.iapData.GetProductByProductId(id) !== undefined;
  }

  private showButtons(): void {
    const { view, isBought } = this;
    const { Open, CanDraw } = this.app.appData.firstPackData;
    view.btn_buy.visible = !isBought;
    view.box_unlock.visible = isBought;
    view.btn_get.visible = Open && CanDraw;
    view.btn_getted.visible = !view.btn_get.visible;
  }

  /** It is sold once. */
  private buy(): void {
    const amount = this.app.appData.firstPackData.ProductConfig?.Price;
    if (!this.isBought && amount) void sell(this.app, id, { amount });
  }

  private async claim(): Promise<void> {
    const reward = await new GetFirstPackCmd(this.app).send();
    if (!reward) return;
    openReward(this.stage, reward);
    this.showDays();
    this.showButtons();
  }
}
