import { BufferGeometry, Float32BufferAttribute, Vector3 } from 'three';
import { Pathfinding } from 'three-pathfinding';
import { bench, describe } from 'vitest';
import type { MeshFile } from './mesh-file';
import { Navigation } from './navigation';

const side = 13;
const size = 4;

/** A square floor with a hole at every third tile of every third row: about 300 triangles. */
function floor(): MeshFile {
  const mesh: MeshFile = { vertices: [], faces: [] };
  for (let z = 0; z <= side; z++) for (let x = 0; x <= side; x++) mesh.vertices.push(x * size, 0, z * size);
  for (let z = 0; z < side; z++)
    for (let x = 0; x < side; x++) {
      const corner = z * (side + 1) + x;
      const below = corner + side + 1;
      if (x % 3 !== 1 || z % 3 !== 1)
        mesh.faces.push(0, corner, below, below + 1, 0, corner, below + 1, corner + 1);
    }
  return mesh;
}

const mesh = floor();
const navigation = new Navigation();
navigation.setZone('game', mesh);

const geometry = new BufferGeometry();
geometry.setAttribute('position', new Float32BufferAttribute(mesh.vertices, 3));
geometry.setIndex(mesh.faces.filter((_, i) => i % 4 > 0));
const peer = new Pathfinding();
peer.setZoneData('game', Pathfinding.createZone(geometry));

/** The same hundred ways for both: from anywhere to anywhere, none through a hole's middle. */
const ends = Array.from({ length: 101 }, (_, i) => {
  const tile = (step: number) => (((i * step) % side) + 0.5) * size;
  return new Vector3(tile(5) + 0.3, 0, tile(8) - 0.2);
}).filter(({ x, z }) => navigation.findPath({ x, y: 0, z }, { x, y: 0, z }, 'game').start);

describe(`${ends.length - 1} ways across ${mesh.faces.length / 4} triangles`, () => {
  bench('navigation', () => {
    for (let i = 1; i < ends.length; i++) navigation.findPath(ends[i - 1]!, ends[i]!, 'game');
  });
  bench('three-pathfinding', () => {
    for (let i = 1; i < ends.length; i++) peer.findPath(ends[i - 1]!, ends[i]!, 'game', 0);
  });
});
