import type { Point } from '../core/maths';
import { cross, type Polygon } from './zone';

/** Ends of the edges between the polygons of a way, as seen on the way. Kept, so that pulling costs no memory. */
const lefts: Point[] = [];
const rights: Point[] = [];

/**
 * Pulls a string tight through the polygons, writes the points at which it bends and then the end over the list, and
 * answers how many they are. A list that was emptied would need new memory.
 */
export function pullTight(start: Point, way: readonly Polygon[], end: Point, bends: Point[]): number {
  let count = 0;
  const last = way.length - 1;
  for (let i = 0; i < last; i++) addGate(way[i]!, way[i + 1]!, i);
  lefts[last] = rights[last] = end;
  let apex = start;
  let [left, right] = [start, start];
  let [leftAt, rightAt] = [-1, -1];
  for (let i = 0; i <= last; i++) {
    const nextLeft = lefts[i]!;
    const nextRight = rights[i]!;
    if (cross(apex, right, nextRight) >= 0) {
      if (isSame(apex, right) || cross(apex, left, nextRight) < 0) {
        right = nextRight;
        rightAt = i;
      } else {
        // the right side has crossed the left one: the string bends there
        count = addBend(left, start, end, bends, count);
        apex = right = left;
        i = rightAt = leftAt;
        continue;
      }
    }
    if (cross(apex, left, nextLeft) <= 0) {
      if (isSame(apex, left) || cross(apex, right, nextLeft) > 0) {
        left = nextLeft;
        leftAt = i;
      } else {
        count = addBend(right, start, end, bends, count);
        apex = left = right;
        i = leftAt = rightAt;
      }
    }
  }
  bends[count] = end;
  return count + 1;
}

function addBend(at: Point, start: Point, end: Point, bends: Point[], count: number): number {
  if (isSame(at, count > 0 ? bends[count - 1]! : start) || isSame(at, end)) return count;
  bends[count] = at;
  return count + 1;
}

function addGate(polygon: Polygon, next: Polygon, at: number): void {
  const edge = polygon.neighbours.indexOf(next.id);
  const a = polygon.corners[edge]!;
  const b = polygon.corners[(edge + 1) % 3]!;
  const isLeft = cross(a, b, polygon.centroid) > 0;
  lefts[at] = isLeft ? b : a;
  rights[at] = isLeft ? a : b;
}

function isSame(a: Point, b: Point): boolean {
  return Math.abs(a.x - b.x) + Math.abs(a.z - b.z) < 1e-6;
}
