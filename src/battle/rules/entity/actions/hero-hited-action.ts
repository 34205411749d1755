import type { BattleEntity } from '../../fighter/battle-entity';
import { InterruptDurationUpdateAction } from './interrupt-action';

/** Holds a fighter who was hit. Nothing cuts it short, so its count always comes back. */
export class HeroHitedAction extends InterruptDurationUpdateAction {
  override canInterrupt = false;

  constructor(private readonly entity: BattleEntity) {
    super();
  }

  override execute(): void {
    if (this.isStart) return;
    this.isStart = true;
    this.entity.statusComponent.isHited += 1;
  }

  override complete(): void {
    this.entity.statusComponent.isHited -= 1;
  }
}
