/** Plays the merge board as a patient player would, with the game's own commands. */
import type { BaseApp } from '../../../src/app/base-app';
import { ItemType } from '../../../src/data/config/items';
import { weaponIds } from '../../../src/data/records/merge-data';
import { PropItemInfo, SlotInfo } from '../../../src/data/records/slot-info';
import {
  DelWeaponCmd,
  holdsWeapon,
  MergeCmd,
  MergeUpCmd,
  nextWeapon,
} from '../../../src/lobby/board/board-cmds';
import { BuyWeaponCmd, canPay } from '../../../src/lobby/board/buy-weapon-cmd';
import { offeredWeapon } from '../../../src/lobby/board/offered-weapon';
import { neededLevel, openSlot } from '../../../src/lobby/board/slot-lock';

/** Boxes and the best weapon so far open a window. */
const seconds = { move: 2, popUp: 5 };

export class Merger {
  /** `watchVideo` answers whether he takes the time for one. */
  constructor(
    private readonly app: BaseApp,
    private readonly watchVideo: () => boolean,
  ) {}

  /** Does the next thing, and answers the seconds that it takes. */
  act(): number {
    const { MergeLevel } = this.board;
    if (this.openBox()) return seconds.popUp;
    if (!this.openSlot() && !this.merge()) this.buy();
    return this.board.MergeLevel > MergeLevel ? seconds.popUp : seconds.move;
  }

  private get board() {
    return this.app.appData.mergeData;
  }

  /** Slots open one after another, the last ones for a video. */
  private openSlot(): boolean {
    const slot = this.board.slots.find(({ propItemInfo }) => propItemInfo?.isLock);
    if (!slot || this.board.MergeLevel < neededLevel(slot)) return false;
    if (slot.propItemInfo!.isAdLock && !this.watchVideo()) return false;
    openSlot(this.app, slot);
    return true;
  }

  private openBox(): boolean {
    const find = (type: ItemType) =>
      this.board.slots.find(({ propItemInfo }) => propItemInfo?.propType === type);
    const box = find(ItemType.Weapon_Box);
    if (box) return this.accept(box, this.board.NomalBoxStartWeaponLevel);
    const videoBox = find(ItemType.Solid_Box);
    return videoBox !== undefined && this.watchVideo() && this.accept(videoBox, this.board.VideoWeaponLevel);
  }

  private accept({ index }: SlotInfo, weapon: number): true {
    const granted = new SlotInfo(index);
    granted.propItemInfo = new PropItemInfo(ItemType.Equip, weapon);
    void new MergeUpCmd(this.app).send(granted);
    return true;
  }

  private merge(): boolean {
    const weapons = this.board.slots.filter(holdsWeapon);
    for (const [at, one] of weapons.entries()) {
      const other = weapons.slice(at + 1).find((each) => each.propItemInfo.IsSameProp(one.propItemInfo));
      const made = other && nextWeapon(one.propItemInfo);
      if (!made) continue;
      if (made.PropId - weaponIds > this.board.MergeLevel)
        this.app.appData.userInfo.diamond += made.config.RewardDiamond;
      void new MergeCmd(this.app).send(other.index, one.index);
      return true;
    }
    return false;
  }

  /** Presses the buy button. On a full board the weakest weapon makes room. */
  private buy(): void {
    const offer = offeredWeapon(this.app);
    if (!canPay(this.app, offer)) return;
    const weakest = this.board.slots
      .filter(holdsWeapon)
      .reduce((low, slot) => (slot.propItemInfo.PropId < low.propItemInfo.PropId ? slot : low));
    if (this.board.GetEmptySlot()) void new BuyWeaponCmd(this.app).send(offer.ID);
    else void new DelWeaponCmd(this.app).send(weakest.index);
  }
}
