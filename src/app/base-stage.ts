import { AbstractContainer } from './abstract-container';
import type { BaseApp } from './base-app';
import { type AnySystem, BaseSystem, type Handed } from './base-system';
import { LifeCycle, passStep } from './life-cycle';

/** Belongs to no screen: services hang mediators here that serve the whole stage, also while that is still loading. */
export class StageGlobalSystem extends BaseSystem {
  protected override get isOpen(): boolean {
    return this.hasBegun;
  }
}

/** The lobby, the campaign map or a battle: one of them runs at a time, with its screens as children. */
export class BaseStage<Data = undefined> extends AbstractContainer<AnySystem> {
  /** Always the first child. */
  GlobalSystem!: StageGlobalSystem;
  /** Pop-ups that show one after the other; the first stays here while it is shown. */
  readonly systemStack: BaseSystem[] = [];
  /** Screens that came while the stage was loading, too late to begin with it. */
  private readonly latecomers = new Set<AnySystem>();
  private _app!: BaseApp;
  private _data!: Data;

  /** Called by `runWithStage` alone. */
  init(app: BaseApp, ...data: Handed<Data>): void {
    this._app = app;
    this._data = data[0] as Data;
    this._state = LifeCycle.isIniting;
    this.GlobalSystem = new StageGlobalSystem();
    this.addSystem(this.GlobalSystem);
    void this.begin();
  }

  private async begin(): Promise<void> {
    if (!(await passStep(this, 'doInit', 'doInit ERROR:'))) return;
    if (this._app.stage !== this) return; // another stage took over while this one was loading
    this._state = LifeCycle.isInited;
    await passStep(this, 'doStart', 'doStart ERROR:');
  }

  get app(): BaseApp {
    return this._app;
  }

  get stageData(): Data {
    return this._data;
  }

  isBattleStage(): boolean {
    return false;
  }

  /** Called when something that the stage can't do without is missing. Stages that have a way back take it. */
  giveUp(): void {}

  protected override childFailed(): void {
    this.giveUp();
  }

  override async doStart(): Promise<void> {
    await super.doStart();
    if (!this.isStarted()) return; // another stage took over
    for (const system of this.latecomers) this.addBean(system);
    this.latecomers.clear();
    this.showStackSystem();
  }

  /** For stages that register with the update loop. */
  frameUpdate?(delta: number): void;
  secondUpdate?(delta: number): void;

  /** For stages that have a loading picture of their own. */
  showLoading(): void {}
  hideLoding(): void {}

  /** Opens a screen. */
  // biome-ignore lint/suspicious/noExplicitAny: a system may expect any kind of stage
  addSystem<SystemData>(system: BaseSystem<SystemData, any>, ...data: Handed<SystemData>): void {
    system.init(this, ...data);
    this.addBean(system);
  }

  /** A reward may come at any moment, as when a store answers late: then it opens as soon as the stage is there. */
  override addBean(system: AnySystem): void {
    super.addBean(system);
    if (this.hasBegun && !this.isOpen) this.latecomers.add(system);
  }

  /** Screens that have been opened and still load what they show. */
  get opening(): AnySystem[] {
    return [...this._beans].filter((system) => !system.isStarted() && !system.hasFailed);
  }

  /** Whether the player waits for the stage, or for a screen that he has opened on it. */
  get isAwaited(): boolean {
    if (this.isStarted()) return this.opening.length > 0;
    return !this.hasFailed && ![...this._beans].some((system) => system.hasFailed);
  }

  /** Queues a pop-up; with `first`, it comes right after the one that is shown now. */
  addStackSystem(system: BaseSystem, first = false): void {
    if (first) this.systemStack.unshift(system);
    else this.systemStack.push(system);
  }

  showStackSystem(): void {
    const next = this.systemStack[0];
    if (next && !this._beans.has(next)) this.addSystem(next);
  }

  isInStack(system: AnySystem): boolean {
    return this.systemStack.includes(system);
  }

  override removeBean(bean: AnySystem): void {
    this.latecomers.delete(bean);
    super.removeBean(bean);
    const place = this.systemStack.indexOf(bean);
    if (place < 0) return;
    this.systemStack.splice(place, 1);
    this.showStackSystem();
  }
}

// biome-ignore lint/suspicious/noExplicitAny: stands for a stage with any data
export type AnyStage = BaseStage<any>;
