import type { Object3D } from 'three';
import { Euler, MathUtils, type Point, Quaternion, Vector3 } from '../core/maths';

const { DEG2RAD, RAD2DEG } = MathUtils;
const scratchEuler = new Euler();
const scratchTurn = new Quaternion();
const scratchParentTurn = new Quaternion();

/*
 * Euler angles are degrees: pitch, yaw, roll, with the yaw outermost. Forward is every node's own -Z, the way that a
 * camera sees and a corridor's trigger points. Models are built to be seen from the front: their faces are at +Z, and
 * `lookAtLocal` turns this side to a point.
 */

export function setEuler(node: Object3D, pitch: number, yaw: number, roll: number): void {
  node.rotation.set(pitch * DEG2RAD, yaw * DEG2RAD, roll * DEG2RAD, 'YXZ');
}

export function setWorldEuler(node: Object3D, pitch: number, yaw: number, roll: number): void {
  setEuler(node, pitch, yaw, roll);
  if (node.parent) node.quaternion.premultiply(node.parent.getWorldQuaternion(scratchParentTurn).invert());
}

export function getWorldEuler(node: Object3D): Vector3 {
  const { x, y, z } = scratchEuler.setFromQuaternion(node.getWorldQuaternion(scratchTurn), 'YXZ');
  return new Vector3(x * RAD2DEG, y * RAD2DEG, z * RAD2DEG);
}

export function setWorldPosition(node: Object3D, { x, y, z }: Point): void {
  node.position.set(x, y, z);
  node.parent?.worldToLocal(node.position);
}

/** Turns a model's face to a point in its parent's space, upright. A point at the node's own place changes nothing. */
export function lookAtLocal({ position, quaternion }: Object3D, point: Point): void {
  const x = point.x - position.x;
  const y = point.y - position.y;
  const z = point.z - position.z;
  if (x === 0 && y === 0 && z === 0) return;
  scratchEuler.set(-Math.atan2(y, Math.hypot(x, z)), Math.atan2(x, z), 0, 'YXZ');
  quaternion.setFromEuler(scratchEuler);
}
