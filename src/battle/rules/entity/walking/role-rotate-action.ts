/*
 * Brings a fighter's `forward` nearer to `rotateDirection` in each frame, in the flat plane, by at
 * most `rotateSpeedValue` degrees.
 */
import { BaseAction } from '../../../../app/actions/base-action';
import { EMath } from '../../../../app/utils/e-math';
import { Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import { turnAboutUp } from '../moves/flights';

/** Degrees that are not worth a turn. */
const tiny = 0.0005;
const turned = new Vector3();

/** Turns a fighter towards where it wants to face, whatever else holds it. */
export class RoleRotateAction extends BaseAction {
  constructor(private readonly entity: BattleEntity) {
    super();
  }

  frameUpdate(): void {
    const { moveComponent, attributeComponent } = this.entity;
    const { forward, rotateDirection: wanted } = moveComponent;
    // Sine and cosine share the length of `wanted`, which `atan2` cancels, so it need not be
    // normalized.
    const sine = forward.z * wanted.x - forward.x * wanted.z;
    const cosine = forward.dot(wanted);
    // Exactly opposite also has a sine of 0, but a negative cosine, and must still turn.
    if (sine === 0 && cosine >= 0) return;
    const way = Math.atan2(sine, cosine) * EMath.PiToDeg;
    if (Math.abs(way) < tiny) return;
    // Per frame, whatever its duration: 25 degrees at 10 take 10, 10 and 5.
    const most = attributeComponent.rotateSpeedValue;
    const turn = Math.abs(way) < most ? way : EMath.Sign(way) * most;
    moveComponent.forward = turnAboutUp(turned.copy(forward), turn * EMath.DegToPi);
    moveComponent.commit();
  }
}
