/*
 * Ties a camera's visibility to the index chosen in the map's camera data. A subclass that
 * overrides doInit must still call this one, or its camera no longer follows the choice.
 */
import { Script3DMediator } from '../../../../app/script-mediators';
import type { SceneCamera } from '../../../../engine/scene';
import { CameraData } from '../../../rules/match/camera-data';
import type { MapSystem } from '../map/map-system';

/** Controls one of the battle's cameras, of which the chosen one draws. */
export class CameraMediatorBase extends Script3DMediator<MapSystem> {
  constructor(
    readonly index: number,
    readonly camera: SceneCamera,
  ) {
    super();
    this.attachTo(camera);
  }

  protected get cameraData(): CameraData {
    return this.system.battleData.mapInfo.cameraData;
  }

  override doInit(): Promise<void> {
    this.listen(this.cameraData, CameraData.CAMERA_CHANGE, this.OnCameraChange);
    // The choice may have been made before anybody listened, so it is read once now.
    this.OnCameraChange();
    return super.doInit();
  }

  protected OnCameraChange(): void {
    this.camera.visible = this.cameraData.isThisCamera(this.index);
  }
}
