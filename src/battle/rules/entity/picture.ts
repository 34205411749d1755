import type { Point } from '../../../engine/core/maths';

/**
 * Whose chests the camera of arenas and bosses shows, from the one whom it follows: so far to the near and the far edge,
 * and to each side as far as he is, more with each unit beyond him.
 */
const picture = { near: -8.9, far: 13.4, side: 4.47, wider: 0.1 };

export function isInPicture({ x, z }: Point, middle: Point): boolean {
  const ahead = z - middle.z;
  if (ahead < picture.near || ahead > picture.far) return false;
  return Math.abs(x - middle.x) < picture.side + ahead * picture.wider;
}

/** Over the ground: of the camera, a boss's middle and a chest. */
const height = { camera: 22.8, boss: 2.3, chest: 1 };
const cameraBehind = 20.1;

/** Whether the middle of a boss is seen, who is so tall that it lies higher in the picture than a chest. */
export function isBossInPicture({ x, z }: Point, middle: Point): boolean {
  const further = (height.boss - height.chest) / (height.camera - height.boss);
  const [ahead, aside] = [z - middle.z + cameraBehind, x - middle.x];
  return isInPicture({ x: x + aside * further, y: 0, z: z + ahead * further }, middle);
}
