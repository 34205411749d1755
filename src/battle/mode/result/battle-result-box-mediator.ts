/*
 * Shows how a fight fills the chest, and opens the chest once it is full. The bar starts from the
 * points before the fight and waits for the notice CHANGE_BOX_EXP, upon which it queues its growth
 * behind the animations already waiting. When the growth ends, a full chest is opened and the
 * buttons of the result are asked for.
 */
import { CallBackDurationUpdateAction } from '../../../app/actions';
import { BaseMediator } from '../../../app/base-mediator';
import { turnForEver } from '../../../app/utils/turn-for-ever';
import { Tunable, tunable } from '../../../data/config/tunables';
import { engine } from '../../../engine';
import type { ViewOf } from '../../../engine/ui';
import { openSpoils } from '../../../services/navigation/open-reward';
import type { BattleRsltSystem } from './battle-rslt-system';
import { BattleRsltUIData } from './battle-rslt-ui-data';
import { OpenBattleResultBoxCmd } from './open-battle-result-box-cmd';

const chestPicture = '1004';
/**
 * Width of the bar at a share of 1.
 */
const barLength = 112;
/** Share at which the bar begins again: the next chest is next. */
const nearlyFull = 0.9;
/** Seconds. */
const fillTime = 2;
/** A chest that is about to open shakes: pixels to each side, milliseconds each way, and how often. */
const shake = { way: 5, ms: 60, times: 31 };

/** The chest that every fight fills a little, until it opens. */
export class BattleResultBoxMediator extends BaseMediator<BattleRsltSystem> {
  /**
   * A share from 0 to 1, despite the name. The growth adds to it frame by frame.
   */
  private _curPercent = 0;

  constructor(
    private readonly view: ViewOf<'BattleResult/BattleRsltBox'>,
    /** Points before the fight. */
    private readonly before: number,
  ) {
    super();
  }

  private get chests() {
    return this.app.appData.battleResultBoxData;
  }

  override doInit(): Promise<void> {
    const { view, before, chests } = this;
    view.chestIcon_btn.skin = this.app.assetSystem.LoadItemIconAsset(chestPicture);
    this.listen(this.systemData, BattleRsltUIData.CHANGE_BOX_EXP, this.ChangBoxExp);
    this.showPart(before / chests.GetMax());
    turnForEver(view.chestEff_img, 2000);
    return super.doInit();
  }

  private showPart(part: number): void {
    this._curPercent = part;
    this.view.chestPro_img.width = part * barLength;
  }

  private ChangBoxExp(): void {
    // Spreads the points of one fight over the filling time. One point in a chest of three gives 1
    // / 3 / 2, about 0.17 a second, and so a third of the bar after two seconds.
    const perSecond = tunable(Tunable.ResultPoints) / this.chests.GetMax() / fillTime;
    const grow = (delta: number) => {
      const part = this._curPercent + perSecond * delta;
      // showPart also stores the share, so after a new beginning the growth goes on from 0.
      this.showPart(part >= nearlyFull ? 0 : part);
    };
    // Asked when the action begins, not when it is queued, so the shaking goes along with the
    // filling.
    const begin = () => {
      if (this.chests.isFull) this.shake();
    };
    this.system.AddAction2Queue(new CallBackDurationUpdateAction(this, fillTime, grow, this.end, begin));
  }

  private shake(): void {
    const { chestIcon_btn: chest } = this.view;
    const { way, ms, times } = shake;
    // About 1.9 seconds in all, so the chest is at rest again before the bar has finished.
    engine.tweens.to(chest, { x: chest.x + way }, ms, { repeat: times, yoyo: true });
  }

  /**
   * The opening is not waited for, so the buttons come even while the command is still running.
   */
  private end(): void {
    if (this.chests.isFull) void this.open();
    this.systemData.showButton();
    this.systemData.commit();
  }

  private async open(): Promise<void> {
    // The stage is read before the wait begins, so the spoils go to the stage on which the chest
    // filled up.
    openSpoils(this.stage, await new OpenBattleResultBoxCmd(this.app).send());
  }
}
