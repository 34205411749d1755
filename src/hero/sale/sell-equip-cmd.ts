/*
 * Takes items out of the bag, adds the sum of their prices to the diamonds and has both records
 * saved, without waiting for anything in between.
 */
import { MsgCmd } from '../../app/msg-cmd';
import type { ItemInfo } from '../../data/records/item-info';
import { SaveItemInfoCmd, SaveUserInfoCmd } from '../../data/records/save-cmds';

/** Turns items into diamonds. Whatever a hero wears stays. */
export class SellEquipCmd extends MsgCmd {
  async send(items: readonly ItemInfo[]): Promise<void> {
    const { app } = this;
    const { itemData, userInfo } = app.appData;
    const owned = new Set(itemData.items);
    // Items that are no longer in the bag, or that carry a state because they are worn, are
    // neither removed nor paid for.
    const sold = items.filter((item) => owned.has(item) && !item.state);
    for (const item of sold) itemData.RemoveItem(item);
    userInfo.diamond += sold.reduce((sum, { config }) => sum + config.Price, 0);
    app.localStorageSystem.together(() => {
      void new SaveItemInfoCmd(app).send();
      void new SaveUserInfoCmd(app).send();
    });
    itemData.commit();
    userInfo.commit();
  }
}
