import { feature, itemIcons } from '../../services/feature';
import type { ShopSystemData } from '../shop-system-data';
import { IAPShopMediator } from './iap-shop-mediator';

/** Passes, packs and diamonds for real money. */
export class IAPShopSystem extends feature<ShopSystemData | undefined>({
  files: ['res/atlas/TreasureShop.atlas', itemIcons],
  createMediator: () => new IAPShopMediator(),
}) {
  override doStart(): Promise<void> {
    this.app.cpsSystem.EventRequest('IAPShopSystem');
    return super.doStart();
  }
}
