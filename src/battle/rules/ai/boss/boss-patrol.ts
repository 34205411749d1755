import { Vector3 } from '../../../../engine/core/maths';
import { PathUtils } from '../../entity/path-utils';
import { isBossInPicture } from '../../entity/picture';
import { longestWalk, NOD_Patrol } from '../leaves/patrol';
import type { AIEntityWorkingData } from '../working-data';

const sides = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
] as const;
const side = new Vector3();
const end = new Vector3();

/** How near a player must be for the boss to stay where he sees him. */
const company = 12;

/** A boss strolls where there is room for him, and doesn't leave the picture of a player before him, alive or not. */
export class NOD_Boss_Patrol extends NOD_Patrol {
  /** Beside walls, and out of sight, he tries another way in the next frame. */
  protected override isGood(spot: Vector3, data: AIEntityWorkingData): boolean {
    const { r } = data.player.moveComponent;
    return (
      this.isSeen(spot, data) &&
      sides.every(([x, z]) => PathUtils.isJoined(spot, side.set(spot.x + x * r, spot.y, spot.z + z * r)))
    );
  }

  /** Where he will be when the walk is over; if he isn't seen now, coming closer is enough. */
  private isSeen(spot: Vector3, { player: boss, battleData }: AIEntityWorkingData): boolean {
    const { moveComponent } = battleData.playerInfo;
    const { pos } = boss.moveComponent;
    const distance = pos.distanceTo(moveComponent.pos);
    if (distance > company) return true;
    end.subVectors(spot, pos).clampLength(0, longestWalk * boss.attributeComponent.moveSpeedValue);
    end.add(pos);
    return isBossInPicture(pos, moveComponent.pos)
      ? isBossInPicture(end, moveComponent.pos)
      : end.distanceTo(moveComponent.pos) < distance;
  }
}
