import { Constants } from '../../../app/constants';
import { type Point, Vector3 } from '../../../engine/core/maths';
import { navigation, type Route } from '../../../engine/navigation';

const ways = (from: Point, to: Point, route?: Route) =>
  navigation.findPath(from, to, Constants.NavMeshZone, Constants.PlayerGroup, route);

const start = new Vector3();
const end = new Vector3();

/** Ways across the battle's floor. */
export const PathUtils = {
  /**
   * Where to walk, without the start; null if there is no way. Ends off the floor are moved onto it. Whoever asks
   * again and again hands in a route, which a new way then writes over.
   */
  findPath(from: Point, to: Point, route?: Route): Point[] | null {
    const { path } = ways(from, to, route);
    if (path) return path;
    PathUtils.pullIn(start.copy(from));
    PathUtils.pullIn(end.copy(to));
    return ways(start, end, route).path;
  },

  /** How far it is to walk; more than any way if there is none. */
  measure(from: Point, to: Point): number {
    const path = PathUtils.findPath(from, to);
    if (!path?.length) return Number.MAX_VALUE;
    let last = from;
    let length = 0;
    for (const point of path) {
      length += Math.hypot(point.x - last.x, point.y - last.y, point.z - last.z);
      last = point;
    }
    return length;
  },

  /** Whether both points are on the floor and joined by a way. */
  isJoined(from: Point, to: Point): boolean {
    return navigation.isJoined(from, to, Constants.NavMeshZone, Constants.PlayerGroup);
  },

  /** Moves a point beside the floor to the nearest place on it. */
  pullIn(point: Vector3): void {
    navigation.pullIn(point, Constants.NavMeshZone, Constants.PlayerGroup);
  },
};
