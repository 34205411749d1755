import type { AnyStage } from '../../app/base-stage';
import type { AnySystem, BaseSystem } from '../../app/base-system';
import { claimReward } from '../../data/records/claim-reward';
import { ItemUtils } from '../../data/records/item-utils';
import { RewardData, type RewardInfo } from '../../data/records/reward-data';
import { screens } from './screens';

/** On which stage a reward is shown, or waits for its turn. */
const places = new WeakMap<RewardData, AnyStage>();

/**
 * Shows a reward, which the player then takes. Whoever gives it has kept it with `claimReward`, else that is done now.
 * The reward of a pop-up that stood in the queue comes before the rest of the queue. Stores and videos can take minutes:
 * nobody is disturbed in a battle, the lobby shows it then.
 */
export function openReward(stage: AnyStage, reward: RewardData, opener?: AnySystem): void {
  keep(stage, reward);
  if (stage.isBattleStage()) return;
  const isQueued = opener !== undefined && stage.isInStack(opener);
  show(stage, reward, (screen) => (isQueued ? stage.addStackSystem(screen, true) : stage.addSystem(screen)));
}

/** Shows what a battle has brought, in the battle. */
export function openSpoils(stage: AnyStage, reward: RewardData): void {
  keep(stage, reward);
  show(stage, reward, (screen) => stage.addSystem(screen));
}

/**
 * Shows what a video adds, so many times, to a reward that the player has taken already, as the video was answered so late.
 */
export function openLateBonus(stage: AnyStage, rewards: readonly RewardInfo[], times = 1): void {
  const bonus = new RewardData(ItemUtils.RateReward(rewards, times));
  openReward(stage, Object.assign(bonus, { canDouble: false }));
}

function keep({ app }: AnyStage, reward: RewardData): void {
  if (!app.appData.owedRewards.list.includes(reward)) claimReward(app, reward);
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
