/** Rotations. Angles are degrees about x, y and z. */
import type { V3 } from './solid';

export type Quaternion = readonly [number, number, number, number];

const HALF = Math.PI / 360;

/** Turns about y last: an arm is lifted first and then swung around. */
export function quaternion([x, y, z]: V3): Quaternion {
  const [cx, sx] = [Math.cos(x * HALF), Math.sin(x * HALF)];
  const [cy, sy] = [Math.cos(y * HALF), Math.sin(y * HALF)];
  const [cz, sz] = [Math.cos(z * HALF), Math.sin(z * HALF)];
  return [
    cy * sx * cz + sy * cx * sz,
    sy * cx * cz - cy * sx * sz,
    cy * cx * sz - sy * sx * cz,
    cy * cx * cz + sy * sx * sz,
  ];
}

export const multiply = ([ax, ay, az, aw]: Quaternion, [bx, by, bz, bw]: Quaternion): Quaternion => [
  aw * bx + ax * bw + ay * bz - az * by,
  aw * by - ax * bz + ay * bw + az * bx,
  aw * bz + ax * by - ay * bx + az * bw,
  aw * bw - ax * bx - ay * by - az * bz,
];

export const inverse = ([x, y, z, w]: Quaternion): Quaternion => [-x, -y, -z, w];

export function rotate(q: Quaternion, [x, y, z]: V3): V3 {
  const [a, b, c] = multiply(multiply(q, [x, y, z, 0]), inverse(q));
  return [a, b, c];
}

/** The rotation that turns +z towards a direction. */
export function towards(direction: V3): Quaternion {
  const length = Math.hypot(...direction) || 1;
  const [x, y, z] = direction.map((v) => v / length) as [number, number, number];
  if (z < -0.9999) return [0, 1, 0, 0];
  const w = Math.sqrt((1 + z) / 2);
  return [-y / (2 * w), x / (2 * w), 0, w];
}
