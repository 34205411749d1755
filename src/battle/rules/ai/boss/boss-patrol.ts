import { MathUtils, type Point, Vector3 } from '../../../../engine/core/maths';
import { PathUtils } from '../../entity/path-utils';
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

/** Where a player sees him whole, above the pads: so far to each side of himself, and so far down and up the picture. */
const stage = { side: 3, near: -1, far: 8 };
/** So little beyond he may stroll, or he would hardly find a way. */
const beyond = 0.5;

/**
 * A boss strolls where there is room for him, and before the eyes of a player who is near, alive or not. He neither ends his
 * walk on the player's head nor leads it over him.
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

  /** He rests neither there nor where the player hardly sees him. */
  protected override onExit(data: AIEntityWorkingData, status: number): void {
    super.onExit(data, status);
    const { pos, r } = data.player.moveComponent;
    const { pos: head } = data.battleData.playerInfo.moveComponent;
    const distance = pos.distanceTo(head);
    if (distance < r || (distance < company && offStage(pos, head) > 0)) data.waitTime = 0;
  }

  /** As long as he isn't well seen, coming nearer to it is enough. */
  private isSeen({ player: boss, battleData }: AIEntityWorkingData): boolean {
    const { pos: head } = battleData.playerInfo.moveComponent;
    const { pos } = boss.moveComponent;
    return pos.distanceTo(head) > company || offStage(end, head) <= Math.max(offStage(pos, head), beyond);
  }
}

/** How much is missing until this player sees a boss well. To the side it counts half: his way up leads around the player. */
function offStage({ x, z }: Point, head: Point): number {
  const aside = Math.max(0, Math.abs(x - head.x) - stage.side);
  const ahead = z - head.z;
  return Math.max(aside / 2, Math.abs(ahead - MathUtils.clamp(ahead, stage.near, stage.far)));
}
