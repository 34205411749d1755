import { MsgCmd } from '../../app/msg-cmd';
import { claimReward } from '../../data/records/claim-reward';
import type { DanRewardInfo } from '../../data/records/dan-reward-data';
import { waitingDans } from '../../data/records/hero-gifts';
import { RewardData } from '../../data/records/reward-data';
import { SaveUserDanInfoCmd } from '../../data/records/save-cmds';
import { rewardOf } from '../reward-of';

/** Claims gifts for dan tiers. */
export class GetDanRewardCmd extends MsgCmd {
  async send(tier: DanRewardInfo): Promise<RewardData> {
    const { Items, Nums } = tier.config;
    const reward = rewardOf(this.app, Items, Nums);
    return claimReward(this.app, reward, () => void this.mark(tier));
  }

  /** Notes the gift as claimed, and gives nothing: the player has got the tier's hero in another way. */
  async mark(tier: DanRewardInfo): Promise<void> {
    tier.state = true;
    tier.commit();
    void new SaveUserDanInfoCmd(this.app).send();
  }

  /** All gifts that wait, in one list; nothing when there are none. */
  async sendOneKey(): Promise<RewardData | null> {
    const waiting = waitingDans(this.app);
    if (waiting.length === 0) return null;
    const reward = new RewardData(
      waiting.flatMap(({ config }) => rewardOf(this.app, config.Items, config.Nums).rewardList),
    );
    return claimReward(this.app, reward, () => {
      for (const tier of waiting) void this.mark(tier);
    });
  }
}
