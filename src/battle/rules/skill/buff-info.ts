import { ConfigData } from '../../../data/config/config-data';
import type { BuffConfig, EffectConfig, SearchConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { effectsOf } from '../../../data/stats/skill-rows';
import type { Actor } from './actor';

/** One buff on one holder. */
export class BuffInfo {
  /** What happens at the buff's occasion. */
  readonly effectConfig: readonly EffectConfig[];
  /** Whom that reaches; without it only the holder. */
  readonly search: SearchConfig | undefined;
  /** Seconds until it happens again, for buffs that repeat it. */
  interval: number;

  constructor(
    /** Who gave it. */
    public source: Actor,
    /** Who holds it. */
    readonly target: Actor,
    public skill: SkillInfo,
    readonly config: BuffConfig,
    /** Seconds left. */
    public time: number,
  ) {
    this.effectConfig = effectsOf(config);
    this.search = ConfigData.searchConfigs.get(config.SearchRule);
    this.interval = config.Interval;
  }
}
