import type { BaseApp } from '../app/base-app';
import { SaveMergeCmd } from '../data/records/save-cmds';
import type { SlotInfo } from '../data/records/slot-info';
import { holdsWeapon, put } from '../lobby/board/board-cmds';

/** Brings the two swords with which a newcomer learns to merge into the first two slots. Answers whether he has two. */
export function layOutPair(app: BaseApp): boolean {
  const { slots } = app.appData.mergeData;
  const [one, other] = slots.filter(holdsWeapon);
  if (!one || !other) return false;
  exchange(one, slots[0]!);
  exchange(other, slots[1]!);
  void new SaveMergeCmd(app).send();
  return true;
}

function exchange(one: SlotInfo, other: SlotInfo): void {
  if (one === other) return;
  const { propItemInfo } = one;
  put(one, other.propItemInfo);
  put(other, propItemInfo);
}
