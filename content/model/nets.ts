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
  const field = new Float32Array(nx * ny * nz).fill(Number.NaN);
  const corner = new Int32Array(nx * ny * nz).fill(-1);
  const net: Net = { position: [], index: [] };

  const distance = (i: number, j: number, k: number) =>
    solid.d(ox + i * voxel, oy + j * voxel, oz + k * voxel);
  const at = (i: number, j: number, k: number) => {
    const slot = i + nx * (j + ny * k);
    if (Number.isNaN(field[slot])) field[slot] = distance(i, j, k);
    return field[slot]!;
  };

  /** Puts a corner into the middle of the places where the surface cuts the cell's edges. */
  const visit = (i: number, j: number, k: number) => {
    const values = CORNERS.map((q) => at(i + (q & 1), j + ((q >> 1) & 1), k + (q >> 2)));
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
    if (cuts === 0) return;
    corner[i + nx * (j + ny * k)] = net.position.length / 3;
    net.position.push(
      ox + (i + middle[0]! / cuts) * voxel,
      oy + (j + middle[1]! / cuts) * voxel,
      oz + (k + middle[2]! / cuts) * voxel,
    );
  };

  const half = BLOCK / 2;
  for (let K = 0; K < nz - 1; K += BLOCK)
    for (let J = 0; J < ny - 1; J += BLOCK)
      for (let I = 0; I < nx - 1; I += BLOCK) {
        if (Math.abs(distance(I + half, J + half, K + half)) > voxel * BLOCK * 1.6) continue;
        for (let k = K; k < K + BLOCK; k++)
          for (let j = J; j < J + BLOCK; j++) for (let i = I; i < I + BLOCK; i++) visit(i, j, k);
      }

  /** Joins the four cells around each edge that the surface cuts. */
  const step = [1, nx, nx * ny] as const;
  for (let slot = 0; slot < corner.length; slot++) {
    if (corner[slot]! < 0) continue;
    const i = slot % nx;
    const j = Math.floor(slot / nx) % ny;
    const k = Math.floor(slot / nx / ny);
    const inside = at(i, j, k) < 0;
    for (let axis = 0; axis < 3; axis++) {
      const next = at(i + (axis === 0 ? 1 : 0), j + (axis === 1 ? 1 : 0), k + (axis === 2 ? 1 : 0));
      if (inside === next < 0) continue;
      const u = step[(axis + 1) % 3]!;
      const v = step[(axis + 2) % 3]!;
      const [a, b, c, d] = [slot, slot - u, slot - u - v, slot - v].map((s) => corner[s] ?? -1);
      if (b! < 0 || c! < 0 || d! < 0) continue;
      if (inside) net.index.push(a!, b!, c!, a!, c!, d!);
      else net.index.push(a!, c!, b!, a!, d!, c!);
    }
  }
  return net;
}
