/*
 * Checks which triangles a shape draws once coarser ones lie behind its own in the same index.
 * `showDetail` only moves the draw range over that index, so what `drawn` returns depends on the
 * detail shown last.
 */
import { BufferGeometry, SphereGeometry, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { addCoarser, details, joinTriangles, showDetail } from './detail';

/** The triangles that would be drawn now, as corners. */
function drawn({ index, drawRange }: BufferGeometry): number[] {
  const { start, count } = drawRange;
  return Array.from(index!.array).slice(start, start + count);
}

function ball(): BufferGeometry {
  const shape = new SphereGeometry(1, 64, 64);
  addCoarser(shape);
  return shape;
}

test('a shadow has far fewer triangles, and reaches as far as the shape', () => {
  const shape = ball();
  const own = drawn(shape).length;
  showDetail(shape, details.shadow);
  const shadow = drawn(shape);
  expect(shadow.length).toBeLessThan(own / 2);
  const reach = Math.max(
    ...shadow.map((i) => new Vector3().fromBufferAttribute(shape.attributes.position!, i).x),
  );
  expect(reach).toBeGreaterThan(0.95);
  showDetail(shape, details.near);
  expect(drawn(shape)).toHaveLength(own);
});

test('joined shapes keep their shadows; what is too small for one lends its own triangles', () => {
  // This one never goes through `addCoarser`, so it has no ranges and its whole index counts for
  // each detail.
  const small = new BufferGeometry().setFromPoints([new Vector3(), new Vector3(1), new Vector3(0, 1)]);
  small.setIndex([0, 1, 2]);
  const [first, last] = [ball(), ball()];
  const joined = new BufferGeometry();
  joinTriangles(joined, [first, small, last]);
  // Corner numbers move up by the corners of the shapes before: a ball has 65 * 65 = 4225, so the
  // small triangle becomes 4225, 4226, 4227 and the last ball starts at 4228.
  const corners = first.attributes.position!.count;
  const ownCount = drawn(first).length;
  expect(drawn(joined)).toHaveLength(2 * ownCount + 3);
  expect(drawn(joined).slice(ownCount, ownCount + 3)).toEqual([corners, corners + 1, corners + 2]);
  showDetail(first, details.shadow);
  showDetail(joined, details.shadow);
  const shadow = drawn(first);
  expect(drawn(joined)).toEqual([
    ...shadow,
    ...[corners, corners + 1, corners + 2],
    ...shadow.map((i) => i + corners + 3),
  ]);
});
