import { Constants } from '../../app/constants';
import { foreignIn } from '../../app/foreign';
import { CareerType } from '../config/career-type';
import { ConfigData } from '../config/config-data';
import { Tunable, tunable } from '../config/tunables';
import { CreateItem } from '../records/create-item';
import type { ItemInfo } from '../records/item-info';
import type { RoleData } from '../records/role-data';
import { EquipInfo, RoleInfo, RoleStatus, RuneInfo } from '../records/role-info';
import { SaveItemInfoCmd, SaveRoleInfoCmd } from '../records/save-cmds';
import { LoadRecordCmd } from './load-record-cmd';

const slots = [0, 1, 2, 3, 4, 5];

/** Heroes that a new player has; all others are locked. */
const firstHeroes: Partial<Record<number, RoleStatus>> = {
  101: RoleStatus.InUse,
  102: RoleStatus.Owned,
  103: RoleStatus.Owned,
};

const firstWeapons: Partial<Record<CareerType, number>> = {
  [CareerType.Warrior]: Constants.def_weaponId_1,
  [CareerType.Archer]: Constants.def_weaponId_2,
  [CareerType.Wizard]: Constants.def_weaponId_3,
};

export class GetRoleInfoCmd extends LoadRecordCmd<'roleData'> {
  protected readonly record = 'roleData';
  protected override readonly message = '加载角色数据';
  protected override readonly code = '2006';

  protected override revive(heroes: RoleData): void {
    heroes.roles = heroes.roles.filter(({ config }) => config.IsRoleCareer);
    for (const role of heroes.roles) this.equip(role);
    this.addNewHeroes(heroes);
    if (!heroes.role) heroes.roleId = tunable(Tunable.Hero);
    this.finish(heroes);
  }

  protected override begin(heroes: RoleData): void {
    this.addNewHeroes(heroes);
    heroes.roleId = tunable(Tunable.Hero);
    this.finish(heroes);
    void new SaveRoleInfoCmd(this.app).send();
  }

  /** One for each row that has none yet. */
  private addNewHeroes(heroes: RoleData): void {
    for (const { IsRoleCareer, ID } of ConfigData.roleConfig.valueList) {
      if (!IsRoleCareer || heroes.GetRoleById(ID)) continue;
      const role = new RoleInfo();
      role.roleId = ID;
      role.status = firstHeroes[ID] ?? RoleStatus.Locked;
      this.equip(role);
      heroes.roles.push(role);
    }
  }

  /** Gives a hero its slots with what it wears in them, and what follows from that. */
  private equip(role: RoleInfo): void {
    role.equipInfos = slots.map((pos) => role.equipInfos[pos] ?? new EquipInfo(pos));
    role.runeInfos = slots.map((pos) => role.runeInfos[pos] ?? new RuneInfo(pos));
    for (const slot of [...role.equipInfos, ...role.runeInfos]) {
      slot.itemInfo = this.app.appData.itemData.GetItemUnique(slot.unique);
      slot.commit();
    }
    this.arm(role);
    role.InitSkills();
    role.commit();
  }

  /** No hero stands without a weapon. His own may be one that only another version has: then he finds it again there. */
  private arm({ equipInfos: [slot], config }: RoleInfo): void {
    if (slot!.itemInfo) return;
    const weapon = this.firstWeapon(config.Career);
    if (!slot!.unique) slot!.wear(weapon);
    slot!.itemInfo = weapon;
    slot!.commit();
  }

  private firstWeapon(career: CareerType): ItemInfo {
    const { itemData } = this.app.appData;
    const id = firstWeapons[career]!;
    const owned = itemData.GetWeaponById(id);
    if (owned) return owned;
    const weapon = CreateItem(id, 1);
    itemData.AddItem(weapon);
    void new SaveItemInfoCmd(this.app).send();
    return weapon;
  }

  /**
   * What no hero wears can be worn again, also when the heroes were lost. One hero is in use: another version may have
   * chosen a second one.
   */
  private finish(heroes: RoleData): void {
    const worn = new Set(heroes.roles.flatMap((role) => [...role.getEquipItems(), ...role.getRuneItems()]));
    const elsewhere = JSON.stringify(foreignIn(heroes)?.entries ?? '');
    for (const item of this.app.appData.itemData.items) {
      item.state = (worn.has(item) || elsewhere.includes(item.unique)) && !item.config.isWeapon;
      item.commit();
    }
    for (const role of heroes.roles)
      if (role.status === RoleStatus.InUse && role !== heroes.role) role.status = RoleStatus.Owned;
    heroes.role.status = RoleStatus.InUse;
    heroes.role.commit();
    heroes.resetSelectRoleId();
  }
}
