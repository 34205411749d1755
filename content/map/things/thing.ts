/** What stands on a map, modelled at the origin with its front towards +z. */
import { run, tone } from '../../model/paint';
import type { Mesh, Piece } from '../../model/skin';
import { ball, both, join, lathe, limb, move, type Solid, size, type V3 } from '../../model/solid';

export interface Lamp {
  at: V3;
  colour: string;
  /** Width of its halo; the pool of light on the ground is wider. */
  size: number;
  /** Burns instead of glowing. */
  fire?: boolean;
}

export interface Thing {
  pieces: readonly Piece[];
  /** For what is too thin to be a solid. */
  mesh?: Mesh;
  /** The ground that nobody can walk on: the radius of a circle, or half the sides of a box. */
  block?: number | readonly [number, number];
  lamp?: Lamp;
}

export const piece = (
  solid: Solid,
  colour: Piece['colour'],
  triangles: number,
  voxel = 0.06,
  glow = 0,
): Piece => ({ solid, colour, triangles, voxel, glow });

export const stone = '#9a94c8';
export const stoneRun = run(stone, 0.3);
export const plaster = '#e9ddf6';
export const wood = '#9a5a40';
export const tile = '#4a86c8';
export const red = '#d8453f';
export const gold = '#ffcb52';

/** A roof whose corners turn up. Small ones have no rows of tiles. */
export const roof = (wide: number, deep: number, high: number, lift = 0.35, tiles = 0.14): Solid => ({
  lo: [-wide - 0.1, -0.2, -deep - 0.1],
  hi: [wide + 0.1, high + lift + 0.3, deep + 0.1],
  d(x, y, z) {
    const u = Math.abs(x) / wide;
    const v = Math.abs(z) / deep;
    const row = Math.abs((((u > v ? z : x) * 3.2) % 1) - 0.5);
    const slope = high * (1 - Math.min(1, Math.max(u, v))) ** 1.25 + lift * (u * v) ** 3;
    const top = slope + tiles * Math.sqrt(Math.max(0, 0.25 - row * row));
    const side = Math.max(Math.abs(x) - wide, Math.abs(z) - deep);
    return Math.max((y - top) * 0.62, (top - 0.3 - y) * 0.62, side);
  },
});

/** The ridges of such a roof, from its top to the four corners. */
export function ridges(wide: number, deep: number, high: number, lift: number, thick: number): Solid {
  const rise = (part: number) => high * (1 - part) ** 1.25 + lift * part ** 6 + 0.04;
  const arm = (side: number) =>
    both(
      limb(
        [0.04, 0.35, 0.7, 1.03].map((part) => [
          wide * part,
          rise(Math.min(1, part)),
          deep * part * side,
          thick * (part > 1 ? 0.7 : 1),
        ]),
      ),
    );
  return join(0, arm(1), arm(-1), ball([0, high + 0.1, 0], thick * 1.7));
}

/** Soft balls with a puffy surface. */
export function leaves(seam: number, ...balls: Solid[]): Solid {
  const smooth = join(seam, ...balls);
  const puff = (x: number, y: number, z: number) =>
    Math.sin(x * 7.5 + 1) * Math.sin(y * 8) * Math.sin(z * 7.5) +
    0.6 * Math.sin(x * 13) * Math.sin(z * 12 + y * 9);
  return { ...smooth, d: (x, y, z) => smooth.d(x, y, z) - 0.045 * puff(x, y, z) };
}

/** A standing pole, or any straight beam. */
export const beam = (from: V3, to: V3, thick: number, end = thick): Solid =>
  limb([
    [...from, thick],
    [...to, end],
  ]);

const paper = lathe(
  [
    [0, 0.85],
    [0.55, 0.85],
    [0.98, 0.4],
    [1, 0],
    [0.98, -0.4],
    [0.55, -0.85],
    [0, -0.85],
  ],
  0.05,
);

/** A paper lantern that hangs in the air. */
export function lantern([x, y, z]: V3, colour = '#ff5a2f', r = 0.26): Piece[] {
  const rims = join(
    0,
    ...[0.95, -0.95].map((side) => move(size(paper, [r * 0.62, 0.04, r * 0.62]), [x, y + side * r, z])),
    beam([x, y - r, z], [x, y - r * 2, z], 0.03),
  );
  return [
    piece(move(size(paper, r), [x, y, z]), [colour, tone(colour, 1.35)], 150, 0.04, 0.75),
    piece(rims, gold, 100, 0.03, 0.2),
  ];
}
