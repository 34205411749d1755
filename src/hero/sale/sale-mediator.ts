/*
 * Runs the bulk sale of equipment or runes, as saleType in the shared record says. Both filters
 * lead to applyFilters, which fills the list and writes selectedList; ticking a single item
 * changes that same selectedList. Number, total, tick marks and the sale itself are all read from
 * it, so what is marked is what gets sold. Selling hands the picks to SellEquipCmd, then puts both
 * filters back and lists the goods anew.
 */
import { GetLangStr } from '../../app/language';
import { getEffPos } from '../../app/utils/buttons';
import { drawItem } from '../../battle/mode/item-card';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import type { ItemInfo } from '../../data/records/item-info';
import { createView, type ViewOf } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { RoleAndEquipData } from '../window/role-and-equip-data';
import { goodsOf, levelTexts, listGoods } from './goods';
import { SaleFilter } from './sale-filter';
import type { SaleSystem } from './sale-system';
import { SellEquipCmd } from './sell-equip-cmd';

/** Lets the player pick what he wants to sell, one by one or by filters, and shows what it is worth. */
export class SaleMediator extends ScreenMediator<SaleSystem> {
  readonly view = createView('RoleAndEquip/WinBulkSale');
  private kinds!: SaleFilter;
  private levels!: SaleFilter;

  /**
   * Read afresh on each use, except in doInit: the filters' texts keep the goods of the sale type
   * that was set then.
   */
  private get goods() {
    return goodsOf[this.systemData.saleType];
  }

  override doInit(): Promise<void> {
    const { view, app, goods } = this;
    const { touchSystem } = app;
    // The constructor already chooses option 0 and writes its texts, but does not call onChoice.
    // So applyFilters, which reads both filters, cannot run before the second one exists.
    this.kinds = new SaleFilter(
      this,
      {
        head: view.btn_quality,
        headText: view.html_quality,
        box: view.bg_quality,
        list: view.list_quality,
        mask: view.blockMask,
        headScene: 'Sale.quality',
        optionScene: 'Sale.selectQuality',
      },
      () => goods.kinds.map(GetLangStr),
      () => this.applyFilters(),
    );
    this.levels = new SaleFilter(
      this,
      {
        head: view.btn_level,
        headText: view.html_level,
        box: view.bg_level,
        list: view.list_level,
        mask: view.blockMask,
        headScene: 'Sale.level',
        optionScene: 'Sale.selectLevel',
      },
      () => levelTexts(goods),
      () => this.applyFilters(),
    );
    touchSystem.RegistImage(this, view.blockMask, this.closeFilters);
    touchSystem.Regist(this, view.BtnSell, this.sell, 'Sale.sell');
    touchSystem.Regist(this, view.BtnClose, this.leave, 'Sale.close');
    view.list.renderHandler = (cell) => this.renderItem(cell);
    this.listen(this.systemData, RoleAndEquipData.SELECT_LISTCHANGE, this.showTotal);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.write);
    // Has to follow both filters, since it refreshes them.
    this.write();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.applyFilters();
    return super.doStart();
  }

  private write(): void {
    this.writeTip();
    this.kinds.refresh();
    this.levels.refresh();
    this.view.list.refreshCells();
  }

  private writeTip(): void {
    const { tip, list } = this.view;
    tip.text = GetLangStr(list.array.length > 0 ? this.goods.tip : 'sale_empty');
  }

  /**
   * Both filters share one mask, which cannot tell whose options are down, so a press on it closes
   * both.
   */
  private closeFilters(): void {
    this.kinds.open(false);
    this.levels.open(false);
  }

  /** What a filter leaves is picked at once. Without one all is shown, and nothing picked. */
  private applyFilters(): void {
    const { systemData: data, goods, view } = this;
    const [kind, level] = [this.kinds.chosen, this.levels.chosen];
    // Option 0 lets everything through, and a level option equals its level: equipment with kind 2
    // and level 3 keeps quality up to 2 and, of that, levels 1 to 3.
    const shown = listGoods(goods, this.app.appData.itemData.items).filter(
      (item) => (kind === 0 || goods.isOfKind(item, kind)) && (level === 0 || item.level <= level),
    );
    data.clear();
    // The record gets an array of its own, so that a change to the picks cannot alter the one
    // behind the list.
    if (kind > 0 || level > 0) data.selectedList = [...shown];
    data.commit();
    view.list.array = shown;
    this.writeTip();
  }

  private showTotal(): void {
    const { selectedList } = this.systemData;
    this.view.PickedNum.text = `×${selectedList.length}`;
    this.view.DiamondsNum.text = String(selectedList.reduce((sum, { config }) => sum + config.Price, 0));
  }

  private renderItem(cell: ViewOf<'RoleAndEquip/SaleEquipItem'>): void {
    const item = cell.dataSource as ItemInfo;
    drawItem(this.app, { quality: cell.btn, icon: cell.icon, level: cell.text_lv }, item.config);
    // Compared by identity, so two items with the same config are ticked separately.
    cell.selected.visible = cell.selected_frame.visible = this.systemData.selectedList.includes(item);
    this.app.touchSystem.Regist(this, cell.btn, () => this.pick(item), 'Sale.select');
  }

  private pick(item: ItemInfo): void {
    this.systemData.Select(item);
    this.systemData.commit();
    // The tick marks are drawn only in renderItem, so a changed pick needs the cells drawn again.
    this.view.list.refreshCells();
  }

  private sell(): void {
    const { view, app, system, systemData: data } = this;
    if (data.selectedList.length === 0) {
      app.tipsSystem.show(GetLangStr('sale_unSelectTip'));
      return;
    }
    app.cpsSystem.EventRequest('15023');
    // Nothing in send is awaited, so the items have left the bag when it returns, and applyFilters
    // below lists only what remains. It must come first, as applyFilters also drops the picks.
    void new SellEquipCmd(app).send(data.selectedList);
    app.appData.userInfo.ShowDiamondEffect(...getEffPos(view.BtnSell, system.counter));
    app.appData.userInfo.commit();
    // choose does not report back, so the list is built once, after both filters are at 0.
    this.kinds.choose(0);
    this.levels.choose(0);
    this.applyFilters();
  }

  private leave(): void {
    this.app.cpsSystem.EventRequest('15022');
    this.systemData.selectedList = [];
    this.close();
  }
}
