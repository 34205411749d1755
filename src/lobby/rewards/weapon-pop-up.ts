import { BaseSystem } from '../../app/base-system';
import { ItemType } from '../../data/config/items';
import { PropItemInfo, SlotInfo } from '../../data/records/slot-info';
import { ScreenMediator } from '../../services/screen-mediator';
import { holdsWeapon, MergeUpCmd, put } from '../board/board-cmds';

/** A pop-up that puts a weapon into a slot of the merge board. It is given the slot. */
export abstract class WeaponPopUpSystem extends BaseSystem<SlotInfo> {
  protected abstract createMediator(): WeaponPopUpMediator;

  /** The slots that wait for the player's answer. */
  get waiting(): readonly SlotInfo[] {
    return [this.systemData];
  }

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/Reward.atlas');
    this.addMediator(this.createMediator());
    await super.doInit();
  }

  /** Without an answer everything lies where it was. */
  override doStop(): Promise<void> {
    for (const slot of this.waiting) {
      const { before } = slot;
      slot.before = null;
      if (before) put(slot, before);
    }
    return super.doStop();
  }
}

export abstract class WeaponPopUpMediator extends ScreenMediator<WeaponPopUpSystem> {
  protected get slot(): SlotInfo {
    return this.systemData;
  }

  protected override place(): void {
    this.app.layerSystem.addToTopLayer(this.view);
  }

  /** Gives the player the weapon, and closes. */
  protected grant(id: number): void {
    for (const slot of this.system.waiting) slot.before = null;
    this.putInto(this.slot, id);
    this.close();
  }

  /**
   * Gives it when the pop-up was closed long ago: in place of what was left there, if that still lies there and isn't open
   * once more, or else where there is room, or of the weakest weapon.
   */
  protected grantLate(id: number, left: number): void {
    const { mergeData } = this.app.appData;
    const isLeft = this.slot.propItemInfo?.PropId === left && !this.slot.before;
    const weapons = mergeData.slots.filter(holdsWeapon);
    const [weakest] = weapons.sort((one, other) => one.propItemInfo.PropId - other.propItemInfo.PropId);
    const slot = isLeft ? this.slot : (mergeData.GetEmptySlot() ?? weakest);
    if (slot) this.putInto(slot, id);
  }

  private putInto({ index }: SlotInfo, id: number): void {
    const granted = new SlotInfo(index);
    granted.propItemInfo = new PropItemInfo(ItemType.Equip, id);
    void new MergeUpCmd(this.app).send(granted);
  }
}
