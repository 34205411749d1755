import type { BaseApp } from '../../app/base-app';
import type { MsgCmd } from '../../app/msg-cmd';
import { GetItemByWeight } from '../../app/utils/random';
import { ConfigData } from '../../data/config/config-data';
import { claimReward } from '../../data/records/claim-reward';
import type { RewardData } from '../../data/records/reward-data';
import { rewardOf } from '../reward-of';
import { GetDialRewardCmd } from './dial-cmds';

/** Where the pointer goes, from 0, and what waits there; nothing when that was won before. */
interface Spin {
  place: number;
  reward: RewardData | null;
}

/** Pays a spin and draws its prize. All is stored before the pointer moves: a game that is closed now costs nothing. */
export function decideSpin(app: BaseApp, pay: MsgCmd): Spin {
  const { dialData } = app.appData;
  const onWheel = dialData.getRewardList().map(({ id }) => ConfigData.lotteryConfigs.get(id));
  const prize = GetItemByWeight(onWheel.filter((row) => row !== undefined))!;
  const reward = dialData.HaveGot(prize) ? null : rewardOf(app, [prize.ItemId], [prize.ItemNum]);
  app.localStorageSystem.together(() => {
    void pay.send();
    if (reward) claimReward(app, reward);
    void new GetDialRewardCmd(app).send(prize);
  });
  return { place: onWheel.indexOf(prize), reward };
}
