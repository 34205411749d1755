import type { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../entity/battle-entity';
import type { MoveComponent } from '../entity/components/move-component';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import type { BattleEntityComponent } from '../entity/registry/battle-entity-component';

/** Aims skills and casts them. */
export const SkillUtils = {
  SetSkillTarget(
    _skill: SkillInfo,
    _move: MoveComponent,
    _entities: BattleEntityComponent,
    _source: BattleEntity,
  ): void {},
  UsePrecast(_caster: BattleEntity, _slot: WeaponSlot, _skill: SkillInfo): void {},
  UseCast(_caster: BattleEntity, _slot: WeaponSlot, _skill: SkillInfo): void {},
  UseSpasticity(_caster: BattleEntity, _slot: WeaponSlot, _skill: SkillInfo): void {},
};
