/*
 * Moves an entity that is pushed or pulled, in two ways. A knock-back gets direction, end
 * position, speed and duration from its caller, and checks each new place against the floor before
 * committing it. The pull to a point works out its own direction and distance in `setData`, needs
 * no duration, and ends when that distance is used up.
 */
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { type Point, Vector3 } from '../../../../engine/core/maths';
import { InterruptDurationUpdateAction } from '../actions/interrupt-action';
import { PathUtils } from '../path-utils';
import type { TransformEntity } from '../transform-entity';
import { MoveAction } from './move-action';

/**
 * Scratch vectors shared by all knock-backs; `execute` fills them anew before reading them.
 */
const next = new Vector3();
const rest = new Vector3();

/** Knocks its entity back, as far as the floor goes. */
export class HitBackMoveAction extends InterruptDurationUpdateAction {
  speed = 0;
  /** What did it, for those who want to know. */
  skill: SkillInfo | null = null;
  distance = 0;
  override canInterrupt = false;
  private readonly _direction = new Vector3();
  private readonly _endPos = new Vector3();

  constructor(private readonly entity: TransformEntity) {
    super();
  }

  get direction(): Vector3 {
    return this._direction;
  }

  set direction(direction: Readonly<Point>) {
    this._direction.copy(direction);
  }

  get endPos(): Vector3 {
    return this._endPos;
  }

  set endPos(pos: Readonly<Point>) {
    this._endPos.copy(pos);
  }

  override execute(delta: number): void {
    const { pos } = this.entity.moveComponent;
    // The direction is used as given, so it needs unit length for `speed` to mean units per
    // second.
    next.copy(pos).addScaledVector(this._direction, delta * this.speed);
    // A negative product means that the step went past the end: from 1.9 by 1.4 to 3.3, with the
    // end at 2.5, gives 2.5.
    if (rest.subVectors(this._endPos, next).dot(this._direction) < 0) next.copy(this._endPos);
    this.moveTo(next);
  }

  override complete(): void {
    this.moveTo(this._endPos);
  }

  private moveTo(target: Vector3): void {
    const { moveComponent } = this.entity;
    // A step that leaves the floor is dropped whole, not shortened to the rim.
    if (!PathUtils.isJoined(moveComponent.pos, target)) return;
    moveComponent.pos = target;
    moveComponent.commit();
  }
}

/** Draws its entity to a point until their edges touch, whatever the floor is like. */
export class PosMoveAction extends MoveAction {
  private readonly direction = new Vector3();
  private speed = 0;
  private distance = 0;

  setData(target: Vector3, speed: number): void {
    const { pos, r } = this.moveComponent;
    this.speed = speed;
    this.direction.subVectors(target, pos);
    // Negative if the point is already within the radius; the single step then leads away from it.
    this.distance = this.direction.length() - r;
    this.direction.normalize();
    this.clear();
  }

  override frameUpdate(delta: number): void {
    if (!this.isComplete) this.step(delta);
  }

  protected override step(delta: number): void {
    const way = Math.min(this.speed * delta, this.distance);
    // Exact comparison works because `Math.min` returns the distance itself on the last step.
    if (way === this.distance) this.complete();
    this.distance -= way;
    this.moveBy(this.direction, way);
  }
}
