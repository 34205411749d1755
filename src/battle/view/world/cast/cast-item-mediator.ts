import { MoveType, ProjectileType } from '../../../../data/config/skill-codes';
import { animatorOf, findChild, setDanger } from '../../../../engine/scene';
import type { CastEntity } from '../../../rules/skill/cast-entity';
import { FxItemMediator } from './fx-item-mediator';

/** Length of a hook's rope for each unit between it and whoever threw it. */
const ropeLength = 3.5;

/** Shows a projectile, a hook on its rope, or a danger area. */
export class CastItemMediator extends FxItemMediator<CastEntity> {
  private readonly animator = animatorOf(findChild(this.owner, 'GameObject') ?? this.owner);
  private readonly rope = this.owner.children[0]?.children[1];

  get castEntity(): CastEntity | null {
    return this.entity;
  }

  /** What can strike the player marks its place in red. A danger area has filled at the moment of the blow. */
  override begin(cast: CastEntity, frame: number): void {
    super.begin(cast, frame);
    const { campElementComponent } = cast.battleData.playerInfo;
    setDanger(this.owner, !campElementComponent.IsSameCamp(cast.source));
    if (this.animator && cast.config.ProjectileType === ProjectileType.warn)
      this.animator.speed = this.animator.length / cast.lifeTime;
  }

  override follow(frame: number): void {
    super.follow(frame);
    const { entity, rope, owner } = this;
    if (!rope || entity?.config.MoveType !== MoveType.Hook) return;
    rope.scale.y = owner.position.distanceTo(entity.source.moveComponent.pos) * ropeLength;
  }
}
