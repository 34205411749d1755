import { DamageType } from '../../../data/config/skill-codes';
import type { ComponentHolder } from '../../../data/stats/component-holder';
import type { SkillInfo } from '../../../data/stats/skill-info';

export { DamageType };

/** A change of hit points that waits to be applied. */
export class DamageInfo {
  constructor(
    /** Who is credited: for a projectile, whoever shot it. */
    readonly source: ComponentHolder,
    readonly target: ComponentHolder,
    readonly skill: SkillInfo,
    /** Below 0 it hurts. */
    public value = 0,
    public damageType = DamageType.DAMAGE,
  ) {}
}
