import { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import type { EquipType } from '../../data/config/items';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { ItemData } from '../../data/records/item-data';
import type { ItemInfo } from '../../data/records/item-info';
import { RoleData } from '../../data/records/role-data';
import type { RoleInfo } from '../../data/records/role-info';
import type { Button, Label, List, TabBar, UINode, ViewOf } from '../../engine/ui';
import { EquipDesSystem } from '../details/equip-des-system';
import { markTab } from '../mark-tab';
import { SaleSystem } from '../sale/sale-system';
import type { SaleType } from '../window/role-and-equip-data';
import type { RoleAndEquipSystem } from '../window/role-and-equip-system';
import { Bag } from './bag';
import type { WornSlot } from './worn-slot';

/** The parts of the window that a tab fills, with the keys of their ads. */
interface Gear<Cell extends ViewOf<'RoleAndEquip/RuneItem'>> {
  /** The first of the six kinds of things that the keys over the list choose from. */
  firstKind: EquipType;
  kinds: TabBar;
  labels: readonly Label[];
  slots: readonly WornSlot[];
  list: List<Cell>;
  /** Tells where such things come from while the list is empty. */
  none: Label;
  cellScene: string;
  sale: Button;
  saleScene: string;
  saleType: SaleType;
  /** Where they are counted. */
  diamonds: UINode;
}

/** What the tabs of equipment and runes share: six places of the hero in use, and the things that he could wear there. */
export abstract class GearTab<
  Cell extends ViewOf<'RoleAndEquip/RuneItem'>,
> extends BaseMediator<RoleAndEquipSystem> {
  private bag!: Bag;
  private kind = 0;

  constructor(private readonly gear: Gear<Cell>) {
    super();
  }

  protected abstract fillCell(cell: Cell, item: ItemInfo): void;

  protected get role(): RoleInfo {
    return this.app.appData.roleData.role;
  }

  override doInit(): Promise<void> {
    const { kinds, slots, list, sale, saleScene } = this.gear;
    const { roleData, itemData } = this.app.appData;
    this.system.addMultiMediator(slots);
    kinds.selectHandler = (kind) => this.selectKind(kind);
    list.renderHandler = (cell) => this.renderCell(cell);
    this.app.touchSystem.Regist(this, sale, this.openSale, saleScene);
    this.listen(itemData, ItemData.ITEM_CHANGE, this.refresh);
    this.listen(roleData, RoleData.SELECT_ROLE_CHANGE, this.refresh);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.refresh);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.refresh();
    this.gear.kinds.selectedIndex = 0;
    return super.doStart();
  }

  /** Shows what the hero wears now, and what he could wear instead. */
  protected refresh(): void {
    this.bag = new Bag(this.app.appData.itemData, this.role.config.Career);
    for (const slot of this.gear.slots) slot.show(this.role, this.bag);
    this.showKind();
  }

  private selectKind(kind: number): void {
    this.kind = kind;
    markTab(this.gear.labels, kind, { chosen: 24, other: 14 });
    this.showKind();
  }

  private showKind(): void {
    const { list, none, firstKind } = this.gear;
    list.array = this.bag.of(firstKind + this.kind);
    none.visible = list.array.length === 0;
  }

  private renderCell(cell: Cell): void {
    const item = cell.dataSource as ItemInfo;
    this.fillCell(cell, item);
    cell.use.text = GetLangStr('equipItem_uesd');
    cell.use.visible = item.state;
    if (cell.btn.hears('click')) return;
    const open = () => this.stage.addSystem(new EquipDesSystem(cell.dataSource as ItemInfo, true));
    this.app.touchSystem.RegistImage(this, cell.btn, open, this.gear.cellScene);
  }

  private openSale(): void {
    this.app.cpsSystem.EventRequest('15021');
    this.systemData.saleType = this.gear.saleType;
    this.stage.addSystem(new SaleSystem(this.gear.diamonds), this.systemData);
  }
}
