import { Constants } from '../../../app/constants';
import type { Point } from '../../../engine/core/maths';
import { navigation } from '../../../engine/navigation';

const ways = (from: Point, to: Point) =>
  navigation.findPath(from, to, Constants.NavMeshZone, Constants.PlayerGroup);

/** The middle of the floor's triangle that is nearest to a point. */
const nearestFloor = (point: Point): Point =>
  navigation.nearest(Constants.NavMeshZone, point)?.centroid ?? point;

/** Ways across the battle's floor. */
export const PathUtils = {
  nearestFloor,

  /** Where to walk, without the start; null if there is no way. Ends off the floor are moved onto it. */
  findPath(from: Point, to: Point): Point[] | null {
    const { start, end, path } = ways(from, to);
    if (path) return path;
    if (start && end) return ways(nearestFloor(from), nearestFloor(to)).path;
    return (start ? ways(from, nearestFloor(to)) : ways(nearestFloor(from), to)).path;
  },

  /** Whether both points are on the floor and joined by a way. */
  isJoined(from: Point, to: Point): boolean {
    return navigation.isJoined(from, to, Constants.NavMeshZone, Constants.PlayerGroup);
  },

  /** The corners of the floor's triangle under a point; null beside the floor. */
  cornersAt(point: Point): readonly Point[] | null {
    return navigation.at(point, Constants.NavMeshZone, Constants.PlayerGroup)?.corners ?? null;
  },
};
