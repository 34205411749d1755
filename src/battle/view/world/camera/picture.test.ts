/*
 * Compares, over a grid of 1881 places, what the rules take to be in the picture with what a
 * SceneCamera sees from the follow camera's offset.
 */
import { expect, test } from 'vitest';
import { Vector3 } from '../../../../engine/core/maths';
import { SceneCamera } from '../../../../engine/scene';
import { isBossInPicture, isInPicture } from '../../../rules/entity/picture';
import { CameraFollowBase } from './camera-follow-base';

test.each([
  ['chests', 1, isInPicture],
  ["bosses' middles", 2.3, isBossInPicture],
])('the rules know which %s the camera shows', (_, height, isThere) => {
  const camera = new SceneCamera();
  new CameraFollowBase().setCamare(camera);
  // Away from the origin, so that a rule which ignored the middle would show differences.
  const middle = new Vector3(7, 0, -3);
  camera.position.copy(middle).add(CameraFollowBase.offset);
  const chest = new Vector3();
  let seen = 0;
  let differences = 0;
  for (let x = -8; x <= 8; x += 0.5)
    for (let z = -12; z <= 16; z += 0.5) {
      const place = { x: middle.x + x, y: 0, z: middle.z + z };
      const isSeen = camera.sees(chest.copy(place).setY(height), 750, 1334);
      if (isSeen) seen += 1;
      if (isSeen !== isThere(place, middle)) differences += 1;
    }
  expect(seen).toBeGreaterThan(500);
  // With 501 places seen, 5 differences pass and 6 fail.
  expect(differences / seen).toBeLessThan(0.01);
});
