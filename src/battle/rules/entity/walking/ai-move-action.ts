import { Vector3 } from '../../../../engine/core/maths';
import { RoleType } from '../kinds';
import { WalkAction } from './walk-action';

const way = new Vector3();
const ahead = new Vector3();

/** A computer player's steps, from one way point of its route to the next. */
export class AIMoveAction extends WalkAction {
  frameUpdate(delta: number): void {
    const { statusComponent, moveComponent, roleType } = this.entity;
    if (!statusComponent.isCanMove || statusComponent.isMove === 0 || !moveComponent.path?.length) return;
    this.stepAhead(delta);
    if (roleType !== RoleType.Boss) this.pushOut();
    this.passWayPoint();
    this.turnToWayPoint();
    this.moveToTarget();
  }

  /** At the last one it stays where it was, at most a step before the end. */
  private passWayPoint(): void {
    const { moveComponent, statusComponent } = this.entity;
    const path = moveComponent.path!;
    const point = path[moveComponent.nextPathIndex];
    if (!point) return;
    // not along the wanted facing: a cast may have turned that elsewhere
    if (way.subVectors(point, this.target).dot(ahead.subVectors(point, moveComponent.pos).setY(0)) > 0)
      return;
    this.target.copy(point);
    moveComponent.nextPathIndex += 1;
    if (moveComponent.nextPathIndex < path.length) return;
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
