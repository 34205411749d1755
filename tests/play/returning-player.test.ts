/*
 * Follows a player with saved progress through two daily rewards, with page reloads in between.
 * `comeBack` sets the clock and the storage before the game starts. The test then compares the
 * diamonds in the saved data with the number that the reward screen shows, read from the page's
 * node tree. The order matters: each balance is read just before the step whose effect is checked.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { UINode, View, ViewOf } from '../../src/engine/ui';
import { openGame, passTime, press, waitFor } from './player';

const lobby = 'Lobby/LobbyView';
const reward = 'Reward/RewardUI';

/** Somebody who is through the tutorial and has been here on five days. */
async function comeBack(page: Page): Promise<void> {
  // Months count from 0, so this is 6 January 2030, at 20:00.
  await page.clock.setFixedTime(new Date(2030, 0, 6, 20));
  await page.addInitScript(() => {
    // An init script runs again on each reload. Without this line it would overwrite what the game
    // has saved since.
    if (localStorage.length > 0) return;
    const sign_info = '{"lastSignTime":0,"_day":5,"group":1}';
    Object.assign(localStorage, { isFirstBattle: '5', Guide: '{"_guideIndex":15}', sign_info });
  });
}

const diamonds = (page: Page): Promise<number> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('user_info')!)._diamond);

/** The number on the first card of the reward that is shown. */
const promised = (page: Page): Promise<number> =>
  page.evaluate((path) => {
    const find = (node: UINode): UINode | undefined =>
      (node as View).scenePath === path ? node : node.children.map(find).find(Boolean);
    const { rewardList } = find(engine.stage) as ViewOf<typeof reward>;
    // Takes the first run of digits: "x50" gives 50, but "1,200" would give 1.
    return Number(/\d+/.exec(rewardList.cells[0]!.num_txt.text)![0]);
  }, reward);

test('what a reward shows comes once, whenever the page is closed, and a hero does not break the picture', async () => {
  const { page, faults } = await openGame('?step&scale=0.25&lang=en', comeBack);
  await press(page, 'Sign/Sign', 'btnSign');
  await waitFor(page, reward, 'normal_btn');
  // Read while the reward is on show but not yet accepted, so the gain must still be missing from
  // it.
  const before = await diamonds(page);
  const gain = await promised(page);
  expect(gain).toBeGreaterThan(0);

  await page.reload();
  await press(page, reward, 'normal_btn');
  await waitFor(page, lobby, 'buyBtn');
  expect(await diamonds(page)).toBe(before + gain);

  // Twelve hours later and on the next calendar day.
  await page.clock.setFixedTime(new Date(2030, 0, 7, 8));
  await page.reload();
  await press(page, 'OfflineEarning/OfflineEarning', 'off_btn');
  // Read after the offline earnings are taken, so that they don't count as part of the second
  // reward, which is expected to leave the diamonds as they are.
  const rested = await diamonds(page);
  await press(page, 'Sign/Sign', 'btnSign');
  await press(page, reward, 'continue_btn');
  await passTime(page, 16, 12); // he fades
  await waitFor(page, lobby, 'buyBtn');
  expect(await diamonds(page)).toBe(rested);
  expect(faults).toEqual([]);
});
