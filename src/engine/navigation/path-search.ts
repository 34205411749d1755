import type { Point } from '../core/maths';
import type { Polygon, Zone } from './zone';

/** Finds the way from polygon to polygon. Keeps its lists, so that a search costs no memory. */
export class PathSearch {
  /** Shortest known way to each polygon, the same with the rest as the crow flies, and where the way enters it. */
  private readonly cost: Float64Array;
  private readonly guess: Float64Array;
  private readonly entryX: Float64Array;
  private readonly entryZ: Float64Array;
  private readonly from: Int32Array;
  /** Number of the last search that saw, and that finished, each polygon. */
  private readonly seen: Int32Array;
  private readonly done: Int32Array;
  private readonly open: number[] = [];
  private search = 0;

  constructor(private readonly zone: Zone) {
    const count = zone.polygons.length;
    this.cost = new Float64Array(count);
    this.guess = new Float64Array(count);
    this.entryX = new Float64Array(count);
    this.entryZ = new Float64Array(count);
    this.from = new Int32Array(count);
    this.seen = new Int32Array(count);
    this.done = new Int32Array(count);
  }

  /** Writes the polygons from the start's to the end's into `way`; both must be of one group. */
  find(start: Point, first: Polygon, end: Point, last: Polygon, way: Polygon[]): void {
    const { polygons } = this.zone;
    this.search += 1;
    this.open.length = 0;
    this.enter(first.id, -1, start.x, start.z, 0, 0);
    for (let id = this.takeBest(); id !== last.id; id = this.takeBest()) {
      if (this.done[id] === this.search) continue;
      this.done[id] = this.search;
      const polygon = polygons[id]!;
      for (let edge = 0; edge < 3; edge++) {
        const next = polygon.neighbours[edge]!;
        if (next >= 0 && this.done[next] !== this.search) this.cross(polygon, edge, next, end);
      }
    }
    way.length = 0;
    for (let id = last.id; id >= 0; id = this.from[id]!) way.push(polygons[id]!);
    way.reverse();
  }

  /** Goes over an edge where it is nearest to the straight way to the end, so that costs follow real lengths. */
  private cross(polygon: Polygon, edge: number, next: number, end: Point): void {
    const a = polygon.corners[edge]!;
    const b = polygon.corners[(edge + 1) % 3]!;
    const fromX = this.entryX[polygon.id]!;
    const fromZ = this.entryZ[polygon.id]!;
    const edgeX = b.x - a.x;
    const edgeZ = b.z - a.z;
    const wayX = end.x - fromX;
    const wayZ = end.z - fromZ;
    const slant = edgeX * wayZ - edgeZ * wayX;
    const part = slant ? ((fromX - a.x) * wayZ - (fromZ - a.z) * wayX) / slant : 0.5;
    const near = Math.min(Math.max(part, 0), 1);
    const x = a.x + edgeX * near;
    const z = a.z + edgeZ * near;
    const cost = this.cost[polygon.id]! + distance(x - fromX, z - fromZ);
    if (this.seen[next] === this.search && cost >= this.cost[next]!) return;
    this.enter(next, polygon.id, x, z, cost, cost + distance(end.x - x, end.z - z));
  }

  private enter(id: number, from: number, x: number, z: number, cost: number, guess: number): void {
    this.seen[id] = this.search;
    this.from[id] = from;
    this.entryX[id] = x;
    this.entryZ[id] = z;
    this.cost[id] = cost;
    this.guess[id] = guess;
    this.add(id);
  }

  // ---- the open polygons as a heap, best guess first

  private add(id: number): void {
    const { open, guess } = this;
    let place = open.length;
    open.push(id);
    while (place > 0) {
      const parent = (place - 1) >> 1;
      if (guess[open[parent]!]! <= guess[id]!) break;
      open[place] = open[parent]!;
      place = parent;
    }
    open[place] = id;
  }

  private takeBest(): number {
    const { open, guess } = this;
    const best = open[0]!;
    const last = open.pop()!;
    const count = open.length;
    let place = 0;
    while (2 * place + 1 < count) {
      let child = 2 * place + 1;
      if (child + 1 < count && guess[open[child + 1]!]! < guess[open[child]!]!) child += 1;
      if (guess[open[child]!]! >= guess[last]!) break;
      open[place] = open[child]!;
      place = child;
    }
    if (count > 0) open[place] = last;
    return best;
  }
}

function distance(x: number, z: number): number {
  return Math.sqrt(x * x + z * z);
}
