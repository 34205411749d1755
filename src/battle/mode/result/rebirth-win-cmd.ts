import { MsgCmd } from '../../../app/msg-cmd';
import type { RebirthChallengeConfig } from '../../../data/config/campaign';
import { SaveRebirthDataCmd } from '../../../data/records/save-cmds';

/** Lets the campaign go on when its current level was won. */
export class RebirthWinCmd extends MsgCmd {
  async send(level: RebirthChallengeConfig): Promise<void> {
    if (this.app.appData.rebirthData.BattleWin(level)) await new SaveRebirthDataCmd(this.app).send();
  }
}
