import { Vector3 } from '../../../../engine/core/maths';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import { dropPath } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

/** In metres a second. */
const sinkSpeed = 0.5;
const ground = new Vector3();

/** Lies dead, sinks, and leaves the battlefield. */
export class NOD_Death extends BTActionLeaf {
  protected override onEnter(data: AIEntityWorkingData): void {
    dropPath(data.player);
    data.dieTime = 4;
    data.disappearTimer = 2;
  }

  protected override onExecute(data: AIEntityWorkingData): number {
    const { player, battleData, delta } = data;
    if (data.dieTime < 0) {
      battleData.entityComponent.RemovePlayer(player);
      battleData.entityComponent.commit();
    }
    if (data.disappearTimer < 0) {
      const { moveComponent } = player;
      moveComponent.pos = ground.copy(moveComponent.pos).setY(moveComponent.pos.y - sinkSpeed * delta);
      moveComponent.commit();
    }
    return BTRunningStatus.EXECUTING;
  }
}
