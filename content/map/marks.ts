/** Flat paint that shines on the ground: rings, lines and the walls of light around them. */
import { linear } from '../model/paint';
import type { Mesh } from '../model/skin';

/** A strip between two rows of corners, each with its own strength. */
export interface Flat {
  colour: string;
  from: readonly Corner[];
  to: readonly Corner[];
}
type Corner = readonly [x: number, y: number, z: number, alpha: number];

const height = 0.04;

const round = (radius: number, y: number, alpha: number, [start, end] = [0, 360]): Corner[] => {
  const steps = Math.max(3, Math.ceil((end - start) / 2.5));
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((start + ((end - start) * i) / steps) * Math.PI) / 180;
    return [Math.sin(angle) * radius, y, Math.cos(angle) * radius, alpha];
  });
};

export const ring = (
  colour: string,
  [inner, outer]: readonly [number, number],
  [middle, rim]: readonly [number, number],
  part?: [number, number],
): Flat => ({
  colour,
  from: round(inner, height, middle, part),
  to: round(outer, height, rim, part),
});

export const line = (
  colour: string,
  [ax, az]: readonly [number, number],
  [bx, bz]: readonly [number, number],
  wide: number,
  alpha: number,
): Flat => {
  const length = Math.hypot(bx - ax, bz - az);
  const [x, z] = [((az - bz) / length) * (wide / 2), ((bx - ax) / length) * (wide / 2)];
  return {
    colour,
    from: [
      [ax - x, height, az - z, alpha],
      [bx - x, height, bz - z, alpha],
    ],
    to: [
      [ax + x, height, az + z, alpha],
      [bx + x, height, bz + z, alpha],
    ],
  };
};

/** A band of darker stone between two joints. It belongs to the floor: nothing that shines may look like it. */
export const inlay = ([inner, outer]: readonly [number, number]): Flat[] => {
  const joint = (radius: number) => ring('#1c1248', [radius - 0.06, radius + 0.06], [0.42, 0.42]);
  return [ring('#1c1248', [inner, outer], [0.17, 0.17]), joint(inner), joint(outer)];
};

/** Light that rises from a circle and can be seen from both sides. */
export const curtain = (colour: string, radius: number, high: number, alpha: number): Flat[] => {
  const [foot, top] = [round(radius, height, alpha), round(radius, high, 0)];
  return [
    { colour, from: foot, to: top },
    { colour, from: top, to: foot },
  ];
};

/**
 * Arrows on the ground that all point to the middle, in circles that lie `ratio` times as far out each: drawn smaller by
 * that much, they look the same again, so that they can go inwards without an end.
 */
export const inwards = (colour: string, ratio: number, count: number, alpha: number): Flat[] => {
  const [circles, wing] = [18, 0.024];
  return Array.from({ length: circles * count }, (_, i): Flat => {
    const circle = Math.floor(i / count);
    const radius = ratio ** (circle + 1);
    const middle = ((i + (circle % 2) / 2) / count) * Math.PI * 2;
    // the nearest ones end at the border, hardly seen
    const strength = alpha * Math.min(1, (circle + 0.5) / 2);
    const corner = (along: number, turn: number): Corner => {
      const [far, angle] = [radius * along, middle + turn];
      return [Math.sin(angle) * far, height, Math.cos(angle) * far, strength];
    };
    return {
      colour,
      from: [corner(1.024, -wing), corner(1, 0), corner(1.024, wing)],
      to: [corner(1.04, -wing), corner(1.016, 0), corner(1.04, wing)],
    };
  });
};

/** A star of lines whose tips lie on a circle; `skip` says which tips are joined. */
export const star = (
  colour: string,
  radius: number,
  tips: number,
  skip: number,
  wide: number,
  alpha: number,
) => {
  const tip = (i: number) => {
    const angle = (i / tips) * Math.PI * 2;
    return [Math.sin(angle) * radius, Math.cos(angle) * radius] as const;
  };
  return Array.from({ length: tips }, (_, i) => line(colour, tip(i), tip(i + skip), wide, alpha));
};

export function flatMesh(flats: readonly Flat[]): Mesh {
  const corners = flats.flatMap(({ from, to }) => [...from, ...to]);
  const colours = flats.flatMap(({ from, to, colour }) =>
    [...from, ...to].map(([, , , a]) => [...linear(colour), a]),
  );
  let start = 0;
  const index = flats.flatMap(({ from, to }) => {
    const [a, b] = [start, start + from.length];
    start = b + to.length;
    return from.slice(1).flatMap((_, i) => [a + i, b + i, a + i + 1, a + i + 1, b + i, b + i + 1]);
  });
  return {
    position: Float32Array.from(corners.flatMap((corner) => corner.slice(0, 3))),
    normal: Float32Array.from(corners.flatMap(() => [0, 1, 0])),
    colour: Float32Array.from(colours.flat()),
    index: Uint32Array.from(index),
  };
}
