/** Turns coloured solids into one mesh: simplified, with exact normals, painted contact shade and bone weights. */
import { MeshoptSimplifier } from 'meshoptimizer';
import { surfaceNet } from './nets';
import { linear, type Paint } from './paint';
import { mix, type Solid, type V3 } from './solid';

/** A solid with what it looks like. */
export interface Piece {
  solid: Solid;
  colour: Paint;
  /** Size of the smallest detail. */
  voxel?: number;
  triangles?: number;
  /** 0 is matt; 1 shines by itself (kept in the colour's alpha). */
  glow?: number;
  /** Skin: its contact shade turns rosy instead of violet. */
  warm?: boolean;
}

export interface Part extends Piece {
  /** One bone, or several that share the part by nearness. */
  bones: readonly string[];
}

export interface Mesh {
  position: Float32Array<ArrayBuffer>;
  normal: Float32Array<ArrayBuffer>;
  colour: Float32Array<ArrayBuffer>;
  index: Uint32Array<ArrayBuffer>;
}

/** Four bones for each corner, and how much each of them moves it. */
export interface Pulls {
  joints: Uint16Array<ArrayBuffer>;
  weights: Float32Array<ArrayBuffer>;
}

export type SkinnedMesh = Mesh & Pulls;

/** Where each bone starts and ends while the figure stands still. */
export type Segments = ReadonlyMap<string, { slot: number; from: V3; to: V3 }>;

await MeshoptSimplifier.ready;

/** For what does not bend. */
export const rigid = (pieces: readonly Piece[]): Mesh =>
  merge(pieces.map((piece) => shaped(piece, pieces).mesh));

/** For what its bones move; `detail` scales the triangle budget of every part. */
export const skin = (parts: readonly Part[], bones: Segments, detail = 1): SkinnedMesh =>
  mergeSkinned(
    parts.map((part) => {
      const { mesh, points } = shaped(part, parts, detail);
      return { ...mesh, ...pullsOn(points, part.bones, bones) };
    }),
  );

const VOXEL = 0.025;

/** One piece among all that shade it. */
function shaped(piece: Piece, all: readonly Piece[], detail = 1): { mesh: Mesh; points: V3[] } {
  const { solid, voxel = VOXEL } = piece;
  const { corners, index } = simplified(piece, detail);
  const points = corners.map((corner) => pullOnto(solid, corner, voxel));
  const normals = points.map((point) => gradient(solid, point, voxel * 0.5));
  const mesh = {
    position: Float32Array.from(points.flat()),
    normal: Float32Array.from(normals.flat()),
    colour: Float32Array.from(points.flatMap((point, i) => paint(piece, all, point, normals[i]!))),
    index,
  };
  return { mesh, points };
}

const joined = (arrays: readonly Float32Array[]) => Float32Array.from(arrays.flatMap((array) => [...array]));

export function merge(pieces: readonly Mesh[]): Mesh {
  let corners = 0;
  const index = pieces.flatMap((piece) => {
    const shifted = Array.from(piece.index, (i) => i + corners);
    corners += piece.position.length / 3;
    return shifted;
  });
  return {
    position: joined(pieces.map((piece) => piece.position)),
    normal: joined(pieces.map((piece) => piece.normal)),
    colour: joined(pieces.map((piece) => piece.colour)),
    index: Uint32Array.from(index),
  };
}

export const mergeSkinned = (pieces: readonly SkinnedMesh[]): SkinnedMesh => ({
  ...merge(pieces),
  joints: Uint16Array.from(pieces.flatMap((piece) => [...piece.joints])),
  weights: joined(pieces.map((piece) => piece.weights)),
});

function simplified(part: Piece, detail: number): { corners: V3[]; index: Uint32Array<ArrayBuffer> } {
  const net = surfaceNet(part.solid, part.voxel ?? VOXEL);
  if (net.index.length === 0) return { corners: [], index: new Uint32Array() };
  const position = Float32Array.from(net.position);
  const budget = Math.min(net.index.length, Math.round((part.triangles ?? 500) * detail) * 3);
  const [index] = MeshoptSimplifier.simplify(Uint32Array.from(net.index), position, 3, budget, 0.02, []);
  const [remap, count] = MeshoptSimplifier.compactMesh(index);
  const corners = new Array<V3>(count);
  remap.forEach((to, from) => {
    if (to !== 0xffffffff)
      corners[to] = [position[from * 3]!, position[from * 3 + 1]!, position[from * 3 + 2]!];
  });
  return { corners, index: Uint32Array.from(index) };
}

