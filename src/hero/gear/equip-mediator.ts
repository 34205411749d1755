import { GetLangStr } from '../../app/language';
import { EquipType } from '../../data/config/items';
import { EquipSuitData } from '../../data/records/equip-suit-data';
import type { ItemInfo } from '../../data/records/item-info';
import type { ViewOf } from '../../engine/ui';
import { HeroArrows } from '../heroes/hero-arrows';
import { EquipSuitSystem } from '../suits/equip-suit-system';
import { SaleType } from '../window/role-and-equip-data';
import { isBetter } from './bag';
import { drawGear } from './draw-gear';
import { GearTab } from './gear-tab';
import { WearEquipItemMediator } from './wear-equip-item-mediator';

type Cell = ViewOf<'RoleAndEquip/EquipItem'>;

/** The tab of the equipment. */
export class EquipMediator extends GearTab<Cell> {
  private readonly slots: readonly WearEquipItemMediator[];

  constructor(private readonly view: ViewOf<'RoleAndEquip/RoleAndEquipView'>) {
    const slots = [view.equip_1, view.equip_2, view.equip_3, view.equip_4, view.equip_5, view.equip_6].map(
      (slot, pos) => new WearEquipItemMediator(slot, pos),
    );
    super({
      firstKind: EquipType.Weapon,
      kinds: view.TabEquip,
      labels: [
        view.tab_name_1,
        view.tab_name_2,
        view.tab_name_3,
        view.tab_name_4,
        view.tab_name_5,
        view.tab_name_6,
      ],
      slots,
      list: view.equipList,
      none: view.equipListNone,
      cellScene: 'EquipItem.des',
      sale: view.btnSale,
      saleScene: 'Equip.sale',
      saleType: SaleType.Equip,
      diamonds: view.CurrencyView.buyDiamond,
    });
    this.slots = slots;
  }

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    system.addMediator(
      new HeroArrows({ left: view.BtnEquipLeft, right: view.BtnEquipRight, scene: 'Equip' }),
    );
    app.touchSystem.Regist(
      this,
      view.btn_suit,
      () => this.stage.addSystem(new EquipSuitSystem()),
      'Equip.suit',
    );
    this.listen(app.appData.equipSuitData, EquipSuitData.EQUIP_SUIT_CHANGE, this.updateSuitPre);
    return super.doInit();
  }

  protected override refresh(): void {
    super.refresh();
    const { view, slots } = this;
    [view.red1, view.red2, view.red3, view.red4, view.red5, view.red6].forEach((red, pos) => {
      red.visible = slots[pos]!.hasBetter;
    });
    this.updateSuitPre();
  }

  protected fillCell(cell: Cell, item: ItemInfo): void {
    const { bg: quality, icon, text_lv: level, career_txt: career } = cell;
    drawGear(this.app, { quality, icon, level, career }, item.config);
    cell.red.visible = isBetter(item, this.role.GetEquipInfoByType(item.config.EquipType)?.itemInfo);
  }

  /** How near the player is to the next suit of this career. */
  private updateSuitPre(): void {
    const { view, app } = this;
    const suit = app.appData.equipSuitData.GetMaxLockSuitByCareer(this.role.config.Career);
    const part = suit ? suit.count / suit.maxCount : 1;
    view.equipSuitPre.width = Math.max(1, view.equipSuitPre_bg.width * part);
    view.text_equipSuitPre.text = suit ? `${suit.count}/${suit.maxCount}` : GetLangStr('Equip_equipSuitPre');
    view.image_equipSuitRed.visible = !!suit?.IsFull();
  }
}
