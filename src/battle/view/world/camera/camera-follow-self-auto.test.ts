/*
 * Sends a ghost king running through the rooms of the house and measures how fast the picture
 * turns from frame to frame. A queued action does the steering, while the loop changes the thumb's
 * angle and steps the host.
 */
import { expect, test } from 'vitest';
import { BaseAction } from '../../../../app/actions';
import { MathUtils, Vector3 } from '../../../../engine/core/maths';
import { startHunt } from '../../../../ghost/fixtures';
import { GameState } from '../../../rules/entity/game-state';
import { RoleType } from '../../../rules/entity/kinds';

/** Frames after which the camera has come after somebody who was carried into another room. */
const carried = 90;

/** Runs where the thumb points, seen from the camera, whatever stands there. */
class Run extends BaseAction {
  constructor(private readonly steer: () => void) {
    super();
  }

  frameUpdate(): void {
    this.steer();
  }
}

test('whoever runs along the walls of every room is followed without a jerk', async () => {
  const { host, battle } = await startHunt(RoleType.GhostKing, GameState.Fight);
  const { entityComponent, playerInfo, parallelQueue, camera } = battle;
  const { moveComponent, cameraComponent, statusComponent } = playerInfo;
  let thumb = 0;
  const steer = () => {
    const angle = thumb + cameraComponent.rotationY;
    moveComponent.rotateDirection = { x: Math.sin(angle), y: 0, z: Math.cos(angle) };
    statusComponent.isMove = 1;
  };
  parallelQueue.addAction(new Run(steer));
  const [look, before] = [new Vector3(), new Vector3()];
  let fastest = 0;
  for (let room = 0; room < entityComponent.getRoomCount(); room++) {
    moveComponent.pos = entityComponent.getRoom(room)!.moveComponent.pos;
    // Lets the camera settle after the jump. The first look is taken only afterwards, so the jump
    // itself is not measured.
    host.step(1000 / 60, carried);
    camera!.getWorldDirection(before);
    for (let frame = 0; frame < 360; frame++) {
      // Six headings a room, 1.1 radians apart. The angle runs on, so the next room begins with a
      // different one.
      if (frame % 60 === 0) thumb += 1.1;
      host.step();
      camera!.getWorldDirection(look);
      // A turn of 1.5 degrees between two frames counts as 90 degrees a second.
      fastest = Math.max(fastest, look.angleTo(before) * 60 * MathUtils.RAD2DEG);
      before.copy(look);
    }
  }
  // A camera that never turned would pass the upper limit alone.
  expect(fastest).toBeGreaterThan(5);
  expect(fastest).toBeLessThan(95);
});
