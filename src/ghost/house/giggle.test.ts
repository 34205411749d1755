/*
 * Lets a camouflaged mini speak near the king and looks at the scene before, during and after. The
 * lean is read from the scene's nodes, found by their place, so the test knows nothing of how the
 * shaking is done.
 */
import type { Object3D } from 'three';
import { expect, test } from 'vitest';
import { RoleModelType, RoleType } from '../../battle/rules/entity/kinds';
import { type Point, Vector3 } from '../../engine/core/maths';
import { startQuietHunt } from '../fixtures';

test('a chair that talks shakes, and then stands still', async () => {
  const { battle, pass } = await startQuietHunt(RoleType.GhostKing);
  const chair = battle.entityComponent.getAllGhostMini()[0]!;
  const { pos } = battle.playerInfo.moveComponent;
  chair.moveComponent.pos = { x: pos.x, y: pos.y, z: pos.z + 10 };
  chair.modelComponent.roleModelType = RoleModelType.Camouflage;
  chair.modelComponent.commit();
  await pass(1); // it may just have said something
  const seen: boolean[] = [isTiltedAt(battle.scene!, chair.moveComponent.pos)];
  battle.ShowChat(chair.chatComponent!, '...');
  await pass(0.1);
  // Taken 0.1 seconds after the chat, while it shakes; the next look, at 0.7 seconds, must find it
  // upright.
  seen.push(isTiltedAt(battle.scene!, chair.moveComponent.pos));
  await pass(0.6);
  seen.push(isTiltedAt(battle.scene!, chair.moveComponent.pos));
  expect(seen).toEqual([false, true, false]);
});

/** Whether some visible thing there leans to a side. */
function isTiltedAt(scene: Object3D, { x, z }: Point): boolean {
  const place = new Vector3();
  let isTilted = false;
  scene.traverse((node) => {
    node.getWorldPosition(place);
    const isThere = Math.hypot(place.x - x, place.z - z) < 0.1;
    // In radians: from about 0.3 to 11 degrees. An upright node does not count, nor one that its
    // model has turned much further.
    if (isThere && node.visible && Math.abs(node.rotation.z) > 0.005 && Math.abs(node.rotation.z) < 0.2)
      isTilted = true;
  });
  return isTilted;
}
