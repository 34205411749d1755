import { MsgCmd } from '../../../app/msg-cmd';
import { GetRandomInt } from '../../../app/utils/random';
import type { BossMapConfig } from '../../../data/config/maps';
import { claimReward } from '../../../data/records/claim-reward';
import type { RewardData } from '../../../data/records/reward-data';
import { openRankBoxes } from './rank-boxes';

/** Takes a reward of a boss without a fight. The player gives it to himself on the reward screen. */
export class SweepCmd extends MsgCmd {
  async send(map: BossMapConfig, boss: number): Promise<RewardData> {
    const rank = GetRandomInt(1, this.app.appData.rebirthData.getMaxRank(boss) + 1);
    return claimReward(this.app, openRankBoxes(this.app, map, rank));
  }
}
