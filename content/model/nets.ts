/** Finds the surface of a solid: one corner in every cell that the surface passes, joined to a closed net. */
import type { Solid } from './solid';

export interface Net {
  position: number[];
  index: number[];
}

/** The grid is looked at in blocks of this many cells; blocks far from the surface are left out. */
const BLOCK = 6;
const CORNERS = [0, 1, 2, 3, 4, 5, 6, 7];

export function surfaceNet(solid: Solid, voxel: number): Net {
  const cells = [0, 1, 2].map(
    (k) => Math.ceil((solid.hi[k]! - solid.lo[k]! + 4 * voxel) / voxel / BLOCK) * BLOCK,
  );
  const [nx, ny, nz] = cells.map((n) => n + 1) as [number, number, number];
  const [ox, oy, oz] = solid.lo.map((v) => v - 2 * voxel) as [number, number, number];
  // most of the grid is never looked at; as long as it holds zeros it takes neither time nor memory
  const field = new Float32Array(nx * ny * nz);
  const corner = new Int32Array(nx * ny * nz);
  /** The cells with a corner, which is kept by its number from 1 on. */
  const cut: number[] = [];
  const net: Net = { position: [], index: [] };

  const distance = (i: number, j: number, k: number) =>
    solid.d(ox + i * voxel, oy + j * voxel, oz + k * voxel);
  const at = (i: number, j: number, k: number) => {
    const slot = i + nx * (j + ny * k);
    if (field[slot] === 0) field[slot] = distance(i, j, k);
    return field[slot]!;
  };

  const values = [0, 0, 0, 0, 0, 0, 0, 0];
  /** Puts a corner into the middle of the places where the surface cuts the cell's edges. */
  const visit = (i: number, j: number, k: number) => {
    let inside = 0;
    for (let q = 0; q < 8; q++) {
      values[q] = at(i + (q & 1), j + ((q >> 1) & 1), k + (q >> 2));
      if (values[q]! < 0) inside += 1;
    }
    if (inside === 0 || inside === 8) return;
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
    const slot = i + nx * (j + ny * k);
    cut.push(slot);
    corner[slot] = cut.length;
    net.position.push(
      ox + (i + middle[0]! / cuts) * voxel,
      oy + (j + middle[1]! / cuts) * voxel,
      oz + (k + middle[2]! / cuts) * voxel,
    );
  };

  const isCut = (I: number, J: number, K: number) => {
    const inside = at(I, J, K) < 0;
    for (let k = K; k <= K + BLOCK; k++)
      for (let j = J; j <= J + BLOCK; j++)
        for (let i = I; i <= I + BLOCK; i++) if (at(i, j, k) < 0 !== inside) return true;
    return false;
  };

  const half = BLOCK / 2;
  for (let K = 0; K < nz - 1; K += BLOCK)
    for (let J = 0; J < ny - 1; J += BLOCK)
      for (let I = 0; I < nx - 1; I += BLOCK) {
        if (Math.abs(distance(I + half, J + half, K + half)) > voxel * BLOCK * 1.6) continue;
        if (!isCut(I, J, K)) continue;
        for (let k = K; k < K + BLOCK; k++)
          for (let j = J; j < J + BLOCK; j++) for (let i = I; i < I + BLOCK; i++) visit(i, j, k);
      }

  /** Joins the four cells around each edge that the surface cuts. */
  const step = [1, nx, nx * ny] as const;
  for (const slot of cut.sort((a, b) => a - b)) {
    const i = slot % nx;
    const j = Math.floor(slot / nx) % ny;
    const k = Math.floor(slot / nx / ny);
    const inside = at(i, j, k) < 0;
    for (let axis = 0; axis < 3; axis++) {
      const next = at(i + (axis === 0 ? 1 : 0), j + (axis === 1 ? 1 : 0), k + (axis === 2 ? 1 : 0));
      if (inside === next < 0) continue;
      const u = step[(axis + 1) % 3]!;
      const v = step[(axis + 2) % 3]!;
      const [a, b, c, d] = [slot, slot - u, slot - u - v, slot - v].map((s) => (corner[s] ?? 0) - 1);
      if (b! < 0 || c! < 0 || d! < 0) continue;
      if (inside) net.index.push(a!, b!, c!, a!, c!, d!);
      else net.index.push(a!, c!, b!, a!, d!, c!);
    }
  }
  return net;
}
