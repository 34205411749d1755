import type { BaseApp } from '../../app/base-app';
import { MsgCmd } from '../../app/msg-cmd';
import { ConfigData } from '../../data/config/config-data';
import type { ItemConfig } from '../../data/config/items';
import { claimReward } from '../../data/records/claim-reward';
import { ItemUtils } from '../../data/records/item-utils';
import { RewardData } from '../../data/records/reward-data';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';

/** The item of the first box; the others follow. */
const firstBox = 1020;

/** The box that comes next, whatever day it is. */
export function nextBox({ appData }: BaseApp): ItemConfig {
  return ConfigData.itemConfig.get(firstBox + appData.userInfo.newbieEquipTime)!;
}

export class GetNewbieEquipCmd extends MsgCmd {
  async send(): Promise<RewardData> {
    const { userInfo } = this.app.appData;
    const box = nextBox(this.app);
    const reward = new RewardData(ItemUtils.OpenBox2RewardList(this.app, box));
    reward.boxIcon = box.Icon;
    reward.canDouble = false;
    userInfo.newbieEquipTime += 1;
    userInfo.lastNewbieEquipTime = Date.now();
    claimReward(this.app, reward, () => void new SaveUserInfoCmd(this.app).send());
    userInfo.commit();
    return reward;
  }
}
