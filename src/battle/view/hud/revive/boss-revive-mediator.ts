/*
 * Runs the countdown after a hero's death in a boss battle and offers ways to cut it short. The
 * end of the time, a video and a payment in diamonds all lead to Revive(). The diamond price
 * follows from the time that has passed, so timer and MaxTime must start equal. Video and payment
 * check isOpen first, so that an answer that comes after the screen has closed changes nothing.
 */
import { GetLangStr } from '../../../../app/language';
import { StringUtil } from '../../../../app/utils/string-util';
import { Tunable, tunable } from '../../../../data/config/tunables';
import { createView } from '../../../../engine/ui';
import { AdSystem } from '../../../../services/ads/ad-system';
import { revivalSeconds, revivalSteps } from '../../../rules/match/boss/revival';
import { CountdownScreen } from './countdown-screen';

/** Event code of boss battles; ten times the boss's map is added, and what happened. */
const bossCode = 940000;
const offered = 8;

/** A hero who fell to a boss comes back for nothing when the time is over, or at once for a video or diamonds. */
export class BossReviveMediator extends CountdownScreen {
  readonly view = createView('Revive/BossRevive');
  /** Seconds of the whole countdown. */
  private MaxTime = 0;
  /** Diamonds at its start. */
  private MaxDiamond = 0;

  override doInit(): Promise<void> {
    const { view, app, battleData, deadCount } = this;
    const { touchSystem } = app;
    touchSystem.Regist(this, view.btn_ad, () => {}, 'BossRevive.Ad', this.reviveCallBack);
    touchSystem.Regist(this, view.btn_screenViderAd, () => {}, 'BossRevive.screenAd', this.reviveCallBack1);
    touchSystem.Regist(this, view.btn_diamend, this.ClickDiamondRevive, 'BossRevive.diamond');
    // One value for both: getNeedDiamond() takes their difference as the time passed, which must
    // begin at zero.
    this.MaxTime = this.timer = this.GetNeedTime();
    this.MaxDiamond = this.GetNeedDiamonCount();
    // The first death offers one video button, later deaths the other, so the two are never seen
    // together.
    view.btn_screenViderAd.visible = deadCount === 1;
    view.btn_ad.visible = deadCount > 1;
    view.text_tip.text = GetLangStr('BossRevive_fail');
    // Map 3 gives 940000 + 30 + 8 = 940038.
    this.report(bossCode + battleData.battlePrepareData.BossMapId * 10 + offered);
    return super.doInit();
  }

  /** Meanwhile he sees how the others get on with the boss. */
  override doStart(): Promise<void> {
    this.player.lookCompnent.LookBoss();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    // Once the boss has fallen, the view is left as it is.
    if (!this.battleData.hasBossFallen) this.player.lookCompnent.resetLookEntity();
    return super.doStop();
  }

  private get deadCount(): number {
    return this.player.currentAttribute.DeadCount;
  }

  GetNeedTime(): number {
    return revivalSeconds(this.player);
  }

  GetNeedDiamonCount(): number {
    // Doubles with each step: a base price of 10 costs 40 after two steps.
    return Math.ceil(tunable(Tunable.RevivalPrice) * 2 ** revivalSteps(this.player));
  }

  GetMinDiamond(): number {
    const more = tunable(Tunable.RevivalLowestPriceStep) * revivalSteps(this.player);
    return tunable(Tunable.RevivalLowestPrice) + more;
  }

  /** Falls with every second. */
  getNeedDiamond(): number {
    // Only whole seconds count. With MaxTime 20 and timer 14.5 five have passed, so a fall of 2
    // takes off 10 diamonds, though never below the lowest price.
    const seconds = Math.floor(this.MaxTime - this.timer);
    return Math.max(this.GetMinDiamond(), this.MaxDiamond - tunable(Tunable.RevivalPriceFall) * seconds);
  }

  protected override showTimer(): void {
    super.showTimer();
    this.view.text_diamend.text = StringUtil.Format('x{0}', this.getNeedDiamond());
  }

  protected timeOver(): void {
    this.Revive();
  }

  private reviveCallBack(result: number): void {
    const { app } = this;
    // At the limit the tip is shown and the result goes unused.
    if (app.appData.userInfo.VideoBossReviveMax >= tunable(Tunable.BossVideoRevivals)) {
      app.tipsSystem.show(GetLangStr('ad_countTip'));
      return;
    }
    this.tellIfExempt(result);
    this.reviveForVideo(result, result === AdSystem.EXEMPT ? '51017' : '51004');
  }

  private reviveCallBack1(result: number): void {
    this.reviveForVideo(result, '51018');
  }

  private reviveForVideo(result: number, code: string): void {
    // Results up to CLOSED earn nothing. The countdown may also have revived the hero while the
    // video ran.
    if (result <= AdSystem.CLOSED || !this.isOpen) return;
    this.app.appData.userInfo.VideoBossReviveMax += 1;
    this.saveUserInfo();
    this.report(code);
    this.Revive();
  }

  private ClickDiamondRevive(): void {
    const { userInfo } = this.app.appData;
    const price = this.getNeedDiamond();
    if (!this.isOpen) return;
    // An exact match is enough, and too few diamonds leave the countdown running.
    if (userInfo.diamond < price) {
      this.app.tipsSystem.show(GetLangStr('revive_diaTip'));
      return;
    }
    this.report('51003');
    // Taken and saved before Revive(), at the price read when the tap came in.
    userInfo.diamond -= price;
    userInfo.commit();
    this.saveUserInfo();
    this.Revive();
  }

  protected override Revive(): void {
    super.Revive();
    // Reported for every way back, so a paid revival sends 51003 and then 51002.
    this.report('51002');
  }
}
