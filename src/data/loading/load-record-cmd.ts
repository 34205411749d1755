import { AppLog } from '../../app/app-log';
import { MsgCmd } from '../../app/msg-cmd';
import { deserialize } from '../../app/serializer';
import { StringUtil } from '../../app/utils/string-util';
import type { AppData } from '../records/app-data';
import { type RecordName, storageKeys } from '../records/saved-records';
import { mendFields } from './mend-fields';

/**
 * Restores a record, or makes that of a new player. A text that can't be used is put aside, and the one of the last
 * start takes its place: a damaged record neither stops the game nor costs more than one evening.
 */
export abstract class LoadRecordCmd<Name extends RecordName> extends MsgCmd {
  protected abstract readonly record: Name;
  protected abstract readonly type: new () => AppData[Name];
  /** What is logged and reported at the end. */
  protected readonly message: string = '';
  protected readonly code: string = '';

  async send(): Promise<void> {
    const { localStorageSystem } = this.app;
    const key = storageKeys[this.record];
    const text = localStorageSystem.GetString(key);
    if (StringUtil.isNullorEmpty(text)) this.use(new this.type(), this.begin);
    else if (this.restore(text)) localStorageSystem.SetString(`${key}_copy`, text);
    else {
      localStorageSystem.SetString(`${key}_damaged`, text);
      const copy = localStorageSystem.GetString(`${key}_copy`);
      if (!copy || !this.restore(copy)) this.use(new this.type(), this.replace);
    }
    if (this.message) AppLog.log(this.message);
    if (this.code) this.app.cpsSystem.EventRequest(this.code);
  }

  /** Brings a restored record to life. Throws when the game can't go on with it. */
  protected revive(_record: AppData[Name]): void {}

  /** Fills the record of a new player, and saves it if it is to be kept from the start. */
  protected abstract begin(record: AppData[Name]): void;

  /** Fills the record of a player whose own is lost. */
  protected replace(record: AppData[Name]): void {
    this.begin(record);
  }

  private restore(text: string): boolean {
    try {
      const record = deserialize(JSON.parse(text), this.type) as AppData[Name];
      mendFields(record);
      this.use(record, this.revive);
      return true;
    } catch (error) {
      AppLog.error(`${storageKeys[this.record]} can't be read`, error);
      return false;
    }
  }

  private use(record: AppData[Name], prepare: (record: AppData[Name]) => void): void {
    this.app.appData[this.record] = record;
    prepare.call(this, record);
    record.commit();
  }
}
