import { MsgCmd } from '../../app/msg-cmd';
import type { Updatable } from '../../app/updatable';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { GetRandomInt } from '../../app/utils/random';
import { ItemType } from '../../data/config/items';
import { KnownItem } from '../../data/config/known-items';
import { Tunable, tunable } from '../../data/config/tunables';
import type { MergeData } from '../../data/records/merge-data';
import { PropItemInfo, type SlotInfo } from '../../data/records/slot-info';

/** A kind of box that drops onto the board from time to time. */
class BoxDrop {
  private waited = 0;
  private next = 0;

  constructor(
    private readonly type: ItemType,
    private readonly item: number,
    /** Merge level from which on it drops. */
    private readonly level: number,
    /** Seconds between two drops, of which one is drawn each time. */
    private readonly waits: readonly number[],
  ) {}

  /** Lets a second pass. */
  pass(board: MergeData): void {
    this.waited += 1;
    const slot = this.waited === this.waits[this.next] ? this.roomOn(board) : null;
    if (slot) {
      slot.propItemInfo = new PropItemInfo(this.type, this.item);
      slot.commit();
      if (this.type === ItemType.Solid_Box) board.isRefreshVideoBox = false;
      this.next = GetRandomInt(0, this.waits.length);
      this.waited = 0;
    }
    // a drop that found no room is not made up for: the wait begins anew
    if (this.waited > this.waits.at(-1)!) this.waited = 0;
  }

  private roomOn(board: MergeData): SlotInfo | null {
    if (board.isInBattleSence) return null;
    const count = board.slots.filter(({ propItemInfo }) => propItemInfo?.PropId === this.item).length;
    return board.MergeLevel >= this.level && count < mostOfAKind ? board.GetEmptySlot() : null;
  }
}

const mostOfAKind = 2;

/**
 * Lets weapons on the board earn, and boxes drop onto it, every second of the whole run, in battles too. `KeepEarnings`
 * saves both.
 */
export class RefreshWeaponIncomeCmd extends MsgCmd implements Updatable {
  private readonly timeInterval = tunable(Tunable.IncomeSeconds);
  private readonly drops = [
    new BoxDrop(ItemType.Weapon_Box, KnownItem.WeaponBox, 4, [90, 120, 150, 180]),
    new BoxDrop(ItemType.Solid_Box, KnownItem.VideoBox, 6, [75, 105, 135, 165]),
  ];

  async send(): Promise<void> {}

  secondUpdate(): void {
    const { mergeData } = this.app.appData;
    for (const slot of mergeData.slots) this.earn(slot);
    for (const drop of this.drops) drop.pass(mergeData);
  }

  private earn(slot: SlotInfo): void {
    slot.time += 1;
    const weapon = slot.propItemInfo?.config;
    if (!weapon?.isWeapon || slot.time < this.timeInterval) return;
    slot.time = 0;
    const { userInfo } = this.app.appData;
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, weapon.ProduceGold);
    userInfo.commit();
    slot.ShowInCome(BigNumberHelper.converStr(weapon.ProduceGold));
    slot.commit();
  }
}
