/** Signs on the middle of a floor, about seven units wide to each side. They belong to the stone and never shine. */
import { type Flat, ring } from '../../marks';
import type { Spot } from '../../plan';

/**
 * Turns small line drawings into flat bands that lie on the floor. A sign is a set of paths with
 * coordinates of roughly -1 to 1, written out by hand or made by arc and around. drawn keeps those
 * paths and returns a function; when a home calls it with a colour and an alpha, each path is
 * mirrored in x, scaled to floor units and given to stroke, which widens it into a band. The width
 * is not scaled, so it is already in floor units.
 */
const height = 0.04;

/** A brush stroke through some points; its ends are thin. */
function stroke(colour: string, alpha: number, wide: number, points: readonly Spot[]): Flat {
  // Each point takes its direction from the line between its two neighbours, so the pieces on both
  // sides of a bend share one pair of corners and no gap opens.
  const sides = points.map(([x, z], i) => {
    // Held at 0, so the first point serves as its own neighbour and looks towards the second; the
    // last point does the same at the other end.
    const [ax, az] = points[Math.max(0, i - 1)]!;
    const [bx, bz] = points[Math.min(points.length - 1, i + 1)]!;
    // Where both neighbours lie on the same spot the length is 0; the 1 avoids 0 / 0, and the band
    // has no width there.
    const length = Math.hypot(bx - ax, bz - az) || 1;
    // A width of 0.5 gives 0.25 to each side, but 0.075 at both ends.
    const half = (wide / 2) * (i === 0 || i === points.length - 1 ? 0.3 : 1);
    // The direction turned by a right angle: neighbours at (0, 0) and (0, 2) with half 0.25 give
    // aside 0.25 and along 0.
    return { x, z, aside: ((bz - az) / length) * half, along: ((ax - bx) / length) * half };
  });
  const corner = (side: number) =>
    sides.map(({ x, z, aside, along }) => [x + aside * side, height, z + along * side, alpha] as const);
  // Both edges list their corners in the same order, so entry i of one lies across from entry i of
  // the other.
  return { colour, from: corner(1), to: corner(-1) };
}

/** Draws with strokes between -1 and 1, seen upright by the battle's camera. */
const drawn =
  (paths: readonly (readonly Spot[])[], wide = 0.5, size = 6.5) =>
  (colour: string, alpha = 0.3): Flat[] =>
    paths.map((path) =>
      stroke(
        colour,
        alpha,
        wide,
        path.map(([x, z]) => [-x * size, z * size]),
      ),
    );

/**
 * Angles are in degrees, from 0 at +z towards +x. The end may be smaller than the start or pass
 * 360; flat squeezes or stretches z only.
 */
const arc = (x: number, z: number, r: number, from: number, to: number, flat = 1): Spot[] =>
  Array.from({ length: 15 }, (_, i) => {
    // Fifteen points make 14 steps: from 30 to 330, i = 7 gives 180.
    const angle = ((from + ((to - from) * i) / 14) * Math.PI) / 180;
    return [x + Math.sin(angle) * r, z + Math.cos(angle) * r * flat];
  });
/**
 * Turns copies of the paths about the middle. flat removes one level, so six copies of three paths
 * become 18 paths.
 */
const around = (count: number, paths: readonly (readonly Spot[])[]): Spot[][] =>
  Array.from({ length: count }, (_, i) => {
    const [sin, cos] = [Math.sin((i / count) * Math.PI * 2), Math.cos((i / count) * Math.PI * 2)];
    // Turns the same way as arc: with a count of 6, the first turn takes (0, 1) to about (0.87,
    // 0.5).
    return paths.map((path) => path.map(([x, z]): Spot => [x * cos + z * sin, z * cos - x * sin]));
  }).flat();

