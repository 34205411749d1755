/*
 * Saves the player's records, with one command class for each. `saving` builds a base class bound
 * to a record name, and its `send` passes that name to `SaveRecordCmd`, which turns the whole
 * record into text and hands it to local storage. Commands that must first update their record, or
 * report something, override `send` and call the base from there.
 */
import { AppLog } from '../../app/app-log';
import { MsgCmd } from '../../app/msg-cmd';
import { type RecordName, storageKeys } from './saved-records';

/** Event code of the time of play; the number of its step is added. */
const onlineTimeCode = 930000;

/** Writes the whole text of any record. */
export class SaveRecordCmd extends MsgCmd {
  async send(record: RecordName): Promise<void> {
    // Nothing is awaited before this, so the text shows the record as it was at the moment of the
    // call.
    this.app.localStorageSystem.SetString(storageKeys[record], this.app.appData[record].toJson());
  }
}

/** Makes a command for one record. */
function saving(record: RecordName, message?: string) {
  // Each call makes a class of its own that remembers its record and message. Without a message
  // nothing is logged.
  return class extends MsgCmd {
    async send(): Promise<void> {
      void new SaveRecordCmd(this.app).send(record);
      if (message) AppLog.log(message);
    }
  };
}

export class SaveItemInfoCmd extends saving('itemData') {}
export class SaveRoleInfoCmd extends saving('roleData', '保存角色数据') {}
export class SaveMergeCmd extends saving('mergeData', '保存合成数据') {}
export class SaveLobbyEntryDataCmd extends saving('lobbyEntryData', '保存入口解锁数据') {}
export class SaveSignCmd extends saving('signInfo', '保存签到数据') {}
export class SaveLevelRewardCmd extends saving('levelRewardData') {}
export class SaveUserDanInfoCmd extends saving('danRewardData') {}
export class SaveShopEquipsCmd extends saving('shopEquipData') {}
export class SaveShopBoxesCmd extends saving('shopBoxesData') {}
export class SaveShopFreeCmd extends saving('shopFreeData') {}
/** Keeps the purchases, too. */
export class SaveShopIAPCmd extends saving('shopIAPData') {}
export class SaveTaskDataCmd extends saving('taskData', '保存任务数据') {}
export class SaveFirstPackDataCmd extends saving('firstPackData') {}
export class SaveWeaponSkinDataCmd extends saving('weaponSkinData', '保存武器皮肤数据') {}
export class SaveEquipSuitDataCmd extends saving('equipSuitData') {}
export class SaveBattleResultBoxDataCmd extends saving('battleResultBoxData', '结算宝箱数据') {}
export class SaveGhostDataCmd extends saving('ghostGameData') {}
export class SaveRebirthDataCmd extends saving('rebirthData') {}
export class SaveRankDataCmd extends saving('rankData') {}
export class SaveOwedRewardsCmd extends saving('owedRewards') {}

export class SaveDialDataCmd extends saving('dialData') {
  override send(): Promise<void> {
    // Has to come before the base `send`, which makes the text at once; what it changes later
    // would miss this save.
    this.app.appData.dialData.MapToList();
    return super.send();
  }
}

export class SaveGuideDataCmd extends saving('guideData') {
  override send(): Promise<void> {
    const saved = super.send();
    // The step is part of the event's name: index 3 is sent as `guide_3`. The record has been
    // handed to storage by then.
    this.app.cpsSystem.EventRequest(`guide_${this.app.appData.guideData.guideIndex}`);
    return saved;
  }
}

/** Counts the time of play, too, and reports each step of it that the day has passed. */
export class SaveUserInfoCmd extends saving('userInfo') {
  override send(): Promise<void> {
    const { userInfo } = this.app.appData;
    const now = Date.now();
    userInfo.lastOfflineTime = this.app.updateSystem.localTime;
    // Adds the time since the last save, so it needs the old `lastOnlineTime` and must stand
    // before the line that replaces it. With 1000 before and 61000 now, 60000 milliseconds are
    // added.
    userInfo.onlineTimeToday += now - userInfo.lastOnlineTime;
    userInfo.lastOnlineTime = now;
    if (userInfo.passOnlineStep()) {
      // The counter is read after `passOnlineStep`; at 2 the code is 930002. One save sends at
      // most one such event.
      this.app.cpsSystem.EventRequest(String(onlineTimeCode + userInfo.onlineTimeCpsTimes));
    }
    // Comes last, so that the times set above are in the saved text.
    return super.send();
  }
}
