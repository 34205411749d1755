import type { Point } from '../core/maths';
import { type MeshFile, trianglesOf } from './mesh-file';

/** A triangle of the floor. */
export interface Polygon {
  id: number;
  corners: readonly [Point, Point, Point];
  centroid: Point;
  /** The polygon beyond the edge from each corner to the next; -1 at the mesh's rim. */
  neighbours: [number, number, number];
  /** Polygons that can be reached from each other share a group. */
  group: number;
}

/** An edge with nothing beyond it, from a corner on. */
interface RimEdge {
  polygon: Polygon;
  a: Point;
  wayX: number;
  wayZ: number;
}

/** In metres. Who slides along the rim may be off it by so much. */
const rimWidth = 0.001;
const tileSize = 2;

const tileOf = (x: number, z: number) =>
  (Math.floor(x / tileSize) + 4096) * 8192 + Math.floor(z / tileSize) + 4096;

/** A flat floor of triangles. Heights are handed on, but never decide where something lies. */
export class Zone {
  readonly polygons: Polygon[];
  /** Polygons by the tiles that they reach into. */
  private readonly tiles = new Map<number, Polygon[]>();
  private readonly rim: readonly RimEdge[];
  private part = 0;

  constructor(mesh: MeshFile) {
    this.polygons = readPolygons(mesh);
    joinNeighbours(this.polygons);
    markGroups(this.polygons);
    for (const polygon of this.polygons) this.spread(polygon);
    this.rim = this.polygons.flatMap(rimOf);
  }

  /** The polygon under or above a point, the one of the wanted group if several meet there. */
  at(point: Point, group?: number): Polygon | null {
    const polygons = this.tiles.get(tileOf(point.x, point.z));
    if (!polygons) return null;
    for (const polygon of polygons)
      if ((group === undefined || polygon.group === group) && holds(polygon, point)) return polygon;
    return null;
  }

  /** The polygon that holds a point, else the one whose rim is nearest; null in an empty mesh. */
  nearest(point: Point): Polygon | null {
    return this.at(point) ?? this.nearestEdge(point)?.polygon ?? null;
  }

  /** Moves a point beside the floor to the nearest place on its rim, as far as the wanted group has one. */
  pullIn(point: Point, group?: number): void {
    if (this.at(point, group)) return;
    const edge = this.nearestEdge(point, group);
    if (!edge) return;
    point.x = edge.a.x + edge.wayX * this.part;
    point.z = edge.a.z + edge.wayZ * this.part;
  }

  /** Leaves in `part` how far along the edge the point is. */
  private nearestEdge(point: Point, group?: number): RimEdge | null {
    let best: RimEdge | null = null;
    let shortest = Number.POSITIVE_INFINITY;
    for (const edge of this.rim) {
      const { polygon, a, wayX, wayZ } = edge;
      if (group !== undefined && polygon.group !== group) continue;
      const fromX = point.x - a.x;
      const fromZ = point.z - a.z;
      const part = (fromX * wayX + fromZ * wayZ) / (wayX * wayX + wayZ * wayZ);
      const near = Math.min(Math.max(part, 0), 1);
      const distance = (fromX - wayX * near) ** 2 + (fromZ - wayZ * near) ** 2;
      if (distance >= shortest) continue;
      shortest = distance;
      best = edge;
      this.part = near;
    }
    return best;
  }

  private spread(polygon: Polygon): void {
    const xs = polygon.corners.map(({ x }) => x);
    const zs = polygon.corners.map(({ z }) => z);
    const toX = Math.max(...xs) + rimWidth;
    const toZ = Math.max(...zs) + rimWidth;
    const start = (value: number) => Math.floor((value - rimWidth) / tileSize) * tileSize;
    for (let x = start(Math.min(...xs)); x <= toX; x += tileSize)
      for (let z = start(Math.min(...zs)); z <= toZ; z += tileSize) {
        const tile = tileOf(x, z);
        const polygons = this.tiles.get(tile);
        if (polygons) polygons.push(polygon);
        else this.tiles.set(tile, [polygon]);
      }
  }
}

