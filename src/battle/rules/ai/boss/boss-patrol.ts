import { MathUtils, Vector3 } from '../../../../engine/core/maths';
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
/** Where he will be when the walk is over. */
const end = new Vector3();
const way = new Vector3();

/** How near a player must be for the boss to stay where he sees him. */
const company = 12;

/**
 * A boss strolls where there is room for him, and doesn't leave the picture of a player before him, alive or not. He neither
 * ends his walk on the player's head nor leads it over him.
 */
export class NOD_Boss_Patrol extends NOD_Patrol {
  /** Beside walls, and out of sight, he tries another way in the next frame. */
  protected override isGood(spot: Vector3, data: AIEntityWorkingData): boolean {
    const { r, pos } = data.player.moveComponent;
    end
      .subVectors(spot, pos)
      .clampLength(0, longestWalk * data.player.attributeComponent.moveSpeedValue)
      .add(pos);
    return (
      this.isSeen(data) &&
      this.leavesRoom(data) &&
      sides.every(([x, z]) => PathUtils.isJoined(spot, side.set(spot.x + x * r, spot.y, spot.z + z * r)))
    );
  }

  /** Whether this walk leaves room for the player; one who stands under him already must only be left behind. */
  private leavesRoom({ player: boss, battleData }: AIEntityWorkingData): boolean {
    const { pos, r } = boss.moveComponent;
    const { pos: head } = battleData.playerInfo.moveComponent;
    way.subVectors(end, pos);
    const part = MathUtils.clamp(side.subVectors(head, pos).dot(way) / (way.lengthSq() || 1), 0, 1);
    const nearest = way.multiplyScalar(part).add(pos).distanceTo(head);
    return end.distanceTo(head) > r && nearest > Math.min(r, pos.distanceTo(head) - 0.1);
  }

  /** Nor does he take a rest there. */
  protected override onExit(data: AIEntityWorkingData, status: number): void {
    super.onExit(data, status);
    const { pos, r } = data.player.moveComponent;
    if (pos.distanceTo(data.battleData.playerInfo.moveComponent.pos) < r) data.waitTime = 0;
  }

  /** If he isn't seen now, coming closer is enough. */
  private isSeen({ player: boss, battleData }: AIEntityWorkingData): boolean {
    const { moveComponent } = battleData.playerInfo;
    const { pos } = boss.moveComponent;
    const distance = pos.distanceTo(moveComponent.pos);
    if (distance > company) return true;
    return isBossInPicture(pos, moveComponent.pos)
      ? isBossInPicture(end, moveComponent.pos)
      : end.distanceTo(moveComponent.pos) < distance;
  }
}
