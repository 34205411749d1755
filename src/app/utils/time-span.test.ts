/*
 * Checks the arithmetic of spans: their parts for both signs, the rounding and sums in
 * milliseconds, and the inputs that must throw.
 */
import { expect, test } from 'vitest';
import { MILLIS_PER_DAY, MILLIS_PER_HOUR, TimeSpan } from './time-span';

test.each([
  ['a span', 1],
  ['its opposite', -1],
])('%s has its parts', (_, sign) => {
  // One of each part makes 90,061,001 ms, which is 1.0424 days of 86,400,000 ms.
  const { totalMilliseconds } = TimeSpan.fromTime(1, 1, 1, 1, 1);
  const span = new TimeSpan(totalMilliseconds * sign);
  const parts = [span.days, span.hours, span.minutes, span.seconds, span.milliseconds];
  expect(parts).toEqual([sign, sign, sign, sign, sign]);
  expect(span.totalDays).toBeCloseTo(1.0424 * sign, 4);
});

// Halves round away from zero: 2.5 + 0.5 is cut to 3, -2.5 - 0.5 to -3, and 2.4 + 0.5 = 2.9 to 2.
test.each<[string, TimeSpan, number]>([
  ['half a millisecond', TimeSpan.fromMilliseconds(2.5), 3],
  ['half a millisecond less', TimeSpan.fromMilliseconds(-2.5), -3],
  ['less than half', TimeSpan.fromMilliseconds(2.4), 2],
  ['part of a day', TimeSpan.fromDays(0.25), MILLIS_PER_DAY / 4],
  ['hours, minutes, seconds', TimeSpan.fromTime(1, 30, 0), 1.5 * MILLIS_PER_HOUR],
  ['days to milliseconds', TimeSpan.fromTime(0, 1, 30, 0, 0), 1.5 * MILLIS_PER_HOUR],
  ['a sum', TimeSpan.fromSeconds(2).add(TimeSpan.fromMinutes(1)), 62_000],
  ['a difference', TimeSpan.zero.subtract(TimeSpan.fromHours(1)), -MILLIS_PER_HOUR],
])('%s', (_, span, millis) => {
  expect(span.totalMilliseconds).toBe(millis);
});

test('what is no span fails', () => {
  expect(() => TimeSpan.fromDays(Number.NaN)).toThrow("value can't be NaN");
  // 1e12 days are 8.64e19 ms, far above the limit of about 9.007e15.
  expect(() => TimeSpan.fromDays(1e12)).toThrow('TimeSpanTooLong');
  expect(() => TimeSpan.fromTime(1e12, 0, 0)).toThrow('TimeSpanTooLong');
});
