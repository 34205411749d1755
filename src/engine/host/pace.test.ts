import { expect, test } from 'vitest';
import { Pace } from './pace';

/** The milliseconds of all frames that a screen with this rate gives in a second. */
function second(rate: number): number[] {
  const pace = new Pace();
  return Array.from({ length: rate + 1 }, (_, i) => pace.next((i * 1000) / rate)).filter(Boolean);
}

test.each([
  [30, 30],
  [59.94, 59],
  [60, 60],
  [90, 60],
  [120, 60],
  [144, 60],
])('a screen of %d pictures a second gives %d frames', (rate, frames) => {
  const given = second(Math.floor(rate));
  expect(Math.abs(given.length - frames)).toBeLessThanOrEqual(1);
  expect(given.reduce((sum, ms) => sum + ms, 0)).toBeGreaterThan(980);
});

test('time does not jump after a rest', () => {
  const pace = new Pace();
  pace.next(0);
  pace.next(17);
  pace.rest();
  expect([pace.next(60_000), pace.next(60_017)]).toEqual([0, 17]);
});
