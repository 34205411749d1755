/*
 * Fills in what WornSlot leaves open for equipment: the position decides both the record that is
 * read and the kind that the bag is searched for.
 */
import type { ItemInfo } from '../../data/records/item-info';
import { EquipInfo } from '../../data/records/role-info';
import { EquipOnCmd } from '../commands/equip-cmds';
import { WornSlot } from './worn-slot';

/** The hero's place for one kind of equipment. */
export class WearEquipItemMediator extends WornSlot {
  override doInit(): Promise<void> {
    this.app.touchSystem.RegistImage(this, this.view.btn, this.press, 'WearEquipItem.click');
    return super.doInit();
  }

  protected get worn(): ItemInfo | null {
    return this.role.equipInfos[this.pos]!.itemInfo;
  }

  protected findBetter(): ItemInfo | null {
    return this.bag.better(EquipInfo.GetEquipTypeByPos(this.pos), this.worn);
  }

  protected wear(item: ItemInfo): void {
    void new EquipOnCmd(this.app).send(item, this.role.roleId);
  }

  protected override redraw(): void {
    // Must run first: it finds the better item anew, and hasBetter would otherwise still tell of
    // the previous hero or bag.
    super.redraw();
    this.view.light.visible = this.hasBetter;
  }
}
