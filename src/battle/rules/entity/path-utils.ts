import { Constants } from '../../../app/constants';
import type { Point } from '../../../engine/core/maths';
import { navigation, type Route } from '../../../engine/navigation';

const ways = (from: Point, to: Point, route?: Route) =>
  navigation.findPath(from, to, Constants.NavMeshZone, Constants.PlayerGroup, route);

/** The middle of the floor's triangle that is nearest to a point. */
const nearestFloor = (point: Point): Point =>
  navigation.nearest(Constants.NavMeshZone, point)?.centroid ?? point;

/** Ways across the battle's floor. */
export const PathUtils = {
  nearestFloor,

  /**
   * Where to walk, without the start; null if there is no way. Ends off the floor are moved onto it. Whoever asks
   * again and again hands in a route, which a new way then writes over.
   */
  findPath(from: Point, to: Point, route?: Route): Point[] | null {
    const { start, end, path } = ways(from, to, route);
    if (path) return path;
    if (start && end) return ways(nearestFloor(from), nearestFloor(to), route).path;
    return (start ? ways(from, nearestFloor(to), route) : ways(nearestFloor(from), to, route)).path;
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
