import { AppLog } from '../../app/app-log';
import { MsgCmd } from '../../app/msg-cmd';
import { deserialize } from '../../app/serializer';
import { StringUtil } from '../../app/string-util';
import type { AppData } from './app-data';
import { mendFields } from './mend-fields';
import { type RecordName, storageKeys } from './saved-records';

/**
 * Restores a record, or makes that of a new player. A text that can't be used is put aside, so that one damaged
 * record neither stops the game nor is lost.
 */
export abstract class LoadRecordCmd<Name extends RecordName> extends MsgCmd {
  protected abstract readonly record: Name;
  protected abstract readonly type: new () => AppData[Name];
  /** What is logged and reported at the end. */
  protected readonly message: string = '';
  protected readonly code: string = '';

  async send(): Promise<void> {
    const text = this.app.localStorageSystem.GetString(storageKeys[this.record]);
    if (StringUtil.isNullorEmpty(text) || !this.restore(text)) this.use(new this.type(), this.begin);
    if (this.message) AppLog.log(this.message);
    if (this.code) this.app.cpsSystem.EventRequest(this.code);
  }

  /** Brings a restored record to life. Throws when the game can't go on with it. */
  protected revive(_record: AppData[Name]): void {}

  /** Fills the record of a new player, and saves it if it is to be kept from the start. */
  protected abstract begin(record: AppData[Name]): void;

  private restore(text: string): boolean {
    try {
      const record = deserialize(JSON.parse(text), this.type) as AppData[Name];
      mendFields(record);
      this.use(record, this.revive);
      return true;
    } catch (error) {
      const key = storageKeys[this.record];
      AppLog.error(`${key} can't be read`, error);
      this.app.localStorageSystem.SetString(`${key}_damaged`, text);
      return false;
    }
  }

  private use(record: AppData[Name], prepare: (record: AppData[Name]) => void): void {
    this.app.appData[this.record] = record;
    prepare.call(this, record);
    record.commit();
  }
}
