/*
 * Draws one place of the hero and decides what a press on it does. The owner calls show with a
 * hero and a bag; redraw then asks the subclass for the worn item and a better one, and keeps the
 * latter for press. Subclasses register press themselves, and show has to come before it.
 */
import { BaseMediator } from '../../app/base-mediator';
import type { ItemInfo } from '../../data/records/item-info';
import type { RoleInfo } from '../../data/records/role-info';
import type { ViewOf } from '../../engine/ui';
import { EquipDesSystem } from '../details/equip-des-system';
import type { Bag } from './bag';
import { drawGear } from './draw-gear';

/** A place of the hero in use. It is marked when the player has something better for it, and one press wears that. */
export abstract class WornSlot<
  View extends ViewOf<'RoleAndEquip/WearEquipItem'> = ViewOf<'RoleAndEquip/WearEquipItem'>,
> extends BaseMediator {
  /**
   * Both are unset until show is called, and worn and findBetter of the subclasses read them.
   */
  protected role!: RoleInfo;
  protected bag!: Bag;
  private better: ItemInfo | null = null;

  constructor(
    protected readonly view: View,
    /** From 0. */
    protected readonly pos: number,
  ) {
    super();
  }

  protected abstract readonly worn: ItemInfo | null;
  protected abstract findBetter(): ItemInfo | null;
  protected abstract wear(item: ItemInfo): void;

  get hasBetter(): boolean {
    return this.better !== null;
  }

  show(role: RoleInfo, bag: Bag): void {
    this.role = role;
    this.bag = bag;
    this.redraw();
  }

  protected redraw(): void {
    const { view, worn } = this;
    const { bg: quality, icon, text_lv: level } = view;
    this.better = this.findBetter();
    view.red.visible = this.hasBetter;
    // An empty place hides all three parts, and the drawing below is skipped.
    quality.visible = icon.visible = level.visible = worn !== null;
    if (worn) drawGear(this.app, { quality, icon, level }, worn.config);
  }

  protected press(): void {
    // Uses the item found at the last redraw, so a press wears exactly what the mark stood for.
    const { better, worn } = this;
    if (better) this.wear(better);
    else if (worn) this.stage.addSystem(new EquipDesSystem(worn, true));
  }
}
