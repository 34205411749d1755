import { BaseMediator } from '../../app/base-mediator';
import { BaseSystem } from '../../app/base-system';
import { ItemType } from '../../data/config/items';
import { PropItemInfo, SlotInfo } from '../../data/records/slot-info';
import type { View } from '../../engine/ui';
import { MergeUpCmd, put } from '../board/board-cmds';

/** A pop-up that puts a weapon into a slot of the merge board. It is given the slot. */
export abstract class WeaponPopUpSystem extends BaseSystem<SlotInfo> {
  protected abstract createMediator(): WeaponPopUpMediator;

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/Reward.atlas');
    this.addMediator(this.createMediator());
    await super.doInit();
  }
}

export abstract class WeaponPopUpMediator extends BaseMediator<WeaponPopUpSystem> {
  abstract readonly view: View;
  /** The slot whose former content comes back if the player leaves without a choice. */
  protected lender: SlotInfo | null = null;

  protected get slot(): SlotInfo {
    return this.systemData;
  }

  override doInit(): Promise<void> {
    this.lender = this.slot;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToTopLayer(this.view);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.view.destroy();
    const { lender } = this;
    if (lender?.before) {
      const { before } = lender;
      lender.before = null;
      put(lender, before);
    }
    return super.doStop();
  }

  /** Gives the player the weapon, and closes. */
  protected grant(id: number): void {
    const granted = new SlotInfo(this.slot.index);
    granted.propItemInfo = new PropItemInfo(ItemType.Equip, id);
    if (this.lender) this.lender.before = null;
    void new MergeUpCmd(this.app).send(granted);
    this.close();
  }

  protected close(): void {
    this.stage.removeBean(this.system);
  }
}
