import { AppLog } from '../../app/app-log';
import { MsgCmd } from '../../app/msg-cmd';
import { deserialize } from '../../app/serializer';
import { SaveRecordCmd } from '../records/save-cmds';
import {
  copyOf,
  type RecordName,
  recordClass,
  type SavedRecords,
  storageKeys,
} from '../records/saved-records';
import { mendRecord } from './mend-record';
import type { Plain } from './other-versions';

/**
 * Restores a record, or makes that of a new player. What is damaged or missing in it comes from its copy, the text of
 * the last start that was sound: no damage stops the game or costs more than one evening.
 */
export abstract class LoadRecordCmd<Name extends RecordName> extends MsgCmd {
  protected abstract readonly record: Name;
  /** What is logged and reported at the end. */
  protected readonly message: string = '';
  protected readonly code: string = '';

  async send(): Promise<void> {
    const { localStorageSystem } = this.app;
    const key = storageKeys[this.record];
    const [text, copy] = [key, copyOf(key)].map((each) => localStorageSystem.GetString(each));
    if (!text && !copy) this.use(new this.type(), this.begin);
    else this.restore(key, text ?? '', copy ?? '');
    if (this.message) AppLog.log(this.message);
    if (this.code) this.app.cpsSystem.EventRequest(this.code);
  }

  private get type(): new () => SavedRecords[Name] {
    return recordClass(this.record);
  }

  /** Brings a restored record to life. Throws when the game can't go on with it. */
  protected revive(_record: SavedRecords[Name]): void {}

  /** Fills the record of a new player, and keeps it from the start. */
  protected begin(_record: SavedRecords[Name]): void {
    void new SaveRecordCmd(this.app).send(this.record);
  }

  /** Fills the record of a player whose own is lost. */
  protected replace(record: SavedRecords[Name]): void {
    this.begin(record);
  }

  private restore(key: string, text: string, copy: string): void {
    const { localStorageSystem } = this.app;
    const [stored, kept] = [parse(text), parse(copy)];
    const own = mendRecord(this.type, stored);
    const mended = mendRecord(this.type, stored, kept);
    const isSound = JSON.stringify(own) === JSON.stringify(mended) && this.tryFields(key, own);
    if (isSound) {
      if (text !== copy) localStorageSystem.SetString(copyOf(key), text);
      return;
    }
    AppLog.error(`${key} is damaged`);
    if (text) localStorageSystem.SetString(`${key}_damaged`, text);
    const isMended = this.tryFields(key, mended) || this.tryFields(key, mendRecord(this.type, kept));
    if (!isMended) this.use(new this.type(), this.replace);
  }

  private tryFields(key: string, fields: Plain): boolean {
    if (Object.keys(fields).length === 0) return false;
    try {
      this.use(deserialize(fields, this.type) as SavedRecords[Name], this.revive);
      return true;
    } catch (error) {
      AppLog.error(`the game can't go on with ${key}`, error);
      return false;
    }
  }

  private use(record: SavedRecords[Name], prepare: (record: SavedRecords[Name]) => void): void {
    const records: SavedRecords = this.app.appData;
    records[this.record] = record;
    prepare.call(this, record);
    record.commit();
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
