import { MsgCmd } from '../../../app/msg-cmd';
import type { BossMapConfig } from '../../../data/config/maps';
import { claimReward } from '../../../data/records/claim-reward';
import type { ItemInfo } from '../../../data/records/item-info';
import type { RewardData } from '../../../data/records/reward-data';
import { rewardsOf } from '../result/loot';
import { openRankBoxes } from './rank-boxes';

/** Puts together what a fight against a boss brings: the boxes of the player's place, and his loot. */
export class GetBossRusultCmd extends MsgCmd {
  async send(map: BossMapConfig, rank: number, loot: readonly ItemInfo[]): Promise<RewardData> {
    const reward = openRankBoxes(this.app, map, rank);
    reward.rewardList.push(...rewardsOf(loot));
    return claimReward(this.app, reward);
  }
}
