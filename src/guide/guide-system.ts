import type { BaseApp } from '../app/base-app';
import type { AnyStage } from '../app/base-stage';
import type { Updatable } from '../app/updatable';
import type { BattleData } from '../battle/rules/match/battle-data';
import { GuideStep } from '../data/guide-step';
import { GuideData } from '../data/records/guide-data';
import { SaveGuideDataCmd } from '../data/records/save-cmds';
import { engine } from '../engine';
import { List, type UINode } from '../engine/ui';
import { type GuideInfo, Shape } from './guide-info';
import { GuideOverlay } from './guide-overlay';
import { areaOf, canBePressed } from './reach';
import { steps } from './steps';
import { teachToHide } from './teach-to-hide';

/**
 * Leads a new player through the first battles and the lobby, one step at a time. A step can be seen only while the
 * player can do what it asks for: it gives way to whatever lies over its target, and comes back afterwards.
 */
export class GuideSystem implements Updatable {
  /** The last step that was run since the game started. */
  private last = -1;
  private step = GuideStep.ShowTextDelay;
  private info: GuideInfo | null = null;
  /** Seconds until the step may be seen. */
  private wait = 0;
  /** Where the step belongs to. */
  private stage: AnyStage | null = null;
  private overlay: GuideOverlay | null = null;
  /** What the step points at, as long as it can be seen. */
  private target: UINode | null = null;
  /** What it is about to point at, or does, as long as that can be pressed. */
  private heard: UINode | null = null;
  private targets: readonly UINode[] = [];

  constructor(private readonly app: BaseApp) {}

  private get guideData(): GuideData {
    return this.app.appData.guideData;
  }

  /** A step keeps the player's hero where he is. */
  get isShow(): boolean {
    return this.target !== null && this.info?.shape !== Shape.Open;
  }

  /**
   * Shows the current step of the tutorial after some milliseconds, but each one only once. Whoever is quicker, and presses
   * what it is about to point at, has completed it.
   */
  guideRun(delay = 0): void {
    const { guideIndex } = this.guideData;
    if (guideIndex <= this.last) return;
    this.last = guideIndex;
    this.run(delay);
  }

  /** Leads on from a step, also if the player was there before. */
  guideFrom(step: GuideStep, delay = 0): void {
    this.guideData.guideIndex = step;
    this.last = step - 1;
    this.guideRun(delay);
  }

  /** Ends the lessons up to this step, whether the player has had them or not. */
  guideUpTo(step: GuideStep): void {
    if (this.guideData.guideIndex > step) return;
    this.guideData.guideIndex = step;
    this.guidePause();
  }

  run(delay = 0): void {
    const step: GuideStep = this.guideData.guideIndex;
    const info = steps[step];
    if (!info) return;
    if (info.isDue?.(this.app) === false) {
      this.guidePause();
      if (info.next !== undefined) this.guideRun();
    } else if (info.prepare?.(this.app) === false) this.guideFrom(step - 1, delay);
    else this.show(step, info, delay);
  }

  /** Begins with the next frame: the press that led here is still on its way, and must not complete this step, too. */
  private show(step: GuideStep, info: GuideInfo, delay: number): void {
    this.hide();
    Object.assign(this, { step, info, wait: delay / 1000, stage: this.app.stage });
    this.overlay?.destroy();
    this.overlay = new GuideOverlay(GuideStep[step], info, () => this.skip());
    this.app.updateSystem.regist(this);
  }

  /** Completes the step that is shown. */
  guideNext(): void {
    const { info, step } = this;
    if (!info) return;
    this.hide();
    this.moveTo(step + 1);
    if (step === GuideStep.MoveToHide) teachToHide(this.app, this);
    if (info.next !== undefined) this.guideRun(info.next);
  }

  /** Goes on to the next step without showing it. */
  guidePause(): void {
    this.hide();
    this.moveTo(this.guideData.guideIndex + 1);
  }

  private moveTo(step: GuideStep): void {
    this.guideData.guideIndex = step;
    if (this.guideData.inGuide) void new SaveGuideDataCmd(this.app).send();
    else this.dispose();
  }

  private skip(): void {
    this.app.cpsSystem.EventRequest(`guide_skip_${this.guideData.guideIndex + 1}`);
    this.dispose();
  }

  /** Ends the tutorial for good. */
  dispose(): void {
    this.hide();
    engine.timers.clearAll(this);
    this.guideData.guideIndex = GuideData.MaxGuide + 1;
    this.app.localStorageSystem.together(() => {
      this.app.localStorageSystem.SetInt('isFirstBattle', 1);
      void new SaveGuideDataCmd(this.app).send();
    });
    this.overlay?.destroy();
    this.overlay = null;
  }

  hide(): void {
    this.giveWay();
    this.info = null;
    this.app.updateSystem.unregist(this);
  }

  // ---- as long as a step lasts

  frameUpdate(delta: number): void {
    const { info, app } = this;
    if (!info) return;
    if (app.stage !== this.stage) {
      // the next stage may show the step again
      this.last = Math.min(this.last, this.step - 1);
      this.hide();
      return;
    }
    this.wait -= delta;
    const target = info.digTarget();
    const targets = target ? (info.targets?.() ?? [target]) : [];
    if (!target || !(targets.length ? targets : [target]).some(canBePressed)) {
      this.giveWay();
      return;
    }
    if (target !== this.heard) this.listen(target, targets);
    if (this.wait > 0) return;
    if (!this.target) this.point(target);
    this.overlay!.aim(areaOf(target));
  }

  private listen(target: UINode, targets: readonly UINode[]): void {
    this.giveWay();
    Object.assign(this, { heard: target, targets });
    for (const each of targets) each.on(this.info!.event ?? 'click', this, this.guideNext);
  }

  private point(target: UINode): void {
    this.target = target;
    if (this.info!.shape === Shape.AnyPress) engine.stage.on('click', this, this.guideNext);
    this.setPause(true);
    this.overlay!.lead(this.targets);
    this.app.layerSystem.addToGuideLayer(this.overlay!);
  }

  private giveWay(): void {
    for (const each of this.targets) each.off(this.info!.event ?? 'click', this, this.guideNext);
    this.heard = null;
    this.targets = [];
    if (!this.target) return;
    engine.stage.off('click', this, this.guideNext);
    this.setPause(false);
    this.overlay!.removeSelf();
    this.target = null;
  }

  /** The battle waits, where the step wants it, and what the player could scroll away holds still. */
  private setPause(isPaused: boolean): void {
    const { info, stage } = this;
    for (let node = this.target; node; node = node.parent)
      if (node instanceof List) node.scrollEnabled = !isPaused;
    if (!info!.isPause || !stage!.isBattleStage()) return;
    const { entityComponent } = stage!.stageData as BattleData;
    if (isPaused) entityComponent.pauseEntity();
    else entityComponent.startEntity();
  }
}

declare module '../app/services' {
  interface Services {
    guideSystem: GuideSystem;
  }
}
