/*
 * Runs the screen on which the player's side is drawn. A tap calls shake, which has SideDraw
 * settle the side at once and then hides it behind two timers: shakeCallBack plays the clip of
 * that side, and moveCallBack shows the result and the buttons. From there goIn starts the battle
 * with the side in draw.roleType, while drawAgain and drawOther clear the result and shake once
 * more. The free draws left are kept in ghostGameData, not here, and are saved after they change.
 */
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { StringUtil } from '../../app/utils/string-util';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { RoleType } from '../../battle/rules/entity/kinds';
import { GhostGameData } from '../../data/records/ghost-game-data';
import { SaveGhostDataCmd } from '../../data/records/save-cmds';
import { engine } from '../../engine';
import { createSkeleton, createView, type SceneDesc, type Skeleton } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { ScreenMediator } from '../../services/screen-mediator';
import { SideDraw } from './side-draw';

/** Motions of the cup. */
const clips = { shaking: 0, king: 1, mini: 2, opening: 4 };
/** Milliseconds. */
const shakeTime = 1500;
/**
 * Counted from the end of the shaking, so the buttons come 1500 + 1200 = 2700 ms after the tap.
 */
const fallTime = 1200;
const enterDelay = 30;
const hintDelay = 3000;
/**
 * One way of the beat: the hand grows for a second and shrinks for another.
 */
const beatTime = 1000;
const appearance = 1000;
/** The cup is large while everybody looks at it, and then makes room for what it has shown. */
const large = { y: 760, scaleX: 1.5, scaleY: 1.5 };
const small = { y: 580, scaleX: 1, scaleY: 1 };
const moveTime = 300;

/** The player shakes the cup, sees which side falls out, and may try again or go in. */
export class GhostRandomMediator extends ScreenMediator {
  readonly view = createView('GhostRandom/GhostRandom');
  private readonly draw = new SideDraw();
  private cup: Skeleton | null = null;

  /**
   * Read afresh on each use, as it decides about the hint, the side and which buttons are offered.
   */
  private get isGuided(): boolean {
    return this.app.appData.guideData.inGuide;
  }

  override async doInit(): Promise<void> {
    const { view } = this;
    ScreenAdapter.fit(view.adapter);
    this.addTouch();
    this.setDefault();
    for (const [sheet, ms] of this.whirls) turnForEver(sheet, ms);
    view.ani1.play(true);
    view.ani2.play(true);
    // Both buttons begin with the same text; moveCallBack gives ad_txt another one when no free
    // draw is left.
    view.text_again.text = view.ad_txt.text = GetLangStr('Duomaomao_again');
    const desc = await engine.assets.json<SceneDesc>('skeleton/SuaiQian.json');
    // Without the skeleton cup stays null, and the calls on it are skipped; the timers still lead
    // to a result.
    if (desc) {
      this.cup = createSkeleton(desc);
      view.qian_box.addChild(this.cup).scale(0.9);
    }
    await super.doInit();
  }

  /** The sheets of the way in, and how long each takes to turn once. */
  private get whirls() {
    // Shared by doInit, which sets the sheets turning, and doStop, which has to find the same ones
    // to halt them.
    const { xuanwoEff_img, xuanwoEff_bg, xuanwoEff_bgbg } = this.view;
    return [
      [xuanwoEff_img, 3000],
      [xuanwoEff_bg, 6000],
      [xuanwoEff_bgbg, 9000],
    ] as const;
  }

  private setDefault(): void {
    const { view } = this;
    // These stay hidden until there is a result, apart from the hand, which the hint timer brings.
    for (const node of [view.xuanwo_btn, view.ad_btn, view.again_btn, view.count_txt, view.hand])
      node.visible = false;
  }

  private addTouch(): void {
    const { touchSystem } = this.app;
    const { rd_btn, btn_qian, again_btn, xuanwo_btn, ad_btn } = this.view;
    // The arrow lets no argument through, so the defaults of shake hold: the first draw costs
    // nothing and is no video draw.
    for (const button of [rd_btn, btn_qian])
      touchSystem.Regist(this, button, () => this.shake(), 'GhostGame.random');
    touchSystem.Regist(this, again_btn, this.drawAgain, 'GhostGame.again');
    touchSystem.Regist(this, xuanwo_btn, this.goIn, 'GhostGame.enter');
    this.offer(ad_btn, 'GhostGame.Ad', this.drawOther, { giveLate: this.fillDraws });
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToModuleLayer(this.view);
    this.cup?.play(clips.opening);
    this.view.ani3.play();
    // The timer belongs to the hand, so that shake can cancel it by clearing the hand's timers. In
    // the tutorial this hint is left out.
    if (!this.isGuided) engine.timers.once(hintDelay, this.view.hand, () => this.showHint());
    return super.doStart();
  }

  override doStop(): Promise<void> {
    const { view } = this;
    // These nodes own the timers and endless or running tweens started above; left alone, they
    // would go on working on a closed view.
    for (const node of [view.hand, view.xuanwo_btn, view.qian_box, ...this.whirls.map(([sheet]) => sheet)]) {
      engine.timers.clearAll(node);
      engine.tweens.clear(node);
    }
    return super.doStop();
  }

