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
  /** Where the step belongs to. */
  private stage: AnyStage | null = null;
  private overlay: GuideOverlay | null = null;
  /** What the step points at, as long as it can be seen. */
  private target: UINode | null = null;
  private targets: readonly UINode[] = [];

  constructor(private readonly app: BaseApp) {}

  private get guideData(): GuideData {
    return this.app.appData.guideData;
  }

  /** A step keeps the player's hero where he is. */
  get isShow(): boolean {
    return this.target !== null && this.info?.shape !== Shape.Open;
  }

  /** Shows the current step of the tutorial, but each one only once. Whoever hears the story again begins anew. */
  guideRun(): void {
    const { guideIndex } = this.guideData;
    if (guideIndex === GuideStep.ShowTextDelay) this.last = -1;
    if (guideIndex <= this.last) return;
    this.last = guideIndex;
    this.run();
  }

  run(): void {
    const step: GuideStep = this.guideData.guideIndex;
    const info = steps[step];
    if (!info) return;
    if (info.isDue?.(this.app) === false) {
      this.guidePause();
      if (info.next !== undefined) this.guideRun();
    } else this.show(step, info);
  }

  private show(step: GuideStep, info: GuideInfo): void {
    this.hide();
    Object.assign(this, { step, info, stage: this.app.stage });
    this.overlay?.destroy();
    this.overlay = new GuideOverlay(GuideStep[step], info, () => this.skip());
    this.app.updateSystem.regist(this);
    this.frameUpdate();
  }

  /** Completes the step that is shown. */
  guideNext(): void {
    const { info, step } = this;
    if (!info) return;
    this.hide();
    this.moveTo(step + 1);
    if (step === GuideStep.MoveToHide) teachToHide(this.app, this);
    if (info.next === 0) this.guideRun();
    else if (info.next) {
      engine.timers.once(info.next, this, () => {
        if (this.guideData.isInStep(step + 1)) this.guideRun();
      });
    }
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

  frameUpdate(): void {
    const { info, app } = this;
    if (!info) return;
    if (app.stage !== this.stage) {
      // the next stage may show the step again
      this.last = Math.min(this.last, this.step - 1);
      this.hide();
      return;
    }
    const target = info.digTarget();
    const targets = target ? (info.targets?.() ?? [target]) : [];
    if (!target || !(targets.length ? targets : [target]).some(canBePressed)) {
      this.giveWay();
      return;
    }
    if (target !== this.target) this.point(target, targets);
    this.overlay!.aim(areaOf(target));
  }

  private point(target: UINode, targets: readonly UINode[]): void {
    this.giveWay();
    Object.assign(this, { target, targets });
    const { event = 'click', shape } = this.info!;
    if (shape === Shape.AnyPress) engine.stage.on('click', this, this.guideNext);
    else for (const each of targets) each.on(event, this, this.guideNext);
    this.setPause(true);
    this.app.layerSystem.addToGuideLayer(this.overlay!);
  }

  private giveWay(): void {
    if (!this.target) return;
    const { event = 'click' } = this.info!;
    engine.stage.off('click', this, this.guideNext);
    for (const each of this.targets) each.off(event, this, this.guideNext);
    this.setPause(false);
    this.overlay!.removeSelf();
    this.target = null;
    this.targets = [];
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
