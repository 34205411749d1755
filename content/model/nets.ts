/** Finds the surface of a solid: one corner in every cell that the surface passes, joined to a closed net. */
import { type Solid, v3 } from './solid';

export interface Net {
  position: number[];
  index: number[];
}

/** The corners of a cell, as bits: x, y, z. */
const CORNERS = [0, 1, 2, 3, 4, 5, 6, 7];
/** Cells to each side of a block. */
const BLOCK = 6;

export function surfaceNet({ d, lo, hi }: Solid, voxel: number): Net {
  const [nx, ny, nz] = v3((axis) => Math.ceil((hi[axis] - lo[axis]) / voxel) + 5);
  const [ox, oy, oz] = v3((axis) => lo[axis] - 2 * voxel);
  const steps = [1, nx, nx * ny] as const;
  const ways = CORNERS.map((q) => (q & 1) + ((q >> 1) & 1) * nx + (q >> 2) * nx * ny);
  /** The cells beside one, each with the corners that it shares. */
  const sides = [
    [-1, 0b01010101],
    [1, 0b10101010],
    [-nx, 0b00110011],
    [nx, 0b11001100],
    [-nx * ny, 0b00001111],
    [nx * ny, 0b11110000],
  ] as const;
  // most of the grid is never looked at; as long as it holds zeros it takes neither time nor memory
  const field = new Float32Array(nx * ny * nz);
  /** The number of each cell's corner, from 1 on; -1 in cells that were looked at and have none yet. */
  const corner = new Int32Array(field.length);
  /** The cells that the surface passes. */
  const cut: number[] = [];
  const open: number[] = [];

  const placeOf = (slot: number) =>
    [slot % nx, Math.floor(slot / nx) % ny, Math.floor(slot / nx / ny)] as const;
  const at = (slot: number) => {
    if (field[slot] === 0) {
      const [i, j, k] = placeOf(slot);
      field[slot] = d(ox + i * voxel, oy + j * voxel, oz + k * voxel);
    }
    return field[slot]!;
  };

  const visit = (slot: number) => {
    const [i, j, k] = placeOf(slot);
    if (corner[slot] !== 0 || i === nx - 1 || j === ny - 1 || k === nz - 1) return;
    corner[slot] = -1;
    let inside = 0;
    for (const q of CORNERS) if (at(slot + ways[q]!) < 0) inside |= 1 << q;
    if (inside === 0 || inside === 255) return;
    cut.push(slot);
    for (const [way, shared] of sides)
      if ((inside & shared) !== 0 && (inside & shared) !== shared) open.push(slot + way);
  };
  // every second row meets each part of the surface somewhere; from there on it is followed
  for (let k = 0; k < nz - 1; k += 2)
    for (let j = 0; j < ny - 1; j += 2)
      for (let i = 0; i < nx - 1; ) {
        const slot = i + nx * (j + ny * k);
        const away = Math.abs(at(slot)) / voxel;
        if (away < 2) visit(slot);
        i += Math.max(1, Math.floor(away));
      }
  while (open.length > 0) visit(open.pop()!);

  const net: Net = { position: [], index: [] };
  const values = [0, 0, 0, 0, 0, 0, 0, 0];
  /** Puts a corner into the middle of the places where the surface cuts the cell's edges. */
  const addCorner = (slot: number) => {
    for (const q of CORNERS) values[q] = at(slot + ways[q]!);
    const middle = [0, 0, 0];
    let cuts = 0;
    for (const q of CORNERS)
      for (let axis = 0; axis < 3; axis++) {
        const other = q | (1 << axis);
        if (other === q || values[q]! < 0 === values[other]! < 0) continue;
        const t = values[q]! / (values[q]! - values[other]!);
        for (let a = 0; a < 3; a++) middle[a]! += a === axis ? t : (q >> a) & 1;
        cuts += 1;
      }
    const [i, j, k] = placeOf(slot);
    net.position.push(
      ox + (i + middle[0]! / cuts) * voxel,
      oy + (j + middle[1]! / cuts) * voxel,
      oz + (k + middle[2]! / cuts) * voxel,
    );
    corner[slot] = net.position.length / 3;
  };
  // which corners a simplified model keeps depends on their order: block by block, neighbours are near each other
  const blockOf = (slot: number) => {
    const [i, j, k] = placeOf(slot);
    return Math.floor(i / BLOCK) + nx * (Math.floor(j / BLOCK) + ny * Math.floor(k / BLOCK));
  };
  const byBlock = Float64Array.from(cut, (slot) => blockOf(slot) * field.length + slot).sort();
  for (const key of byBlock) addCorner(key % field.length);

  /** Joins the four cells around each edge that the surface cuts. */
  for (const slot of Int32Array.from(cut).sort()) {
    const inside = at(slot) < 0;
    for (let axis = 0; axis < 3; axis++) {
      if (inside === at(slot + steps[axis]!) < 0) continue;
      const u = steps[(axis + 1) % 3]!;
      const v = steps[(axis + 2) % 3]!;
      const [a, b, c, d] = [corner[slot]!, corner[slot - u]!, corner[slot - u - v]!, corner[slot - v]!];
      if (!(b > 0 && c > 0 && d > 0)) continue; // beyond the grid there are none
      if (inside) net.index.push(a - 1, b - 1, c - 1, a - 1, c - 1, d - 1);
      else net.index.push(a - 1, c - 1, b - 1, a - 1, d - 1, c - 1);
    }
  }
  return net;
}
