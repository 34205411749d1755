import { MsgCmd } from '../../app/msg-cmd';
import { claimReward } from '../../data/records/claim-reward';
import { waitingLevels } from '../../data/records/hero-gifts';
import type { LevelRewardInfo } from '../../data/records/level-reward-data';
import { RewardData } from '../../data/records/reward-data';
import { SaveLevelRewardCmd } from '../../data/records/save-cmds';
import { rewardOf } from '../reward-of';

/** How the event codes of claims begin; the player's level follows in two digits. */
const freeCode = '71';
const videoCode = '72';

/** Claims gifts for levels. */
export class GetLevelRewardCmd extends MsgCmd {
  /** The free gift of a level, or the one for a video. */
  async send(level: LevelRewardInfo, isAd = false): Promise<RewardData> {
    const { LevelReward, LevelRewardNums, VideoRewards, VideoRewardNums } = level.config;
    const reward = isAd
      ? rewardOf(this.app, VideoRewards, VideoRewardNums)
      : rewardOf(this.app, LevelReward, LevelRewardNums);
    if (isAd) level.state2 = true;
    else level.state = true;
    level.commit();
    this.report(isAd ? videoCode : freeCode);
    return claimReward(this.app, reward, () => void new SaveLevelRewardCmd(this.app).send());
  }

  /** The player has got the level's hero in another way: the free gift is noted as claimed, and gives nothing. */
  async mark(level: LevelRewardInfo): Promise<void> {
    level.state = true;
    level.commit();
    this.report(freeCode);
    void new SaveLevelRewardCmd(this.app).send();
  }

  /** All free gifts that wait, in one list; nothing when there are none. */
  async sendOneKey(): Promise<RewardData | null> {
    const waiting = waitingLevels(this.app);
    if (waiting.length === 0) return null;
    const lines = waiting.flatMap((level) => {
      const { LevelReward, LevelRewardNums } = level.config;
      level.state = true;
      level.commit();
      for (const _ of LevelReward) this.report(freeCode);
      return rewardOf(this.app, LevelReward, LevelRewardNums).rewardList;
    });
    return claimReward(this.app, new RewardData(lines), () => void new SaveLevelRewardCmd(this.app).send());
  }

  private report(code: string): void {
    const { level } = this.app.appData.userInfo;
    this.app.cpsSystem.EventRequest(code + String(level).padStart(2, '0'));
  }
}
