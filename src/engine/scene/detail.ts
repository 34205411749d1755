import { type BufferAttribute, type BufferGeometry, type InterleavedBufferAttribute, Vector3 } from 'three';

/** How closely a shape is drawn: as it is, where it is small in the picture, and for its shadow. */
export const details = { near: 0, far: 1, shadow: 2 } as const;
export type Detail = (typeof details)[keyof typeof details];

type Corners = Record<string, BufferAttribute | InterleavedBufferAttribute>;

interface Grain {
  /** Corners in the same cell become one: so many cells are along the shape's longest side … */
  cells: number;
  /** … and so many along the next, lest a wall loses its thickness. */
  cellsAcross: number;
  /** Corners of different colours stay apart. */
  isSeen: boolean;
}

const ofFar: Grain = { cells: 27, cellsAcross: 17, isSeen: true };
const ofShadow: Grain = { cells: 9, cellsAcross: 6, isSeen: false };

/** More cells than a side can have. */
const mostCells = 2 ** 10;
const size = new Vector3();

/**
 * Adds coarser triangles behind those of a shape. Their corners are some of its own, so that its bones move them. Only
 * figures are seen from afar.
 */
export function addCoarser(shape: BufferGeometry): void {
  if (!shape.index || shape.userData.ranges) return;
  const own = shape.index.count;
  const triangles = Array.from(shape.index.array);
  const ends = [own];
  for (const grain of shape.attributes.skinIndex ? [ofFar, ofShadow] : [null, ofShadow]) {
    if (grain) addTriangles(shape, own, grain, triangles);
    ends.push(triangles.length);
  }
  setTriangles(shape, triangles, ends);
}

function addTriangles(shape: BufferGeometry, own: number, grain: Grain, triangles: number[]): void {
  const index = shape.index!;
  const standsIn = joinCorners(shape, grain);
  for (let i = 0; i < own; i += 3) {
    const a = standsIn[index.getX(i)]!;
    const b = standsIn[index.getX(i + 1)]!;
    const c = standsIn[index.getX(i + 2)]!;
    if (a !== b && b !== c && c !== a) triangles.push(a, b, c);
  }
}

/** For each corner the one that takes its place. */
function joinCorners(shape: BufferGeometry, { cells, cellsAcross, isSeen }: Grain): Uint32Array {
  if (!shape.boundingBox) shape.computeBoundingBox();
  const { min } = shape.boundingBox!;
  const sides = shape.boundingBox!.getSize(size).toArray();
  const [, middle, longest] = sides.sort((a, b) => a - b) as [number, number, number];
  const cell = Math.min(longest / cells, middle / cellsAcross) || 1;
  const { position, skinIndex, color } = shape.attributes as Corners;
  const known = new Map<number, number>();
  const standsIn = new Uint32Array(position!.count);
  for (let i = 0; i < standsIn.length; i++) {
    // an arm beside the body must not be sewn to it
    let key = skinIndex?.getX(i) ?? 0;
    if (isSeen && color) {
      for (let part = 0; part < 3; part++) key = key * 4 + Math.round(color!.getComponent(i, part) * 3);
    }
    for (let axis = 0; axis < 3; axis++) {
      const from = axis === 0 ? min.x : axis === 1 ? min.y : min.z;
      key = key * mostCells + Math.floor((position!.getComponent(i, axis) - from) / cell);
    }
    const first = known.get(key);
    standsIn[i] = first ?? i;
    if (first === undefined) known.set(key, i);
  }
  return standsIn;
}

interface Range {
  start: number;
  count: number;
}

/** `ends` tells where the triangles of each detail end. A detail that has none of its own borrows the next finer ones. */
function setTriangles(shape: BufferGeometry, triangles: number[], ends: number[]): void {
  const ranges: Range[] = [];
  ends.forEach((end, detail) => {
    const start = ends[detail - 1] ?? 0;
    ranges.push(end > start ? { start, count: end - start } : ranges[detail - 1]!);
  });
  shape.setIndex(triangles);
  shape.userData.ranges = ranges;
  showDetail(shape, details.near);
}

/** Found, not made: each picture asks for dozens. */
function rangeOf({ index, userData }: BufferGeometry, detail: Detail): Range {
  const ranges = userData.ranges as Range[] | undefined;
  return ranges ? ranges[detail]! : { start: 0, count: index!.count };
}

export function showDetail(shape: BufferGeometry, detail: Detail): void {
  const { start, count } = rangeOf(shape, detail);
  shape.setDrawRange(start, count);
}

/** Gives a shape the triangles of others, whose corners follow each other in it. */
export function joinTriangles(shape: BufferGeometry, others: readonly BufferGeometry[]): void {
  const triangles: number[] = [];
  const ends = Object.values(details).map((detail) => {
    const isCoarser = detail === details.near || others.some((other) => rangeOf(other, detail).start > 0);
    let first = 0;
    for (const other of isCoarser ? others : []) {
      const { start, count } = rangeOf(other, detail);
      for (let i = start; i < start + count; i++) triangles.push(first + other.index!.getX(i));
      first += other.attributes.position!.count;
    }
    return triangles.length;
  });
  setTriangles(shape, triangles, ends);
}
