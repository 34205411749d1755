import { type Bean, LifeCycle, Living, passStep, type Step } from './life-cycle';

/** Keeps its children, the beans, in order and takes them through the steps of life together. */
export abstract class AbstractContainer<Child extends Bean = Bean> extends Living implements Bean {
  /** Loading steps in all and finished ones, for containers that count them. */
  total = 0;
  current = 0;
  /** A set: parts come and go while the others take a step, and none may be missed then. */
  protected readonly _beans = new Set<Child>();
  /** Children that joined late and are loading, each with a mark of its own for this time. */
  private readonly comings = new Map<Child, object>();
  /** Whoever was closed begins nothing any more, though it may have been loading. */
  private isClosed = false;
  /** The children have begun to load; who joins after them has missed that step. */
  protected hasBegun = false;

  get progress(): number {
    return this.total === 0 ? 1 : this.current / this.total;
  }

  /** Children that a child brings along while it begins are among them. */
  doInit(): Promise<void> {
    if (this.isClosed) return Promise.resolve();
    const passed = this.passTogether('doInit', LifeCycle.isInited);
    this.hasBegun = true;
    return passed;
  }

  doStart(): Promise<void> {
    return this.passTogether('doStart', LifeCycle.isStarted);
  }

  doStop(): Promise<void> {
    this.isClosed = true;
    this.unregistAll();
    return this.passTogether('doStop', LifeCycle.isStoped);
  }

  /** After a child's failure the container stays in its state, and whoever waits for it does not go on. */
  private async passTogether(step: Step, passed: LifeCycle): Promise<void> {
    const passing: Promise<boolean>[] = [];
    for (const bean of this._beans) {
      if (step !== 'doStart' || bean.isInited()) passing.push(passStep(bean, step));
    }
    const results = await Promise.all(passing);
    if (results.includes(false)) {
      this.hasFailed = true;
      if (step !== 'doStop') this.childFailed();
      return new Promise(() => {});
    }
    if (step === 'doStop' || !this.isClosed) this._state = passed;
  }

  /** For containers that have a way on without the child. */
  protected childFailed(): void {}

  /** Appends a child. In a running container it starts at once, else it waits for the container's own steps. */
  addBean(bean: Child): void {
    this._beans.add(bean);
    if (this.isRunning) void this.startLate(bean);
  }

  /** Whether children that join now begin at once. */
  protected get isOpen(): boolean {
    return this.isStarted();
  }

  private get isRunning(): boolean {
    return this.isOpen && !this.isClosed;
  }

  private async startLate(bean: Child): Promise<void> {
    const coming = {};
    this.comings.set(bean, coming);
    const isReady = await passStep(bean, 'doInit');
    // it may have left while it was loading, and a pooled one may have come back since
    if (this.comings.get(bean) !== coming) return;
    this.comings.delete(bean);
    if (isReady && this.isRunning && bean.isInited()) await passStep(bean, 'doStart');
  }

  removeBean(bean: Child): void {
    this.comings.delete(bean);
    if (this._beans.delete(bean)) void passStep(bean, 'doStop');
  }

  removeBeans(beans: readonly Child[]): void {
    for (const bean of beans) this.removeBean(bean);
  }

  /** The first child of this class or of a subclass. */
  getBean<T>(cls: abstract new (...args: never[]) => T): T | null {
    for (const bean of this._beans) if (bean instanceof cls) return bean;
    return null;
  }
}
