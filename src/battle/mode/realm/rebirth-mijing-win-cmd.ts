import { MsgCmd } from '../../../app/msg-cmd';
import type { RebirthBossConfig } from '../../../data/config/campaign';
import { SaveRebirthDataCmd } from '../../../data/records/save-cmds';

/** Keeps the player's place against a boss. Sweeps ask for it. */
export class RebirthMijingWinCmd extends MsgCmd {
  async send({ ID }: RebirthBossConfig, rank: number): Promise<void> {
    if (this.app.appData.rebirthData.BattleMijingWin(ID, rank)) await new SaveRebirthDataCmd(this.app).send();
  }
}
