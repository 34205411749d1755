import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import { InterruptDurationUpdateAction } from '../entity/actions/interrupt-action';
import type { BattleEntity } from '../entity/battle-entity';
import { PathUtils } from '../entity/path-utils';
import { interruptSkill } from './interrupt-skill';

const next = new Vector3();

/** A dash that takes as long as the cast. Where the floor ends, so does the skill. */
export class HeroMoveAction extends InterruptDurationUpdateAction {
  private readonly direction = new Vector3();
  private speed = 0;

  constructor(
    private readonly target: BattleEntity,
    private readonly skillInfo: SkillInfo,
    direction: Vector3,
    private readonly distance: number,
  ) {
    super();
    this.direction.copy(direction).setY(0).normalize();
  }

  override execute(delta: number): void {
    if (this.speed === 0) this.speed = this.distance / this.duration;
    const { moveComponent, battleData } = this.target;
    next.copy(moveComponent.pos).addScaledVector(this.direction, delta * this.speed);
    if (PathUtils.isJoined(moveComponent.pos, next)) {
      moveComponent.pos = next;
      moveComponent.commit();
    } else interruptSkill(this.skillInfo, battleData);
  }
}
