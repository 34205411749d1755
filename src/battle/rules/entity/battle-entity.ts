/*
 * Gives a transform entity a nick and two components, which nothing here assigns, so they must be
 * set before anybody reads them.
 */
import type { DamageStatisticSelementComponent } from '../match/damage-statistics';
import type { CurrentAttributeComponent } from './current-attributes';
import type { RoleType } from './kinds';
import { TransformEntity } from './transform-entity';

export class BattleEntity extends TransformEntity {
  nick!: string;
  readonly currentAttribute!: CurrentAttributeComponent;
  readonly damageStatisticSelementComponent!: DamageStatisticSelementComponent;

  /**
   * Answers no for whatever type is asked about, unless a subclass overrides it.
   */
  IsSameRoleType(_roleType: RoleType): boolean {
    return false;
  }
}
