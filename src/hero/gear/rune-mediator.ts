/*
 * Hands the rune half of the window to GearTab, which does the listing, the choice of kind and the
 * refreshing. What is added here is the drawing of a cell and a button that leads to the level
 * rewards.
 */
import { drawItem } from '../../battle/mode/item-card';
import { EquipType } from '../../data/config/items';
import { JumpType } from '../../data/config/jump-type';
import type { ItemInfo } from '../../data/records/item-info';
import type { ViewOf } from '../../engine/ui';
import { SaleType } from '../window/role-and-equip-data';
import { GearTab } from './gear-tab';
import { WearRuneItemMediator } from './wear-rune-item-mediator';

type Cell = ViewOf<'RoleAndEquip/RuneItem'>;

/** The tab of the runes. */
export class RuneMediator extends GearTab<Cell> {
  constructor(private readonly view: ViewOf<'RoleAndEquip/RoleAndEquipView'>) {
    // Order matters in these arrays. The index of a key is added to firstKind to get the kind
    // listed, and the same index picks its label. The slots take their index as position, so rune1
    // is 0 and rune6 is 5.
    super({
      firstKind: EquipType.ATK,
      kinds: view.TabRune,
      labels: [
        view.rune_tab_name1,
        view.rune_tab_name2,
        view.rune_tab_name3,
        view.rune_tab_name4,
        view.rune_tab_name5,
        view.rune_tab_name6,
      ],
      slots: [view.rune1, view.rune2, view.rune3, view.rune4, view.rune5, view.rune6].map(
        (slot, pos) => new WearRuneItemMediator(slot, pos),
      ),
      list: view.runeList,
      none: view.runeListNone,
      cellScene: 'RuneItem.des',
      sale: view.saleRune_btn,
      saleScene: 'Rune.sale',
      saleType: SaleType.Rune,
      diamonds: view.CurrencyView.buyDiamond,
    });
  }

  override doInit(): Promise<void> {
    const openLevels = () => this.app.jumpSystem.JumpByJumpType(JumpType.LevelRewardSystem);
    this.app.touchSystem.Regist(this, this.view.jump2Level_btn, openLevels, 'Rune.jump2Level');
    return super.doInit();
  }

  protected fillCell(cell: Cell, { config }: ItemInfo): void {
    drawItem(this.app, { quality: cell.bg, icon: cell.icon, level: cell.text_lv }, config);
  }
}
