/*
 * Checks turning and placing nodes in degrees, alone and below a transformed parent, and how the
 * scene camera projects points to pixels.
 */
import { Group } from 'three';
import { expect, test } from 'vitest';
import { Vector3 } from '../core/maths';
import { SceneCamera } from './camera';
import { getWorldEuler, lookAtLocal, setEuler, setWorldEuler, setWorldPosition } from './transform';

/**
 * Adding 0 turns -0 into 0, which `toEqual` would tell apart.
 */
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
  expect(rounded(getWorldEuler(node))).toEqual([-48, 170, 5]);
});

test('places and turns of the world hold below any parent', () => {
  const node = child();
  setWorldPosition(node, { x: 1, y: 2, z: 3 });
  setWorldEuler(node, 15, 30, 0);
  expect(rounded(node.getWorldPosition(new Vector3()))).toEqual([1, 2, 3]);
  expect(rounded(getWorldEuler(node))).toEqual([15, 30, 0]);
});

test('a model turns its face to what it looks at', () => {
  const node = child();
  // The point lies along +X, a yaw of 90 in the parent's space; the parent's own 90 makes it 180.
  // Signs are dropped because 180 and -180 are the same turn.
  lookAtLocal(node, { x: 1, y: 0, z: 0 });
  expect(rounded(getWorldEuler(node)).map(Math.abs)).toEqual([0, 180, 0]);
});

test.each([
  ['the battle looks along +Z', [0, 180], [0, 0, 1]],
  ['a corridor that is not turned points along -Z', [0, 0], [0, 0, -1]],
  ['one that is turned to the left points along -X', [0, 90], [-1, 0, 0]],
  ['a camera that is pitched down sees the ground', [-90, 0], [0, -1, 0]],
] as const)('%s', (_, [pitch, yaw], forward) => {
  const node = new Group();
  setEuler(node, pitch, yaw, 0);
  expect(rounded(new Vector3(0, 0, -1).applyQuaternion(node.quaternion))).toEqual(forward);
});

// Without the early return for a zero distance, `atan2(0, 0)` would set the yaw of 33 back to 0.
test('looking at its own place leaves a node as it is', () => {
  const node = new Group();
  setEuler(node, 0, 33, 0);
  lookAtLocal(node, { x: 0, y: 0, z: 0 });
  expect(rounded(getWorldEuler(node))).toEqual([0, 33, 0]);
});

test("the battle's camera has the hero in the middle of the screen's width", () => {
  const camera = new SceneCamera();
  camera.position.set(0, 22.8, -20.1);
  setEuler(camera, -48, 180, 0);
  const { x, y } = camera.project(new Vector3(0, 0, 0), 750, 1334);
  expect(x).toBeCloseTo(375);
  // Seen from 22.8 up and 20.1 back, the origin lies about 48.6 degrees down, while the pitch is
  // 48. So it lands near the middle height of 667, not on it.
  expect(Math.abs(y - 667)).toBeLessThan(100);
  // With a yaw of 180 the camera's right is -X, so a point at x = -1 appears right of the middle.
  expect(camera.project(new Vector3(-1, 0, 0), 750, 1334).x).toBeGreaterThan(375);
});
