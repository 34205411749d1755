import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { Tunable, tunable } from '../../data/config/tunables';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import { createView, type ViewOf } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { flyToCounter } from '../fly-to-counter';

/** Gives a fixed amount of money for a video, each time that it is opened. */
abstract class BuyCurrencyMediator extends ScreenMediator {
  abstract override readonly view: ViewOf<'BuyCurrency/BuyCoin'> | ViewOf<'BuyCurrency/BuyDiamond'>;
  protected abstract readonly money: 'coin' | 'diamond';
  /** How its reports begin, and its keys in the ad table. */
  protected abstract readonly code: string;
  protected abstract readonly scene: string;
  protected abstract readonly amount: string;
  protected abstract give(): void;

  override doInit(): Promise<void> {
    const { view, app, scene } = this;
    this.report(1);
    app.touchSystem.Regist(this, view.close_btn, this.leave, `${scene}.close`);
    this.offer(view.ad_Btn, `${scene}.double`, this.take, { onPress: () => this.report(3) });
    view.diamond_txt.text = BigNumberHelper.converStr(this.amount);
    view.adNormal.visible = true;
    view.adSpecial.visible = false;
    return super.doInit();
  }

  private report(event: 1 | 2 | 3 | 4): void {
    this.app.cpsSystem.EventRequest(`${this.code}${event}`);
  }

  private leave(): void {
    this.report(2);
    this.close();
  }

  private take(): void {
    const { app } = this;
    this.report(4);
    this.give();
    void new SaveUserInfoCmd(app).send();
    app.appData.userInfo.commit();
    flyToCounter(app, this.money, this.view.Icon);
    this.close();
  }
}

export class BuyCoinMediator extends BuyCurrencyMediator {
  readonly view = createView('BuyCurrency/BuyCoin');
  protected readonly money = 'coin';
  protected readonly code = '800';
  protected readonly scene = 'BuyCoin';
  protected amount = '0';

  /** What the pop-up promises stays, also when the merge board goes on. */
  override doInit(): Promise<void> {
    this.amount = this.app.appData.mergeData.GetFreeCoin();
    return super.doInit();
  }

  protected give(): void {
    const { userInfo } = this.app.appData;
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, this.amount);
  }
}

export class BuyDiamondMediator extends BuyCurrencyMediator {
  readonly view = createView('BuyCurrency/BuyDiamond');
  protected readonly money = 'diamond';
  protected readonly code = '900';
  protected readonly scene = 'BuyDiamond';
  protected readonly amount = String(tunable(Tunable.VideoDiamonds));

  protected give(): void {
    this.app.appData.userInfo.diamond += Number(this.amount);
  }
}
