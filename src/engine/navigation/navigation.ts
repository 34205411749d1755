import type { Point } from '../core/maths';
import type { MeshFile } from './mesh-file';
import { PathSearch, pullTight } from './path-search';
import { type Polygon, Zone } from './zone';

export interface Route {
  /** The polygons that hold the two ends; null where an end is off the mesh. */
  start: Polygon | null;
  end: Polygon | null;
  /** Where to walk, without the start; null if there is no way. Never empty, even if both ends are the same. */
  path: Point[] | null;
}

/** Walkable floors by name, and the ways across them. */
export class Navigation {
  private readonly zones = new Map<string, { zone: Zone; search: PathSearch }>();

  /** Replaces the floor of that name. */
  setZone(name: string, mesh: MeshFile): void {
    const zone = new Zone(mesh);
    this.zones.set(name, { zone, search: new PathSearch(zone) });
  }

  /** With a group, only polygons of that group count. */
  findPath(from: Point, to: Point, name: string, group?: number): Route {
    const floor = this.zones.get(name);
    const start = floor?.zone.at(from, group) ?? null;
    const end = floor?.zone.at(to, start?.group ?? group) ?? floor?.zone.at(to, group) ?? null;
    if (!floor || !start || !end || start.group !== end.group) return { start, end, path: null };
    const target = { x: to.x, y: to.y, z: to.z };
    if (start === end) return { start, end, path: [target] };
    const bends = pullTight(from, floor.search.find(from, start, to, end), target);
    return { start, end, path: bends.map(({ x, y, z }) => ({ x, y, z })) };
  }

  /** The polygon that holds a point or lies nearest to it; its `group` is the point's. Null without a floor. */
  nearest(name: string, point: Point): Polygon | null {
    return this.zones.get(name)?.zone.nearest(point) ?? null;
  }
}

export const navigation = new Navigation();
