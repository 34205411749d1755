import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { IapData } from '../../data/records/iap-data';
import { ProductDef } from '../../data/records/product-def';
import { createView, type ViewOf } from '../../engine/ui';
import { StallMediator } from '../stall-mediator';
import { gemShelf, passes } from './goods';
import { IAPGemItemMediator } from './iap-gem-item-mediator';
import { PackItemMediator } from './pack-item-mediator';
import { sell } from './sell';
import { showGoods } from './shown-goods';

export class IAPShopMediator extends StallMediator {
  readonly view = createView('TreasureShop/IAPShop');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { lumfa_tw_txz_week: week, lumfa_tw_txz_month: month } = ProductDef;
    this.listen(app.appData.iapData, IapData.PASS_STATUS_CHANGE, this.showPasses);
    app.touchSystem.Regist(this, view.pass_week_btn, () => this.buyPass(week), 'TreasureShop.iapPass');
    app.touchSystem.Regist(this, view.pass_btn, () => this.buyPass(month), 'TreasureShop.iapPassWeek');
    this.showPasses();
    this.addGoods();
    return super.doInit();
  }

  private addGoods(): void {
    const { view, system, app } = this;
    const { packList } = app.appData.shopIAPData;
    const packs = view.packPanel.children as ViewOf<'TreasureShop/PackItem'>[];
    const gems = view.iapPanel.children as ViewOf<'TreasureShop/GemItem'>[];
    packs.forEach((cell, i) => {
      cell.visible = i < packList.length;
      if (cell.visible) system.addMediator(new PackItemMediator(cell, packList[i]!));
    });
    gems.forEach((cell, i) => {
      const product = ConfigData.ProductConfigs.get(gemShelf[i]!);
      cell.visible = product !== undefined;
      if (product) system.addMediator(new IAPGemItemMediator(cell, product));
    });
  }

  /** An offer without a row is not shown. */
  private showPasses(): void {
    const { view } = this;
    const { hasPass, PassDuration } = this.app.appData.iapData;
    const week = ConfigData.ProductConfigs.get(ProductDef.lumfa_tw_txz_week);
    const month = ConfigData.ProductConfigs.get(ProductDef.lumfa_tw_txz_month);
    view.unlock_btn.visible = hasPass;
    view.pass_week_btn.visible = !hasPass && week !== undefined;
    view.pass_btn.visible = !hasPass && month !== undefined;
    if (week) showGoods(this.app, view.pass_week_gifts, week);
    if (month) showGoods(this.app, view.pass_gifts, month);
    view.last_txt.text = StringUtil.Format(GetLangStr('PlayerExp_day'), PassDuration);
    view.passPrice_week_txt.text = `${GetLangStr('PlayerExp_week')}$${week?.GetPrice()}`;
    view.passPrice_txt.text = `${GetLangStr('PlayerExp_forever')}$${month?.GetPrice()}`;
  }

  private buyPass(id: keyof typeof passes): void {
    if (!this.app.appData.iapData[passes[id]]) void sell(this.app, id);
  }
}
