/*
 * Keeps an entity at the place of another one by copying position and direction in each step.
 * Without a source it stays where it is, but its duration still runs out.
 */
import type { FxConfig } from '../../../../data/config/skills';
import type { ReadonlyVector3 } from '../../../../engine/core/maths';
import { HeroModelComponent } from '../components/hero-model-component';
import type { TransformEntity } from '../transform-entity';
import { MoveAction } from './move-action';

/** Places by which visual effects name the weapon. */
const leftGun = 4;
const rightGun = 5;

/** Stays with somebody, at a place of the body that the visual effect names. */
export class FollowMoveAction extends MoveAction {
  fxConfig: FxConfig | null = null;
  private followed: TransformEntity | null = null;
  private model: HeroModelComponent | null = null;

  get source(): TransformEntity | null {
    return this.followed;
  }

  set source(entity: TransformEntity | null) {
    this.followed = entity;
    // Looked up once, so the model component must be there before the source is assigned.
    this.model = entity?.GetComponent(HeroModelComponent) ?? null;
  }

  protected override step(): void {
    if (!this.followed) return;
    const { moveComponent } = this;
    const { pos, forward } = this.followed.moveComponent;
    // The setters copy the numbers, so the two entities never share a vector.
    moveComponent.pos = this.anchorOf(pos);
    moveComponent.forward = forward;
    moveComponent.commit();
  }

  private anchorOf(pos: ReadonlyVector3): ReadonlyVector3 {
    const anchor = this.fxConfig?.Pos;
    const isAtGun = anchor === leftGun || anchor === rightGun;
    // Without a model or a gun position, the effect falls back to the body's own position.
    return (isAtGun && this.model?.leftGunPos) || pos;
  }

  protected override isOver(): boolean {
    return this.duration < 0;
  }
}
