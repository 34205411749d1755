/*
 * Builds two screens from one factory and one atlas; they differ in the mediator that is created
 * and in the ad key.
 */
import { feature } from '../../services/feature';
import { BuyCoinMediator, BuyDiamondMediator } from './buy-currency-mediators';

const files = ['res/atlas/BuyCurrency.atlas'];

/** Coins for a video. */
export class BuyCoinSystem extends feature({
  files,
  createMediator: () => new BuyCoinMediator(),
  ad: 'BuyCoinSystem.doStart',
}) {}

/** Diamonds for a video. */
export class BuyDiamondSystem extends feature({
  files,
  createMediator: () => new BuyDiamondMediator(),
  ad: 'BuyDiamondSystem.doStart',
}) {}
