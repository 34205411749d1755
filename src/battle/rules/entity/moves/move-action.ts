import { type Point, Vector3 } from '../../../../engine/core/maths';
import { InterruptAction } from '../actions/interrupt-action';
import type { MoveComponent } from '../components/move-component';
import type { TransformEntity } from '../transform-entity';

const place = new Vector3();

/**
 * Moves its entity for a while. Every entity keeps one of each kind: take it with `GetAction`, `clear` it, give it its
 * numbers and queue it. Without a duration it neither moves nor ends.
 */
export abstract class MoveAction extends InterruptAction {
  /** Seconds left. */
  duration = 0;
  protected readonly moveComponent: MoveComponent;

  constructor(protected readonly entity: TransformEntity) {
    super();
    this.moveComponent = entity.moveComponent;
  }

  override frameUpdate(delta: number): void {
    if (this.duration <= 0) return;
    this.duration -= delta;
    this.step(delta);
    if (this.isOver()) this.complete();
  }

  protected abstract step(delta: number): void;

  protected isOver(): boolean {
    return this.duration <= 0;
  }

  /** Moves by a velocity, in units per second. */
  protected moveBy(velocity: Readonly<Point>, delta: number): void {
    const { moveComponent } = this;
    moveComponent.pos = place.copy(moveComponent.pos).addScaledVector(velocity, delta);
    moveComponent.commit();
  }
}
