import { MsgCmd } from '../../app/msg-cmd';
import { ConfigData } from '../../data/config/config-data';
import { claimReward } from '../../data/records/claim-reward';
import { type RewardData, showBox } from '../../data/records/reward-data';
import { SaveFirstPackDataCmd } from '../../data/records/save-cmds';
import { rewardOf } from '../reward-of';

/** Claims the next day of the first pack; nothing when there is none today. */
export class GetFirstPackCmd extends MsgCmd {
  async send(): Promise<RewardData | null> {
    const { firstPackData } = this.app.appData;
    if (!firstPackData.Open || !firstPackData.CanDraw) return null;
    firstPackData.drawDay += 1;
    firstPackData.lastDrawTime = Date.now();
    const { Items, Nums } = ConfigData.FirstPackConfig.get(firstPackData.drawDay)!;
    const reward = showBox(rewardOf(this.app, Items, Nums), '1003');
    claimReward(this.app, reward, () => void new SaveFirstPackDataCmd(this.app).send());
    firstPackData.changeStute();
    firstPackData.commit();
    return reward;
  }
}
