/*
 * Checks the maps as a player would meet them. Plans are turned into blocks and walkable ground,
 * and paths are searched on that to see whether places can be reached and narrow gaps are closed.
 * Other tests compare the plans with the battle tables and the boss scenes with the blocks of
 * their map. The last group builds one house into memory and reads the written scene back, so that
 * node names, order and colliders are checked as the game's own reader delivers them.
 */
import type { Object3D } from 'three';
import { beforeAll, describe, expect, test } from 'vitest';
import { Navigation } from '../../src/engine/navigation';
import { colliderOf, findChild } from '../../src/engine/scene';
import { readModel } from '../../src/engine/scene/model';
import '../tables/battle';
import { bossIds } from '../tables/battle/bosses';
import { arenaBoxes, bossBoxes } from '../tables/battle/maps';
import { type Block, blocksOfMap, roomAround } from './blocks';
import build from './build-map';
import { plans, scenes } from './places';
import type { Plan, Spot } from './plan';
import { props } from './things/props';
import { walkable } from './walkable';

const point = ([x, z]: Spot) => ({ x, y: 0, z });

/**
 * Sets up the navigation once for a plan and returns a question that can be asked many times: is
 * there a path between two spots?
 */
function walk(name: string, plan: Plan) {
  const navigation = new Navigation();
  navigation.setZone('game', walkable(name, plan.floor, blocksOfMap(plan), plan.house !== undefined));
  return (from: Spot, to: Spot) => navigation.findPath(point(from), point(to), 'game').path !== null;
}

describe.each(Object.entries(plans))('%s', (name, plan) => {
  const isJoined = walk(name, plan);

  test('one can walk between all places where something happens', () => {
    const rooms = plan.house?.rooms ?? [];
    const places = [
      ...plan.spawns,
      ...plan.gifts,
      ...(plan.boxes ?? []),
      ...rooms.flatMap(({ at, props: standing }) => [at, ...standing.map((prop) => prop.at)]),
    ];
    // Comparing the filtered list with an empty one makes a failure name the places that cannot be
    // reached. The middle of the map is the start of each search, so it has to be walkable itself.
    expect(places.filter((place) => !isJoined([0, 0], place))).toEqual([]);
    expect(plan.spawns).toHaveLength(16);
  });
});

test('the arena is open in its middle and can be played up to the circle', () => {
  const isJoined = walk('Battle_1', plans.Battle_1!);
  const around = (radius: number) =>
    Array.from(
      { length: 72 },
      (_, i): Spot => [Math.sin((i * Math.PI) / 36) * radius, Math.cos((i * Math.PI) / 36) * radius],
    );
  for (const radius of [2, 4, 6, 8, 10])
    expect(around(radius).filter((place) => !isJoined([0, 0], place))).toEqual([]);
  // Close to the wall scenery may take some of the ground, so at least 61 of the 72 spots have to
  // be reachable, not the whole circle.
  expect(around(41.5).filter((place) => isJoined([0, 0], place)).length).toBeGreaterThan(60);
});

test.each([
  [1.3, false],
  [2.4, true],
])('between two stones %d m apart there is either a way or no corner to be caught in', (width, isOpen) => {
  const floor: Spot[] = [
    [-9, -9],
    [-9, 9],
    [9, 9],
    [9, -9],
  ];
  // The stones have radius 1 and stand so that `width` is left between their edges: for 1.3 the
  // middles lie at -1.65 and 1.65. The goals are z = 2 before the gap, 0.9 in its mouth and 0 at
  // its narrowest. In the narrow case the mouth must be closed too, or walkers could get stuck in
  // it.
  const stones = [-1, 1].map((side) => ({ x: side * (1 + width / 2), z: 0, turn: 0, size: 1 }));
  const navigation = new Navigation();
  navigation.setZone('game', walkable('stones', [floor], stones));
  const isJoined = (z: number) => navigation.findPath(point([0, 6]), point([0, z]), 'game').path !== null;
  expect([2, 0.9, 0].map(isJoined)).toEqual([true, isOpen, isOpen]);
});

