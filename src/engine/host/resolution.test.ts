import { expect, test } from 'vitest';
import { Resolution } from './resolution';

/** Runs frames whose length depends on the picture's scale, and on whether it is a plain one. */
function settle(cost: (scale: number, isPlain: boolean) => number): Resolution {
  const resolution = new Resolution(1.5);
  for (let i = 0; i < 2000; i++) resolution.measure(cost(resolution.scale, resolution.isTooSlow));
  return resolution;
}

test.each([
  ['stays sharp on a fast machine', () => 16.7, 1.5, false],
  ['gets coarser until frames are fast enough', (scale: number) => Math.max(16.7, scale * 20), 0.96, false],
  [
    'gets no coarser than can be looked at',
    (scale: number, isPlain: boolean) => scale * (isPlain ? 80 : 100),
    0.61,
    true,
  ],
  ['gets plain when that is what helps', (_: number, isPlain: boolean) => (isPlain ? 20 : 40), 1.5, true],
  ['stays as it is on a phone that shows 30 pictures a second', () => 33.3, 1.5, false],
])('%s', (_, cost, scale, isTooSlow) => {
  const resolution = settle(cost);
  expect(resolution.scale).toBeCloseTo(scale, 1);
  expect(resolution.isTooSlow).toBe(isTooSlow);
});
