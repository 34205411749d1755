/*
 * Moves a fighter level with the ground, step by step, until a fixed distance is used up. Each
 * step is tested before it is taken; one that isn't joined to the present position is dropped, and
 * the whole skill is broken off.
 */
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import { InterruptDurationUpdateAction } from '../entity/actions/interrupt-action';
import { PathUtils } from '../entity/path-utils';
import type { BattleEntity } from '../fighter/battle-entity';
import { interruptSkill } from './interrupt-skill';

const next = new Vector3();

/** A dash; a negative way leads back. Where the floor ends, so does the skill. */
export class HeroMoveAction extends InterruptDurationUpdateAction {
  private readonly direction = new Vector3();
  private speed = 0;
  private rest: number;

  constructor(
    private readonly target: BattleEntity,
    private readonly skillInfo: SkillInfo,
    direction: Vector3,
    distance: number,
  ) {
    super();
    // A distance of -3 reverses the unit vector and leaves 3 to go, so the rest counts down to
    // zero either way.
    this.direction.copy(direction).setY(0).normalize().multiplyScalar(Math.sign(distance));
    this.rest = Math.abs(distance);
  }

  override execute(delta: number): void {
    // Worked out at the first step, since the constructor isn't given the duration: 6 in 0.5
    // seconds makes 12 a second.
    if (this.speed === 0) this.speed = this.rest / this.duration;
    const { moveComponent, battleData } = this.target;
    const step = Math.min(this.speed * delta, this.rest);
    this.rest -= step;
    next.copy(moveComponent.pos).addScaledVector(this.direction, step);
    if (PathUtils.isJoined(moveComponent.pos, next)) {
      moveComponent.pos = next;
      moveComponent.commit();
    } else interruptSkill(this.skillInfo, battleData);
  }
}
