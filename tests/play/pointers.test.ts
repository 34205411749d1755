/*
 * Plays the game in a real browser and checks what it makes of raw mouse and touch input: which
 * events the stage hears, and whether the browser may still act on a touch.
 */
import { expect, test } from 'vitest';
import { openGame, waitFor } from './player';

test('the first button of a mouse presses and lifts while another one is held', async () => {
  const { page } = await openGame('?step&scale=0.1');
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'image_mask');
  await page.evaluate(() => {
    // The list lives in the page and hangs on its window, so later calls to `evaluate` can still
    // read it.
    const heard: string[] = [];
    for (const event of ['down', 'up'] as const) engine.stage.on(event, heard, () => heard.push(event));
    Object.assign(window, { heard });
  });
  const heard = () => page.evaluate(() => (window as unknown as { heard: string[] }).heard.join(' '));
  await page.mouse.move(100, 300);
  await page.mouse.down({ button: 'right' });
  await page.mouse.down();
  expect(await heard()).toBe('down');
  await page.mouse.move(120, 300);
  await page.mouse.up();
  expect(await heard()).toBe('down up');
  await page.mouse.down();
  // The right button has been held since the start, so its lift adds nothing while the first
  // button stays down.
  await page.mouse.up({ button: 'right' });
  expect(await heard()).toBe('down up down');
});

test('a phone makes nothing of its own out of a touch', async () => {
  const { page } = await openGame('?step&scale=0.1');
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'image_mask');
  const isLeft = () =>
    page.evaluate(() => {
      const event = new TouchEvent('touchstart', { bubbles: true, cancelable: true });
      // `dispatchEvent` answers false once a listener has called `preventDefault`.
      return document.querySelector('canvas')!.dispatchEvent(event);
    });
  expect(await isLeft()).toBe(false);
  await page.evaluate(() => {
    const field = document.createElement('input');
    document.body.append(field);
    field.focus();
  });
  expect(await isLeft(), 'a touch beside a field leaves it').toBe(true);
});
