/** Turns coloured solids into one mesh: simplified, with exact normals, painted contact shade and bone weights. */
import { MeshoptSimplifier } from 'meshoptimizer';
import { surfaceNet } from './nets';
import { linear, type Paint } from './paint';
import { mix, type Solid, type V3 } from './solid';

export interface Part {
  solid: Solid;
  colour: Paint;
  /** One bone, or several that share the part by nearness. */
  bones: readonly string[];
  /** Size of the smallest detail. */
  voxel?: number;
  triangles?: number;
  /** 0 is matt; 1 shines by itself (kept in the colour's alpha). */
  glow?: number;
  /** Skin: its contact shade turns rosy instead of violet. */
  warm?: boolean;
}

export type Piece = Omit<Part, 'bones'>;

export interface Mesh {
  position: Float32Array<ArrayBuffer>;
  normal: Float32Array<ArrayBuffer>;
  colour: Float32Array<ArrayBuffer>;
  joints: Uint16Array<ArrayBuffer>;
  weights: Float32Array<ArrayBuffer>;
  index: Uint32Array<ArrayBuffer>;
}

/** Where each bone starts and ends while the figure stands still. */
export type Segments = ReadonlyMap<string, { slot: number; from: V3; to: V3 }>;

await MeshoptSimplifier.ready;

/** `detail` scales the triangle budget of every part. */
export function skin(parts: readonly Part[], bones: Segments, detail = 1): Mesh {
  const pieces = parts.map((part) => {
    const { corners, index } = simplified(part, detail);
    const mesh = emptyMesh(corners.length);
    corners.forEach((corner, i) => {
      const point = pullOnto(part.solid, corner, part.voxel ?? VOXEL);
      const normal = gradient(part.solid, point, (part.voxel ?? VOXEL) * 0.5);
      mesh.position.set(point, i * 3);
      mesh.normal.set(normal, i * 3);
      mesh.colour.set(paint(part, parts, point, normal), i * 4);
      weigh(part, bones, point).forEach(({ slot, share }, k) => {
        mesh.joints[i * 4 + k] = slot;
        mesh.weights[i * 4 + k] = share;
      });
    });
    return { ...mesh, index };
  });
  return merge(pieces);
}

const oneBone: Segments = new Map([['Root', { slot: 0, from: [0, 0, 0], to: [0, 1, 0] }]]);

/** For what does not bend. */
export const rigid = (pieces: readonly Piece[]): Mesh =>
  skin(
    pieces.map((piece) => ({ ...piece, bones: ['Root'] })),
    oneBone,
  );

const VOXEL = 0.025;

const emptyMesh = (corners: number): Omit<Mesh, 'index'> => ({
  position: new Float32Array(corners * 3),
  normal: new Float32Array(corners * 3),
  colour: new Float32Array(corners * 4),
  joints: new Uint16Array(corners * 4),
  weights: new Float32Array(corners * 4),
});

export function merge(pieces: readonly Mesh[]): Mesh {
  const floats = (key: 'position' | 'normal' | 'colour' | 'weights') =>
    Float32Array.from(pieces.flatMap((piece) => [...piece[key]]));
  let corners = 0;
  const index = pieces.flatMap((piece) => {
    const shifted = Array.from(piece.index, (i) => i + corners);
    corners += piece.position.length / 3;
    return shifted;
  });
  return {
    position: floats('position'),
    normal: floats('normal'),
    colour: floats('colour'),
    weights: floats('weights'),
    joints: Uint16Array.from(pieces.flatMap((piece) => [...piece.joints])),
    index: Uint32Array.from(index),
  };
}

function simplified(part: Part, detail: number): { corners: V3[]; index: Uint32Array<ArrayBuffer> } {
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
function distanceToAll(parts: readonly Part[], x: number, y: number, z: number): number {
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
function paint(part: Part, parts: readonly Part[], [x, y, z]: V3, [nx, ny, nz]: V3): number[] {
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
export function weigh(
  part: Pick<Part, 'bones'>,
  bones: Segments,
  point: V3,
): { slot: number; share: number }[] {
  const pulls = part.bones.map((name) => {
    const bone = bones.get(name);
    if (!bone) throw new Error(`no bone "${name}"`);
    return { slot: bone.slot, share: 1 / (distanceToLine(point, bone.from, bone.to) + 0.01) ** 4 };
  });
  const strongest = pulls.sort((a, b) => b.share - a.share).slice(0, 4);
  const all = strongest.reduce((sum, pull) => sum + pull.share, 0);
  return strongest.map(({ slot, share }) => ({ slot, share: share / all }));
}

function distanceToLine(point: V3, from: V3, to: V3): number {
  const line = to.map((v, i) => v - from[i]!);
  const way = point.map((v, i) => v - from[i]!);
  const dot = line.reduce((sum, v, i) => sum + v * way[i]!, 0);
  const t = Math.max(0, Math.min(1, dot / (line.reduce((sum, v) => sum + v * v, 0) + 1e-9)));
  return Math.hypot(...way.map((v, i) => v - line[i]! * t));
}
