import { AppLog } from '../../../../app/app-log';
import { GetLangStr } from '../../../../app/language';
import { StringUtil } from '../../../../app/utils/string-util';
import { Tunable, tunable } from '../../../../data/config/tunables';
import { createView } from '../../../../engine/ui';
import { AdSystem } from '../../../../services/ads/ad-system';
import { CountdownScreen } from './countdown-screen';

/** Revivals and deaths are reported with these numbers and their count. */
const countCode = 199;
const countedRevivals = 5;

/** A video brings a fallen hero back to the arena. Whoever lets the time run out has lost. */
export class ReviveMediator extends CountdownScreen {
  /** Seconds. */
  static readonly time = 10;
  /** What the countdown shows when it can be cut short. */
  static readonly showContinueTime = 7;

  readonly view = createView('Revive/Revive');
  protected override timer = ReviveMediator.time;

  constructor(private readonly killName: string | null) {
    super();
  }

  private get isFirstBattle(): boolean {
    return this.battleData.isFirstBattle === 1;
  }

  private get inGuide(): boolean {
    return this.app.appData.guideData.inGuide;
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    app.touchSystem.Regist(this, view.btn_ad, this.ClickRevive, 'Revive.Ad', this.reviveCallBack);
    app.touchSystem.Regist(this, view.btn_continue, this.ClickContinue, 'Revive.continue');
    view.btn_continue.visible = false;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, killName } = this;
    this.app.adSystem.showAd(this, 'ReviveMediator.doStart');
    view.text_tip.text = GetLangStr('Revive_fail');
    // nobody's deed is the circle's
    view.text_kill.text = killName
      ? StringUtil.Format(GetLangStr('Revive_enemyKillyou'), killName)
      : GetLangStr('Revive_areaKillyou');
    if (this.inGuide) this.report('30');
    if (this.isFirstBattle && this.player.currentAttribute.DeadCount === 1) this.report('109');
    return super.doStart();
  }

  protected override showTimer(): void {
    super.showTimer();
    if (Math.ceil(this.timer) <= ReviveMediator.showContinueTime) this.view.btn_continue.visible = true;
  }

  protected timeOver(): void {
    if (this.isFirstBattle) this.report('113');
    this.GameOver();
  }

  private ClickRevive(): void {
    if (this.isFirstBattle) this.report('110');
  }

  private ClickContinue(): void {
    if (this.isFirstBattle) this.report('112');
    if (this.inGuide) this.report('32');
    this.GameOver();
  }

  private reviveCallBack(result: number): void {
    const { app } = this;
    const { userInfo } = app.appData;
    if (userInfo.VideoReviveMax >= tunable(Tunable.VideoRevivals) && app.adSystem.IsAdWipe()) {
      app.tipsSystem.show(GetLangStr('ad_countTip'));
      return;
    }
    if (this.inGuide) this.report('31');
    if (result <= AdSystem.CLOSED) return;
    const isExempt = result === AdSystem.EXEMPT;
    this.tellIfExempt(result);
    if (!isExempt) this.report('3008');
    if (!this.isOpen) return;
    userInfo.VideoReviveMax += 1;
    this.saveUserInfo();
    if (this.isFirstBattle) this.reportRevival(isExempt ? '3009' : '111');
    this.Revive();
  }

  private reportRevival(code: string): void {
    const { reviveTimes } = this.battleData;
    this.report(code);
    if (reviveTimes <= countedRevivals) this.report(countCode + reviveTimes);
  }

  protected override Revive(): void {
    const { rankArray } = this.battleData;
    const { isFirstBattle, player } = this;
    const index = rankArray.indexOf(player);
    if (index >= 0) rankArray.splice(index, 1);
    AppLog.log(`复活 玩家index=${index}`);
    super.Revive();
    if (isFirstBattle) this.report(countCode + player.currentAttribute.DeadCount);
  }

  /** Straight to the result: nobody poses for the player who has given up. */
  private GameOver(): void {
    const { battleData } = this;
    if (!this.isOpen) return;
    this.close();
    battleData.CalcRank();
    battleData.flowData.GoNextState();
    battleData.flowData.GoNextState();
    battleData.commit();
  }
}
