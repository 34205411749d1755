import { InterruptAction } from '../actions/interrupt-action';
import type { MoveComponent } from '../components/move-component';
import type { TransformEntity } from '../transform-entity';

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
  protected moveBy(velocity: { x: number; y: number; z: number }, delta: number): void {
    const { moveComponent } = this;
    const { pos } = moveComponent;
    pos.set(pos.x + velocity.x * delta, pos.y + velocity.y * delta, pos.z + velocity.z * delta);
    moveComponent.pos = pos;
    moveComponent.commit();
  }
}
