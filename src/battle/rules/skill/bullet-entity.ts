import { BulletDisappearType, EffectType, ExecuteTime, MoveType } from '../../../data/config/skill-codes';
import type { EffectConfig } from '../../../data/config/skills';
import { AttributeComponent } from '../../../data/stats/attributes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import type { CampElementComponent } from '../entity/components/camp-component';
import { isBox } from '../entity/guards';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import { BuffComponent } from './buff-component';
import { interruptSkill } from './interrupt-skill';
import { SkillExecutor } from './skill-executor';
import { WarnEntity } from './warn-entity';

/** Something that flies, rides or lies about and strikes: by touch, again and again, or when it ends. Its buffs tell. */
export class BulletEntity extends WarnEntity {
  override readonly kind = 'bullet';
  readonly buffComponent = new BuffComponent();
  /** Of these only the attack counts: as it was when the bullet was fired. */
  readonly attributeComponent = new AttributeComponent();
  /** Where it was a frame ago. */
  readonly lastPos = new Vector3();
  /** Whom it overlaps: they are struck again only when they come back. */
  readonly touched: Target[] = [];

  override begin(source: BattleEntity, skill: SkillInfo, effect: EffectConfig): void {
    super.begin(source, skill, effect);
    this.touched.length = 0;
    this.indicateInfo = null;
    for (const stat of this.attributeComponent.attributes) stat.buffValue = 0;
  }

  /** It is on the side of whoever fired it. */
  get campElementComponent(): CampElementComponent {
    return this.source.campElementComponent;
  }

  get isBeam(): boolean {
    return this.effect.Type === EffectType.Extended_Bullet;
  }

  override frameUpdate(delta: number): void {
    this.lastPos.copy(this.moveComponent.pos);
    this.buffComponent.frameUpdate(delta);
    if (!this.isOver) super.frameUpdate(delta);
  }

  /** Whether somebody is there to be struck: an enemy, or a box, that stands. */
  canHit(target: Target): boolean {
    if (isBox(target)) return target.currentAttribute.IsAlive;
    return target.statusComponent.isAlive && !this.campElementComponent.IsSameCamp(target);
  }

  /** It has touched somebody. */
  Trigger(target: Target): void {
    SkillExecutor.ExecuteBulletBuffs(this, target, ExecuteTime.HIT);
    const kind = isBox(target) ? BulletDisappearType.HitChest : BulletDisappearType.HitRole;
    if (this.isOver || !(this.config.BulletDisappearType & kind)) return;
    this.die();
    this.commit();
    this.FollowBulletStop();
  }

  /** What rides on a charging fighter ends his charge. */
  private FollowBulletStop(): void {
    if (this.config.MoveType !== MoveType.Follow) return;
    this.source.CleanAction();
    this.source.interrupt();
    interruptSkill(this.skill, this.battleData);
  }

  /** Its last blow comes first, while it can still be seen and heard. */
  protected override leave(): void {
    const { bulletComponent, fxComponent } = this.battleData;
    this.buffComponent.RemoveAllBuff();
    fxComponent.letGo(this);
    super.leave();
    bulletComponent.removeBullet(this);
    bulletComponent.commit();
  }
}

/** Flies home with the first one whom it has caught. */
export class HookBulletEntity extends BulletEntity {
  override Trigger(target: Target): void {
    super.Trigger(target);
    this.closeCollider();
  }
}
