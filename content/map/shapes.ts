/** The shapes of things, and where they stand. */
import { type Mesh, rigid } from '../model/skin';
import type { V3 } from '../model/solid';
import { radians } from './blocks';
import type { Row } from './plan';
import type { Thing } from './things/thing';

/** What it takes to make a mesh. */
type Shape = Partial<Pick<Thing, 'pieces' | 'mesh'>>;

const models = new Map<Shape, Mesh>();

/** Each thing is modelled once. */
export function modelOf(thing: Shape): Mesh {
  let mesh = models.get(thing);
  if (!mesh) {
    mesh = thing.mesh ?? rigid(thing.pieces!);
    models.set(thing, mesh);
  }
  return mesh;
}

/** What shines by itself keeps its colour; how little it does stands in the alpha. */
export function darken(colour: Float32Array, night: V3): Float32Array<ArrayBuffer> {
  return Float32Array.from(colour, (value, i) => {
    if (i % 4 === 3) return value;
    const matt = colour[i - (i % 4) + 3]!;
    return value * (1 - matt * (1 - night[i % 4]!));
  });
}

/** Every shape with the places where it stands: x, y, z, turn and size. */
export function scatterOf(rows: readonly Row[]): Map<Thing, number[]> {
  const places = new Map<Thing, number[]>();
  for (const [thing, x, z, turn = 0, size = 1, height = 0] of rows) {
    const known = places.get(thing) ?? [];
    places.set(thing, known);
    known.push(...[x, height, z, radians(turn + 180), size].map((value) => Number(value.toFixed(2))));
  }
  return places;
}
