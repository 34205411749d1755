/*
 * Keeps a camera at the position and angles held by a CameraInfo: whoever changes them there moves
 * the camera, by way of the change events.
 */
import { Color } from 'three';
import { setEuler } from '../../../../engine/scene';
import { CameraInfo } from '../../../rules/match/camera-data';
import { CameraMediatorBase } from './camera-mediator-base';

/** Shows the scenes of the ghost king from wherever they ask for. */
export class CameraGhostGCMediator extends CameraMediatorBase {
  constructor(private readonly info: CameraInfo) {
    super(info.index, info.camera!);
    const clearColour = { colour: new Color('#990000'), alpha: 1 };
    Object.assign(this.camera, { near: 0.1, far: 50, fieldOfView: 60, clearColour });
    // Set before doInit listens, so these values reach the camera through the first call of place.
    info.pos.set(0, 4.5, -25);
    info.rotationEuler.set(-25, 0, 0);
  }

  override doInit(): Promise<void> {
    this.listen(this.info, CameraInfo.POS_CHANGE, this.place);
    this.listen(this.info, CameraInfo.ROTATION_EULER_CHANGE, this.place);
    this.place();
    return super.doInit();
  }

  /**
   * Serves both events, so either change applies position and angles together.
   */
  private place(): void {
    const { pos, rotationEuler } = this.info;
    this.camera.position.copy(pos);
    setEuler(this.camera, rotationEuler.x, rotationEuler.y, rotationEuler.z);
  }
}
