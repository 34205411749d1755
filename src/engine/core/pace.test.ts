/*
 * Feeds rows of picture times in milliseconds to a `Pace` and compares the logic frames due before
 * each.
 */
import { expect, test } from 'vitest';
import { Pace } from './pace';

test.each([
  ['144 pictures a second', [6.9, 7, 6.9, 7, 6.9, 7], [0, 0, 1, 0, 1, 0]],
  ['120 pictures a second', [8, 9, 8, 8, 9, 8], [0, 1, 0, 1, 0, 1]],
  ['60 pictures a second, some a little late', [17, 16, 17, 17.5, 15.8, 17], [1, 1, 1, 1, 1, 1]],
  ['45 pictures a second', [22.2, 22.2, 22.2, 22.2], [1, 1, 1, 2]],
  ['30 pictures a second', [33, 34, 33], [2, 2, 2]],
  ['a machine that is far too slow', [200, 400, 16.7], [5, 5, 1]],
])('%s', (_, times, frames) => {
  // One for the whole row, as the rest carries over: at 22.2 ms it grows 0.33, 0.66, 0.996, then
  // two frames are due.
  const pace = new Pace();
  const given = times.map((ms) => {
    pace.next(ms);
    expect(pace.part).toBeGreaterThanOrEqual(0);
    expect(pace.part).toBeLessThan(1);
    return pace.frames;
  });
  expect(given).toEqual(frames);
});
