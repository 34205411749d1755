import type { Object3D } from 'three';
import { findChild, SceneCamera } from '../../../../engine/scene';
import { BattleType } from '../../../rules/entity/kinds';
import { CameraData, CameraInfo } from '../../../rules/match/camera-data';
import { CameraFollowMediator } from '../camera/camera-follow-mediator';
import { CameraGhostGCMediator } from '../camera/camera-ghost-gc-mediator';
import { WorldSystem } from '../world-system';
import { loadGround } from './walkable-ground';

/** The ground that people walk on, and the cameras that see them. */
export class MapSystem extends WorldSystem {
  override async doInit(): Promise<void> {
    const { cameraData } = this.battleData.mapInfo;
    this.addFollowCamera(cameraData);
    const place = this.battleData.mapInfo.getScene();
    const isWalkable = await loadGround(place);
    if (this.isStopped()) return;
    if (!isWalkable) throw new Error(`Nobody can walk in ${place}`);
    if (this.battleData.IsThisBattleType(BattleType.Ghost)) this.addGhostCamera(cameraData);
    await super.doInit();
  }

  private addFollowCamera(cameraData: CameraData): void {
    const camera = findChild<Object3D>(this.scene, 'Main Camera') as SceneCamera;
    this.addCamera(cameraData, CameraData.FOLLOW_CAMERA, camera);
    this.addMediator(new CameraFollowMediator(CameraData.FOLLOW_CAMERA, camera));
    cameraData.index = CameraData.FOLLOW_CAMERA;
    cameraData.commit();
  }

  /** Shows the scenes of the ghost king. */
  private addGhostCamera(cameraData: CameraData): void {
    const camera = new SceneCamera();
    this.scene.add(camera);
    const info = this.addCamera(cameraData, CameraData.GHOST_GC, camera);
    this.addMediator(new CameraGhostGCMediator(info));
  }

  private addCamera(cameraData: CameraData, index: number, camera: SceneCamera): CameraInfo {
    const info = Object.assign(new CameraInfo(index), { camera });
    cameraData.addCamera(info);
    return info;
  }
}
