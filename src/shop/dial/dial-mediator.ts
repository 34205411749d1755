/*
 * Runs the wheel screen: six prizes, a countdown to the next set and three ways to pay for a spin.
 * Each way ends in decideSpin, which settles payment and prize at once; the turning that follows
 * only shows a result that already stands. isSpinning ties the parts together: while it is set,
 * the buttons are off, and updateUI and secondUpdate leave the prizes alone. Changes to the dial
 * and item records come back through updateUI.
 */
import { GlobalConfig } from '../../app/config';
import { Constants } from '../../app/constants';
import { GetLangStr } from '../../app/language';
import type { MsgCmd } from '../../app/msg-cmd';
import { ScreenAdapter } from '../../app/screen-adapter';
import type { Updatable } from '../../app/updatable';
import { GetRandomNumber } from '../../app/utils/random';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { DialData } from '../../data/records/dial-data';
import { ItemData } from '../../data/records/item-data';
import type { RewardData } from '../../data/records/reward-data';
import { timeLeft } from '../../data/waits';
import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import { createView } from '../../engine/ui';
import { AdSystem } from '../../services/ads/ad-system';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { decideSpin } from './decide-spin';
import { AdDialCmd, FreeDialCmd, ResetDialRewardCmd, TickDialCmd } from './dial-cmds';
import { JackpotMediator } from './jackpot-mediator';
import { showPrize } from './prize-cell';

/**
 * The view numbers its cells from 1, so place 0 is reward_1.
 */
const places = [1, 2, 3, 4, 5, 6] as const;
/** Degrees from place to place, and how far beside its middle the pointer may stop. */
const step = 60;
const slack = 10;
/**
 * Full turns, which add 2160 degrees and leave the stopping place as it is.
 */
const turns = 6 * 360;
/** The pointer flies for a quarter of its way, and slows down on the rest. */
const flight = { part: 0.25, ms: 250 };
const slowDownTime = 3000;
/** Milliseconds for which the prize shines before it is presented. */
const shineTime = 500;

/** Stored once the first spin for a video was given away. */
const firstAdKey = 'firstAdDial';

