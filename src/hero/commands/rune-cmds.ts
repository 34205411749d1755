import { EquipType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import { WearCmd } from './wear-cmd';

/** Event code of a rune that is put on; its kind is added, from 1. */
const wornCode = 972000;

/** Puts a rune into one of a hero's places, from 0. */
export class RuneOnCmd extends WearCmd {
  async send(rune: ItemInfo, roleId: number, pos: number): Promise<void> {
    const role = this.app.appData.roleData.GetRoleById(Number(roleId));
    if (!role) return;
    this.mark(rune, true);
    const displaced = role.AddRune(Number(pos), rune);
    if (displaced && displaced !== rune) this.mark(displaced, false);
    this.app.cpsSystem.EventRequest(wornCode + rune.config.EquipType - EquipType.Legs);
    this.finish();
  }
}

/** Takes a rune out of a hero's place. */
export class RuneOffCmd extends WearCmd {
  async send(rune: ItemInfo, roleId: number): Promise<void> {
    this.mark(rune, false);
    const role = this.app.appData.roleData.GetRoleById(Number(roleId));
    role?.runeInfos.find(({ unique }) => unique === rune.unique)?.wear(null);
    this.finish();
  }
}