/** Which way is out of a solid, measured over twice the length `e`. */
export function gradient({ d }: Solid, [x, y, z]: V3, e: number): V3 {
  const g = [
    d(x + e, y, z) - d(x - e, y, z),
    d(x, y + e, z) - d(x, y - e, z),
    d(x, y, z + e) - d(x, y, z - e),
  ];
  const length = Math.hypot(...g) || 1;
  return [g[0]! / length, g[1]! / length, g[2]! / length];
}

/** Simplifying moves corners a little off the surface; this brings them back. */
function pullOnto(solid: Solid, corner: V3, voxel: number): V3 {
  let point = corner;
  for (let i = 0; i < 3; i++) {
    const g = gradient(solid, point, voxel * 0.2);
    const off = Math.max(-voxel, Math.min(voxel, solid.d(...point))) * 0.8;
    point = [point[0] - g[0] * off, point[1] - g[1] * off, point[2] - g[2] * off];
  }
  return point;
}

const REACH = 0.2;
function distanceToAll(parts: readonly Piece[], x: number, y: number, z: number): number {
  let nearest = 1e9;
  for (const { solid } of parts) {
    const { lo, hi } = solid;
    if (x < lo[0] - REACH || y < lo[1] - REACH || z < lo[2] - REACH) continue;
    if (x > hi[0] + REACH || y > hi[1] + REACH || z > hi[2] + REACH) continue;
    nearest = Math.min(nearest, solid.d(x, y, z));
  }
  return nearest;
}

/** Distance from the surface and weight of each look around for contact shade. */
const LOOKS = [
  [0.03, 4],
  [0.07, 2],
  [0.15, 0.9],
] as const;

/** The part's colour, darkened where other parts are near. The shade has a colour: violet on cloth, rosy on skin. */
function paint(part: Piece, parts: readonly Piece[], [x, y, z]: V3, [nx, ny, nz]: V3): number[] {
  let shade = 0;
  for (const [h, weight] of LOOKS)
    shade += Math.max(0, h - distanceToAll(parts, x + nx * h, y + ny * h, z + nz * h)) * weight;
  const light = 1 - Math.min(0.5, shade);
  const tint = part.warm ? [0.35, 1.1, 1] : [1.15, 1.35, 0.9];
  const [low, high] = typeof part.colour === 'string' ? [part.colour, part.colour] : part.colour;
  const top = linear(high);
  const height = (y - part.solid.lo[1]) / (part.solid.hi[1] - part.solid.lo[1]);
  return [...linear(low).map((v, i) => mix(v, top[i]!, height) * light ** tint[i]!), 1 - (part.glow ?? 0)];
}

/** At most four bones share a corner, the nearest by far the most. */
export function pullsOn(points: readonly V3[], names: readonly string[], bones: Segments): Pulls {
  const joints = new Uint16Array(points.length * 4);
  const weights = new Float32Array(points.length * 4);
  const near = names.map((name) => {
    const bone = bones.get(name);
    if (!bone) throw new Error(`no bone "${name}"`);
    return bone;
  });
  points.forEach((point, i) => {
    const strongest = near
      .map(({ slot, from, to }) => ({ slot, pull: 1 / (distanceToLine(point, from, to) + 0.01) ** 4 }))
      .sort((a, b) => b.pull - a.pull)
      .slice(0, 4);
    const all = strongest.reduce((sum, { pull }) => sum + pull, 0);
    strongest.forEach(({ slot, pull }, k) => {
      joints[i * 4 + k] = slot;
      weights[i * 4 + k] = pull / all;
    });
  });
  return { joints, weights };
}

function distanceToLine(point: V3, from: V3, to: V3): number {
  const line = to.map((v, i) => v - from[i]!);
  const way = point.map((v, i) => v - from[i]!);
  const dot = line.reduce((sum, v, i) => sum + v * way[i]!, 0);
  const t = Math.max(0, Math.min(1, dot / (line.reduce((sum, v) => sum + v * v, 0) + 1e-9)));
  return Math.hypot(...way.map((v, i) => v - line[i]! * t));
}
