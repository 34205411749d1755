import type { InterruptAction } from './actions/interrupt-action';
import { BaseEntity } from './base-entity';
import { MotionComponent } from './components/motion-component';
import { MoveComponent } from './components/move-component';
import { ScaleCompent } from './components/scale-component';

/** Whatever has a place in the world. */
export class TransformEntity extends BaseEntity {
  readonly kind: 'fighter' | 'box' | 'bullet' | null = null;
  readonly moveComponent = this.AddComponent(new MoveComponent());
  readonly motionComponent = this.AddComponent(new MotionComponent());
  readonly scaleComponent = this.AddComponent(new ScaleCompent());
  /** Seconds left, for what comes and goes. */
  lifeTime = 0;
  private readonly actionPools: InterruptAction[] = [];

  /** Its one action of a kind, to be cleared, armed and queued again and again. Made when it is first asked for. */
  GetAction<Action extends InterruptAction>(type: new (entity: this) => Action): Action {
    for (const action of this.actionPools) if (action instanceof type) return action;
    const action = new type(this);
    this.actionPools.push(action);
    return action;
  }
}
