/** Things without a skeleton: what stands, drops, flies or lies on the ground. */
import type { NodeExtras } from '../../../src/engine/scene/model';
import { framesIn, type Motion, type Track } from '../glb';
import type { Mesh, Piece } from '../skin';
import { type V3, v3 } from '../solid';
import { quaternion } from '../turn';

/** Makes pieces whose smallest detail has the size `voxel`. */
export const piecesOf =
  (voxel: number) =>
  (solid: Piece['solid'], colour: Piece['colour'], triangles: number, glow = 0): Piece => ({
    solid,
    colour,
    triangles,
    glow,
    voxel,
  });

export interface Thing {
  /** What the game reads from this node: particles, a trail, a collider. */
  extras?: NodeExtras;
  at?: V3;
  turn?: V3;
  size?: number;
  pieces?: readonly Piece[];
  /** Painted flat on the ground. */
  mark?: Mesh;
  children?: Readonly<Record<string, Thing>>;
}

/** A file's root, and how its nodes move. */
export interface Model extends Thing {
  motions?: readonly Motion[];
}

/** Values of a node at phases from 0 to 1: a place, degrees, or a size. */
export interface Moves {
  at?: readonly (readonly [phase: number, value: V3])[];
  turn?: readonly (readonly [phase: number, value: V3])[];
  size?: readonly (readonly [phase: number, value: V3 | number])[];
}

/** Straight from value to value; what needs an ease has more of them. */
export function motion(name: string, length: number, moves: Record<string, Moves>, loop = false): Motion {
  const frames = framesIn(length);
  const sampled = (keys: readonly (readonly [number, V3 | number])[]) =>
    Array.from({ length: frames + 1 }, (_, frame) => valueAt(keys, frame / frames));
  const tracks = Object.entries(moves).flatMap(([node, { at, turn, size }]): Track[] => [
    ...(at ? [{ node, path: 'translation', values: sampled(at) } as const] : []),
    ...(turn ? [{ node, path: 'rotation', values: sampled(turn).map(quaternion) } as const] : []),
    ...(size ? [{ node, path: 'scale', values: sampled(size) } as const] : []),
  ]);
  return { name, length, loop, tracks };
}

const asVector = (value: V3 | number): V3 => (typeof value === 'number' ? [value, value, value] : value);

function valueAt(keys: readonly (readonly [number, V3 | number])[], phase: number): V3 {
  const next = keys.findIndex(([at]) => at > phase);
  if (next <= 0) return asVector(keys[next === 0 ? 0 : keys.length - 1]![1]);
  const [[from, a], [to, b]] = [keys[next - 1]!, keys[next]!];
  const t = (phase - from) / (to - from);
  const [start, end] = [asVector(a), asVector(b)];
  return v3((k) => start[k] + (end[k] - start[k]) * t);
}

/** Turns for ever about y. */
export const spinning = (node: string, seconds: number, axis: V3 = [0, 1, 0]): Motion =>
  motion(
    'Idle',
    seconds,
    {
      [node]: { turn: [0, 90, 180, 270, 360].map((a) => [a / 360, v3((k) => axis[k] * a)]) },
    },
    true,
  );
