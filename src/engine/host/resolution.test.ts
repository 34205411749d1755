import { expect, test } from 'vitest';
import { Resolution } from './resolution';

/** Runs frames whose length depends on the picture's scale. */
function settle(cost: (scale: number) => number): Resolution {
  const resolution = new Resolution(1.5);
  for (let i = 0; i < 2000; i++) resolution.measure(cost(resolution.scale));
  return resolution;
}

test.each([
  ['stays sharp on a fast machine', () => 16.7, 1.5, false],
  ['gets coarser until frames are fast enough', (scale: number) => Math.max(16.7, scale * 20), 0.96, false],
  ['gets no coarser than can be looked at', (scale: number) => scale * 100, 0.61, true],
  ['stays sharp when the drawing is not what takes the time', () => 40, 1.5, true],
])('%s', (_, cost, scale, isTooSlow) => {
  const resolution = settle(cost);
  expect(resolution.scale).toBeCloseTo(scale, 1);
  expect(resolution.isTooSlow).toBe(isTooSlow);
});
