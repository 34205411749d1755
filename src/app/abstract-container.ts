import { type Bean, LifeCycle, Living, passStep, type Step } from './life-cycle';

// biome-ignore lint/suspicious/noExplicitAny: looks a class up, whatever its constructor takes
type ClassOf<T> = abstract new (...args: any[]) => T;

/** Keeps its children, the beans, in order and takes them through the steps of life together. */
export abstract class AbstractContainer<Child extends Bean = Bean> extends Living implements Bean {
  /** Loading steps in all and finished ones, for containers that count them. */
  total = 0;
  current = 0;
  protected readonly _beans: Child[] = [];
  /** Whoever was closed while it was loading has nothing to begin any more. */
  private wasStopped = false;

  get progress(): number {
    return this.total === 0 ? 1 : this.current / this.total;
  }

  /** Children that a child brings along while it begins are among them. */
  doInit(): Promise<void> {
    if (this.wasStopped && this.isStopped()) return Promise.resolve();
    return this.passTogether(this._beans, 'doInit', LifeCycle.isInited);
  }

  doStart(): Promise<void> {
    const ready = this._beans.filter((bean) => bean.isInited());
    return this.passTogether(ready, 'doStart', LifeCycle.isStarted);
  }

  doStop(): Promise<void> {
    this.wasStopped = true;
    return this.passTogether(this._beans, 'doStop', LifeCycle.isStoped);
  }

  /** After a child's failure the container stays in its state, and whoever waits for it does not go on. */
  private async passTogether(beans: readonly Child[], step: Step, passed: LifeCycle): Promise<void> {
    const results = await Promise.all(Array.from(beans, (bean) => passStep(bean, step)));
    if (results.includes(false)) return new Promise(() => {});
    this._state = passed;
  }

  /** Appends a child. In a running container it starts at once, else it waits for the container's own steps. */
  addBean(bean: Child): void {
    this._beans.push(bean);
    if (this.isStarted()) void this.startLate(bean);
  }

  private async startLate(bean: Child): Promise<void> {
    const isReady = await passStep(bean, 'doInit');
    // It may have been closed while it was loading.
    if (isReady && this.isStarted() && this._beans.includes(bean)) await passStep(bean, 'doStart');
  }

  removeBean(bean: Child): void {
    const index = this._beans.indexOf(bean);
    if (index < 0) return;
    this._beans.splice(index, 1);
    void passStep(bean, 'doStop');
  }

  removeBeans(beans: readonly Child[]): void {
    for (const bean of beans) this.removeBean(bean);
  }

  /** The first child of this class or of a subclass. */
  getBean<T>(cls: ClassOf<T>): T | null {
    for (const bean of this._beans) if (bean instanceof cls) return bean;
    return null;
  }
}
