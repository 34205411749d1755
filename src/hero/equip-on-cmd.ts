import { MsgCmd } from '../app/msg-cmd';
import { UIRoleSystem } from '../battle/view/preview/ui-role-system';
import type { ItemInfo } from '../data/records/item-info';
import { SaveItemInfoCmd, SaveRoleInfoCmd } from '../data/records/save-cmds';

/** Lets a hero wear an item in place of what he wore there. */
export class EquipOnCmd extends MsgCmd {
  async send(item: ItemInfo, roleId: number): Promise<void> {
    const { itemData, roleData } = this.app.appData;
    const role = roleData.GetRoleById(Number(roleId));
    if (!role) return;
    const { isWeapon, EquipType } = item.config;
    // a weapon serves all heroes of its career, so it never counts as worn
    if (!isWeapon) item.state = true;
    item.commit();
    const displaced = role.AddEquip(EquipType, item);
    if (displaced && displaced !== item) {
      displaced.state = false;
      displaced.commit();
    }
    void new SaveItemInfoCmd(this.app).send();
    void new SaveRoleInfoCmd(this.app).send();
    itemData.ItemChange();
    itemData.commit();
    if (isWeapon) this.app.stage?.getBean(UIRoleSystem)?.systemData.changeWeapon(this.app);
  }
}
