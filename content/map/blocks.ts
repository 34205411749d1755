/** The ground that things take, and free places between them. */
import type { Plan, Row, Spot } from './plan';
import type { Thing } from './things/thing';

export interface Block {
  x: number;
  z: number;
  /** In radians. */
  turn: number;
  /** Radius, or half width and half depth. */
  size: number | readonly [number, number];
}

export const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const blocksOf = (rows: readonly Row[]): Block[] =>
  rows.flatMap(([thing, x, z, turn = 0, size = 1]) => blockOf(thing, x, z, radians(turn), size));

/** All ground that nobody can walk on; what can be broken does not count. */
export const blocksOfMap = ({ things, house }: Plan) =>
  blocksOf([...things, ...Object.values(house?.hides ?? {}).flat()]);

function blockOf({ block }: Thing, x: number, z: number, turn: number, size: number): Block[] {
  if (!block) return [];
  return [
    { x, z, turn, size: typeof block === 'number' ? block * size : [block[0] * size, block[1] * size] },
  ];
}

/** 0 or less inside. */
export function distanceTo({ x, z, turn, size }: Block, px: number, pz: number): number {
  const dx = px - x;
  const dz = pz - z;
  if (typeof size === 'number') return Math.sqrt(dx * dx + dz * dz) - size; // Math.hypot takes ten times as long
  const across = Math.abs(dx * Math.cos(turn) - dz * Math.sin(turn)) - size[0];
  const along = Math.abs(dx * Math.sin(turn) + dz * Math.cos(turn)) - size[1];
  return Math.max(across, along) <= 0
    ? Math.max(across, along)
    : Math.hypot(Math.max(0, across), Math.max(0, along));
}

export const roomAround = (blocks: readonly Block[], x: number, z: number) =>
  blocks.reduce((least, block) => Math.min(least, distanceTo(block, x, z)), Number.POSITIVE_INFINITY);

/** From a spot to the nearest of others. */
export const gap = (spots: readonly Spot[], [x, z]: Spot) =>
  spots.reduce((least, spot) => Math.min(least, Math.sqrt((spot[0] - x) ** 2 + (spot[1] - z) ** 2)), 99);

/** Spreads places as far from each other, and from those already taken, as the free ground allows. */
export function spread(
  count: number,
  among: readonly Spot[],
  blocks: readonly Block[],
  clear: number,
  taken: readonly Spot[] = [],
): Spot[] {
  const free = among.filter(([x, z]) => roomAround(blocks, x, z) >= clear);
  const chosen: Spot[] = [];
  while (chosen.length < count) {
    const all = [...taken, ...chosen];
    const best = free.reduce((a, b) => (gap(all, b) > gap(all, a) ? b : a), free[0] ?? [0, 0]);
    if (free.length === 0 || gap(all, best) < clear)
      throw new Error(`room for only ${chosen.length} of ${count} places`);
    chosen.push(best);
  }
  return chosen;
}

/** A place so far from the origin; 0 degrees is the side away from the camera. */
export const polar = (distance: number, degrees: number): Spot => {
  const angle = radians(degrees);
  return [Math.sin(angle) * distance, Math.cos(angle) * distance];
};

/** Evenly scattered over a ring around the origin. */
export const ringSpots = (from: number, to: number): Spot[] =>
  Array.from({ length: 700 }, (_, i) => {
    const radius = Math.sqrt(from ** 2 + ((to ** 2 - from ** 2) * (i + 0.5)) / 700);
    return [Math.sin(i * 2.39996) * radius, Math.cos(i * 2.39996) * radius];
  });

export const gridSpots = ([left, near]: Spot, [right, far]: Spot, step: number): Spot[] => {
  const spots: Spot[] = [];
  for (let x = left; x <= right; x += step) for (let z = near; z <= far; z += step) spots.push([x, z]);
  return spots;
};
