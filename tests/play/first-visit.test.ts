import { expect, test } from 'vitest';
import { openGame } from './player';

test('the game opens without a fault, and by itself reaches the first screen', async () => {
  const { page, faults } = await openGame();
  await page.waitForFunction(() => performance.getEntriesByName('loaded').length > 0);
  expect(await page.title()).toBe('Ghost Arena');
  expect(faults).toEqual([]);
});
