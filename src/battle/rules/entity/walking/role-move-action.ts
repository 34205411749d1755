import { type Point, Vector3 } from '../../../../engine/core/maths';
import { BattleType } from '../kinds';
import { PathUtils } from '../path-utils';
import { WalkAction } from './walk-action';

/** How near the player comes to the camera of a hide-and-seek battle. */
const cameraDistance = 2;

const way = new Vector3();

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

  /** Goes along the rim as far as the step leads that way. Whoever was dragged off the floor walks back to it. */
  private slide(): void {
    const { pos } = this.entity.moveComponent;
    PathUtils.pullIn(this.target);
    way.subVectors(this.target, pos).setY(0);
    if (way.lengthSq() > this.step ** 2) this.target.copy(pos).addScaledVector(way.normalize(), this.step);
  }
}

function flatDistanceSquared(a: Point, b: Point): number {
  return (a.x - b.x) ** 2 + (a.z - b.z) ** 2;
}
