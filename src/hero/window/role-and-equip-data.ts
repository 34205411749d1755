import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import type { ItemInfo } from '../../data/records/item-info';

/** What the bulk sale lists. */
export enum SaleType {
  Equip = 0,
  Rune = 1,
}

/** On which tab the hero window opens, and what was picked there for the bulk sale. */
export class RoleAndEquipData extends LogicData {
  static readonly SELECT_LISTCHANGE = notice('selectListChange');
  static readonly CHANGE_EQUIP = notice('CHANGE_EQUIP');

  saleType = SaleType.Equip;
  selectedList: ItemInfo[] = [];

  /** 0 is the tab of the heroes, any other the one of the equipment. */
  constructor(readonly initIndex = 0) {
    super();
  }

  /** Picks an item, or lets go of one that was picked. The caller commits. */
  Select(item: ItemInfo): void {
    const index = this.selectedList.indexOf(item);
    if (index < 0) this.selectedList.push(item);
    else this.selectedList.splice(index, 1);
    this.changeProperty(RoleAndEquipData.SELECT_LISTCHANGE);
  }

  /** The caller commits. */
  clear(): void {
    this.selectedList = [];
    this.changeProperty(RoleAndEquipData.SELECT_LISTCHANGE);
  }

  changeEquip(): void {
    this.changeProperty(RoleAndEquipData.CHANGE_EQUIP);
    this.commit();
  }
}
