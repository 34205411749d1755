import { feature, itemIcons } from '../../services/feature';
import { DanRewardMediator } from './dan-reward-mediator';

/** The way through all dan tiers, with a gift at each. */
export class DanRewardSystem extends feature({
  files: ['res/atlas/Dan.atlas', itemIcons],
  createMediator: () => new DanRewardMediator(),
  ad: 'DanRewardSystem.doStart',
}) {}
