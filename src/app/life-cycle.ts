import { AppLog } from './app-log';
import type { BaseApp } from './base-app';
import type { LogicData } from './logic-data';
import type { Notice } from './notice';
import type { Updatable } from './updatable';

/** How far a stage, system or mediator has come. */
export enum LifeCycle {
  isIniting = 1,
  isInited = 2,
  isStarting = 3,
  isStarted = 4,
  isStopping = 5,
  isStoped = 6,
}

/** What can say how far it has come. It hears of records and has frames until it stops. */
export abstract class Living {
  protected _state = LifeCycle.isStoped;
  /** A step of it, or of one of its parts, went wrong: it will never be there. */
  hasFailed = false;
  abstract readonly app: BaseApp;
  private readonly heardOf: [record: LogicData, property: Notice<unknown[]>][] = [];
  private readonly running = new Set<Updatable>();

  isInited(): boolean {
    return this._state === LifeCycle.isInited;
  }

  isStarted(): boolean {
    return this._state === LifeCycle.isStarted;
  }

  isStopped(): boolean {
    return this._state === LifeCycle.isStoped;
  }

  /** Calls `handler` whenever a record tells of this change. */
  protected listen<Args extends unknown[]>(
    record: LogicData,
    property: Notice<Args>,
    handler: (this: this, ...args: NoInfer<Args>) => void,
  ): void {
    record.regist(property, this, handler);
    this.heardOf.push([record, property]);
  }

  /** Lets it, or something of its own, have its frames and seconds. */
  protected runFrames(updatable: Updatable): void {
    this.app.updateSystem.regist(updatable);
    this.running.add(updatable);
  }

  protected unregistAll(): void {
    for (const [record, property] of this.heardOf.splice(0)) record.unregist(property, this);
    for (const updatable of this.running) this.app.updateSystem.unregist(updatable);
    this.running.clear();
  }
}

/** A part of a container. Each step's promise resolves when the part has passed the step. */
export interface Bean {
  hasFailed: boolean;
  isInited(): boolean;
  doInit(): Promise<void>;
  doStart(): Promise<void>;
  doStop(): Promise<void>;
}

export type Step = 'doInit' | 'doStart' | 'doStop';

/** Runs one step of a part, and writes a failure to the console. Answers whether the step was passed. */
export async function passStep(bean: Bean, step: Step, label = 'ERROR:'): Promise<boolean> {
  try {
    await bean[step]();
    return true;
  } catch (error) {
    AppLog.error(label, error instanceof Error ? error.stack : error);
    bean.hasFailed = true;
    return false;
  }
}
