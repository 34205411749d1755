import { Constants } from '../../../app/constants';
import { MsgCmd } from '../../../app/msg-cmd';
import { claimReward } from '../../../data/records/claim-reward';
import { RewardData, RewardInfo } from '../../../data/records/reward-data';

const leftToday = 'boss_ticket';

/** Hands out a ticket. The player gives it to himself on the reward screen. */
export class GetBossTicketCmd extends MsgCmd {
  async send(): Promise<RewardData> {
    const { localStorageSystem: storage } = this.app;
    const ticket = new RewardData([new RewardInfo(Constants.BossTickId, '1', 0, 0)]);
    return claimReward(this.app, ticket, () => storage.SetInt(leftToday, storage.GetInt(leftToday) - 1));
  }
}
