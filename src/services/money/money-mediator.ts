/*
 * Writes the player's coins and diamonds into two labels of whatever view has them. Listeners
 * attached in `doInit` rewrite a label when its amount changes, and both read the current value
 * from the user's record.
 */
import { BaseMediator } from '../../app/base-mediator';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { UserInfo } from '../../data/records/user-info';
import type { Label } from '../../engine/ui';

/** Keeps a screen's coins and diamonds up to date. */
export class MoneyMediator<View extends { coinTxt: Label; diamondTxt: Label }> extends BaseMediator {
  constructor(readonly view: View) {
    super();
  }

  override doInit(): Promise<void> {
    const { userInfo } = this.app.appData;
    this.listen(userInfo, UserInfo.COIND_CHANGE, this.OnCoinChange);
    this.listen(userInfo, UserInfo.DIAMOND_CHANGE, this.OnDiamondChange);
    return super.doInit();
  }

  /**
   * The notices tell of later changes, so the amounts that exist already are written once here.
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
}
