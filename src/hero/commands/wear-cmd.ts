import { MsgCmd } from '../../app/msg-cmd';
import type { ItemInfo } from '../../data/records/item-info';
import { SaveItemInfoCmd, SaveRoleInfoCmd } from '../../data/records/save-cmds';

/** Base of the commands that change what a hero wears. They trust their callers that he may wear it. */
export abstract class WearCmd extends MsgCmd {
  protected mark(item: ItemInfo, isWorn: boolean): void {
    item.state = isWorn;
    item.commit();
  }

  /** Items and heroes refer to each other, so they are stored together. Then all lists show what is in the bag now. */
  protected finish(): void {
    const { app } = this;
    const { itemData } = app.appData;
    app.localStorageSystem.together(() => {
      void new SaveItemInfoCmd(app).send();
      void new SaveRoleInfoCmd(app).send();
    });
    itemData.ItemChange();
    itemData.commit();
  }
}
