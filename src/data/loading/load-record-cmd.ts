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
import { knownPart } from './other-versions';

/**
 * Restores a record, or makes that of a new player. Storage keeps a text whole or not at all, so nothing in it is mended:
 * one that is missing, or that the game can't go on with, gives way to its copy, the text of the last start.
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
    if (this.restore(text)) {
      if (text !== copy) localStorageSystem.SetString(copyOf(key), text!);
    } else if (!this.restore(copy)) this.use(new this.type(), this.begin);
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

  /** Whether the game can go on with a stored text. */
  private restore(text: string | null | undefined): boolean {
    if (!text) return false;
    try {
      const known = knownPart(this.type, JSON.parse(text));
      if (Object.keys(known).length === 0) throw new Error('none of its fields are there');
      this.use(deserialize(known, this.type) as SavedRecords[Name], this.revive);
      return true;
    } catch (error) {
      AppLog.error(`the game can't go on with this ${this.record}:`, text, error);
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
