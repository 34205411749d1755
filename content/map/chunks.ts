/** Copies things to their places and merges what stands in one square of the map: one mesh, one draw call. */
import { type Mesh, rigid, skin } from '../model/skin';
import type { V3 } from '../model/solid';
import { placed } from './lamps';
import type { Row } from './plan';
import type { Thing } from './things/thing';

const models = new Map<Thing, Mesh>();

/** Each thing is modelled once. */
export function modelOf(thing: Thing): Mesh {
  let mesh = models.get(thing);
  if (!mesh) {
    const parts = thing.pieces.map((piece) => ({ ...piece, bones: ['Hand'] }));
    mesh = thing.mesh ?? skin(parts, rigid);
    models.set(thing, mesh);
  }
  return mesh;
}

class Chunk {
  private readonly position: number[] = [];
  private readonly normal: number[] = [];
  private readonly colour: number[] = [];
  private readonly index: number[] = [];

  add({ position, normal, colour, index }: Mesh, place: V3, turn: number, size: number, night: V3) {
    const start = this.position.length / 3;
    for (let i = 0; i < position.length; i += 3) {
      this.position.push(...placed([position[i]!, position[i + 1]!, position[i + 2]!], place, turn, size));
      this.normal.push(...placed([normal[i]!, normal[i + 1]!, normal[i + 2]!], [0, 0, 0], turn, 1));
    }
    this.colour.push(...darken(colour, night));
    for (const corner of index) this.index.push(start + corner);
  }

  get mesh(): Mesh {
    return {
      position: Float32Array.from(this.position),
      normal: Float32Array.from(this.normal),
      colour: Float32Array.from(this.colour),
      joints: new Uint16Array(),
      weights: new Float32Array(),
      index: Uint32Array.from(this.index),
    };
  }
}

/** What shines by itself keeps its colour; how little it does stands in the alpha. */
export function darken(colour: Float32Array, night: V3): Float32Array<ArrayBuffer> {
  return Float32Array.from(colour, (value, i) => {
    if (i % 4 === 3) return value;
    const matt = colour[i - (i % 4) + 3]!;
    return value * (1 - matt * (1 - night[i % 4]!));
  });
}

/** The meshes by the names of their squares, whose sides are `square` units long. */
export function mergeThings(rows: readonly Row[], square: number, night: V3): Map<string, Mesh> {
  const chunks = new Map<string, Chunk>();
  for (const [thing, x, z, turn = 0, size = 1, height = 0] of rows) {
    const name = `Things_${Math.floor(x / square)}_${Math.floor(z / square)}`;
    const chunk = chunks.get(name) ?? new Chunk();
    chunks.set(name, chunk);
    chunk.add(modelOf(thing), [x, height, z], turn, size, night);
  }
  return new Map([...chunks].map(([name, chunk]) => [name, chunk.mesh]));
}
