/*
 * Builds the treasure shop and keeps its countdown. At the start of its life it gives every
 * equipment offer, chest and gift a mediator of its own, which then follows its data alone. What
 * remains here is the time until the next equipment and the button that brings it earlier; both
 * use RefreshShopEquipsCmd, and the offers redraw themselves through their listeners.
 */
import type { Updatable } from '../../app/updatable';
import { timeLeft } from '../../data/waits';
import { createView, type ViewOf } from '../../engine/ui';
import { StallMediator } from '../stall-mediator';
import { ChestItemMediator } from './chest-item-mediator';
import { FreeItemMediator } from './free-item-mediator';
import { RefreshShopEquipsCmd } from './refresh-shop-equips-cmd';
import { ShopItemMediator } from './shop-item-mediator';

export class TreasureShopMediator extends StallMediator implements Updatable {
  readonly view = createView('TreasureShop/Shop');

  override doInit(): Promise<void> {
    this.offer(this.view.refresh_btn, 'TreasureShop.refresh', this.refresh, {
      onPress: () => this.app.cpsSystem.EventRequest('12003'),
    });
    this.addGoods();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.runFrames(this);
    // Called once by hand so that the countdown is filled at once, not a second later.
    this.secondUpdate();
    return super.doStart();
  }

  private addGoods(): void {
    const { view, system } = this;
    const { shopEquipData, shopBoxesData, shopFreeData } = this.app.appData;
    const offers = view.equipPanelBox.children as ViewOf<'TreasureShop/EquipItem'>[];
    const chests = view.itempanelBox.children as ViewOf<'TreasureShop/ChestItem'>[];
    // Cells and records are matched by position, so the layout must not have more cells than the
    // lists have entries. Gifts have no cells in the layout and bring their own views.
    offers.forEach((cell, i) => {
      system.addMediator(new ShopItemMediator(cell, shopEquipData.shopEquipsList[i]!));
    });
    chests.forEach((cell, i) => {
      system.addMediator(new ChestItemMediator(cell, shopBoxesData.list[i]!, i));
    });
    for (const gift of shopFreeData.list) system.addMediator(new FreeItemMediator(view.freeItemBox, gift));
  }

  private async refresh(): Promise<void> {
    await new RefreshShopEquipsCmd(this.app).send();
    this.app.cpsSystem.EventRequest('12004');
  }

  secondUpdate(): void {
    const left = timeLeft(this.app.appData.shopEquipData.limitTime);
    // The command sets the new limitTime before it first waits, so the next call finds time left
    // and does not draw again. The text is left alone in this round and shows the new wait from
    // the following one.
    if (left === null) void new RefreshShopEquipsCmd(this.app).send();
    else this.view.limitTime_txt.text = left;
  }
}
