/*
 * Checks that copies of a model with a shared shape are drawn through one instanced mesh that
 * holds just the places of copies that are visible and in sight. The loop runs by hand, the file
 * reader finds nothing, and the results are read back out of the instance matrices.
 */
import { Group, type InstancedMesh, Matrix4, Mesh, Scene, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { Loader } from '../assets';
import { FrameLoop } from '../core/frame-loop';
import { SceneCamera } from './camera';
import { copyNode } from './copy';
import { ToonMaterial } from './look';
import { World } from './world';

test('copies that share their shape are drawn at once, each where it is', () => {
  const loop = new FrameLoop();
  const files = { prepare: async () => {}, read: async () => null, url: String, size: () => 0 };
  const world = new World(loop, new Loader(files));
  const [scene, model, camera] = [new Scene(), new Group(), new SceneCamera()];
  model.add(Object.assign(new Mesh(undefined, new ToonMaterial()), { name: 'Coin' }));
  world.add(scene);
  world.shareShapes(model, scene);
  const coins = Array.from({ length: 20 }, (_, x) => {
    const coin = copyNode(model);
    coin.position.x = x;
    return coin;
  });
  scene.add(camera, ...coins);
  // A hidden copy gets no instance, so of x = 0 to 19 the places 1 to 19 remain, in the order of
  // the copies.
  coins[0]!.visible = false;
  const drawn = () => {
    loop.run(16);
    world.prepare(scene, camera, 100, 100);
    const shape = scene.getObjectByName('Coin') as InstancedMesh;
    const place = new Matrix4();
    return Array.from({ length: shape.count }, (_, i) => {
      shape.getMatrixAt(i, place);
      return new Vector3().setFromMatrixPosition(place).x;
    });
  };
  camera.position.set(10, 0, 20);
  drawn(); // the first time it is also drawn where nobody sees it
  expect(drawn()).toEqual(coins.slice(1).map((_, i) => i + 1));
  // Far out of sight the count falls to 0. The shape has been drawn by now, so no zero-sized
  // instance is added to try it out.
  camera.position.x = 1000;
  expect(drawn()).toEqual([]);
});
