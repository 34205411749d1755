import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import type { ItemInfo } from '../../data/records/item-info';
import { WearCmd } from './wear-cmd';

/** Lets a hero wear a piece of equipment in place of what he wore there. */
export class EquipOnCmd extends WearCmd {
  async send(item: ItemInfo, roleId: number): Promise<void> {
    const role = this.app.appData.roleData.GetRoleById(Number(roleId));
    if (!role) return;
    const { isWeapon, EquipType } = item.config;
    // a weapon serves all heroes of its career, so it never counts as worn
    if (!isWeapon) this.mark(item, true);
    const displaced = role.AddEquip(EquipType, item);
    if (displaced !== item) this.mark(displaced, false);
    this.finish();
    if (isWeapon) this.app.stage?.getBean(UIRoleSystem)?.systemData.changeWeapon(this.app);
  }
}

/** Takes a piece of equipment off whoever wears it. Weapons are only ever replaced. */
export class EquipOffCmd extends WearCmd {
  async send(item: ItemInfo): Promise<void> {
    this.mark(item, false);
    for (const { equipInfos } of this.app.appData.roleData.roles)
      equipInfos.find(({ unique }) => unique === item.unique)?.wear(null);
    this.finish();
  }
}
