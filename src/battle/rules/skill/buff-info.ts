import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import type { BuffConfig, EffectConfig } from '../../../data/config/skills';
import type { ComponentHolder } from '../../../data/stats/component-holder';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { effectsOf } from '../../../data/stats/skill-rows';

/** One buff on one holder. */
export class BuffInfo extends LogicData {
  static readonly TIME_CHANGE = notice('time-change');

  /** What runs at the buff's occasion. */
  readonly effectConfig: readonly EffectConfig[];
  /** Seconds until the next run of a buff that runs again and again. */
  interval: number;
  private _time = 0;

  constructor(
    /** Who gave it. */
    public source: ComponentHolder,
    /** Who holds it. */
    readonly target: ComponentHolder,
    public skill: SkillInfo,
    readonly config: BuffConfig,
  ) {
    super();
    this.effectConfig = effectsOf(config);
    this.interval = config.Interval;
  }

  /** Seconds left. */
  get time(): number {
    return this._time;
  }

  set time(seconds: number) {
    if (seconds !== this._time) this.changeProperty(BuffInfo.TIME_CHANGE);
    this._time = seconds;
  }
}
