import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { SameDay } from '../../app/utils/calendar';
import { MILLIS_PER_HOUR, MILLIS_PER_MINUTE } from '../../app/utils/time-span';
import { TaskConditionType } from '../config/rewards';
import { Tunable, tunable } from '../config/tunables';
import {
  SaveBattleResultBoxDataCmd,
  SaveDialDataCmd,
  SaveGhostDataCmd,
  SaveTaskDataCmd,
  SaveUserInfoCmd,
} from '../records/save-cmds';
import { UpdateTaskCmd } from '../records/update-task-cmd';

/** Minutes away after which there is something to collect, and after which it grows no more. */
const shortestAbsence = 5;
const longestAbsence = 24 * 60;
const diamondsPerHour = 3;

/** What follows from the time since the last run. Comes once, after the records are loaded, and is stored as one. */
export function applyStartRules(app: BaseApp): void {
  app.localStorageSystem.together(() => applyRules(app));
}

function applyRules(app: BaseApp): void {
  const { userInfo } = app.appData;
  if (!userInfo.IsLogoned) {
    app.platformSystem.reportEvent('logon');
    userInfo.IsLogoned = true;
    void new SaveUserInfoCmd(app).send();
  }
  AppLog.log('玩家数据加载完成');
  const now = Date.now();
  earnOffline(app, now - userInfo.lastOfflineTime);
  userInfo.lastOnlineTime = now;
  if (!SameDay(new Date(userInfo.lastLoginTime), new Date(now))) beginDay(app, now);
  void new UpdateTaskCmd(app).send(TaskConditionType.Daily_Login, 0, 1);
}

/** Takes the place of what was earned before and not collected, where it is more. */
function earnOffline(app: BaseApp, away: number): void {
  const { userInfo, mergeData } = app.appData;
  const minutes = Math.min(away / MILLIS_PER_MINUTE, longestAbsence);
  if (minutes <= shortestAbsence) return;
  // weapons pay every 7 seconds, but of each minute away only 12 seconds count
  const payouts = (Math.trunc(minutes) / 7) * 12;
  const coins = BigNumberHelper.cheng(mergeData.GetTotalIncome(), payouts);
  if (BigNumberHelper.isGreaterThanOrEqualTo(coins, userInfo.offLineCoin ?? 0)) userInfo.offLineCoin = coins;
  const diamonds = away > MILLIS_PER_HOUR ? diamondsPerHour * Math.trunc(minutes / 60) : 0;
  userInfo.offLineDiamond = Math.max(userInfo.offLineDiamond, diamonds);
}

/** Gives back what is free once a day. */
function beginDay(app: BaseApp, now: number): void {
  const { userInfo, ghostGameData, dialData, taskData, battleResultBoxData } = app.appData;
  userInfo.lastLoginTime = now;
  userInfo.totalLoginDay += 1;
  userInfo.freeAllSkillTimes = tunable(Tunable.FreeAllSkills);
  userInfo.FreeBossTick = tunable(Tunable.FreeBossFights);
  userInfo.VideoBossReviveMax = 0;
  userInfo.VideoReviveMax = 0;
  userInfo.onlineTimeToday = 0;
  userInfo.onlineTimeCpsTimes = 0;
  userInfo.flyBoxCount = 0;
  userInfo.commit();
  void new SaveUserInfoCmd(app).send();

  app.localStorageSystem.SetInt('boss_ticket', tunable(Tunable.BossTickets));
  ghostGameData.resetFreeCount();
  void new SaveGhostDataCmd(app).send();
  dialData.dialFree = tunable(Tunable.FreeSpins);
  dialData.commit();
  void new SaveDialDataCmd(app).send();
  taskData.Reset();
  void new SaveTaskDataCmd(app).send();
  battleResultBoxData.Reset();
  void new SaveBattleResultBoxDataCmd(app).send();
}
