import { BufferAttribute, BufferGeometry, Matrix4, Mesh, type Object3D, Quaternion, Vector3 } from 'three';
import { joinTriangles } from './detail';

/** The places of a shape that stands in many: x, y, z, turn in radians and size of each copy. */
export type Scatter = readonly number[];
const perCopy = 5;

interface Copy {
  shape: Mesh;
  place: Matrix4;
}

/**
 * Maps hold each shape once, to keep their files small. This copies the shapes to their places; what stands in one
 * square becomes one mesh, which takes one draw call. `square` is the length of its sides. Each mesh is made when it is
 * asked for, since a whole map takes long.
 */
export function* scatterShapes(shapes: readonly Mesh[], square: number): Generator<Mesh> {
  const squares = new Map<string, Copy[]>();
  for (const shape of shapes) {
    const { scatter } = shape.userData as { scatter: Scatter };
    shape.updateMatrix();
    for (let at = 0; at < scatter.length; at += perCopy) {
      const key = `${Math.floor(scatter[at]! / square)} ${Math.floor(scatter[at + 2]! / square)}`;
      const copies = squares.get(key) ?? [];
      squares.set(key, copies);
      copies.push({ shape, place: placeOf(scatter, at).multiply(shape.matrix) });
    }
  }
  for (const [key, copies] of squares) {
    const mesh = new Mesh(merge(copies), copies[0]!.shape.material);
    mesh.name = `Things ${key}`;
    mesh.geometry.computeBoundingBox(); // else the first picture would do so for all of them
    yield mesh;
  }
}

const up = new Vector3(0, 1, 0);

function placeOf(scatter: Scatter, at: number): Matrix4 {
  const [x, y, z, turn, size] = scatter.slice(at, at + perCopy) as [number, number, number, number, number];
  const rotation = new Quaternion().setFromAxisAngle(up, turn);
  return new Matrix4().compose(new Vector3(x, y, z), rotation, new Vector3(size, size, size));
}

function merge(copies: readonly Copy[]): BufferGeometry {
  const corners = copies.reduce((sum, { shape }) => sum + shape.geometry.attributes.position!.count, 0);
  const positions = new Float32Array(corners * 3);
  const normals = new Float32Array(corners * 3);
  const colours = new Uint8Array(corners * 4);
  const point = new Vector3();
  let corner = 0;
  for (const { shape, place } of copies) {
    const { position, normal, color } = shape.geometry.attributes;
    for (let i = 0; i < position!.count; i++, corner++) {
      point
        .fromBufferAttribute(position!, i)
        .applyMatrix4(place)
        .toArray(positions, corner * 3);
      point
        .fromBufferAttribute(normal!, i)
        .transformDirection(place)
        .toArray(normals, corner * 3);
      for (let part = 0; part < 4; part++)
        colours[corner * 4 + part] = Math.round(color!.getComponent(i, part) * 255);
    }
  }
  const merged = new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setAttribute('normal', new BufferAttribute(normals, 3))
    .setAttribute('color', new BufferAttribute(colours, 4, true));
  joinTriangles(
    merged,
    copies.map(({ shape }) => shape.geometry),
  );
  return merged;
}

/** Whether a node is one of the merged squares. */
export const isSquare = (node: Object3D): node is Mesh => node.name.startsWith('Things ');

export const isScattered = (node: Object3D): node is Mesh => 'scatter' in node.userData;
