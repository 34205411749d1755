import { notice } from '../../../app/notice';
import { ConfigData } from '../../../data/config/config-data';
import type { EffectConfig, ProjectileConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import type { BattleEntity } from '../entity/battle-entity';
import { SoundComponent } from '../entity/components/sound-component';
import { TransformEntity } from '../entity/transform-entity';
import type { BattleData } from '../match/battle-data';

const size = new Vector3();

/** What a skill has put into the world. It ends with its time or with its skill, and is then used again: hold no ended one. */
export abstract class CastEntity extends TransformEntity {
  static readonly COLLIDER_TYPE_CHANGE = notice('collider-type-change');

  /** Whoever casts the skill. */
  source!: BattleEntity;
  skill!: SkillInfo;
  effect!: EffectConfig;
  config!: ProjectileConfig;
  readonly soundComponent = new SoundComponent();
  isOver = false;
  private _colliderType = true;

  /** Begins a new life. */
  begin(source: BattleEntity, skill: SkillInfo, effect: EffectConfig): void {
    this.commit(); // nobody hears any more what is left of the last one
    this.actionQueue.actionList.length = 0;
    this.source = source;
    this.skill = skill;
    this.effect = effect;
    this.config = ConfigData.projectileConfigs.get(effect.Projectile)!;
    this.isOver = false;
    this._colliderType = true;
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
    if (isOpen !== this._colliderType) this.changeProperty(CastEntity.COLLIDER_TYPE_CHANGE);
    this._colliderType = isOpen;
  }

  closeCollider(): void {
    this.colliderType = false;
    this.commit();
  }

  override frameUpdate(delta: number): void {
    super.frameUpdate(delta);
    this.lifeTime -= delta;
    if (this.lifeTime <= 0) this.die();
  }

  override die(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.lifeTime = 0;
    this.leave();
    super.die();
  }

  /** Does what it does at its end, and leaves the battle's lists. */
  protected abstract leave(): void;
}
