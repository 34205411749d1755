import type { Vector3 } from '../../../../engine/core/maths';
import { CameraFollowBase } from './camera-follow-base';

/** The arena's: it sinks towards the winner when the battle is over. */
export class CameraFollowAndWin extends CameraFollowBase {
  override doInit(): Promise<void> {
    this.system.battleData.mapInfo.cameraData.winOffset = this.winOffset;
    return super.doInit();
  }

  override get CameraPos(): Vector3 {
    return super.CameraPos.add(this.winOffset);
  }

  /** In the end the whole picture is his: nothing stands before the winner. */
  override get room(): number {
    return super.room - this.winOffset.y / 6;
  }
}