export class DialMediator extends ScreenMediator implements Updatable {
  readonly view = createView('Dial/Dial');
  private isSpinning = false;

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { dialData, itemData } = app.appData;
    ScreenAdapter.TopAddAdapter(view.adapter, GlobalConfig.NotchHeight);
    this.registButtons();
    this.listen(dialData, DialData.REWARD_LIST_CHANGED, this.updateUI);
    this.listen(itemData, ItemData.ITEM_CHANGE, this.updateUI);
    this.runFrames(this);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.updateUI();
    // Called once here, so that the countdown is right from the start and prizes whose time has
    // run out are replaced at once.
    this.secondUpdate();
    this.view.ani1.play();
    this.view.ani2.play(true);
    return super.doStart();
  }

  private get tickets(): number {
    return this.app.appData.itemData.countOf(Constants.DialTickId);
  }

  /** Whoever has won all that can be won once would see the same prizes again. */
  private get hasOthers(): boolean {
    const { dialData } = this.app.appData;
    const shown = dialData.getRewardList().map(({ id }) => id);
    // A prize counts when it is neither on the wheel nor used up. One such prize is enough for a
    // reset to bring something new.
    return ConfigData.lotteryConfigs.valueList.some(
      (prize) => !shown.includes(prize.ID) && !dialData.HaveGot(prize),
    );
  }

  private registButtons(): void {
    const { view, app } = this;
    const { touchSystem } = app;
    touchSystem.Regist(this, view.btn_close, this.close, 'Dial.close');
    touchSystem.Regist(this, view.btn_select, this.openPrizes, 'Dial.selectReward');
    touchSystem.Regist(this, view.btn_jackpot, this.openPrizes, 'Dial.preview');
    touchSystem.Regist(this, view.btn_free, this.spinFree, 'Dial.free');
    touchSystem.Regist(this, view.btn_ticket, this.spinForTicket, 'Dial.ticket');
    touchSystem.Regist(this, view.btn_ad, this.pressAd, 'Dial.Ad', this.spinForAd, this.takesAd);
    this.offer(view.btn_reset, 'Dial.reset', this.reset, { canGive: () => this.hasOthers });
  }

  // ---- what the screen tells

  /** A wheel that turns keeps its prizes: what it lands on is what the player gets. */
  private updateUI(): void {
    if (this.isSpinning) return;
    const { view, app } = this;
    const { dialData, itemData } = app.appData;
    const ticket = itemData.GetItemByConfigId(Constants.DialTickId);
    view.btn_select.visible = dialData.IsUnSet();
    view.btn_jackpot.visible = dialData.IsSeted();
    view.btn_free.visible = view.red.visible = dialData.isShowFree();
    view.btn_ticket.visible = dialData.isShowticket(ticket);
    view.btn_ad.visible = dialData.isShowAd(ticket);
    view.text_tickCount.text = StringUtil.Format(GetLangStr('Dial_residue'), this.tickets);
    view.btn_reset.gray = !this.hasOthers;
    dialData.getRewardList().forEach(({ id }, i) => {
      // An id without a config gives undefined, which showPrize draws as an empty place.
      showPrize(app, view[`reward_${places[i]!}`], ConfigData.lotteryConfigs.get(id));
    });
  }

  secondUpdate(): void {
    const left = timeLeft(this.app.appData.dialData.limitTime);
    if (left !== null) this.view.timeCD_txt.text = left;
    else if (!this.isSpinning) void new ResetDialRewardCmd(this.app).send();
  }

  private openPrizes(): void {
    // Two buttons lead here, and the table is added only when it is not open yet.
    if (!this.system.getBean(JackpotMediator)) this.system.addMediator(new JackpotMediator());
  }

  private reset(): void {
    this.app.cpsSystem.EventRequest('100039');
    void new ResetDialRewardCmd(this.app).send();
  }

  // ---- three ways to pay for a spin

  private spinFree(): void {
    if (this.app.appData.dialData.dialFree <= 0) return;
    this.app.cpsSystem.EventRequest('100007');
    void this.spin(new FreeDialCmd(this.app));
  }

  private spinForTicket(): void {
    if (this.tickets <= 0) return;
    this.app.cpsSystem.EventRequest('100002');
    void this.spin(new TickDialCmd(this.app));
  }

  /** The very first one takes no video. */
  private pressAd(): void {
    const { cpsSystem, localStorageSystem } = this.app;
    cpsSystem.EventRequest('100028');
    // This has to read the key before takesAd sets it, or the first press would bring no spin.
    if (localStorageSystem.GetInt(firstAdKey) !== 0) return;
    cpsSystem.EventRequest('100029');
    this.spinForAd(AdSystem.EXEMPT);
  }

  /**
   * The first press stores 1 and answers false, so no video is asked for; later presses answer
   * true.
   */
  private takesAd(): boolean {
    const { localStorageSystem } = this.app;
    const isFirst = localStorageSystem.GetInt(firstAdKey) === 0;
    if (isFirst) localStorageSystem.SetInt(firstAdKey, 1);
    return !isFirst;
  }

  private spinForAd(result: number): void {
    const { app } = this;
    // Results up to CLOSED earn no spin. EXEMPT does earn one, with a tip that no video was
    // needed.
    if (result <= AdSystem.CLOSED) return;
    if (result === AdSystem.EXEMPT) app.tipsSystem.show(GetLangStr(Constants.ad_dispenseTip));
    const spin = new AdDialCmd(app);
    // The result can arrive after the screen has closed or while another spin runs. The spin is
    // earned all the same, so its prize is decided and shown without turning the wheel.
    if (this.isStopped() || this.isSpinning) this.showPrize(decideSpin(app, spin).reward);
    else void this.spin(spin);
  }

  // ---- the spin

  private async spin(pay: MsgCmd): Promise<void> {
    if (this.isSpinning) return;
    const { view, app } = this;
    app.cpsSystem.EventRequest('100001');
    // Set before the spin is decided: that changes the records this screen listens to, and a
    // redraw now could show the outcome ahead of the pointer.
    this.setSpinning(true);
    const { place, reward } = decideSpin(app, pay);
    await this.turnTo(place);
    // When the screen closed during the turn, only the display is dropped, as decideSpin has
    // already stored the prize.
    if (this.isStopped()) return;
    const { light } = view[`reward_${places[place]!}`];
    // A place whose prize was used up before stays dark, and showPrize then gives a tip in place
    // of a reward.
    light.visible = reward !== null;
    engine.timers.once(shineTime, this, () => {
      // Has to come before updateUI, which returns at once while isSpinning is set.
      this.setSpinning(false);
      this.updateUI();
      this.showPrize(reward);
    });
  }

  private showPrize(reward: RewardData | null): void {
    if (reward) openReward(this.stage, reward);
    else this.app.tipsSystem.show(GetLangStr('dial_dialNull'));
  }

  private async turnTo(place: number): Promise<void> {
    const { arrows } = this.view;
    // Place 2 lies at 120 degrees, so the pointer ends between 2160 + 110 and 2160 + 130.
    const end = turns + GetRandomNumber(place * step - slack, place * step + slack);
    // The angles are counted from zero, so the place where the last spin ended must not be added.
    arrows.rotation = 0;
    // For an end at 2280 this covers 570 degrees in 250 milliseconds and leaves 1710 for the slow
    // part.
    await engine.tweens.to(arrows, { rotation: end * flight.part }, flight.ms).done;
    let passed = 0;
    const tick = () => {
      // The local places is how many steps the pointer has passed, not the table above. The border
      // lies halfway between two middles: 29 degrees gives 0 and 30 gives 1. An update clicks at
      // most once, however many borders it crossed.
      const places = Math.floor((arrows.rotation + step / 2) / step);
      if (places > passed) this.app.audioSystem.playClick();
      passed = places;
    };
    await engine.tweens.to(arrows, { rotation: end }, slowDownTime, {
      ease: Easing.Quartic.Out,
      onUpdate: tick,
    }).done;
  }

  private setSpinning(isSpinning: boolean): void {
    const { view } = this;
    this.isSpinning = isSpinning;
    const { btn_close, btn_free, btn_reset, btn_jackpot, btn_select, btn_ticket, btn_ad } = view;
    // The close button is off too, so a tap on it cannot end the screen during a turn.
    for (const button of [btn_close, btn_free, btn_reset, btn_jackpot, btn_select, btn_ticket, btn_ad])
      button.touch = isSpinning ? 'off' : 'on';
  }
}
