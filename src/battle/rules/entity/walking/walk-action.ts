import { BaseAction } from '../../../../app/actions/base-action';
import { Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BattleData } from '../../match/battle-data';
import type { Target } from '../registry/distances';

/** Height at which somebody who was pushed aside stands. */
const pushedHeight = 0.1;

/** In a frame: who stood still while a boss walked over him comes out step by step, not in one leap. */
const mostPush = 0.2;

/** Walks a fighter along its facing, never into somebody else. */
export abstract class WalkAction extends BaseAction {
  /** Where this step leads. */
  protected readonly target = new Vector3();
  protected step = 0;

  constructor(
    protected readonly battleData: BattleData,
    protected readonly entity: BattleEntity,
  ) {
    super();
  }

  /** As far as it gets in this frame. */
  protected stepAhead(delta: number): void {
    const { attributeComponent, moveComponent } = this.entity;
    this.step = delta * attributeComponent.moveSpeedValue * Math.max(moveComponent.skillRate, 0);
    this.target.copy(moveComponent.pos).addScaledVector(moveComponent.forward, this.step);
  }

  /** Moves the step to the edge of whoever stands in the way, and answers who that is. */
  protected pushOut(): Target | null {
    const { target, entity } = this;
    const { r } = entity.moveComponent;
    const other = this.battleData.entityComponent.GetEntityByPosExcept(target, r, entity);
    if (!other) return null;
    const { pos, r: otherR } = other.moveComponent;
    const x = target.x - pos.x;
    const z = target.z - pos.z;
    const distance = Math.sqrt(x * x + z * z);
    const reach = r + otherR;
    const way = Math.min(reach - distance, mostPush);
    target.y = pushedHeight;
    target.x += distance === 0 ? 0 : (x / distance) * way;
    target.z += distance === 0 ? way : (z / distance) * way;
    return other;
  }

  protected moveToTarget(): void {
    const { moveComponent, statusComponent } = this.entity;
    if (statusComponent.isMove === 0) return;
    moveComponent.pos = this.target;
    moveComponent.commit();
  }
}
