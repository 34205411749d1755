/*
 * Keeps the two amounts on the strip in step with the user's record and sends the buy buttons to
 * the matching shop. Initialising connects touches and change events, starting shows the first
 * values. The amounts are read anew from the record each time, so nothing is stored here.
 */
import { BaseMediator } from '../../app/base-mediator';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { UserInfo } from '../../data/records/user-info';
import type { ViewOf } from '../../engine/ui';
import { JumpType } from '../../services/navigation/jump-type';

/** The strip with coins and diamonds that many screens have at their top. */
export class CurrencyViewMediator extends BaseMediator {
  constructor(readonly view: ViewOf<'common/CurrencyView'>) {
    super();
  }

  override doInit(): Promise<void> {
    const { touchSystem, appData } = this.app;
    touchSystem.RegistImage(this, this.view.buyCoin, this.addCoinClick);
    touchSystem.RegistImage(this, this.view.buyDiamond, this.addDiamondClick);
    this.listen(appData.userInfo, UserInfo.COIND_CHANGE, this.OnCoinChange);
    this.listen(appData.userInfo, UserInfo.DIAMOND_CHANGE, this.OnDiamondChange);
    return super.doInit();
  }

  /**
   * The events tell only of later changes; without these two calls the strip would not show the
   * current amounts until the next one.
   */
  override doStart(): Promise<void> {
    this.OnCoinChange();
    this.OnDiamondChange();
    return super.doStart();
  }

  private OnCoinChange(): void {
    this.view.coinTxt.text = BigNumberHelper.converStr(this.app.appData.userInfo.coin);
  }

  private OnDiamondChange(): void {
    this.view.diamondTxt.text = BigNumberHelper.converStr(this.app.appData.userInfo.diamond);
  }

  private addCoinClick(): void {
    this.app.jumpSystem.JumpByJumpType(JumpType.BuyCoin);
  }

  private addDiamondClick(): void {
    this.app.jumpSystem.JumpByJumpType(JumpType.BuyDiamond);
  }
}
