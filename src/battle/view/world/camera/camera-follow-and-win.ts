import type { Vector3, Vector4 } from '../../../../engine/core/maths';
import { CameraFollowBase } from './camera-follow-base';
import { NearestRival } from './nearest-rival';

/** The arena's: it sinks towards the winner when the battle is over. */
export class CameraFollowAndWin extends CameraFollowBase {
  private rival!: NearestRival;

  override doInit(): Promise<void> {
    const { battleData } = this.system;
    battleData.mapInfo.cameraData.winOffset = this.winOffset;
    this.rival = new NearestRival(battleData);
    this.subjects.push(this.rival.sight);
    return super.doInit();
  }

  override get CameraPos(): Vector3 {
    return super.CameraPos.add(this.winOffset);
  }

  /**
   * No tree hides whom the player fights. In the end the whole picture is his: nothing stands before the winner, not even
   * the lantern right over his head.
   */
  override findSubjects(seconds: number): readonly Vector4[] {
    super.findSubjects(seconds);
    const subject = this.subjects[0]!;
    subject.w -= this.winOffset.y / 6;
    subject.z -= this.winOffset.y / 20;
    this.rival.update(seconds);
    return this.subjects;
  }
}
