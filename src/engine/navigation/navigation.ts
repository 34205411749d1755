import type { Point } from '../core/maths';
import type { MeshFile } from './mesh-file';
import { PathSearch } from './path-search';
import { pullTight } from './pull-tight';
import { Route } from './route';
import { isStraight } from './straight';
import { type Polygon, Zone } from './zone';

const bends: Point[] = [];

/** Walkable floors by name, and the ways across them. */
export class Navigation {
  private readonly zones = new Map<string, { zone: Zone; search: PathSearch }>();

  /** Replaces the floor of that name. */
  setZone(name: string, mesh: MeshFile): void {
    const zone = new Zone(mesh);
    this.zones.set(name, { zone, search: new PathSearch(zone) });
  }

  /** With a group, only polygons of that group count. Without a way, the points of a route that was handed in stay. */
  findPath(from: Point, to: Point, name: string, group?: number, route = new Route()): Route {
    const floor = this.zones.get(name);
    const start = floor?.zone.at(from, group) ?? null;
    const end = floor?.zone.at(to, start?.group ?? group) ?? floor?.zone.at(to, group) ?? null;
    route.start = start;
    route.end = end;
    route.path = null;
    if (!floor || !start || !end || start.group !== end.group) return route;
    if (isStraight(floor.zone.polygons, from, start, to, end)) {
      bends[0] = to;
      route.take(bends, 1);
    } else {
      if (!route.leadsTo(start, end)) floor.search.find(from, start, to, end, route.polygons);
      route.take(bends, pullTight(from, route.polygons, to, bends));
    }
    return route;
  }

  /** Whether `findPath` would find a way. Costs no memory, so it can be asked for every step. */
  isJoined(from: Point, to: Point, name: string, group?: number): boolean {
    const zone = this.zones.get(name)?.zone;
    const start = zone?.at(from, group);
    return Boolean(start && zone?.at(to, start.group));
  }

  /** Moves a point beside the floor onto its rim. */
  pullIn(point: Point, name: string, group?: number): void {
    this.zones.get(name)?.zone.pullIn(point, group);
  }

  /** The polygon that holds a point or lies nearest to it; its `group` is the point's. Null without a floor. */
  nearest(name: string, point: Point): Polygon | null {
    return this.zones.get(name)?.zone.nearest(point) ?? null;
  }
}

export const navigation = new Navigation();
