import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame, passTime, waitFor } from './player';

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
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'btn_close'); // at the end of the story, with its 3D ghost
  await passTime(page, 100, 10);
  await passTime(page, 0);
  const before = await page.screenshot();

  const restore = await lose(page);
  await page.evaluate(() => stepFrames(0, 1));
  await restore.evaluate((restore) => restore());
  const look = async () => {
    await page.evaluate(() => stepFrames(0, 1));
    return Buffer.compare(await page.screenshot(), before);
  };
  await expect.poll(look).toBe(0); // once all files have been read again
  expect(faults).toEqual([]);
});

test('one that comes back late takes its question along, and the 3D part has waited for it', async () => {
  let hold = (_: Route) => {};
  const scripts = new Promise<Route>((resolve) => {
    hold = resolve;
  });
  const { page, faults } = await openGame('?step&scale=0.25', async (page) => {
    const records = { isFirstBattle: '5', Guide: '{"_guideIndex":15}' }; // the lobby needs the scripts
    await page.addInitScript((texts) => void Object.assign(localStorage, texts), records);
    await page.route(/assets\/world-painter.*js/, (route) => hold(route), { times: 1 });
  });
  const lobby = waitFor(page, 'Sign/Sign', 'btnClose');
  const route = await scripts;
  const restore = await lose(page);
  await route.continue();
  const question = page.locator('#question');
  await question.waitFor();
  await restore.evaluate((restore) => restore());
  await question.waitFor({ state: 'hidden' });
  await lobby;
  expect(faults).toEqual([]);
});
