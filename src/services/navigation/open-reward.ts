import type { AnyStage } from '../../app/base-stage';
import type { AnySystem, BaseSystem } from '../../app/base-system';
import { claimReward } from '../../data/records/claim-reward';
import type { RewardData } from '../../data/records/reward-data';
import { screens } from './screens';

/** On which stage a reward is shown, or waits for its turn. */
const places = new WeakMap<RewardData, AnyStage>();

/**
 * Shows a reward, which the player then takes. Whoever gives it has kept it with `claimReward`, else that is done now.
 * The reward of a pop-up that stood in the queue comes before the rest of the queue.
 */
export function openReward(stage: AnyStage, reward: RewardData, opener?: AnySystem): void {
  if (!stage.app.appData.owedRewards.list.includes(reward)) claimReward(stage.app, reward);
  const isQueued = opener !== undefined && stage.isInStack(opener);
  show(stage, reward, (screen) => (isQueued ? stage.addStackSystem(screen, true) : stage.addSystem(screen)));
}

/** Lets the rewards that the player is owed wait for their turn. */
export function queueOwedRewards(stage: AnyStage): void {
  for (const reward of stage.app.appData.owedRewards.list) {
    show(stage, reward, (screen) => {
      reward.handler = null;
      stage.addStackSystem(screen);
    });
  }
}

function show(stage: AnyStage, reward: RewardData, open: (screen: BaseSystem) => void): void {
  if (places.get(reward) === stage) return;
  places.set(reward, stage);
  open(screens.createRewardScreen(reward));
}
