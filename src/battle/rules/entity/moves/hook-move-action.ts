/*
 * Flies a hook out from its fighter and brings it back along the same line, frame by frame.
 * `setData` supplies both and has to come first, since `frameUpdate` does nothing without a hook.
 * Each step picks its phase from `moveState`, while `forwardDistance`, raised on the way out and
 * lowered on the way back, tells both phases how much is left. A last phase without movement ends
 * the hook and resets the fighter's motion.
 */
import type { ProjectileConfig } from '../../../../data/config/skills';
import { Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { TransformEntity } from '../transform-entity';
import { MoveAction } from './move-action';

enum PingPongMoveState {
  forward = 1,
  back = 2,
  end = 3,
}

/** A projectile that can be told to strike nobody any more. */
interface Hook extends TransformEntity {
  config: ProjectileConfig;
  colliderType: boolean;
  closeCollider(): void;
}

/** Flies out until it has caught somebody or is as far as it can get, and back to where it came from. */
export class HookMoveAction extends MoveAction {
  private source: BattleEntity | null = null;
  private hook: Hook | null = null;
  private readonly direction = new Vector3();
  private forwardDistance = 0;
  private moveState = PingPongMoveState.forward;

  setData(source: BattleEntity, bullet: Hook): void {
    this.source = source;
    this.hook = bullet;
    // Needs unit length, because `moveBy` is given a distance here instead of seconds.
    this.direction.copy(bullet.moveComponent.forward).normalize();
    this.clear();
  }

  override clear(): void {
    super.clear();
    this.moveState = PingPongMoveState.forward;
    this.forwardDistance = 0;
  }

  override frameUpdate(delta: number): void {
    if (!this.isComplete && this.hook) this.step(delta);
  }

  protected override step(delta: number): void {
    const hook = this.hook!;
    // A collider closed from outside turns the hook before this frame's movement, so it gets no
    // further out.
    if (this.moveState === PingPongMoveState.forward && !hook.colliderType)
      this.moveState = PingPongMoveState.back;
    const way = hook.config.Speed * delta;
    if (this.moveState === PingPongMoveState.forward) this.flyOut(hook, way);
    else if (this.moveState === PingPongMoveState.back) this.flyBack(way);
    else this.end(hook);
  }

  private flyOut(hook: Hook, way: number): void {
    const rest = hook.config.MaxLength - this.forwardDistance;
    // With Speed 10, MaxLength 2.5 and frames of 0.1 s, the steps are 1, 1 and 0.5.
    if (way > rest) {
      this.moveState = PingPongMoveState.back;
      hook.closeCollider();
    }
    const step = Math.min(way, rest);
    this.forwardDistance += step;
    this.moveBy(this.direction, step);
  }

  private flyBack(way: number): void {
    this.source!.statusComponent.attackMotion = 'Gouzi2';
    // Only the state changes; `end` runs a frame later, with the hook already back.
    if (way >= this.forwardDistance) this.moveState = PingPongMoveState.end;
    const step = Math.min(way, this.forwardDistance);
    this.forwardDistance -= step;
    this.moveBy(this.direction, -step);
  }

  private end(hook: Hook): void {
    const source = this.source!;
    this.complete();
    source.statusComponent.attackMotion = 'None';
    hook.die();
    source.CleanAction();
  }
}
