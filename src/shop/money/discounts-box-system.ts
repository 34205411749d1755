import { feature } from '../../services/feature';
import type { ShopSystemData } from '../shop-system-data';
import { DiscountsBoxMediator } from './discounts-box-mediator';

/** A single offer for real money. */
export class DiscountsBoxSystem extends feature<ShopSystemData | undefined>({
  files: ['res/atlas/SupportBox.atlas'],
  createMediator: () => new DiscountsBoxMediator(),
}) {}
