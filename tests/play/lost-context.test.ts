import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame, passTime, waitFor } from './player';

const story = ['TextDelayShow/TextDelayShow', 'btn_close'] as const; // at its end, with its 3D ghost

/** Answers what gives the context back. */
const lose = (page: Page) =>
  page.evaluateHandle(async () => {
    const canvas = document.querySelector('canvas')!;
    const loss = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const event = (name: string) => new Promise((resolve) => canvas.addEventListener(name, resolve));
    const lost = event('webglcontextlost');
    loss.loseContext();
    await lost;
    return async () => {
      const restored = event('webglcontextrestored');
      loss.restoreContext();
      await restored;
    };
  });

test('a lost graphics context comes back with every picture right', async () => {
  const { page, faults } = await openGame('?step');
  await waitFor(page, ...story);
  await passTime(page, 100, 10);
  await passTime(page, 0);
  const before = await page.screenshot();

  const restore = await lose(page);
  await page.evaluate(() => stepFrames(0, 1));
  await restore.evaluate((restore) => restore());
  await page.evaluate(() => stepFrames(0, 1));
  expect(Buffer.compare(await page.screenshot(), before)).toBe(0);
  expect(faults).toEqual([]);
});

test('one that comes back late takes its question along, and the 3D part has waited for it', async () => {
  let bringScripts = () => {};
  const { page, faults } = await openGame('?step&scale=0.25', (page) =>
    page.route(/assets\/world-painter.*js/, async (route) => {
      await new Promise<void>((resolve) => {
        bringScripts = resolve;
      });
      await route.continue();
    }),
  );
  await page.waitForFunction(() => 'engine' in window);
  const painter = page.waitForRequest(/assets\/world-painter.*js/);
  const time = page.evaluate(() => playFrames(100, 50)); // waits for the scripts
  await painter;
  const restore = await lose(page);
  bringScripts();
  const question = page.locator('#question');
  await question.waitFor();
  await restore.evaluate((restore) => restore());
  await question.waitFor({ state: 'hidden' });
  await time;
  await waitFor(page, ...story);
  expect(faults).toEqual([]);
});
