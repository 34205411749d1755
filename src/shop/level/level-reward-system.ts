import { feature, itemIcons } from '../../services/feature';
import { LevelRewardMediator } from './level-reward-mediator';

/** Two gifts for every level of the player: a free one, and one for a video. */
export class LevelRewardSystem extends feature({
  files: ['res/atlas/LevelReward.atlas', 'res/atlas/Dan.atlas', itemIcons],
  createMediator: () => new LevelRewardMediator(),
  ad: 'LevelRewardSystem.doStart',
}) {}
