import { EMath } from '../../../app/utils/e-math';
import { Vector3 } from '../../../engine/core/maths';
import { InterruptDurationUpdateAction } from '../entity/actions/interrupt-action';
import { HeroModelComponent } from '../entity/components/hero-model-component';
import type { BattleEntity } from '../fighter/battle-entity';

const turn = new Vector3();

/** Spins a fighter's model about its height; the fighter himself looks where he looked. */
export class HeroModelRotationAction extends InterruptDurationUpdateAction {
  constructor(
    private readonly target: BattleEntity,
    /** Radians a second. */
    private readonly speed: number,
  ) {
    super();
    target.moveComponent.IsChangDirection = false;
  }

  /** Views turn by each step that they are told, so an equal one is news, too. */
  override execute(delta: number): void {
    const { modelComponent } = this.target;
    modelComponent.quaternion = turn.set(0, this.speed * delta, 0);
    modelComponent.changeProperty(HeroModelComponent.QUATERNION_CHANGE);
    modelComponent.commit();
  }

  override complete(): void {
    this.stop();
  }

  override Interrupt(): void {
    super.Interrupt();
    this.stop();
  }

  private stop(): void {
    const { modelComponent, moveComponent } = this.target;
    modelComponent.quaternion = EMath.ZERO;
    modelComponent.commit();
    moveComponent.IsChangDirection = true;
  }
}
