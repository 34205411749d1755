import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import type { ItemInfo } from '../../data/records/item-info';
import { WearCmd } from './wear-cmd';

/** Lets a hero wear a piece of equipment in place of what he wore there. Only a weapon can serve several heroes. */
export class EquipOnCmd extends WearCmd {
  async send(item: ItemInfo, ...roleIds: number[]): Promise<void> {
    const { isWeapon, EquipType } = item.config;
    if (!isWeapon) this.mark(item, true);
    for (const id of roleIds) {
      const displaced = this.app.appData.roleData.GetRoleById(id)?.AddEquip(EquipType, item);
      if (displaced && displaced !== item) this.mark(displaced, false);
    }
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
