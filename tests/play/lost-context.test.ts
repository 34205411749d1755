import { expect, test } from 'vitest';
import { openGame } from './player';

declare const stepFrames: (ms?: number, frames?: number) => void;

test('a lost graphics context comes back with every picture right', async () => {
  const { page, faults } = await openGame({ query: '?step' });
  const step = (ms: number, frames: number) => page.evaluate(([ms, n]) => stepFrames(ms, n), [ms, frames]);
  await page.waitForFunction(() => 'stepFrames' in window);
  // past the loading screen, to the story with its 3D ghost
  for (let i = 0; i < 40; i++) {
    await step(100, 3);
    await page.waitForTimeout(100);
  }
  await step(0, 1);
  const before = await page.screenshot();

  await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const loss = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const event = (name: string) => new Promise((resolve) => canvas.addEventListener(name, resolve));
    const lost = event('webglcontextlost');
    loss.loseContext();
    await lost;
    stepFrames(0, 1);
    await new Promise((resolve) => setTimeout(resolve)); // it can come back once all have heard of the loss
    const restored = event('webglcontextrestored');
    loss.restoreContext();
    await restored;
    stepFrames(0, 1);
  });
  expect(Buffer.compare(await page.screenshot(), before)).toBe(0);
  expect(faults).toEqual([]);
});

test('who has a device that can not draw the game is told so', async () => {
  const { page } = await openGame();
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  const told = page.waitForEvent('dialog');
  await page.reload({ waitUntil: 'commit' });
  const dialog = await told;
  expect(dialog.message()).toContain('can not draw the game');
  await dialog.dismiss();
});
