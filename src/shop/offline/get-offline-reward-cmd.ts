import { MsgCmd } from '../../app/msg-cmd';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';

/** Pays out what was earned offline, so many times. */
export class GetOfflineRewardCmd extends MsgCmd {
  async send(times: number): Promise<void> {
    const { userInfo } = this.app.appData;
    const coins = BigNumberHelper.cheng(userInfo.offLineCoin ?? 0, times);
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, coins);
    userInfo.diamond += userInfo.offLineDiamond * times;
    userInfo.offLineCoin = null;
    userInfo.offLineDiamond = 0;
    userInfo.commit();
    return new SaveUserInfoCmd(this.app).send();
  }
}
