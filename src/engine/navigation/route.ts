import type { Point } from '../core/maths';
import type { Polygon } from './zone';

/** A way. Whoever asks again and again keeps one and hands it in: its points are then written over. */
export class Route {
  /** The polygons that hold the two ends; null where an end is off the mesh. */
  start: Polygon | null = null;
  end: Polygon | null = null;
  /** Where to walk, without the start; null if there is no way. Never empty, even if both ends are the same. */
  path: Point[] | null = null;

  /** The polygons of the last way around something: they stay good while both ends stay within theirs. */
  readonly polygons: Polygon[] = [];
  private readonly kept: Point[] = [];
  private readonly points: Point[] = [];

  leadsTo(start: Polygon, end: Polygon): boolean {
    return this.polygons[0] === start && this.polygons[this.polygons.length - 1] === end;
  }

  /** Copies the points, as those of the mesh belong to all. */
  take(points: readonly Point[], count: number): void {
    while (this.kept.length < count) this.kept.push({ x: 0, y: 0, z: 0 });
    this.points.length = count;
    for (let i = 0; i < count; i++) {
      const point = this.kept[i]!;
      point.x = points[i]!.x;
      point.y = points[i]!.y;
      point.z = points[i]!.z;
      this.points[i] = point;
    }
    this.path = this.points;
  }
}
