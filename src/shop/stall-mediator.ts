import type { BaseSystem } from '../app/base-system';
import { ScreenAdapter } from '../app/screen-adapter';
import { engine } from '../engine';
import type { ViewOf } from '../engine/ui';
import { CurrencyViewMediator } from '../services/money/currency-view-mediator';
import { ScreenMediator } from '../services/screen-mediator';
import type { ShopSystemData } from './shop-system-data';

/** Pixels, beyond the end of every shop: diamonds and coins stand last. */
const moneyShelf = 2000;

/** What both shops have in common: goods in a long list, and the player's money above them. */
export abstract class StallMediator extends ScreenMediator<BaseSystem<ShopSystemData | undefined>> {
  abstract override readonly view: ViewOf<'TreasureShop/Shop'> | ViewOf<'TreasureShop/IAPShop'>;

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.close_btn, this.leave, 'TreasureShop.close');
    system.addMediator(new CurrencyViewMediator(view.currencyView));
    app.cpsSystem.EventRequest('12001');
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, systemData } = this;
    if (systemData?.from === 'gem' || systemData?.from === 'coin') {
      engine.timers.once(0, this, () => {
        view.list.scrollValue = moneyShelf;
      });
    }
    return super.doStart();
  }

  private leave(): void {
    this.app.cpsSystem.EventRequest('12002');
    this.close();
  }
}
