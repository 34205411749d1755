import type { BaseApp } from './base-app';
import type { AnyStage } from './base-stage';
import type { AnySystem } from './base-system';
import { type Bean, LifeCycle, Living } from './life-cycle';
import type { Updatable } from './updatable';

/** Controls one view, widget or 3D object of a system. */
export class BaseMediator<System extends AnySystem = AnySystem> extends Living implements Bean {
  private _system!: System;
  private readonly running: Updatable[] = [];

  /** Mediators that need more than their system take it behind the system, as `addMediator` hands it over. */
  init(system: System, ..._values: never[]): void {
    this._state = LifeCycle.isIniting;
    this._system = system;
  }

  get system(): System {
    return this._system;
  }

  get systemData(): System['systemData'] {
    return this._system.systemData;
  }

  get stage(): AnyStage {
    return this._system.stage;
  }

  get stageData(): System['stageData'] {
    return this._system.stageData;
  }

  get app(): BaseApp {
    return this._system.app;
  }

  doInit(): Promise<void> {
    return this.enter(LifeCycle.isInited);
  }

  doStart(): Promise<void> {
    return this.enter(LifeCycle.isStarted);
  }

  doStop(): Promise<void> {
    this.stopListening();
    for (const updatable of this.running.splice(0)) this.app.updateSystem.unregist(updatable);
    return this.enter(LifeCycle.isStoped);
  }

  /** Lets the mediator itself, or something of its own, have its frames and seconds until the mediator stops. */
  protected runFrames(updatable: Updatable): void {
    this.app.updateSystem.regist(updatable);
    this.running.push(updatable);
  }

  private enter(state: LifeCycle): Promise<void> {
    this._state = state;
    return Promise.resolve();
  }
}
