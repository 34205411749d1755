/*
 * Opens the game on a bad line, where requests are dropped, answered wrongly or never answered,
 * and checks that it still starts or goes on. `spoil` does this to the first `count` matching
 * requests, and later ones go through. Reaching `story` shows that the game has opened, and
 * `#question` holds the button for those cases that need a press.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { openAsHero } from './fighter';
import { openGame, passTime, press, waitFor } from './player';

/** Spoils the first answers to requests for these files. */
const spoil = (page: Page, files: RegExp, count: number, answer: (route: Route) => Promise<void>) =>
  page.route(files, answer, { times: count });

const drop = (route: Route) => route.abort();
/** What some networks answer until one has logged in. */
const loginPage = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<h1>Welcome</h1>' });
/** What a phone's line forgets when it changes from one mast to the next. */
const forget = () => new Promise<void>(() => {});
const story = ['TextDelayShow/TextDelayShow', 'btn_close'] as const;

// The second pattern covers two names, and its count of 2 is shared between them. In each row the
// game has to help itself, without the question staying on the page.
test.each([
  ['the list of files is dropped', /version\..*json/, 1, drop],
  ['a network answers with its own page', /(version|together)\..*json/, 2, loginPage],
  ['the 3D scripts are dropped', /assets\/scene-.*js/, 1, drop],
])('the game opens although %s at first', async (_, files, count, answer) => {
  const { page } = await openGame('?step&scale=0.25', (page) => spoil(page, files, count, answer));
  await waitFor(page, ...story);
  expect(await page.locator('#question').isVisible()).toBe(false);
});

// Three dropped answers use up the count, so the request after the press goes through. The click
// itself waits until the button can be seen.
test('when the line stays down, a press tries once more, and the game goes on', async () => {
  const { page } = await openGame('?step&scale=0.25', (page) => spoil(page, /together\..*json/, 3, drop));
  await page.locator('#question button').click();
  await waitFor(page, ...story);
});

// These requests stay open instead of failing, so no error tells the game to ask again. A script
// that never comes takes a press, while the tables have to come without one.
test.each([
  ['a script', /assets\/index-.*js/, true],
  ['the tables', /together\..*json/, false],
])('the game opens although %s never came at first', async (_, files, needsPress) => {
  const { page } = await openGame('?step&scale=0.25', (page) => spoil(page, files, 1, forget));
  if (needsPress) await page.locator('#question button').click();
  await waitFor(page, ...story);
  expect(await page.locator('#question').isVisible()).toBe(false);
});

test('a page whose scripts have been replaced by a newer game starts anew by itself', async () => {
  // Turns true with the first request for `version.json`. Until then the scene scripts answer 404,
  // and afterwards they load. No button is pressed here, so `loaded` appears only if the game gets
  // there by itself.
  let isTold = false;
  const { page } = await openGame('?scale=0.25', async (page) => {
    await page.addInitScript(() => localStorage.setItem('isFirstBattle', '1')); // the lobby needs them
    await page.route(/assets\/scene-.*js/, (route) =>
      isTold ? route.continue() : route.fulfill({ status: 404 }),
    );
    await page.route(/version\.json/, (route) => {
      isTold = true;
      return route.fulfill({ json: { 'together.json': ['9f8e7d6c', 5] } });
    });
  });
  await page.waitForFunction(() => performance.getEntriesByName('loaded').length > 0);
});

test('who has been in the lobby for a while can play on without a line', async () => {
  const { page } = await openAsHero(1);
  await passTime(page, 100, 30);
  // Sounds may still be missing, as long as all of those files are ogg. An empty list passes too.
  const isAllHere = () =>
    engine.assets.files.missing!(/^(3d|res|Sounds.Sfx)/).every((path) => path.endsWith('ogg'));
  // Has to hold before the line is cut, since nothing more can be fetched afterwards. It is asked
  // every 100 ms instead of at each animation frame.
  await page.waitForFunction(isAllHere, undefined, { polling: 100 });
  await page.context().setOffline(true);
  await press(page, 'Lobby/LobbyView', 'btn_ghost');
  await press(page, 'GhostRandom/GhostRandom', 'rd_btn');
  await press(page, 'GhostRandom/GhostRandom', 'xuanwo_btn');
  await waitFor(page, 'SelectSkill/SelectSkill', 'skill_icon_0');
});
