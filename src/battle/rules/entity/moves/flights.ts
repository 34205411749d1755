import { EMath } from '../../../../app/utils/e-math';
import { type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';
import type { TransformEntity } from '../transform-entity';
import { MoveAction } from './move-action';

/** Straight on: `forward` is the velocity. */
export class DirectionMoveAction extends MoveAction {
  protected override step(delta: number): void {
    this.moveBy(this.moveComponent.forward, delta);
  }
}

/** Stays where it is until its entity dies. */
export class KeepPosAction extends MoveAction {
  protected override step(): void {}

  protected override isOver(): boolean {
    return false;
  }
}

const wanted = new Vector3();
const ahead = new Vector3();

/** After its target, as sharply as it can turn. */
export class TraceMoveAction extends MoveAction {
  target: TransformEntity | null = null;
  /** Degrees in a frame. */
  perFrameAngle = 0;

  protected override step(delta: number): void {
    const { moveComponent } = this;
    if (this.target) this.turnTo(this.target.moveComponent.pos);
    this.moveBy(moveComponent.forward, delta);
  }

  private turnTo(target: ReadonlyVector3): void {
    const { pos, forward } = this.moveComponent;
    wanted.subVectors(target, pos).setY(forward.y).normalize();
    ahead.copy(forward).normalize();
    const angle = Math.acos(EMath.clamp(ahead.dot(wanted), -1, 1));
    if (angle < 1e-6) return;
    const turn = Math.min(angle, this.perFrameAngle * EMath.DegToPi);
    const isLeft = ahead.z * wanted.x - ahead.x * wanted.z > 0;
    this.moveComponent.forward = turnAboutUp(ahead.copy(forward), isLeft ? turn : -turn);
  }

  protected override isOver(): boolean {
    return this.duration < 0;
  }
}

/** Up and down again, as if thrown. */
export class CurveMoveAction extends MoveAction {
  InitUpSpeed = new Vector3(0, 100, 0);
  /** Gravity. */
  readonly Accelerated = new Vector3(0, -9.8, 0);

  protected override step(delta: number): void {
    this.moveBy(ahead.copy(this.moveComponent.forward).add(this.InitUpSpeed), delta);
    this.InitUpSpeed.addScaledVector(this.Accelerated, delta);
  }
}

/** Turns a vector by radians. Turning from z to x is positive. */
export function turnAboutUp(vector: Vector3, angle: number): Vector3 {
  const { x, z } = vector;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  vector.x = x * cos + z * sin;
  vector.z = z * cos - x * sin;
  return vector;
}
