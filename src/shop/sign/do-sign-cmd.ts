import { MsgCmd } from '../../app/msg-cmd';
import { ConfigData } from '../../data/config/config-data';
import { claimReward } from '../../data/records/claim-reward';
import type { RewardData } from '../../data/records/reward-data';
import { SaveSignCmd } from '../../data/records/save-cmds';
import { rewardOf } from '../reward-of';

/** Signs the next day, and answers what it brings. */
export class DoSignCmd extends MsgCmd {
  async send(): Promise<RewardData> {
    const { signInfo } = this.app.appData;
    signInfo.day += 1;
    signInfo.lastSignTime = Date.now();
    signInfo.commit();
    this.app.cpsSystem.EventRequest(`1110${signInfo.day}`);
    const { Items, Nums } = ConfigData.signConfig.get(signInfo.day)!;
    return claimReward(
      this.app,
      rewardOf(this.app, Items, Nums),
      () => void new SaveSignCmd(this.app).send(),
    );
  }
}
