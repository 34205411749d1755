import { Constants } from '../../app/constants';
import { EMath } from '../../app/utils/e-math';
import { ItemType } from '../config/items';
import { KnownItem } from '../config/known-items';
import { type MergeData, saleLead, slotCount, weaponIds } from '../records/merge-data';
import { SaveMergeCmd } from '../records/save-cmds';
import { PropItemInfo, SlotInfo } from '../records/slot-info';
import { isWeapon } from './demands';
import { LoadRecordCmd } from './load-record-cmd';

/** From which slot on there are locks, and from which they open only for a video. */
const firstLock = 4;
const firstAdLock = 8;

export class GetMergeCmd extends LoadRecordCmd<'mergeData'> {
  protected readonly record = 'mergeData';
  protected override readonly message = '加载合成数据';
  protected override readonly code = '2004';

  protected override revive(board: MergeData): void {
    if (board.slots.length !== slotCount) throw new Error(`the board has ${board.slots.length} slots`);
    board.MergeLevel = Math.max(board.MergeLevel, bestWeapon(board) - weaponIds);
    board.UnlockId = Math.max(
      board.UnlockId,
      board.MergeLevel + weaponIds - saleLead,
      Constants.def_weaponId_1,
    );
    board.slots.forEach((slot, i) => {
      slot.index = i;
      const content = slot.propItemInfo;
      if (content?.config) content.propType = content.config.Type;
      if (content && !canLie(content, i, board)) slot.propItemInfo = null;
      slot.commit();
    });
    board.unlockIndex = EMath.clamp(board.unlockIndex, firstLock, slotCount - 1);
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

function canLie({ config, PropId }: PropItemInfo, slot: number, board: MergeData): boolean {
  switch (config?.Type) {
    case ItemType.Solid_Box:
      return true;
    case ItemType.Weapon_Box: // opens into a weapon below the best one, which a young board doesn't have
      return isWeapon(board.NomalBoxStartWeaponLevel);
    case ItemType.Merge_Lock:
    case ItemType.Merge_NoAdLock:
      return slot >= firstLock;
    default:
      return isWeapon(PropId);
  }
}

function bestWeapon({ slots }: MergeData): number {
  const weapons = slots.flatMap(({ propItemInfo }) => propItemInfo?.PropId ?? []).filter(isWeapon);
  return Math.max(Constants.def_weaponId_1, ...weapons);
}

function firstContent(slot: number): PropItemInfo | null {
  if (slot === 0) return new PropItemInfo(ItemType.Equip, Constants.def_weaponId_1);
  if (slot < firstLock) return null;
  if (slot < firstAdLock) return new PropItemInfo(ItemType.Merge_NoAdLock, KnownItem.FreeLock);
  return new PropItemInfo(ItemType.Merge_Lock, KnownItem.AdLock);
}
