import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame } from './player';

const withoutGraphics = (page: Page) =>
  page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
/** Stands for whatever a browser does not understand yet. */
const withNewWords = (page: Page) =>
  page.route(/assets\/index-.*js/, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'export new word;' }),
  );

test.each([
  ['has no WebGL 2', '', withoutGraphics, /^This browser can't draw the ghosts\..*Try again$/s],
  ['does not understand the scripts', 'lang=zh_tw', withNewWords, /^這個瀏覽器畫不出小鬼。.*再試一次$/s],
])('who has a browser that %s is told so, in his language', async (_, query, spoil, text) => {
  const { page } = await openGame(`?${query}`, spoil);
  await page.locator('#question button').waitFor();
  expect(await page.locator('#question').innerText()).toMatch(text);
});

test('a browser that lacks what has come since Safari 15.0 opens the game without a fault', async () => {
  const { page, faults } = await openGame('?scale=0.25', (page) =>
    page.addInitScript(() => {
      localStorage.setItem('isFirstBattle', '1');
      const newer: [object, string][] = [
        ...['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'].map(
          (name): [object, string] => [Array.prototype, name],
        ),
        [String.prototype, 'at'],
        [Object, 'hasOwn'],
        [Object, 'groupBy'],
        [Promise, 'withResolvers'],
        [window, 'structuredClone'],
        [window, 'OffscreenCanvas'],
      ];
      for (const [owner, name] of newer) Reflect.deleteProperty(owner, name);
    }),
  );
  await page.waitForFunction(() => performance.getEntriesByName('loaded').length > 0);
  expect(faults).toEqual([]);
});
