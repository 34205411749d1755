import { expect, test } from 'vitest';
import { PictureRate } from './picture-rate';

/** Pictures drawn in some seconds on a screen that shows so many in each. */
function count(rate: PictureRate, perSecond: number, seconds: number, mayRest = false): number {
  let drawn = 0;
  for (let i = 0; i < perSecond * seconds; i++) if (rate.isDue(1000 / perSecond, mayRest)) drawn += 1;
  return drawn / seconds;
}

test.each([
  [30, 30],
  [60, 60],
  [75, 75],
  [90, 90],
  [120, 60],
  [144, 72],
  [165, 82.5],
])('a screen of %i pictures a second shows %i, each as long as the one before', (perSecond, expected) => {
  const rate = new PictureRate();
  count(rate, perSecond, 1);
  const held = perSecond / expected;
  const due = Array.from({ length: held * 20 }, () => rate.isDue(1000 / perSecond, false));
  const first = due.indexOf(true);
  expect(due).toEqual(due.map((_, i) => i % held === first));
});

test('a game that misses every second picture of its screen for a while gets all of them afterwards', () => {
  const rate = new PictureRate();
  for (let i = 0; i < 100; i++) expect(rate.isDue(1000 / 30, false)).toBe(true);
  count(rate, 60, 1);
  expect(count(rate, 60, 10)).toBe(60);
});

test('a steady screen that reports a little early or late misses none', () => {
  const rate = new PictureRate();
  const jitter = [16, 17.4, 15.7, 17.6, 16.6];
  for (let i = 0; i < 100; i++) expect(rate.isDue(jitter[i % jitter.length]!, false)).toBe(true);
});

test.each([60, 120])('a screen of %i rests when nobody touches it, but not in a fight', (perSecond) => {
  const rate = new PictureRate();
  count(rate, perSecond, 1, true);
  expect(count(rate, perSecond, 3, true)).toBeCloseTo(60, 0);
  count(rate, perSecond, 2, true);
  expect(count(rate, perSecond, 10, true)).toBeCloseTo(20, 0);
  expect(count(rate, perSecond, 10, false)).toBeCloseTo(60, 0);
});

test('the first touch is answered with the next picture', () => {
  const rate = new PictureRate();
  count(rate, 60, 10, true);
  while (!rate.isDue(1000 / 60, true));
  rate.wake();
  expect([1, 2, 3].map(() => rate.isDue(1000 / 60, true))).toEqual([true, true, true]);
});
