import { Vector3 } from '../../../../engine/core/maths';
import { PathUtils } from '../../entity/path-utils';
import { NOD_Patrol } from '../leaves/patrol';
import type { AIEntityWorkingData } from '../working-data';

const sides = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
] as const;
const side = new Vector3();

/** A boss needs more room than the floor leaves beside walls: without it, he tries another way in the next frame. */
export class NOD_Boss_Patrol extends NOD_Patrol {
  protected override isGood(spot: Vector3, { player }: AIEntityWorkingData): boolean {
    const { r } = player.moveComponent;
    return sides.every(([x, z]) =>
      PathUtils.isJoined(spot, side.set(spot.x + x * r, spot.y, spot.z + z * r)),
    );
  }
}
