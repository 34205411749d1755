import { engine } from '../engine';
import { AppLog } from './app-log';
import type { AnyStage, BaseStage } from './base-stage';
import type { Handed } from './base-system';
import { GlobalConfig } from './config';
import type { DeveloperTools } from './developer-tools';
import { passStep } from './life-cycle';
import { type ServiceClasses, type Services, serviceNames } from './services';

/** Gives the application object a field for each service. */
const ServiceHolder = class {} as new () => Services;

/** The one application object: it owns the services for the whole run, and exactly one stage runs in it. */
export class BaseApp extends ServiceHolder {
  private _stage: AnyStage | null = null;

  constructor(
    classes: ServiceClasses,
    /** Fetches the tools when a key asks for them, so that no player loads them. */
    private readonly loadTools: () => Promise<DeveloperTools>,
  ) {
    super();
    for (const name of serviceNames) Object.assign(this, { [name]: new classes[name](this) });
    this.updateSystem.regist(this.transitionSystem);
    engine.keys.up.add(this.onKeyUp, this);
  }

  get stage(): AnyStage | null {
    return this._stage;
  }

  /** Stops the running stage and starts this one, which goes on loading after the call. */
  runWithStage<Data>(stage: BaseStage<Data>, ...data: Handed<Data>): void {
    if (this._stage) void passStep(this._stage, 'doStop');
    this._stage = stage;
    stage.init(this, ...data);
  }

  async onKeyUp(key: string): Promise<void> {
    if (key !== 'F2' && key !== 'F4' && key !== 'F9') return;
    AppLog.log(key);
    const { Test, GMSystem } = await this.loadTools();
    if (key === 'F9') Test.Test(this);
    if (key === 'F2') Test.TestClase(this);
    if (key === 'F4' && this.stage && !this.stage.getBean(GMSystem)) {
      GlobalConfig.openGm = true;
      this.stage.addSystem(new GMSystem());
    }
  }
}