/** Equal corners become one, so that polygons know their neighbours. */
function readPolygons(mesh: MeshFile): Polygon[] {
  const points = new Map<string, Point>();
  const scale = 1 / (mesh.scale || 1);
  const pointAt = (index: number): Point => {
    const [x, y, z] = mesh.vertices.slice(index * 3, index * 3 + 3).map((value) => value * scale) as [
      number,
      number,
      number,
    ];
    const key = `${x.toFixed(4)} ${y.toFixed(4)} ${z.toFixed(4)}`;
    const known = points.get(key) ?? { x, y, z };
    points.set(key, known);
    return known;
  };
  const triangles = trianglesOf(mesh);
  const polygons: Polygon[] = [];
  for (let at = 0; at < triangles.length; at += 3) {
    const corners = [0, 1, 2].map((i) => pointAt(triangles[at + i]!)) as [Point, Point, Point];
    const middle = (axis: keyof Point) => corners.reduce((sum, corner) => sum + corner[axis] / 3, 0);
    const [a, b, c] = corners;
    if (cross(a, b, c) === 0) continue; // no more than a line
    polygons.push({
      id: polygons.length,
      corners,
      centroid: { x: middle('x'), y: middle('y'), z: middle('z') },
      neighbours: [-1, -1, -1],
      group: -1,
    });
  }
  return polygons;
}

function joinNeighbours(polygons: Polygon[]): void {
  const numbers = new Map<Point, number>();
  const numberOf = (point: Point) => {
    if (!numbers.has(point)) numbers.set(point, numbers.size);
    return numbers.get(point)!;
  };
  const open = new Map<string, { polygon: Polygon; edge: number }>();
  for (const polygon of polygons)
    for (let edge = 0; edge < 3; edge++) {
      const ends = [numberOf(polygon.corners[edge]!), numberOf(polygon.corners[(edge + 1) % 3]!)];
      const key = ends.sort((a, b) => a - b).join(' ');
      const other = open.get(key);
      if (other) {
        polygon.neighbours[edge] = other.polygon.id;
        other.polygon.neighbours[other.edge] = polygon.id;
      } else open.set(key, { polygon, edge });
    }
}

function markGroups(polygons: Polygon[]): void {
  let groups = 0;
  for (const first of polygons) {
    if (first.group >= 0) continue;
    const reached = [first];
    first.group = groups;
    for (const polygon of reached)
      for (const id of polygon.neighbours) {
        const next = polygons[id];
        if (!next || next.group >= 0) continue;
        next.group = groups;
        reached.push(next);
      }
    groups += 1;
  }
}

/** Seen from above: positive if a point lies on one side of the line from a to b, negative on the other. */
export function cross(a: Point, b: Point, point: Point): number {
  return (b.x - a.x) * (point.z - a.z) - (b.z - a.z) * (point.x - a.x);
}

function holds({ corners }: Polygon, point: Point): boolean {
  const [a, b, c] = corners;
  const side = Math.sign(cross(a, b, c));
  return isInside(a, b, point, side) && isInside(b, c, point, side) && isInside(c, a, point, side);
}

function isInside(a: Point, b: Point, point: Point, side: number): boolean {
  const distance = cross(a, b, point) * side;
  return distance >= 0 || distance * distance <= rimWidth * rimWidth * ((b.x - a.x) ** 2 + (b.z - a.z) ** 2);
}

function rimOf(polygon: Polygon): RimEdge[] {
  const { corners, neighbours } = polygon;
  return corners.flatMap((a, edge) => {
    const b = corners[(edge + 1) % 3]!;
    return neighbours[edge]! < 0 ? [{ polygon, a, wayX: b.x - a.x, wayZ: b.z - a.z }] : [];
  });
}
