import { Group } from 'three';
import { expect, test } from 'vitest';
import { Matrix4, Vector3 } from '../core/maths';
import { SceneCamera } from './camera';
import {
  getEuler,
  getForward,
  getWorldEuler,
  getWorldPosition,
  lookAtLocal,
  lookAtWorld,
  setEuler,
  setWorldEuler,
  setWorldMatrix,
  setWorldPosition,
} from './transform';

const rounded = (vector: Vector3) => vector.toArray().map((value) => Math.round(value * 1000) / 1000 + 0);

/** A node below a parent that is moved, turned and scaled. */
function child(): Group {
  const parent = new Group();
  parent.position.set(10, 0, 5);
  parent.scale.setScalar(2);
  setEuler(parent, 0, 90, 0);
  const node = new Group();
  parent.add(node);
  return node;
}

test('angles come back as they were set, yaw outermost', () => {
  const node = new Group();
  setEuler(node, -48, 170, 5);
  expect(rounded(getEuler(node))).toEqual([-48, 170, 5]);
  expect(getForward(node).y).toBeCloseTo(Math.sin((48 * Math.PI) / 180));
});

test('places and turns of the world hold below any parent', () => {
  const node = child();
  setWorldPosition(node, { x: 1, y: 2, z: 3 });
  setWorldEuler(node, 15, 30, 0);
  expect(rounded(getWorldPosition(node))).toEqual([1, 2, 3]);
  expect(rounded(getWorldEuler(node))).toEqual([15, 30, 0]);
  setWorldMatrix(node, new Matrix4().makeTranslation(7, 8, 9));
  expect(rounded(getWorldPosition(node))).toEqual([7, 8, 9]);
  expect(rounded(getWorldEuler(node))).toEqual([0, 0, 0]);
});

test('a node faces what it looks at with its +Z', () => {
  const node = child();
  lookAtLocal(node, { x: 1, y: 0, z: 0 });
  expect(rounded(getEuler(node))).toEqual([0, 90, 0]);
  lookAtWorld(node, { x: 10, y: 0, z: 0 });
  expect(rounded(getForward(node))).toEqual([0, 0, -1]);
});

test('looking at its own place leaves a node as it is', () => {
  const node = new Group();
  setEuler(node, 0, 33, 0);
  lookAtLocal(node, { x: 0, y: 0, z: 0 });
  lookAtWorld(node, { x: 0, y: 0, z: 0 });
  expect(rounded(getEuler(node))).toEqual([0, 33, 0]);
});

test("the battle's camera has the hero in the middle of the screen's width", () => {
  const camera = new SceneCamera();
  camera.position.set(0, 22.8, -20.1);
  setEuler(camera, -48, 180, 0);
  const { x, y } = camera.project(new Vector3(0, 0, 0), 750, 1334);
  expect(x).toBeCloseTo(375);
  expect(Math.abs(y - 667)).toBeLessThan(100);
  expect(camera.project(new Vector3(-1, 0, 0), 750, 1334).x).toBeGreaterThan(375);
});
