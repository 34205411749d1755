import type { BaseApp } from '../../app/base-app';
import { ItemType } from '../../data/config/items';
import { SaveMergeCmd } from '../../data/records/save-cmds';
import { PropItemInfo } from '../../data/records/slot-info';
import { TestAll } from './test-all';

const weaponBox = 20004;

/** What the keys F2 and F9 do. */
export const Test = {
  TestClase(app: BaseApp): void {
    new TestAll(app).Test();
  },

  /** Lays a weapon box on the merge board, if there is room. */
  Test(app: BaseApp): void {
    const slot = app.appData.mergeData.GetEmptySlot();
    if (!slot) return;
    slot.propItemInfo = new PropItemInfo(ItemType.Weapon_Box, weaponBox);
    slot.commit();
    void new SaveMergeCmd(app).send();
  },
};
