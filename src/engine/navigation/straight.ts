import type { Point } from '../core/maths';
import { cross, type Polygon } from './zone';

/** Whether one can walk straight from the first polygon to the last. "No" may also mean: too close to a corner to tell. */
export function isStraight(
  polygons: readonly Polygon[],
  start: Point,
  first: Polygon,
  end: Point,
  last: Polygon,
): boolean {
  let polygon = first;
  while (polygon !== last) {
    const next = polygon.neighbours[exitOf(polygon, start, end)];
    if (next === undefined || next < 0) return false;
    polygon = polygons[next]!;
  }
  return true;
}

/** The edge through which the line leaves the polygon; 3 if none can be told. */
function exitOf({ corners: [a, b, c] }: Polygon, start: Point, end: Point): number {
  const ofA = cross(start, end, a);
  const ofB = cross(start, end, b);
  const ofC = cross(start, end, c);
  // the corners run one way round; where the line leaves, they pass from its one side to the other, where it enters back
  const side = cross(a, b, c) > 0 ? 1 : -1;
  if (ofA * side < 0 && ofB * side > 0) return 0;
  if (ofB * side < 0 && ofC * side > 0) return 1;
  if (ofC * side < 0 && ofA * side > 0) return 2;
  return 3;
}
