import { BTWorkData } from '../../../../rules/ai/tree';
import type { BattleEntity } from '../../../../rules/fighter/battle-entity';
import type { BattleData } from '../../../../rules/match/battle-data';
import type { CameraEntity } from './camera-entity';

/** What the camera's tree knows. Angles are degrees. */
export class CameraEntityWorkingData extends BTWorkData {
  /** Degrees a second by which it turns after somebody who walks. */
  readonly autoRoteSpeed = 10;
  /** It leaves smaller turns, and does not follow larger ones: those who come towards it would never arrive. */
  readonly autoRotateAngMini = 10;
  readonly autoRotateAngMax = 60;
  /** The finger has brought it behind a wall. */
  isInWall = false;
  /** Still to turn after a gate. */
  rotateAng = 0;
  /** Seconds of this frame. */
  delta = 0;

  constructor(readonly source: CameraEntity) {
    super();
  }

  get player(): BattleEntity {
    return this.source.source;
  }

  get battleData(): BattleData {
    return this.player.battleData;
  }
}
