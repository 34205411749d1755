import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import { type Point, type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';

const fineness = 1e7;
const steady = (value: number) => Math.round(value * fineness) / fineness + 0; // no -0

/** Browsers differ in the last digit of sines: without it the same battle goes the same way everywhere. */
function write(into: Vector3, { x, y, z }: Readonly<Point>): void {
  into.set(steady(x), steady(y), steady(z));
}

/** Where something stands and faces, and where it walks. What is written is copied, so callers may reuse their vectors. */
export class MoveComponent extends LogicData {
  static readonly POS_CHANGE = notice('pos-change');
  static readonly DIRECTION_CHANGE = notice('direction-change');
  /** The player dealt or took a blow that the camera feels. */
  static readonly SHAKE = notice<[distance: number]>('shake');
  /** Developers see the areas that a skill has searched. */
  static readonly SHOW_RANGE = notice<[areas: readonly object[]]>('show-range');

  /** Way points of a computer player, without the start, and the one that it walks to. */
  path: readonly Point[] | null = [];
  nextPathIndex = -1;
  /** Part of the speed that a cast leaves. */
  skillRate = 1;
  /** Radius. */
  r = 0;
  private readonly _pos = new Vector3();
  private readonly _rotateDirection = new Vector3(0, 0, -1);
  private readonly _forward = new Vector3(0, 0, -1);
  private _IsChangDirection = true;

  get pos(): ReadonlyVector3 {
    return this._pos;
  }

  set pos(pos: Readonly<Point>) {
    write(this._pos, pos);
    this.changeProperty(MoveComponent.POS_CHANGE);
  }

  /** Where it wants to face; of any length. */
  get rotateDirection(): ReadonlyVector3 {
    return this._rotateDirection;
  }

  set rotateDirection(direction: Readonly<Point>) {
    write(this._rotateDirection, direction);
  }

  /** Where it faces. The length of a projectile's is its speed. */
  get forward(): ReadonlyVector3 {
    return this._forward;
  }

  set forward(forward: Readonly<Point>) {
    write(this._forward, forward);
    this.changeProperty(MoveComponent.DIRECTION_CHANGE);
  }

  /** Whether the model turns with `forward`; not while it spins. */
  get IsChangDirection(): boolean {
    return this._IsChangDirection;
  }

  set IsChangDirection(isFollowing: boolean) {
    if (isFollowing === this._IsChangDirection) return;
    this._IsChangDirection = isFollowing;
    this.changeProperty(MoveComponent.DIRECTION_CHANGE);
    this.commit();
  }

  ShowRange(areas: readonly object[]): void {
    this.changeProperty(MoveComponent.SHOW_RANGE, areas);
  }

  shake(distance: number): void {
    this.changeProperty(MoveComponent.SHAKE, distance);
  }

  /** Whether the other one's edge is nearer than that. */
  IsInRange(target: MoveComponent, range: number): boolean {
    return this._pos.distanceToSquared(target._pos) < (range + target.r) ** 2;
  }

  /** Whether a circle around a point touches this one. */
  IsPosInRange(point: Readonly<Point>, r: number): boolean {
    const x = this._pos.x - point.x;
    const y = this._pos.y - point.y;
    const z = this._pos.z - point.z;
    return x * x + y * y + z * z < (r + this.r) ** 2;
  }
}
