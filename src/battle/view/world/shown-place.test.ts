import { beforeAll, expect, test } from 'vitest';
import { engine } from '../../../engine';
import { startHeadless } from '../../../engine/host/headless';
import { ShownPlace } from './shown-place';

beforeAll(async () => {
  await startHeadless();
});

/** Where somebody is shown who is at x in these frames, in pictures that come so long after them. */
function show(...pictures: [x: number, frame: number, part: number][]): number[] {
  const shown = new ShownPlace();
  return pictures.map(([x, frame, part]) => {
    engine.pace.part = part;
    return shown.follow({ x, y: 0, z: 0 }, frame).x;
  });
}

test('somebody who walks moves evenly, however often the screen draws', () => {
  const faster = show([0, 1, 0], [0.1, 2, 0.25], [0.1, 2, 0.75], [0.2, 3, 0.25]);
  expect(faster).toEqual([0, 0.025, 0.075, 0.125].map((x) => expect.closeTo(x)));
  const slower = show([0, 1, 0], [0.2, 3, 0], [0.4, 5, 0]);
  expect(slower).toEqual([0, 0.1, 0.3].map((x) => expect.closeTo(x)));
});

test('nobody trembles while the battle halts', () => {
  expect(show([0, 1, 0], [0.1, 2, 0.5], [0.1, 2, 0.9], [0.1, 2, 0.2])[3]).toBeCloseTo(0.09);
});

test('nobody flies to where a skill has put him', () => {
  expect(show([0, 1, 0], [0.1, 2, 0.5], [8, 3, 0.1])[2]).toBe(8);
});
