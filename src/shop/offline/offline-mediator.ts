import type { Updatable } from '../../app/updatable';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { KnownItem } from '../../data/config/known-items';
import { RewardInfo } from '../../data/records/reward-data';
import { createView } from '../../engine/ui';
import { AdSystem } from '../../services/ads/ad-system';
import { openLateBonus } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { flyToCounter } from '../fly-to-counter';
import { GetOfflineRewardCmd } from './get-offline-reward-cmd';

/** What a video multiplies the earnings by: it grows by one every so many seconds. */
const times = { first: 2, last: 6, seconds: 2 };

export class OfflineMediator extends ScreenMediator implements Updatable {
  readonly view = createView('OfflineEarning/OfflineEarning');
  private times = times.first;
  private seconds = 0;
  private earned: readonly RewardInfo[] = [];

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { touchSystem } = app;
    touchSystem.Regist(this, view.ad_Btn, this.holdTimes, 'Offline.Ad', this.onAdEnd);
    touchSystem.Regist(this, view.off_btn, this.take, 'Offline.get');
    view.close_Btn.visible = view.off_btn.visible = false;
    turnForEver(view.coinLight_img, 2000);
    turnForEver(view.gemLight_img, 2000);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, app } = this;
    const { offLineCoin, offLineDiamond } = app.appData.userInfo;
    this.earned = [
      new RewardInfo(KnownItem.Coins, offLineCoin ?? '0'),
      new RewardInfo(KnownItem.Diamonds, String(offLineDiamond)),
    ].filter(({ Count }) => Number(Count) > 0);
    if (offLineDiamond < 1) view.DiamondItem.destroy(); // the coins stand in the middle then
    view.gold_txt.text = BigNumberHelper.converStr(offLineCoin);
    view.diamond_txt.text = BigNumberHelper.converStr(offLineDiamond);
    this.showTimes();
    app.updateSystem.regist(this);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.holdTimes();
    return super.doStop();
  }

  secondUpdate(): void {
    this.seconds += 1;
    if (this.times >= times.last || this.seconds % times.seconds !== 0) return;
    this.times += 1;
    this.showTimes();
    this.view.off_btn.visible = true;
  }

  private showTimes(): void {
    this.view.timer_img.skin = `OfflineEarnings/${this.times}.png`;
  }

  /** The player gets what he saw when he pressed, however long the video takes. */
  private holdTimes(): void {
    this.app.updateSystem.unregist(this);
  }

  private onAdEnd(result: number): void {
    const isGranted = result > AdSystem.CLOSED;
    if (isGranted) this.app.cpsSystem.EventRequest('100018');
    if (this.isStopped()) {
      if (isGranted) openLateBonus(this.stage, this.earned, this.times - 1);
    } else if (isGranted) void this.claim(this.times);
    else if (!this.view.off_btn.visible) this.app.updateSystem.regist(this); // it comes with the next number
  }

  private take(): void {
    this.app.cpsSystem.EventRequest('100019');
    void this.claim(1);
  }

  private async claim(rate: number): Promise<void> {
    const { view, app } = this;
    flyToCounter(app, 'coin', view.CoinItem);
    if (app.appData.userInfo.offLineDiamond >= 1) flyToCounter(app, 'diamond', view.DiamondItem);
    await new GetOfflineRewardCmd(app).send(rate);
    this.close();
  }
}
