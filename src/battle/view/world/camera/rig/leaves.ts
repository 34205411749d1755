import { EMath } from '../../../../../app/utils/e-math';
import { getDiferenceAng } from '../../../../../app/utils/numbers';
import { Vector3 } from '../../../../../engine/core/maths';
import { BTActionLeaf, BTRunningStatus } from '../../../../rules/ai/tree';
import type { CameraEntity } from './camera-entity';
import { canSee } from './sight';
import type { CameraEntityWorkingData } from './working-data';

const place = new Vector3();
const heading = new Vector3();

/** Behind whom the player watches, and looks the same way. */
function followPoint(rig: CameraEntity, into: Vector3): Vector3 {
  const { cameraComponent, moveComponent } = rig.watched;
  const { matrix } = cameraComponent;
  rig.matrix = matrix;
  return into.copy(rig.current).applyMatrix4(matrix).add(moveComponent.pos);
}

function moveTo({ moveComponent }: CameraEntity, pos: Vector3): void {
  moveComponent.pos = pos;
  moveComponent.commit();
}

export class NOD_Follow extends BTActionLeaf {
  protected override onExecute({ source }: CameraEntityWorkingData): number {
    moveTo(source, followPoint(source, place));
    return BTRunningStatus.EXECUTING;
  }
}

/** Comes round to the back of somebody who walks. */
export class NOD_AutoRotate extends BTActionLeaf {
  protected override onExecute(data: CameraEntityWorkingData): number {
    const { cameraComponent, statusComponent } = data.source.watched;
    const difference = Math.abs(cameraComponent.differenceAng);
    const isWorthIt = difference > data.autoRotateAngMini && difference < data.autoRotateAngMax;
    if (isWorthIt && statusComponent.isMove === 1)
      cameraComponent.autoLookBack(data.autoRoteSpeed * data.delta);
    return BTRunningStatus.EXECUTING;
  }
}

/** Degrees a second. */
const snapSpeed = 90;
const mostSnap = 90;
/** So little of a turn may be left. */
const snapped = 1;

/** Turns along the way that leads through a gate, whichever way the figure goes. */
export class NOD_LookFastRotate extends BTActionLeaf {
  protected override onEnter(data: CameraEntityWorkingData): void {
    const { source } = data;
    const gate = source.TriggerObj;
    if (!gate) {
      source.Trigger = false;
      return;
    }
    const { moveComponent, cameraComponent } = source.watched;
    gate.updateWorldMatrix(true, false);
    heading.setFromMatrixColumn(gate.matrixWorld, 2);
    const isBack = moveComponent.forward.dot(heading) < 0;
    const yaw = EMath.AngleSigned(EMath.forward, heading, EMath.up) + (isBack ? 180 : 0);
    const turn = getDiferenceAng(yaw, cameraComponent.rotationY * EMath.PiToDeg);
    if (Math.abs(turn) > mostSnap) source.Trigger = false;
    else data.rotateAng = turn;
  }

  protected override onExecute(data: CameraEntityWorkingData): number {
    const { cameraComponent } = data.source.watched;
    const step = EMath.Sign(data.rotateAng) * Math.min(snapSpeed * data.delta, Math.abs(data.rotateAng));
    data.rotateAng -= step;
    cameraComponent.rotationY += step * EMath.DegToPi;
    cameraComponent.commit();
    if (Math.abs(data.rotateAng) > snapped) return BTRunningStatus.EXECUTING;
    data.source.Trigger = false;
    return BTRunningStatus.FINISHED;
  }
}

/** Part of the way towards the place above the figure that one step makes, and how near to it (squared) they end. */
const drawIn = 0.03;
const isAbove = 0.1;

/** While a finger turns it, it draws in wherever a wall would hide the figure. */
export class NOD_RotateOutWall extends BTActionLeaf {
  protected override onExecute(data: CameraEntityWorkingData): number {
    const { source } = data;
    const { pos } = source.watched.moveComponent;
    const { minPos } = source;
    followPoint(source, place);
    while (!canSee(place, pos) && place.distanceToSquared(minPos) >= isAbove) {
      data.isInWall = true;
      place.lerp(minPos, drawIn);
    }
    moveTo(source, place);
    return BTRunningStatus.EXECUTING;
  }
}

/** With a wall at its back it stays, and only looks after the figure. */
export class NOD_OnlyRotate extends BTActionLeaf {
  protected override onExecute({ source }: CameraEntityWorkingData): number {
    const { cameraComponent, moveComponent } = source.watched;
    heading.subVectors(moveComponent.pos, source.moveComponent.pos).setY(0);
    cameraComponent.rotationY = EMath.AngleSigned(EMath.forward, heading, EMath.up) * EMath.DegToPi;
    source.matrix = cameraComponent.matrix;
    return BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: CameraEntityWorkingData): void {
    data.isInWall = false;
  }
}
