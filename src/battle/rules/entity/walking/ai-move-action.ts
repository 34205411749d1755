import { Vector3 } from '../../../../engine/core/maths';
import type { MoveComponent } from '../components/move-component';
import { RoleType } from '../kinds';
import { PathUtils } from '../path-utils';
import { WalkAction } from './walk-action';

/** Part of a step: who gets no farther is held up. */
const slow = 0.2;

const way = new Vector3();
const ahead = new Vector3();

/** A computer player's steps, from one way point of its route to the next. */
export class AIMoveAction extends WalkAction {
  frameUpdate(delta: number): void {
    const { statusComponent, moveComponent, roleType } = this.entity;
    if (!statusComponent.isCanMove || statusComponent.isMove === 0 || !moveComponent.path?.length) return;
    this.stepAhead(delta);
    const other = roleType === RoleType.Boss ? null : this.pushOut();
    if (other && this.isHeldUp()) {
      this.skipCovered(other.moveComponent);
      this.goAround(other.moveComponent);
    }
    if (!PathUtils.isJoined(moveComponent.pos, this.target)) this.walkStraight();
    this.passWayPoint();
    this.turnToWayPoint();
    this.moveToTarget();
  }

  /** Nobody gets to a bend on which somebody or something stands: whoever touches that has passed it. */
  private skipCovered(other: MoveComponent): void {
    const { moveComponent } = this.entity;
    const { path, r } = moveComponent;
    const last = path!.length - 1;
    while (moveComponent.nextPathIndex < last && other.IsPosInRange(path![moveComponent.nextPathIndex]!, r))
      moveComponent.nextPathIndex += 1;
  }

  private isHeldUp(): boolean {
    return this.target.distanceToSquared(this.entity.moveComponent.pos) < (this.step * slow) ** 2;
  }

  /** Sideways, past somebody who stands exactly in the way. If he stands on the end of the route, his near side is the end. */
  private goAround(other: MoveComponent): void {
    const { moveComponent } = this.entity;
    const { pos, path, nextPathIndex, r } = moveComponent;
    const point = path![nextPathIndex];
    if (!point) return;
    way.subVectors(pos, other.pos).setY(0).normalize();
    const isLast = nextPathIndex === path!.length - 1;
    if (isLast && other.IsPosInRange(point, r) && way.dot(ahead.subVectors(point, other.pos)) >= 0) {
      this.arrive();
      return;
    }
    way.set(way.z, 0, -way.x);
    const isAhead = way.dot(ahead.subVectors(point, pos)) >= 0;
    this.target.copy(pos).addScaledVector(way, isAhead ? this.step : -this.step);
  }

  /** Whose facing lags behind in a bend would walk into a wall. The route itself never does. */
  private walkStraight(): void {
    this.stepToWayPoint();
    const { moveComponent } = this.entity;
    const { path, pos } = moveComponent;
    if (!path?.length || PathUtils.isJoined(pos, this.target)) return;
    // somebody has pushed him to where the route does not lead
    const route = PathUtils.findPath(pos, path.at(-1)!);
    if (!route?.length) return;
    moveComponent.path = route;
    moveComponent.nextPathIndex = 0;
    this.stepToWayPoint();
  }

  private stepToWayPoint(): void {
    const { path, nextPathIndex, pos } = this.entity.moveComponent;
    const point = path?.[nextPathIndex];
    if (!point) return;
    way.subVectors(point, pos).setY(0);
    this.target.copy(pos).addScaledVector(way.normalize(), this.step);
  }

  /** At the last one it stays where it was, at most a step before the end. */
  private passWayPoint(): void {
    const { moveComponent } = this.entity;
    const { path } = moveComponent;
    const point = path?.[moveComponent.nextPathIndex];
    if (!path || !point) return;
    // not along the wanted facing: a cast may have turned that elsewhere
    if (way.subVectors(point, this.target).dot(ahead.subVectors(point, moveComponent.pos).setY(0)) > 0)
      return;
    this.target.copy(point);
    moveComponent.nextPathIndex += 1;
    if (moveComponent.nextPathIndex === path.length) this.arrive();
  }

  private arrive(): void {
    const { moveComponent, statusComponent } = this.entity;
    moveComponent.path = null;
    moveComponent.nextPathIndex = 0;
    statusComponent.isMove = 0;
    moveComponent.commit();
  }

  private turnToWayPoint(): void {
    const { moveComponent } = this.entity;
    const point = moveComponent.path?.[moveComponent.nextPathIndex];
    if (!point) return;
    moveComponent.rotateDirection = way.subVectors(point, moveComponent.pos).setY(0).normalize();
  }
}
