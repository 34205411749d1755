/** A mesh in the three-JSON form 3.1: flat lists of coordinates and of faces. */
export interface MeshFile {
  vertices: number[];
  faces: number[];
  scale?: number;
}

/** Bits of a face's type, each with how many numbers it adds: once, or for each corner. */
const quad = 1;
const extras: [bit: number, perFace: number, perCorner: number][] = [
  [2, 1, 0], // material
  [8, 0, 1], // texture places
  [16, 1, 0], // normal
  [32, 0, 1], // normals
  [64, 1, 0], // colour
  [128, 0, 1], // colours
];

/** The corners of all triangles, three numbers each; faces with four corners are cut in two. */
export function trianglesOf({ faces }: MeshFile): number[] {
  const triangles: number[] = [];
  for (let at = 0; at < faces.length; ) {
    const type = faces[at]!;
    const corners = type & quad ? 4 : 3;
    const [a, b, c, d] = faces.slice(at + 1, at + 1 + corners) as [number, number, number, number?];
    if (d === undefined) triangles.push(a, b, c);
    else triangles.push(a, b, d, b, c, d);
    at += 1 + corners;
    for (const [bit, perFace, perCorner] of extras) if (type & bit) at += perFace + perCorner * corners;
  }
  return triangles;
}