  private showHint(): void {
    const { hand, rd_btn } = this.view;
    Object.assign(hand, { visible: true, standsFor: rd_btn });
    const { width, height } = hand;
    // Worked out from the size at this moment: a hand 100 wide beats between 100 and 120.
    const larger = { width: width * 1.2, height: height * 1.2 };
    engine.tweens.to(hand, larger, beatTime, { repeat: Infinity, yoyo: true });
  }

  // ---- the draw

  private drawAgain(): void {
    this.report('960001');
    this.resetAnim();
    this.shake(true);
  }

  /** A video brings the free draws back, and takes one at once. */
  private drawOther(): void {
    this.report('960002');
    // The old result goes before the new draw, or it would stand there while the cup shakes.
    this.resetAnim();
    // Must come before shake, which takes one draw off: the count ends one below the refilled
    // number, not below zero.
    this.fillDraws();
    this.shake(true, true);
  }

  private fillDraws(): void {
    this.app.appData.ghostGameData.resetFreeCount();
    void new SaveGhostDataCmd(this.app).send();
  }

  private shake(hasCost = false, isAd = false): void {
    const { view, app } = this;
    // Whoever taps before the three seconds are over must not get the hint in the middle of the
    // draw.
    engine.timers.clearAll(view.hand);
    view.hand.visible = view.btn_group.visible = false;
    view.rd_btn.visible = view.btn_qian.visible = false;
    // The side is fixed here, before anything is seen. The clips, the texts and goIn read it from
    // draw later, so nothing may draw again in between.
    this.draw.setGuarantee(this.isGuided, isAd);
    this.cup?.play(clips.shaking, true);
    engine.tweens.to(view.qian_box, large, moveTime);
    app.audioSystem.playSound(SoundDefine.SFX_Random);
    // Paid at the start of the shake, so moveCallBack already sees the lowered count. With one
    // free draw left, trying again makes it 0, and the video button follows.
    if (hasCost) {
      app.appData.ghostGameData.free_count -= 1;
      void new SaveGhostDataCmd(app).send();
    }
    engine.timers.once(shakeTime, this, this.shakeCallBack);
  }

  private shakeCallBack(): void {
    // Replaces the shaking with the fall of the stick for the side that shake has settled.
    this.cup?.play(this.isMini ? clips.mini : clips.king);
    engine.timers.once(fallTime, this, this.moveCallBack);
  }

  private get isMini(): boolean {
    return this.draw.roleType === RoleType.GhostMini;
  }

  private moveCallBack(): void {
    const { view, isGuided } = this;
    const { free_count } = this.app.appData.ghostGameData;
    view.count_txt.visible = !isGuided;
    view.count_txt.text = StringUtil.Format(GetLangStr('GhostTime'), free_count, GhostGameData.MaxFreeCount);
    view.ad_txt.text = GetLangStr(free_count > 0 ? 'Duomaomao_again' : 'ad_GhostTime');
    view.result.text = GetLangStr(this.isMini ? 'GhostRandom.Mini' : 'GhostRandom.King');
    // The two conditions exclude each other: at 0 the video is offered, from 1 on the free draw,
    // and in the tutorial neither.
    view.ad_btn.visible = !isGuided && free_count <= 0;
    view.again_btn.visible = !isGuided && free_count > 0;
    engine.tweens.to(view.qian_box, small, moveTime);
    view.btn_group.visible = true;
    view.xuanwo_btn.visible = true;
    // Starts half visible and reaches full strength within a second; the start value has to be set
    // again for each draw.
    view.xuanwo_btn.alpha = 0.5;
    engine.tweens.to(view.xuanwo_btn, { alpha: 1 }, appearance);
    this.highlight(this.isMini, !this.isMini);
  }

  private resetAnim(): void {
    this.view.xuanwo_btn.visible = false;
    this.view.result.text = '';
    // With both false, neither side is marked and both names get their skin number 1.
    this.highlight(false, false);
  }

  private highlight(isMini: boolean, isKing: boolean): void {
    const { view } = this;
    const { assetSystem } = this.app;
    // Skin number 2 is the name of the drawn side: for a mini, image_xiaogui_2 stands beside
    // image_guiwang_1.
    view.image_ghostMini_name.skin = assetSystem.LoadGhostRandomAsset(`image_xiaogui_${isMini ? 2 : 1}`);
    view.image_ghostKing_name.skin = assetSystem.LoadGhostRandomAsset(`image_guiwang_${isKing ? 2 : 1}`);
    view.image_selectGhostMini.visible = isMini;
    view.image_selectGhostKing.visible = isKing;
  }

  private goIn(): void {
    engine.timers.once(enterDelay, this, () => this.app.battlePrepareSystem.BattleGhost(this.draw.roleType));
  }

  private report(code: string): void {
    this.app.cpsSystem.EventRequest(code);
  }
}
