/*
 * Feeds small triangles with scatter lists through the merge and reads back the raw positions,
 * normals and indices of the meshes it yields.
 */
import { BufferAttribute, BufferGeometry, Mesh } from 'three';
import { expect, test } from 'vitest';
import { scatterShapes } from './scatter';

/** A triangle whose file keeps it at half its size. */
function shape(scatter: number[]): Mesh {
  const numbers = (values: number[], size: number) => new BufferAttribute(new Float32Array(values), size);
  const geometry = new BufferGeometry()
    .setIndex([0, 1, 2])
    .setAttribute('position', numbers([0, 0, 0, 0.5, 0, 0, 0, 0, 0.5], 3))
    .setAttribute('normal', numbers([0, 1, 0, 0, 1, 0, 1, 0, 0], 3))
    .setAttribute('color', numbers(new Array(12).fill(1), 4));
  const mesh = new Mesh(geometry);
  mesh.scale.setScalar(2);
  mesh.userData.scatter = scatter;
  return mesh;
}

/**
 * Rounding hides float errors of the turn; adding 0 makes -0 into 0, which toEqual tells apart.
 */
const valuesOf = (mesh: Mesh, name: string) =>
  Array.from(mesh.geometry.getAttribute(name)!.array, (value) => Math.round(value * 100) / 100 + 0);

test('a shape is turned and sized for each of its places', () => {
  const [mesh] = scatterShapes([shape([3, 1, 4, Math.PI / 2, 2])], 10);
  // The second corner's x of 0.5 grows to 1 by the mesh's scale and 2 by the copy's; the quarter
  // turn points it to -z, hence 4 - 2.
  expect(valuesOf(mesh!, 'position')).toEqual([3, 1, 4, 3, 1, 2, 5, 1, 4]);
  expect(valuesOf(mesh!, 'normal')).toEqual([0, 1, 0, 0, 1, 0, 0, 0, -1]);
});

test('shapes share a mesh with those in their square, and with nobody else', () => {
  // With squares of 10, x = 1 and 9 share square 0, while -1 floors to square -1.
  const shapes = [shape([1, 0, 1, 0, 1, -1, 0, 1, 0, 1]), shape([9, 0, 9, 0, 1])];
  const meshes = [...scatterShapes(shapes, 10)];
  expect(meshes.map(({ geometry }) => geometry.index!.array.length)).toEqual([6, 3]);
  expect(Array.from(meshes[0]!.geometry.index!.array)).toEqual([0, 1, 2, 3, 4, 5]);
});
