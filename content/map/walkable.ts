/** The floor that people can walk on, as triangles in the game's mesh format. */
import { getNavMeshPositionsAndIndices, init } from '@recast-navigation/core';
import { generateSoloNavMesh } from '@recast-navigation/generators';
import type { Block } from './blocks';
import { narrowGaps, rimOf } from './gaps';
import type { Spot } from './plan';

// Recast runs as WebAssembly and must be loaded before a mesh can be generated. Waiting at the top
// level holds back importing modules, so `walkable` itself can stay synchronous.
await init();

/** Of a hero; bosses push through. */
const bodyRadius = 0.6;
/**
 * Width of a voxel on the ground. The body radius is handed over in whole cells, rounded up: 0.6 /
 * 0.2 gives 3, so a coarser cell may widen the margin at walls.
 */
const cell = 0.2;
/** At which everybody stands. */
const floorHeight = 0.05;

interface Soup {
  positions: number[];
  indices: number[];
}

/** In a house the corners between furniture are hiding places: they stay open. */
export function walkable(
  name: string,
  floor: readonly (readonly Spot[])[],
  blocks: readonly Block[],
  isHouse = false,
) {
  const soup: Soup = { positions: [], indices: [] };
  for (const piece of floor) addFloor(soup, piece);
  // Gaps are looked for up to (0.6 + 0.2) * 2 = 1.6 wide: a body's full width plus a cell on
  // either side.
  const gaps = isHouse ? [] : narrowGaps(blocks, (bodyRadius + cell) * 2);
  for (const rim of [...blocks.map(rimOf), ...gaps]) addPrism(soup, rim);
  const { success, navMesh, ...rest } = generateSoloNavMesh(soup.positions, soup.indices, {
    cs: cell,
    ch: 0.2,
    walkableRadius: Math.ceil(bodyRadius / cell),
    walkableHeight: 8,
    walkableClimb: 1,
    walkableSlopeAngle: 30,
    maxEdgeLen: 60,
    maxSimplificationError: 1.1,
    minRegionArea: 60,
    mergeRegionArea: 200,
    maxVertsPerPoly: 6,
  });
  if (!success || !navMesh) throw new Error(`${name}: ${'error' in rest ? rest.error : 'no mesh'}`);
  const [positions, indices] = getNavMeshPositionsAndIndices(navMesh);
  const { vertices, faces } = triangles(positions, indices);
  return {
    metadata: {
      formatVersion: 3.1,
      sourceFile: `${name}.obj`,
      generatedBy: 'MeshConverter',
      vertices: vertices.length / 3,
      faces: faces.length / 5,
      normals: 0,
      colors: 0,
      uvs: 0,
      materials: 0,
    },
    scale: 1,
    materials: [{ DbgColor: 15658734, DbgIndex: 0, DbgName: 'default' }],
    vertices,
    morphTargets: [],
    morphColors: [],
    normals: [],
    colors: [],
    uvs: [[]],
    faces,
  };
}

/** Must run the way that lets the surface look up. */
function addFloor({ positions, indices }: Soup, piece: readonly Spot[]) {
  const start = positions.length / 3;
  for (const [x, z] of piece) positions.push(x, 0, z);
  // A fan around the first corner, so each piece has to be convex. Four corners give the triangles
  // 0, 1, 2 and 0, 2, 3; fewer than three give none.
  for (let i = 1; i < piece.length - 1; i++) indices.push(start, start + i, start + i + 1);
}

/** So tall that nobody climbs it. */
function addPrism({ positions, indices }: Soup, rim: readonly Spot[]) {
  const start = positions.length / 3;
  for (const y of [-0.5, 3]) for (const [x, z] of rim) positions.push(x, y, z);
  const n = rim.length;
  for (let i = 0; i < n; i++) {
    const [p, q] = [start + i, start + ((i + 1) % n)];
    // Each side is added twice, once per winding, so it faces both ways whichever way the rim
    // runs. The lower ring comes first, which puts `p + n` right above `p`.
    indices.push(p, q, q + n, p, q + n, p + n, p, q + n, q, p, p + n, q + n);
  }
  for (let i = 1; i < n - 1; i++) indices.push(start + n, start + n + i + 1, start + n + i);
}

/** Only what lies on the ground, with shared corners. */
function triangles(positions: readonly number[], indices: readonly number[]) {
  const vertices: number[] = [];
  const faces: number[] = [];
  const known = new Map<string, number>();
  const corner = (i: number) => {
    const [x, z] = [positions[i * 3]!, positions[i * 3 + 2]!].map((value) => Number(value.toFixed(3))) as [
      number,
      number,
    ];
    const key = `${x} ${z}`;
    const at = known.get(key) ?? vertices.length / 3;
    if (!known.has(key)) vertices.push(x, floorHeight, z);
    known.set(key, at);
    return at;
  };
  for (let t = 0; t < indices.length; t += 3) {
    const three = indices.slice(t, t + 3);
    // The tops of the prisms, at height 3, can come out as walkable islands; a corner above 1
    // gives them away.
    if (three.some((i) => positions[i * 3 + 1]! > 1)) continue;
    const [a, b, c] = three.map(corner) as [number, number, number];
    // Rounding to three decimals can merge two corners of a sliver, which then has no area and is
    // left out. Each face takes five numbers, as the count in `metadata` expects.
    if (a !== b && b !== c && a !== c) faces.push(2, a, b, c, 0);
  }
  return { vertices, faces };
}
