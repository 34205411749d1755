import type { AnyStage } from '../../app/base-stage';
import { grantReward } from '../../data/records/grant-reward';
import type { RewardData } from '../../data/records/reward-data';
import { screens } from './screens';

/** Shows a reward, which the player then takes. Without a screen for it he gets it at once. */
export function openReward(stage: AnyStage, reward: RewardData): void {
  if (screens.RewardSystem) {
    stage.addSystem(new screens.RewardSystem(), reward);
    return;
  }
  grantReward(stage.app, reward.rewardList);
  reward.handler?.();
}
