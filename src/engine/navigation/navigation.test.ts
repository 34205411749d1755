import { describe, expect, test } from 'vitest';
import type { Point } from '../core/maths';
import type { MeshFile } from './mesh-file';
import { trianglesOf } from './mesh-file';
import { Navigation } from './navigation';
import { Route } from './route';

const at = (x: number, z: number, y = 0): Point => ({ x, y, z });

/** A floor of squares, each side 1 m; "#" is a square, anything else a hole. Every triangle has corners of its own. */
function floorOf(...rows: string[]): MeshFile {
  const mesh: MeshFile = { vertices: [], faces: [] };
  const triangle = (...corners: [x: number, z: number][]) => {
    mesh.faces.push(0, ...corners.map((_, i) => mesh.vertices.length / 3 + i));
    for (const [x, z] of corners) mesh.vertices.push(x, 0, z);
  };
  rows.forEach((row, z) => {
    [...row].forEach((sign, x) => {
      if (sign !== '#') return;
      triangle([x, z], [x, z + 1], [x + 1, z + 1]);
      triangle([x, z], [x + 1, z + 1], [x + 1, z]);
    });
  });
  return mesh;
}

function walk(mesh: MeshFile, from: Point, to: Point, group?: number) {
  const navigation = new Navigation();
  navigation.setZone('game', mesh);
  return navigation.findPath(from, to, 'game', group);
}

const corner = floorOf('####', '#..#', '####');
const islands = floorOf('##..##');

describe('paths', () => {
  test.each<[string, MeshFile, Point, Point, Point[] | null]>([
    ['straight through many polygons', floorOf('######'), at(0.5, 0.5), at(5.5, 0.4), [at(5.5, 0.4)]],
    ['within a polygon', floorOf('#'), at(0.1, 0.5), at(0.2, 0.6), [at(0.2, 0.6)]],
    ['a step of length zero still has a way point', floorOf('#'), at(0.5, 0.5), at(0.5, 0.5), [at(0.5, 0.5)]],
    ['around a hole', corner, at(0.5, 0.5), at(0.5, 2.5), [at(0.5, 2.5)]],
    ['around a corner', corner, at(1.5, 0.5), at(1.5, 2.2), [at(1, 1), at(1, 2), at(1.5, 2.2)]],
    [
      'from the corner itself, never to the start first',
      corner,
      at(1, 1),
      at(1.5, 2.2),
      [at(1, 2), at(1.5, 2.2)],
    ],
    ['the end keeps its height', floorOf('##'), at(0.5, 0.5, 3), at(1.5, 0.5, 0.1), [at(1.5, 0.5, 0.1)]],
    ['along the rim', floorOf('##'), at(0.2, 1), at(0.9, 1.0005), [at(0.9, 1.0005)]],
    ['not across a gap', islands, at(0.5, 0.5), at(4.5, 0.5), null],
    ['not off the mesh', floorOf('#'), at(0.5, 0.5), at(1.5, 0.5), null],
  ])('%s', (_, mesh, from, to, path) => {
    expect(walk(mesh, from, to).path).toEqual(path);
  });

  test('tell which end is off the mesh', () => {
    const { start, end } = walk(floorOf('#'), at(-1, 0.5), at(0.5, 0.2));
    expect(start).toBeNull();
    expect(end?.corners).toContainEqual(at(1, 0));
  });

  test('stay within the wanted group', () => {
    expect(walk(islands, at(4.5, 0.5), at(5.5, 0.5), 1).path).toHaveLength(1);
    expect(walk(islands, at(4.5, 0.5), at(5.5, 0.5), 0)).toMatchObject({
      start: null,
      end: null,
      path: null,
    });
  });

  test('a route that is handed in leads around the corner as its owner walks, and keeps its points when there is no way', () => {
    const navigation = new Navigation();
    navigation.setZone('game', corner);
    const route = new Route();
    const first = navigation.findPath(at(1.5, 0.5), at(1.5, 2.2), 'game', 0, route).path;
    const second = navigation.findPath(at(1.4, 0.5), at(1.6, 2.2), 'game', 0, route).path;
    expect(second).toBe(first);
    expect(navigation.findPath(at(1.4, 0.5), at(2.5, 1.5), 'game', 0, route).path).toBeNull();
    expect(first).toEqual([at(1, 1), at(1, 2), at(1.6, 2.2)]);
  });

  test('no floor, no way', () => {
    expect(new Navigation().findPath(at(0, 0), at(1, 1), 'game').path).toBeNull();
  });
});

test.each([
  ['inside', at(0.9, 0.5), 0],
  ['beside the second island', at(3.6, 0.5), 1],
  ['far above', at(5.5, 0.5, 1000), 1],
])('the nearest polygon: %s', (_, point, group) => {
  const navigation = new Navigation();
  navigation.setZone('game', islands);
  expect(navigation.nearest('game', point)?.group).toBe(group);
});

test.each([
  ['on the floor stays', at(0.9, 0.5), undefined, at(0.9, 0.5)],
  ['beside it goes to the rim', at(1.2, 1.5), undefined, at(1.2, 1)],
  ['goes to the wanted island, however far', at(0.9, 0.5), 1, at(4, 0.5)],
])('a point %s', (_, point, group, expected) => {
  const navigation = new Navigation();
  navigation.setZone('game', islands);
  navigation.pullIn(point, 'game', group);
  expect(point).toEqual(expected);
});

test('faces of all types are read', () => {
  const faces = [0, 0, 1, 2, 43, 0, 1, 2, 3, 9, 5, 5, 5, 5, 6, 6, 6, 6, 2, 7, 8, 9, 1];
  expect(trianglesOf({ vertices: [], faces })).toEqual([0, 1, 2, 0, 1, 3, 1, 2, 3, 7, 8, 9]);
});
