import { feature, itemIcons, stallFront } from '../../services/feature';
import type { ShopSystemData } from '../shop-system-data';
import { TreasureShopMediator } from './treasure-shop-mediator';

/** Equipment that changes by the hour, chests for diamonds, and four gifts a day. */
export class TreasureShopSystem extends feature<ShopSystemData | undefined>({
  files: ['res/atlas/TreasureShop.atlas', itemIcons, ...stallFront],
  createMediator: () => new TreasureShopMediator(),
  ad: 'TreasureShopSystem.doStart',
}) {}
