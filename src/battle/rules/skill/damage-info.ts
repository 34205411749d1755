import { DamageType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { Actor } from './actor';

/** A change of hit points that waits to be applied. */
export class DamageInfo {
  constructor(
    /** Who is credited: for a projectile, whoever shot it. */
    readonly source: Actor,
    readonly target: Actor,
    readonly skill: SkillInfo,
    /** Below 0 it hurts. */
    public value = 0,
    public damageType = DamageType.DAMAGE,
  ) {}
}
