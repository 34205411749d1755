import { MsgCmd } from '../../app/msg-cmd';
import { AddSuitEquipCmd } from './add-suit-equip-cmd';
import type { ItemInfo } from './item-info';
import { SaveItemInfoCmd } from './save-cmds';

/** Gives an item to the player. */
export class AddItemCmd extends MsgCmd {
  /** As an entry of its own. */
  send(item: ItemInfo): Promise<void> {
    this.app.appData.itemData.AddItem(item);
    void new AddSuitEquipCmd(this.app).send(item.ID);
    return this.save();
  }

  /** Into the stack of its kind, if the player has one. */
  send_Accumulated(item: ItemInfo): Promise<void> {
    const { itemData } = this.app.appData;
    const stack = itemData.GetItemByConfigId(item.ID);
    if (stack) stack.count += item.count;
    else itemData.AddItem(item);
    stack?.commit();
    return this.save();
  }

  private save(): Promise<void> {
    this.app.appData.itemData.commit();
    return new SaveItemInfoCmd(this.app).send();
  }
}
