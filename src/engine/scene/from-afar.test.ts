/*
 * Checks on both sides of the 28 metre limit that `outlineNearSquares` shows or hides a square's
 * hull.
 */
import { BoxGeometry, Mesh } from 'three';
import { expect, test } from 'vitest';
import { SceneCamera } from './camera';
import { outlineNearSquares } from './from-afar';
import { ToonMaterial } from './look';

// Perspective fits about 21, 35 and 24 metres into the picture's height here, so only the second
// row passes 28.
test.each([
  ['a hunter sees across the house', 70, 15, true],
  ['a hunter sees across the house', 70, 25, false],
  ['a battle is seen from above, as through a telescope', 30, 45, true],
])('%s: %i degrees, %i metres away, lines %s', (_, fieldOfView, distance, isOutlined) => {
  const material = new ToonMaterial();
  // The box is 24 deep, so its near face lies `distance` metres from the origin.
  const square = new Mesh(new BoxGeometry(24, 4, 24).translate(0, 0, -12 - distance), material);
  material.hull = square.clone();
  const camera = Object.assign(new SceneCamera(), { fieldOfView });
  outlineNearSquares([square], camera);
  expect(material.hull.visible).toBe(isOutlined);
});
