import { type BufferAttribute, type BufferGeometry, type InterleavedBufferAttribute, Vector3 } from 'three';

/** Corners of a shape that lie in the same cell become one: so many cells are along its longest side … */
const cells = 24;
/** … and so many along the next, lest a wall loses its thickness. */
const cellsAcross = 12;
/** More cells than a side can have. */
const most = 2 ** 10;
const size = new Vector3();

/**
 * Adds far fewer triangles behind those of a shape, for its shadow only. Their corners are some of its own, so that its
 * bones move them.
 */
export function addShadowShape(shape: BufferGeometry): void {
  const { index, attributes, userData, boundingBox } = shape;
  if (!index || userData.own) return;
  if (!boundingBox) shape.computeBoundingBox();
  const { min } = shape.boundingBox!;
  shape.boundingBox!.getSize(size);
  const [, middle, longest] = size.toArray().sort((a, b) => a - b) as [number, number, number];
  const cell = Math.min(longest / cells, middle / cellsAcross) || 1;
  const { position, skinIndex } = attributes as Record<string, BufferAttribute | InterleavedBufferAttribute>;
  const known = new Map<number, number>();
  const standsIn = new Uint32Array(position!.count);
  for (let i = 0; i < standsIn.length; i++) {
    const across = Math.floor((position!.getX(i) - min.x) / cell);
    const up = Math.floor((position!.getY(i) - min.y) / cell);
    const deep = Math.floor((position!.getZ(i) - min.z) / cell);
    // an arm beside the body must not be sewn to it
    const key = (((skinIndex?.getX(i) ?? 0) * most + across) * most + up) * most + deep;
    if (!known.has(key)) known.set(key, i);
    standsIn[i] = known.get(key)!;
  }
  const triangles = Array.from(index.array);
  for (let i = 0; i < index.count; i += 3) {
    const [a, b, c] = [0, 1, 2].map((corner) => standsIn[index.getX(i + corner)]!) as [
      number,
      number,
      number,
    ];
    if (a !== b && b !== c && c !== a) triangles.push(a, b, c);
  }
  setTriangles(shape, triangles, index.count);
}

/** The first `own` numbers are the shape's triangles, the others its shadow's. */
function setTriangles(shape: BufferGeometry, triangles: number[], own: number): void {
  shape.setIndex(triangles);
  shape.userData.own = own;
  showOwn(shape);
}

const ownOf = ({ index, userData }: BufferGeometry): number =>
  (userData.own as number | undefined) ?? index!.count;

/** A small thing may have nothing coarser; then its own triangles also make its shadow. */
const shadowOf = (shape: BufferGeometry): number => {
  const own = ownOf(shape);
  return own < shape.index!.count ? own : 0;
};

export const showOwn = (shape: BufferGeometry): void => shape.setDrawRange(0, ownOf(shape));

export const showShadow = (shape: BufferGeometry): void => shape.setDrawRange(shadowOf(shape), Infinity);

/** Gives a shape the triangles of others, whose corners follow each other in it. */
export function joinTriangles(shape: BufferGeometry, others: readonly BufferGeometry[]): void {
  const triangles: number[] = [];
  const add = (from: (other: BufferGeometry) => number, to: (other: BufferGeometry) => number) => {
    let first = 0;
    for (const other of others) {
      const end = to(other);
      for (let i = from(other); i < end; i++) triangles.push(first + other.index!.getX(i));
      first += other.attributes.position!.count;
    }
  };
  add(() => 0, ownOf);
  const own = triangles.length;
  if (others.some(shadowOf)) add(shadowOf, ({ index }) => index!.count);
  setTriangles(shape, triangles, own);
}
