import type { BaseApp } from './base-app';
import type { AnyStage } from './base-stage';
import type { AnySystem } from './base-system';
import { type Bean, LifeCycle, Living } from './life-cycle';

/** Controls one view, widget or 3D object of a system. */
export class BaseMediator<System extends AnySystem = AnySystem> extends Living implements Bean {
  private _system!: System;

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
    this.unregistAll();
    return this.enter(LifeCycle.isStoped);
  }

  private enter(state: LifeCycle): Promise<void> {
    this._state = state;
    return Promise.resolve();
  }
}
