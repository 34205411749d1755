import { expect, test } from 'vitest';
import { openGame } from './player';

test('the game opens without a fault', async () => {
  const { page, faults } = await openGame();
  await page.waitForLoadState('networkidle');
  expect(await page.title()).toBe('Ghost Arena');
  expect(faults).toEqual([]);
});