test('there is enough of everything that the tables ask for', () => {
  expect(plans.Battle_1!.boxes).toHaveLength(arenaBoxes);
  expect(plans.Battle_3!.boxes).toHaveLength(bossBoxes);
  const standing = plans.Battle_5!.house!.rooms.flatMap((room) => room.props.map((prop) => prop.name));
  // 47 stay when a hunt of 11 begins
  expect(standing.length).toBeGreaterThanOrEqual(47 + 11);
  // Equal sets mean that each prop stands in some room and that no room names one that does not
  // exist.
  expect(new Set(standing)).toEqual(new Set(Object.keys(props)));
});

test('whatever a boss puts on his terrace stands where nobody could walk before', () => {
  const taken = blocksOfMap(plans.Battle_3!);
  // The middles of a block's four sides, or four points on the rim of a round one, turned the same
  // way as the block.
  const reachOf = ({ x, z, turn, size }: Block): Spot[] => {
    const [wide, deep] = typeof size === 'number' ? [size, size] : size;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const sides = [
      [wide, 0],
      [-wide, 0],
      [0, deep],
      [0, -deep],
    ] as const;
    return sides.map(([dx, dz]) => [x + dx * cos + dz * sin, z + dz * cos - dx * sin]);
  };
  const homes = Object.entries(scenes).filter(([name]) => name.startsWith('Terrace'));
  // Without this count, a changed name prefix would leave the list empty and the check below would
  // pass without looking at anything.
  expect(homes).toHaveLength(bossIds.length);
  // A point with more than 0.05 of room around it lies on ground that was open before. Each one is
  // reported with its scene and place.
  const inTheWay = homes.flatMap(([name, plan]) =>
    blocksOfMap(plan)
      .flatMap(reachOf)
      .filter(([x, z]) => roomAround(taken, x, z) > 0.05)
      .map((at) => `${name} ${at}`),
  );
  expect(inTheWay).toEqual([]);
});

describe('the written house', () => {
  let scene: Object3D;

  beforeAll(async () => {
    const files = new Map<string, Uint8Array | string>();
    const write = (path: string, data: Uint8Array | string) => files.set(path, data);
    await build({ name: 'Battle_5' }, { write, read: () => Buffer.alloc(0), list: () => [] });
    const file = files.get('3d/Conventional/Battle_5.scene.glb') as Uint8Array;
    // Copying first matters: the bytes may be a view into a larger buffer, and `.buffer` would
    // then hand over more than the file.
    scene = await readModel(Uint8Array.from(file).buffer, 'Battle_5', true, async () => null);
  });

  test.each([
    'Main Camera',
    'Directional Light',
    'SafeArea',
    'FxRoot',
    'BulletRoot',
    'DropRoot',
    'Spawn0',
    'Spawn15',
    'PropItem2',
    'Buff_Green',
    'ZhuZi2',
    'GuanCai',
    'Trigger',
  ])('has "%s"', (name) => {
    expect(findChild(scene, name)).toBeDefined();
  });

  test('holds the furniture of each room in the order of the rooms, each piece at its own place', () => {
    const placesIn = (nodes: readonly Object3D[]) => nodes.map(({ position: { x, z } }) => [x, z]);
    const [marks, furniture] = ['RoomRoot', 'DaoJu'].map(
      (name) => findChild<Object3D>(scene, name)!.children,
    );
    // Marks and furniture are matched by index alone, so child i of both roots must belong to room
    // i, with the pieces in the order of the plan.
    plans.Battle_5!.house!.rooms.forEach((room, i) => {
      const [spots, nodes] = [[room.at, ...room.props.map(({ at }) => at)], furniture![i]!.children];
      expect(placesIn([marks![i]!, ...nodes])).toEqual(spots);
      for (const prop of nodes) {
        expect(prop.scale.toArray()).toEqual([1, 1, 1]);
        expect(colliderOf(prop)).toBeDefined();
      }
    });
  });
});
