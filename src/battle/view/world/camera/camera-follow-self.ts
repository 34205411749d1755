import { Color } from 'three';
import { type SceneCamera, setEuler } from '../../../../engine/scene';
import { CameraFollowBase } from './camera-follow-base';

/** Stands close behind the player, with a wide view: the house closes in on him. */
export class CameraFollowSelf extends CameraFollowBase {
  override setCamare(camera: SceneCamera): void {
    setEuler(camera, -30, 180, 0);
    const clearColour = { colour: new Color('#373232'), alpha: 1 };
    Object.assign(camera, { orthographicSize: null, near: 2, far: 100, fieldOfView: 70, clearColour });
    camera.updateWorldMatrix(true, false);
    this.originalWordMatrix.copy(camera.matrixWorld);
  }
}
