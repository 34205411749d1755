import { GetLangStr } from '../../app/language';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../config/config-data';
import { Tunable, tunable } from '../config/tunables';
import { SaveUserInfoCmd } from '../records/save-cmds';
import type { UserInfo } from '../records/user-info';
import { LoadRecordCmd } from './load-record-cmd';

/** The name of a new player. Nobody can choose another one. */
const firstName = 'names_0_Name';

export class GetUserInfoCmd extends LoadRecordCmd<'userInfo'> {
  protected readonly record = 'userInfo';
  protected override readonly message = '加载玩家数据';
  protected override readonly code = '2003';

  protected override revive(user: UserInfo): void {
    user.level ||= 1;
    user.Dan ||= 1;
    if (!isAmount(user.coin)) user.coin = '0';
    if (!isAmount(user.offLineCoin)) user.offLineCoin = null;
    if (isFirstName(user.nick)) user.nick = GetLangStr(firstName); // he may read another language now
  }

  protected override begin(user: UserInfo): void {
    const now = Date.now();
    user.coin = String(tunable(Tunable.Coins));
    user.diamond = tunable(Tunable.Diamonds);
    user.registTime = now;
    user.totalLoginDay = 1;
    user.lastLoginTime = now;
    user.lastOfflineTime = now;
    user.level = 1;
    user.Dan = 1;
    user.nick = GetLangStr(firstName);
    user.freeAllSkillTimes = tunable(Tunable.FreeAllSkills);
    user.FreeBossTick = tunable(Tunable.FreeBossFights);
    this.app.localStorageSystem.SetInt('boss_ticket', tunable(Tunable.BossTickets));
    void new SaveUserInfoCmd(this.app).send();
  }
}

function isFirstName(name: string): boolean {
  const texts = ConfigData.languageConfigs.get(firstName);
  return [texts?.zh_cn, texts?.zh_tw, texts?.en].includes(name);
}

function isAmount(text: string | null): boolean {
  return text !== null && BigNumberHelper.compare(text, 0) !== null;
}
