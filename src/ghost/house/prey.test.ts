/*
 * Places a mini behind the king, as the camera sees it, once as furniture and once as itself, and
 * reads the opacity of the king's material each time.
 */
import { type Material, type Object3D, SkinnedMesh } from 'three';
import { expect, test } from 'vitest';
import { RoleModelType, RoleType } from '../../battle/rules/entity/kinds';
import { type Point, Vector3 } from '../../engine/core/maths';
import { startQuietHunt } from '../fixtures';

/** The material of whoever stands there. */
function materialAt(scene: Object3D, { x, z }: Point): Material {
  const place = new Vector3();
  const found: Material[] = [];
  scene.traverse((node) => {
    if (!(node instanceof SkinnedMesh)) return;
    node.getWorldPosition(place);
    if (Math.hypot(place.x - x, place.z - z) < 0.1) found.push(node.material);
  });
  // If nobody stands there this is undefined, and the test fails when it reads the opacity.
  return found[0]!;
}

test('the king sees his prey through himself, but no furniture', async () => {
  const { battle, pass } = await startQuietHunt(RoleType.GhostKing);
  const { playerInfo, entityComponent, scene, camera } = battle;
  await pass(1);
  const { pos } = playerInfo.moveComponent;
  const king = materialAt(scene!, pos);
  // The level direction from the camera to the king. The clone matters, since sub would otherwise
  // move the king himself.
  const ahead = pos.clone().sub(camera!.position).setY(0).normalize();
  const prey = entityComponent.getAllGhostMini()[0]!;
  // Two units further along that line, so the king stands between the camera and his prey.
  prey.moveComponent.pos = pos.clone().addScaledVector(ahead, 2);
  const seen: number[] = [];
  for (const model of [RoleModelType.Camouflage, RoleModelType.Self]) {
    prey.modelComponent.roleModelType = model;
    prey.modelComponent.commit();
    await pass(1);
    seen.push(king.opacity);
  }
  expect(seen).toEqual([1, 0.4]);
});
