import { type Point, Vector3 } from '../../../../engine/core/maths';
import { BattleType } from '../kinds';
import { PathUtils } from '../path-utils';
import { WalkAction } from './walk-action';

/** How near the player comes to the camera of a hide-and-seek battle. */
const cameraDistance = 2;

const offset = new Vector3();
const along = new Vector3();

/** The player's steps: they stay on the floor and slide along its rim. */
export class RoleMoveAction extends WalkAction {
  frameUpdate(delta: number): void {
    const { statusComponent, moveComponent } = this.entity;
    if (!statusComponent.isCanMove || statusComponent.isMove === 0) return;
    this.stepAhead(delta);
    this.keepFromCamera();
    this.pushOut();
    if (!PathUtils.isJoined(moveComponent.pos, this.target)) this.slide();
    this.keepFromCamera();
    this.moveToTarget();
  }

  /** No nearer to it than now, once it is near. */
  private keepFromCamera(): void {
    if (this.battleData.IsNotBattleType(BattleType.Ghost)) return;
    const camera = this.battleData.entityComponent.cameraEntity?.moveComponent.pos;
    if (!camera) return;
    const { pos } = this.entity.moveComponent;
    const now = flatDistanceSquared(pos, camera);
    if (now < cameraDistance ** 2 && flatDistanceSquared(this.target, camera) < now) this.target.copy(pos);
  }

  /** Goes along the edges that meet at the corner ahead: the first on which there is floor. */
  private slide(): void {
    const { pos } = this.entity.moveComponent;
    const corners = PathUtils.cornersAt(pos);
    if (!corners) {
      this.returnToFloor();
      return;
    }
    const ahead = this.cornerAhead(corners);
    for (const corner of corners) {
      if (corner === ahead) continue;
      along.subVectors(ahead, corner).normalize();
      this.target.copy(pos).addScaledVector(along, this.step);
      if (PathUtils.isJoined(pos, this.target)) return;
    }
    this.target.copy(pos);
  }

  private cornerAhead(corners: readonly Point[]): Point {
    const { pos } = this.entity.moveComponent;
    offset.subVectors(this.target, pos);
    let ahead = corners[0]!;
    let most = 0;
    for (const corner of corners) {
      const part = offset.x * (corner.x - pos.x) + offset.z * (corner.z - pos.z);
      if (part < most) continue;
      most = part;
      ahead = corner;
    }
    return ahead;
  }

  /** Whoever was dragged off the floor walks back to it. */
  private returnToFloor(): void {
    const { pos } = this.entity.moveComponent;
    const floor = PathUtils.nearestFloor(pos);
    along.subVectors(floor, pos).setY(0);
    this.target.copy(pos).addScaledVector(along.normalize(), this.step);
  }
}

function flatDistanceSquared(a: Point, b: Point): number {
  return (a.x - b.x) ** 2 + (a.z - b.z) ** 2;
}
