/*
 * Adds the two buy buttons to the labels that its base class keeps current: a press on either
 * becomes a jump to the place where that currency is bought.
 */
import { JumpType } from '../../data/config/jump-type';
import type { ViewOf } from '../../engine/ui';
import { MoneyMediator } from './money-mediator';

/** The strip with coins and diamonds that many screens have at their top. */
export class CurrencyViewMediator extends MoneyMediator<ViewOf<'common/CurrencyView'>> {
  /**
   * The base method must still run, as it attaches the listeners for both amounts.
   */
  override doInit(): Promise<void> {
    const { touchSystem } = this.app;
    touchSystem.RegistImage(this, this.view.buyCoin, this.addCoinClick);
    touchSystem.RegistImage(this, this.view.buyDiamond, this.addDiamondClick);
    return super.doInit();
  }

  private addCoinClick(): void {
    this.app.jumpSystem.JumpByJumpType(JumpType.BuyCoin);
  }

  private addDiamondClick(): void {
    this.app.jumpSystem.JumpByJumpType(JumpType.BuyDiamond);
  }
}
