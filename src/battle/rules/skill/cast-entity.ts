/*
 * Ties an entity that a skill puts into the battle to its caster, skill and effect, and takes its
 * model and size from the projectile table. begin must run before anything else is read, since
 * battleData and url go through fields that it sets. A change of colliderType is announced by the
 * setter, and closeCollider commits it at once.
 */
import { notice } from '../../../app/notice';
import { ConfigData } from '../../../data/config/config-data';
import type { EffectConfig, ProjectileConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import { SoundComponent } from '../entity/components/sound-component';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { PassingEntity } from './passing-entity';

const size = new Vector3();

/** What a skill has put into the world. It ends with its time or with its skill. */
export abstract class CastEntity extends PassingEntity {
  static readonly COLLIDER_TYPE_CHANGE = notice('collider-type-change');

  /** Whoever casts the skill. */
  source!: BattleEntity;
  skill!: SkillInfo;
  effect!: EffectConfig;
  config!: ProjectileConfig;
  readonly soundComponent = new SoundComponent();
  private _colliderType = true;

  begin(source: BattleEntity, skill: SkillInfo, effect: EffectConfig): void {
    this.beginAnew();
    this.source = source;
    this.skill = skill;
    this.effect = effect;
    this.config = ConfigData.projectileConfigs.get(effect.Projectile)!;
    // Written past the setter, so a new beginning announces no change.
    this._colliderType = true;
    // A Scale of 0 or none counts as 1.
    this.scaleComponent.scale = size.setScalar(this.config.Scale || 1);
  }

  get battleData(): BattleData {
    return this.source.battleData;
  }

  /** The model that shows it. */
  get url(): string {
    return this.config.Res;
  }

  /** Whether it touches anybody. */
  get colliderType(): boolean {
    return this._colliderType;
  }

  set colliderType(isOpen: boolean) {
    // Setting the same value again announces nothing. The setter doesn't commit; that is left to
    // its caller.
    if (isOpen !== this._colliderType) this.changeProperty(CastEntity.COLLIDER_TYPE_CHANGE);
    this._colliderType = isOpen;
  }

  closeCollider(): void {
    this.colliderType = false;
    this.commit();
  }
}
