/** Flat marks on the ground below somebody. */
import { linear } from './paint';
import type { Mesh } from './skin';

type Corner = readonly [x: number, z: number, alpha: number];

/** A fan of triangles that looks up. */
function flat(middle: Corner, rim: readonly Corner[], colour: string, height: number): Mesh {
  const corners = [middle, ...rim];
  const light = linear(colour);
  return {
    position: Float32Array.from(corners.flatMap(([x, z]) => [x, height, z])),
    normal: Float32Array.from(corners.flatMap(() => [0, 1, 0])),
    colour: Float32Array.from(corners.flatMap(([, , alpha]) => [...light, alpha])),
    index: Uint32Array.from(rim.flatMap((_, i) => [0, i + 1, ((i + 1) % rim.length) + 1])),
  };
}

/** A soft round shadow. */
export function shadow(radius: number): Mesh {
  const rim = Array.from({ length: 20 }, (_, i): Corner => {
    const angle = (i / 20) * Math.PI * 2;
    return [Math.sin(angle) * radius, Math.cos(angle) * radius, 0];
  });
  return flat([0, 0, 0.6], rim, '#2a1650', 0.02);
}

/** A small arrow that shows where the player looks. */
export const marker = (): Mesh =>
  flat(
    [0, 1.15, 1],
    [
      [0, 1.5, 1],
      [0.26, 1.02, 1],
      [0, 1.12, 1],
      [-0.26, 1.02, 1],
    ],
    '#ffd84a',
    0.03,
  );

type Point = readonly [x: number, z: number];

/** Part of a disc of radius 1 towards +z. */
export function sector(degrees: number): Point[] {
  const steps = Math.ceil(degrees / 8);
  const arc = Array.from({ length: steps + (degrees < 360 ? 1 : 0) }, (_, i): Point => {
    const angle = ((i / steps - 0.5) * degrees * Math.PI) / 180;
    return [Math.sin(angle), Math.cos(angle)];
  });
  return degrees < 360 ? [[0, 0], ...arc] : arc;
}

/** From the origin to z = 1, one unit wide. */
export const square: Point[] = [
  [-0.5, 0],
  [-0.5, 1],
  [0.5, 1],
  [0.5, 0],
];

/** A see-through area on the ground. What lies higher covers what lies below. */
export function area(points: readonly Point[], colour: string, alpha: number, height = 0.03): Mesh {
  const middle = points.reduce((sum, [, z]) => sum + z, 0) / points.length;
  const rim = points.map(([x, z]): Corner => [x, z, alpha]);
  return flat([0, middle, alpha * 0.6], rim, colour, height);
}

/**
 * A line around an area, inside of it, from one distance to another. `long` is how many times as long as wide the game
 * stretches the area: the line keeps its width.
 */
export function border(
  points: readonly Point[],
  colour: string,
  [from, to]: readonly [number, number],
  long = 1,
): Mesh {
  const count = points.length;
  /** Which way is in, from one point to the next. */
  const inwards = points.map(([x, z], i): Point => {
    const [nextX, nextZ] = points[(i + 1) % count]!;
    const length = Math.hypot(nextX - x, nextZ - z);
    return [(nextZ - z) / length, (x - nextX) / length];
  });
  const inside = (distance: number) =>
    points.map(([x, z], i): Corner => {
      const [ax, az] = inwards[(i + count - 1) % count]!;
      const [bx, bz] = inwards[i]!;
      const reach = distance / (1 + ax * bx + az * bz);
      return [x + (ax + bx) * reach, z + ((az + bz) * reach) / long, 1];
    });
  const index = points.flatMap((_, i) => {
    const next = (i + 1) % count;
    return [1 + i, 1 + count + i, 1 + count + next, 1 + i, 1 + count + next, 1 + next];
  });
  const line = flat([0, 0, 1], [...inside(to), ...inside(from)], colour, 0.045);
  return { ...line, index: Uint32Array.from(index) };
}
