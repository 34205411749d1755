import { expect, test } from 'vitest';
import { Resolution } from './resolution';

/** Milliseconds that a picture takes. */
type Cost = (scale: number, isPlain: boolean) => number;

/** Draws for some seconds, and answers how often the look of the picture changed. */
function draw(resolution: Resolution, seconds: number, cost: Cost): number {
  let changes = 0;
  for (let passed = 0; passed < seconds * 1000; ) {
    const ms = Math.max(16.7, cost(resolution.scale, resolution.isTooSlow));
    passed += ms;
    if (resolution.measure(ms)) changes += 1;
  }
  return changes;
}

test.each<[string, Cost, number, boolean]>([
  ['stays sharp on a fast machine', () => 16.7, 1.5, false],
  ['gets coarser until pictures are fast enough', (scale) => scale * 20, 0.96, false],
  ['gets no coarser than can be looked at', (scale, isPlain) => scale * (isPlain ? 80 : 100), 0.61, true],
  ['gets plain when that is what helps', (_, isPlain) => (isPlain ? 20 : 40), 1.5, true],
  ['stays as it is on a phone that shows 30 pictures a second', () => 33.3, 1.5, false],
])('%s, and tries again now and then', (_, cost, scale, isTooSlow) => {
  const resolution = new Resolution(1.5);
  draw(resolution, 25, cost);
  const look = () => [Number(resolution.scale.toFixed(2)), resolution.isTooSlow];
  expect(look()).toEqual([scale, isTooSlow]);
  expect(draw(resolution, 600, cost)).toBeLessThanOrEqual(9); // three tries of three changes
  expect(look()).toEqual([scale, isTooSlow]);
});

test('a phone that shows four of five pictures shows them sharp', () => {
  const resolution = new Resolution(1.5);
  let picture = 0;
  expect(draw(resolution, 60, () => (++picture % 4 ? 16.7 : 33.3))).toBe(0);
});

test.each<[string, Cost]>([
  ['the pixels', (scale) => scale * 30],
  ['something else', () => 40],
])('is sharp again soon after a time in which %s took too long', (_, cost) => {
  const resolution = new Resolution(1.5);
  draw(resolution, 4, cost);
  draw(resolution, 10, () => 16.7);
  expect([resolution.scale, resolution.isTooSlow]).toEqual([1.5, false]);
});

test('a slow start of each fight leaves nothing behind', () => {
  const resolution = new Resolution(1.5);
  for (let fight = 0; fight < 5; fight++) {
    for (const hitch of [150, 150, 150]) resolution.measure(hitch);
    draw(resolution, 60, () => 16.7);
    expect(resolution.scale).toBe(1.5);
  }
});

test('a slow second now and then changes nothing', () => {
  const resolution = new Resolution(1.5);
  for (let minute = 0; minute < 10; minute++) {
    expect(draw(resolution, 59, () => 16.7)).toBe(0);
    expect(draw(resolution, 1, () => 40)).toBe(0);
  }
});

test('a screen of 90 pictures a second, which shows every second one, is not a slow one', () => {
  const resolution = new Resolution(1.5);
  for (let i = 0; i < 500; i++) expect(resolution.measure(22.2, 22.2)).toBe(false);
});
