/** Distances to the parent's box; NaN where the node isn't held. */
export interface Hold {
  left: number;
  right: number;
  top: number;
  bottom: number;
  centerX: number;
  centerY: number;
}

export const free: Readonly<Hold> = {
  left: NaN,
  right: NaN,
  top: NaN,
  bottom: NaN,
  centerX: NaN,
  centerY: NaN,
};

type Side = 'width' | 'height';
type Box = Record<Side, number>;

/** The room between two held edges, or NaN when not both are held. */
export function heldLength(parent: Box, side: Side, start: number, end: number): number {
  return Number.isNaN(start + end) ? NaN : Math.max(0, parent[side] - start - end);
}

/** Where a held node begins, or NaN when nothing holds it. */
export function heldStart(
  parent: Box,
  side: Side,
  start: number,
  end: number,
  center: number,
  length: number,
): number {
  if (!Number.isNaN(start)) return start;
  if (!Number.isNaN(end)) return parent[side] - end - length;
  if (!Number.isNaN(center)) return (parent[side] - length) / 2 + center;
  return NaN;
}
