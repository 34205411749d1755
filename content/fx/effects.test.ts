import { expect, test } from 'vitest';
import { effects } from './effects';

test.each(Object.entries(effects))('%s is cheap enough for the fullest battle', (_, layers) => {
  expect(layers.length).toBeLessThanOrEqual(4);
  expect(layers.reduce((sum, { count }) => sum + count, 0)).toBeLessThan(80);
});
