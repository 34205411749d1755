import type { AnyStage } from '../../app/base-stage';
import type { AnySystem } from '../../app/base-system';
import { claimReward } from '../../data/records/claim-reward';
import type { RewardData } from '../../data/records/reward-data';
import { screens } from './screens';

/**
 * Shows a reward, which the player then takes. Whoever gives it has kept it with `claimReward`, else that is done now.
 * The reward of a pop-up that stood in the queue comes before the rest of the queue.
 */
export function openReward(stage: AnyStage, reward: RewardData, opener?: AnySystem): void {
  if (!stage.app.appData.owedRewards.list.includes(reward)) claimReward(stage.app, reward);
  const screen = screens.createRewardScreen(reward);
  if (opener && stage.isInStack(opener)) stage.addStackSystem(screen, true);
  else stage.addSystem(screen);
}
