/*
 * Checks where points land for a camera at the origin that looks along -Z. `sees` compares them in
 * clip space, while `project` turns them into places in the picture. Both prepare the matrices
 * themselves, so no test calls `prepare`.
 */
import { expect, test } from 'vitest';
import { Vector3 } from '../core/maths';
import { SceneCamera } from './camera';

/** Sees one unit up and down at a distance of one. */
function camera(): SceneCamera {
  return Object.assign(new SceneCamera(), { fieldOfView: 90, near: 1, far: 10 });
}

test.each([
  ['in the middle', [0, 0, -5], true],
  ['near the edge', [4.99, 0, -5], true],
  ['on the edge', [5, 0, -5], false],
  ['on the near plane', [0, 0, -1], false],
  ['too far', [0, 0, -10.5], false],
  ['behind', [0, 0, 5], false],
] as const)('a point %s', (_, [x, y, z], isSeen) => {
  expect(camera().sees({ x, y, z }, 100, 100)).toBe(isSeen);
});

test('of something large a part is enough', () => {
  // At a depth of 5 the edge lies at x = 5, and a radius r lets the middle lie 2r further out: 6 <
  // 5 + 1 fails, 6 < 5 + 2 holds.
  expect([0.5, 1].map((radius) => camera().sees({ x: 6, y: 0, z: -5 }, 100, 100, radius))).toEqual([
    false,
    true,
  ]);
});

// The point behind is moved to z = -1 before the division, so x = 5 gives (5 + 1) / 2 * 100 = 300.
test.each([
  ['ahead', [2.5, 2.5, -5], [75, 25]],
  ['behind, to the right', [5, 0, 5], [300, 50]],
] as const)('a point %s on the screen', (_, point, [x, y]) => {
  const place = camera().project(new Vector3(...point), 100, 100);
  expect([place.x, place.y]).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

test('a long phone sees as much of the world from side to side as a short one', () => {
  const at = (height: number) => camera().project(new Vector3(1, 0, -5), 750, height).x;
  expect(at(1750)).toBeCloseTo(at(1334));
});

test('without perspective the distance does not count, and a part of the screen is filled', () => {
  const flat = Object.assign(camera(), { orthographicSize: 2, area: [0.5, 0, 0.5, 0.5] });
  for (const z of [-2, -8]) {
    const place = flat.project(new Vector3(1, 1, z), 100, 100);
    expect([place.x, place.y]).toEqual([100, 0]);
  }
});
