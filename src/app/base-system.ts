import { AbstractContainer } from './abstract-container';
import type { BaseApp } from './base-app';
import type { AnyStage } from './base-stage';
import { type Bean, LifeCycle } from './life-cycle';

/** What is handed over with a part: nothing when it takes no data. */
export type Handed<Data> = Data extends undefined ? [] : [data: Data];

/** A mediator that belongs to this kind of system and takes these values when it is added. */
interface MediatorOf<System, Values extends unknown[]> extends Bean {
  init: (system: System, ...values: Values) => void;
}

/** A screen, a pop-up or a part of a battle: it opens when it is added to the stage and closes when it is removed. */
export class BaseSystem<Data = undefined, StageData = unknown> extends AbstractContainer {
  private _app!: BaseApp;
  private _systemData!: Data;
  /** The stage that it was added to. */
  private owner!: AnyStage;

  init(stage: AnyStage, ...data: Handed<Data>): void {
    this._app = stage.app;
    this.owner = stage;
    this._state = LifeCycle.isIniting;
    this._systemData = data[0] as Data;
  }

  get app(): BaseApp {
    return this._app;
  }

  /** The stage that runs now, which may be a later one than the system was added to. */
  get stage(): AnyStage {
    return this._app.stage!;
  }

  get stageData(): StageData {
    return this.stage.stageData as StageData;
  }

  get systemData(): Data {
    return this._systemData;
  }

  addSystemData(data: Data): void {
    this._systemData = data;
  }

  protected override childFailed(): void {
    if (this._app.stage === this.owner) this.owner.giveUp();
  }

  addMediator<Values extends unknown[]>(mediator: MediatorOf<this, Values>, ...values: Values): void {
    mediator.init(this, ...values);
    this.addBean(mediator);
  }

  addMultiMediator(mediators: readonly MediatorOf<this, []>[]): void {
    for (const mediator of mediators) this.addMediator(mediator);
  }
}

// biome-ignore lint/suspicious/noExplicitAny: stands for a system with any data
export type AnySystem = BaseSystem<any, any>;
