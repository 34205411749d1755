/*
 * Compares two sources with equal seeds and counts how evenly one of them spreads.
 */
import { expect, test } from 'vitest';
import { RandomSource } from './random';

test('the same seed gives the same numbers, evenly spread from 0 to 1', () => {
  const one = new RandomSource(7);
  const other = new RandomSource(7);
  const drawn = Array.from({ length: 20000 }, () => one.next());
  expect(drawn.slice(0, 50)).toEqual(Array.from({ length: 50 }, () => other.next()));
  const tenths = new Array(10).fill(0);
  // A number of 1 would land in an eleventh slot as NaN and fail the check below.
  for (const number of drawn) tenths[Math.floor(number * 10)] += 1;
  for (const count of tenths) expect(Math.abs(count - 2000)).toBeLessThan(200);
});
