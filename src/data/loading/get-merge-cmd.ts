import { Constants } from '../../app/constants';
import { ItemType } from '../config/items';
import { KnownItem } from '../config/known-items';
import { type MergeData, saleLead, slotCount, weaponIds } from '../records/merge-data';
import { SaveMergeCmd } from '../records/save-cmds';
import { PropItemInfo, SlotInfo } from '../records/slot-info';
import { LoadRecordCmd } from './load-record-cmd';

/** From which slot on there are locks, and from which they open only for a video. */
const firstLock = 4;
const firstAdLock = 8;

export class GetMergeCmd extends LoadRecordCmd<'mergeData'> {
  protected readonly record = 'mergeData';
  protected override readonly message = '加载合成数据';
  protected override readonly code = '2004';

  protected override revive(board: MergeData): void {
    const { slots } = board;
    if (slots.length !== slotCount) throw new Error(`the board has ${slots.length} slots`);
    board.UnlockId = Math.max(board.UnlockId, weaponIds + Math.max(board.MergeLevel - saleLead, 1));
    for (const slot of slots) {
      if (!slot.propItemInfo?.config) slot.propItemInfo = null; // only another version has it
      slot.commit();
    }
  }

  protected override begin(board: MergeData): void {
    board.UnlockId = Constants.def_weaponId_1;
    board.MergeLevel = 1;
    board.unlockIndex = firstLock;
    for (let i = 0; i < slotCount; i++) {
      const slot = new SlotInfo(i);
      slot.propItemInfo = firstContent(i);
      slot.commit();
      board.addSlot(slot);
    }
    void new SaveMergeCmd(this.app).send();
  }
}

function firstContent(slot: number): PropItemInfo | null {
  if (slot === 0) return new PropItemInfo(ItemType.Equip, Constants.def_weaponId_1);
  if (slot < firstLock) return null;
  if (slot < firstAdLock) return new PropItemInfo(ItemType.Merge_NoAdLock, KnownItem.FreeLock);
  return new PropItemInfo(ItemType.Merge_Lock, KnownItem.AdLock);
}
