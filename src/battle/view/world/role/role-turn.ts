import type { Object3D } from 'three';
import { engine } from '../../../../engine';
import { MathUtils } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { partOfWay } from '../part-of-way';

/** Part of the rest of its turn that a model makes in a sixtieth of a second. */
const pace = 0.4;

/** Turns a model softly to where its fighter looks, or spins it with him. */
export class RoleTurn {
  private yaw: number | undefined;
  private shownFrame = 0;

  constructor(
    private readonly node: Object3D,
    private readonly entity: BattleEntity,
  ) {}

  follow(seconds: number): void {
    const { moveComponent, modelComponent, battleData } = this.entity;
    const frame = Math.max(this.shownFrame, battleData.frames + engine.pace.part);
    const passed = frame - this.shownFrame;
    this.shownFrame = frame;
    if (!moveComponent.IsChangDirection) {
      const { x, y, z } = modelComponent.quaternion;
      this.node
        .rotateX(x * passed)
        .rotateY(y * passed)
        .rotateZ(z * passed);
      this.yaw = undefined;
      return;
    }
    const wanted = Math.atan2(moveComponent.forward.x, moveComponent.forward.z);
    this.yaw ??= wanted;
    const way = MathUtils.euclideanModulo(wanted - this.yaw + Math.PI, Math.PI * 2) - Math.PI;
    this.yaw += way * partOfWay(pace, seconds);
    this.node.rotation.set(0, this.yaw, 0);
  }
}
