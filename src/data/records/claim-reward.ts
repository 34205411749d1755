import type { BaseApp } from '../../app/base-app';
import { grantReward } from './grant-reward';
import type { RewardData } from './reward-data';
import { SaveOwedRewardsCmd } from './save-cmds';

/**
 * Keeps a reward until the player takes it. `mark` stores that it was claimed, and whatever was paid for it: both get on
 * storage as one, so a game that is closed now neither loses nor doubles anything. The lobby shows again what is left.
 */
export function claimReward(app: BaseApp, reward: RewardData, mark?: () => void): RewardData {
  const { list } = app.appData.owedRewards;
  app.localStorageSystem.together(() => {
    mark?.();
    if (!list.includes(reward)) list.push(reward);
    void new SaveOwedRewardsCmd(app).send();
  });
  return reward;
}

/** Gives the player what he is owed, `rate` times, and only once. */
export function takeReward(app: BaseApp, reward: RewardData, rate = 1): void {
  const { owedRewards } = app.appData;
  if (!owedRewards.list.includes(reward)) return;
  app.localStorageSystem.together(() => {
    owedRewards.list = owedRewards.list.filter((other) => other !== reward);
    void new SaveOwedRewardsCmd(app).send();
    grantReward(app, reward.rewardList, rate);
  });
}