export const signs = {
  /** Grins like a lantern. */
  face: drawn(
    [
      [
        [-0.7, 0.2],
        [-0.42, 0.62],
        [-0.14, 0.2],
        [-0.7, 0.2],
      ],
      [
        [0.7, 0.2],
        [0.42, 0.62],
        [0.14, 0.2],
        [0.7, 0.2],
      ],
      [
        [-0.85, -0.15],
        [-0.6, -0.45],
        [-0.4, -0.3],
        [-0.2, -0.62],
        [0, -0.4],
        [0.2, -0.62],
        [0.4, -0.3],
        [0.6, -0.45],
        [0.85, -0.15],
      ],
    ],
    0.7,
  ),
  flake: drawn(
    around(6, [
      [
        [0, 0.08],
        [0, 0.5],
        [0, 1],
      ],
      [
        [-0.2, 0.85],
        [0, 0.62],
        [0.2, 0.85],
      ],
      [
        [-0.14, 0.5],
        [0, 0.34],
        [0.14, 0.5],
      ],
    ]),
    0.42,
  ),
  moon: drawn([arc(0, 0, 0.9, 30, 330), arc(0.3, 0, 0.68, 20, 340)], 0.5),
  bolt: drawn(
    [
      [
        [0.25, 1],
        [-0.4, 0.05],
        [0.1, 0.1],
        [-0.2, -1],
      ],
      [
        [0.5, 0.9],
        [0.1, 0.35],
        [0.5, 0.4],
        [-0.2, -1],
      ],
    ],
    0.8,
  ),
  leaf: drawn([
    arc(-0.55, 0, 1.1, 32, 148),
    arc(0.55, 0, 1.1, -32, -148),
    [
      [0, 0.9],
      [0.05, 0],
      [0, -1.1],
    ],
    ...[-0.4, 0, 0.4].flatMap((z): Spot[][] =>
      [-1, 1].map((side) => [
        [0, z - 0.15],
        [0.16 * side, z],
        [0.3 * side, z + 0.16],
      ]),
    ),
  ]),
  flame: drawn(
    [
      [
        [0, 1],
        [-0.3, 0.45],
        [-0.65, 0],
        [-0.6, -0.5],
        [-0.25, -0.85],
        [0, -0.9],
      ],
      [
        [0, 1],
        [0.12, 0.5],
        [0.5, 0.3],
        [0.65, -0.2],
        [0.5, -0.65],
        [0, -0.9],
      ],
      [
        [0.05, 0.2],
        [-0.25, -0.2],
        [-0.2, -0.55],
        [0.05, -0.65],
        [0.26, -0.4],
        [0.05, 0.2],
      ],
    ],
    0.65,
  ),
  paw: drawn(
    [
      arc(0, -0.3, 0.42, 0, 360, 0.8),
      ...[-0.62, -0.23, 0.23, 0.62].map((x) => arc(x, 0.5 - Math.abs(x) * 0.6, 0.17, 0, 360, 1.3)),
    ],
    0.6,
  ),
  waves: drawn(
    [-0.7, -0.25, 0.2, 0.65].map((z) =>
      Array.from({ length: 25 }, (_, i): Spot => {
        // Runs from -1 to 1 in twelfths; z in the sine shifts each line's waves against the
        // others.
        const x = i / 12 - 1;
        return [x, z + Math.sin(x * 9 + z * 4) * 0.1];
      }),
    ),
    0.5,
  ),
  spiral: drawn(
    [
      Array.from({ length: 60 }, (_, i): Spot => {
        // The last point, i = 59, has made about three turns and reached a radius of 1.01.
        const [angle, r] = [i * 0.32, 0.04 + i * 0.0165];
        return [Math.sin(angle) * r, Math.cos(angle) * r];
      }),
    ],
    0.7,
  ),
  horns: drawn(
    [
      [
        [0, -0.2],
        [-0.5, -0.15],
        [-0.95, 0.2],
        [-0.85, 0.8],
      ],
      [
        [0, -0.2],
        [0.5, -0.15],
        [0.95, 0.2],
        [0.85, 0.8],
      ],
      arc(0, -0.5, 0.34, 0, 360, 1.1),
    ],
    0.8,
  ),
  flower: drawn(around(5, [[...arc(0, 0.55, 0.36, 200, 520, 1.15)]]), 0.5),
  sun: drawn(
    [
      arc(0, 0, 0.42, 0, 360),
      ...around(12, [
        [
          [0, 0.56],
          [0.03, 0.78],
          [0, 1],
        ],
      ]),
    ],
    0.55,
  ),
  cap: drawn(
    [
      arc(0, 0.05, 0.9, -90, 90, 0.9),
      [
        [-0.9, 0.05],
        [0, -0.12],
        [0.9, 0.05],
      ],
      [
        [-0.25, -0.1],
        [-0.2, -0.5],
        [-0.34, -0.9],
        [0, -1],
        [0.34, -0.9],
        [0.2, -0.5],
        [0.25, -0.1],
      ],
      arc(-0.35, 0.4, 0.13, 0, 360),
      arc(0.3, 0.5, 0.16, 0, 360),
    ],
    0.6,
  ),
  // The rings are given in floor units, the strokes are scaled by 6.5: 0.56 becomes 3.64, at the
  // inner ring's edge, and 0.94 becomes 6.11, just short of the outer one. A new size in drawn
  // would not move the rings.
  runes: (colour: string, alpha = 0.3): Flat[] => [
    ring(colour, [6.2, 6.6], [alpha, alpha]),
    ring(colour, [3.4, 3.65], [alpha, alpha]),
    ...drawn(
      around(8, [
        [
          [0, 0.56],
          [0, 0.94],
        ],
        [
          [-0.1, 0.82],
          [0, 0.7],
          [0.1, 0.82],
        ],
      ]),
      0.35,
    )(colour, alpha),
  ],
};
