import type { BaseApp } from '../../app/base-app';
import { GetLangStr } from '../../app/language';
import { Tunable, tunable } from '../../data/config/tunables';
import { SaveMergeCmd } from '../../data/records/save-cmds';
import type { SlotInfo } from '../../data/records/slot-info';
import { put } from './board-cmds';

/** Event code of an opened slot; its index is added. */
const openedCode = 100100;

/** The merge level that a locked slot needs. */
export function neededLevel({ index }: SlotInfo): number {
  return tunable(Tunable.SlotLevels, index);
}

/** Slots open one after another. Says why one can't be opened yet. */
export function mayOpen(app: BaseApp, slot: SlotInfo): boolean {
  const { mergeData } = app.appData;
  const isReached = mergeData.MergeLevel >= neededLevel(slot);
  const isNext = !mergeData.slots[slot.index - 1]?.propItemInfo?.isLock;
  if (!isReached) app.tipsSystem.show(GetLangStr('comp_weaponLocked'));
  else if (!isNext) app.tipsSystem.show(GetLangStr('comp_slotLocked'));
  return isReached && isNext;
}

export function openSlot(app: BaseApp, slot: SlotInfo): void {
  const { mergeData } = app.appData;
  app.cpsSystem.EventRequest(String(openedCode + slot.index));
  put(slot, null);
  mergeData.unlockIndex = Math.min(mergeData.unlockIndex + 1, mergeData.slots.length - 1);
  mergeData.commit();
  void new SaveMergeCmd(app).send();
}
