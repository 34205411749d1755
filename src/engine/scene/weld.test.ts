/*
 * Welds a weapon into the body's skinned mesh and checks that a welded corner stays with the
 * weapon's own corner while the hand moves. It works on real models, loaded through a headless
 * engine.
 */
import { type Mesh, type Object3D, type SkinnedMesh, Vector3 } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { startHeadless } from '../host/headless';
import { findChild } from './lookup';
import { weld } from './weld';
import type { World } from './world';

let world: World;
beforeAll(async () => {
  const { engine } = await startHeadless();
  world = await engine.loadWorld();
});

const load = async (name: string) => (await world.load(`3d/Conventional/${name}.glb`))!;

function findShape(model: Object3D): Mesh {
  let shape: Mesh | undefined;
  model.traverse((node) => {
    if ((node as Mesh).isMesh) shape ??= node as Mesh;
  });
  return shape!;
}

test.each(['Sword_1', 'Bow_3'])(
  '%s moves with the hand as before when it is drawn with the body',
  async (name) => {
    const [figure, held] = [await load('Archer_1'), await load(name)];
    const body = findChild(figure, 'Body') as SkinnedMesh;
    const hand = findChild(figure, 'Weapon')!;
    const shape = findShape(held);
    const corners = ({ geometry }: Mesh) => geometry.attributes.position!.count;
    // Counted before welding, because the weapon's corners are expected behind the body's own:
    // with 100 in the body and 40 in the weapon, its last one is number 139.
    const [last, before] = [corners(shape) - 1, corners(body)];
    // For a skinned mesh `getVertexPosition` applies the bones too, so world matrices must be up
    // to date before this is called.
    const placeOf = (mesh: Mesh, corner: number) =>
      mesh.getVertexPosition(corner, new Vector3()).applyMatrix4(mesh.matrixWorld);

    hand.add(held);
    weld(body, held);
    const places = [0, 1].map((height) => {
      hand.position.y = height;
      figure.updateMatrixWorld(true);
      expect(placeOf(body, before + last).distanceTo(placeOf(shape, last))).toBeLessThan(0.001);
      return placeOf(shape, last);
    });
    // Were the hand's move to change nothing, the comparisons above would prove little; the corner
    // must really have travelled.
    expect(places[0]!.distanceTo(places[1]!)).toBeGreaterThan(0.05);
  },
);
