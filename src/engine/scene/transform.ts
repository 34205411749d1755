import type { Object3D } from 'three';
import { Euler, MathUtils, Matrix4, type Point, Quaternion, Vector3 } from '../core/maths';

const { DEG2RAD, RAD2DEG } = MathUtils;
const scratchEuler = new Euler();
const scratchMatrix = new Matrix4();
const scratchTurn = new Quaternion();
const scratchParentTurn = new Quaternion();
const scratchPlace = new Vector3();

/*
 * Euler angles are degrees: pitch, yaw, roll, with the yaw outermost. Forward is every node's own -Z, the way that a
 * camera sees and a corridor's trigger points. Models are built to be seen from the front: their faces are at +Z, and
 * `lookAt…` turns this side to a point.
 */

export function setEuler(node: Object3D, pitch: number, yaw: number, roll: number): void {
  node.rotation.set(pitch * DEG2RAD, yaw * DEG2RAD, roll * DEG2RAD, 'YXZ');
}

export function getEuler(node: Object3D, into = new Vector3()): Vector3 {
  return toDegrees(node.quaternion, into);
}

export function setWorldEuler(node: Object3D, pitch: number, yaw: number, roll: number): void {
  scratchEuler.set(pitch * DEG2RAD, yaw * DEG2RAD, roll * DEG2RAD, 'YXZ');
  setWorldTurn(node, scratchTurn.setFromEuler(scratchEuler));
}

export function getWorldEuler(node: Object3D, into = new Vector3()): Vector3 {
  return toDegrees(node.getWorldQuaternion(scratchTurn), into);
}

export function getWorldPosition(node: Object3D, into = new Vector3()): Vector3 {
  return node.getWorldPosition(into);
}

export function setWorldPosition(node: Object3D, { x, y, z }: Point): void {
  node.position.set(x, y, z);
  node.parent?.worldToLocal(node.position);
}

export function setWorldMatrix(node: Object3D, matrix: Matrix4): void {
  scratchMatrix.copy(matrix);
  if (node.parent) {
    node.parent.updateWorldMatrix(true, false);
    scratchMatrix.copy(node.parent.matrixWorld).invert().multiply(matrix);
  }
  scratchMatrix.decompose(node.position, node.quaternion, node.scale);
}

/** The way along a node's own -Z, in the world. */
export function getForward(node: Object3D, into = new Vector3()): Vector3 {
  return into.set(0, 0, -1).applyQuaternion(node.getWorldQuaternion(scratchTurn));
}

/** Turns a model's face to a point in its parent's space, upright. A point at the node's own place changes nothing. */
export function lookAtLocal(node: Object3D, { x, y, z }: Point): void {
  const { position } = node;
  if (turnAlong(x - position.x, y - position.y, z - position.z)) node.quaternion.copy(scratchTurn);
}

/** Turns a model's face to a point in the world, upright. A point at the node's own place changes nothing. */
export function lookAtWorld(node: Object3D, { x, y, z }: Point): void {
  const place = node.getWorldPosition(scratchPlace);
  if (turnAlong(x - place.x, y - place.y, z - place.z)) setWorldTurn(node, scratchTurn);
}

function turnAlong(x: number, y: number, z: number): boolean {
  if (x === 0 && y === 0 && z === 0) return false;
  scratchEuler.set(-Math.atan2(y, Math.hypot(x, z)), Math.atan2(x, z), 0, 'YXZ');
  scratchTurn.setFromEuler(scratchEuler);
  return true;
}

function setWorldTurn(node: Object3D, turn: Quaternion): void {
  node.quaternion.copy(turn);
  if (node.parent) node.quaternion.premultiply(node.parent.getWorldQuaternion(scratchParentTurn).invert());
}

function toDegrees(turn: Quaternion, into: Vector3): Vector3 {
  const { x, y, z } = scratchEuler.setFromQuaternion(turn, 'YXZ');
  return into.set(x * RAD2DEG, y * RAD2DEG, z * RAD2DEG);
}
