import { expect, test } from 'vitest';
import { openGame, passTime, waitFor } from './player';

test('a lost graphics context comes back with every picture right', async () => {
  const { page, faults } = await openGame('?step');
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'btn_close'); // at the end of the story, with its 3D ghost
  await passTime(page, 100, 10);
  await passTime(page, 0);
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
