import type { BaseApp } from '../../../app/base-app';
import { MsgCmd } from '../../../app/msg-cmd';
import { ConfigData } from '../../../data/config/config-data';
import { claimReward } from '../../../data/records/claim-reward';
import { ItemUtils } from '../../../data/records/item-utils';
import { RewardData, showBox } from '../../../data/records/reward-data';
import { SaveBattleResultBoxDataCmd } from '../../../data/records/save-cmds';

/** Opens the result chest that is full; the next one begins to fill. After the last one that is the last again. */
export class OpenBattleResultBoxCmd extends MsgCmd {
  async send(): Promise<RewardData> {
    const { battleResultBoxData: chests } = this.app.appData;
    const chest = ConfigData.itemConfig.get(chests.GetItemId())!;
    const reward = showBox(new RewardData(ItemUtils.OpenBox2RewardList(this.app, chest)), chest.Icon);
    chests.index = Math.min(chests.index + 1, chests.boxList.length - 1);
    chests.ResetCurrent();
    chests.commit();
    return claimReward(this.app, reward, () => void new SaveBattleResultBoxDataCmd(this.app).send());
  }
}

/** The game was closed before the chest could open: the player is owed what is in it before a new day empties it. */
export function openFullChest(app: BaseApp): void {
  if (app.appData.battleResultBoxData.isFull) void new OpenBattleResultBoxCmd(app).send();
}
