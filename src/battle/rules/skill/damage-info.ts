import type { ComponentHolder } from '../../../data/stats/component-holder';
import type { SkillInfo } from '../../../data/stats/skill-info';

export enum DamageType {
  CURE = 1,
  DAMAGE = 2,
  CRITICAL = 3,
  POISION = 4,
  Invincible = 5,
  Thorns = 6,
  LifeSteal = 7,
  GAUARD = 8,
  Dodge = 9,
}

/** A change of hit points that waits for the battle to apply it. */
export class DamageInfo {
  constructor(
    public source: ComponentHolder,
    public target: ComponentHolder,
    public skill: SkillInfo,
    /** Below 0 it hurts. */
    public value: number,
    public damageType: DamageType,
  ) {}
}
