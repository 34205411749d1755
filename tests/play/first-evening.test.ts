import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { drag, openGame, press, skipTutorial, until, waitFor } from './player';

const lobby = 'Lobby/LobbyView';

/** The weapons on the merge board's first slots, as the device keeps them. */
const weapons = (page: Page): Promise<string> =>
  page.evaluate(() =>
    JSON.parse(localStorage.getItem('merge_info')!)
      ._slots.slice(0, 4)
      .map((slot: { _propItemInfo: { _PropId: number } | null }) => slot._propItemInfo?._PropId ?? '-')
      .join(' '),
  );

/** Hears the story out, wants no tutorial, and goes home. */
async function goToLobby(page: Page): Promise<void> {
  await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await skipTutorial(page);
  await press(page, 'Rebirth/Rebirth', 'btn_close');
  await press(page, 'Sign/Sign', 'btnClose');
}

async function buyWeapon(page: Page, board: string): Promise<void> {
  await press(page, lobby, 'buyBtn');
  await until(page, async () => (await weapons(page)) === board);
}

test('a new player buys two weapons, merges them, and finds all of it the next day', async () => {
  const { page, faults } = await openGame('?step&scale=0.25');
  await goToLobby(page);
  await buyWeapon(page, '10001 10001 - -');
  await buyWeapon(page, '10001 10001 10001 -');
  const [first, second] = [await waitFor(page, lobby, 'Slot_0'), await waitFor(page, lobby, 'Slot_1')];
  await drag(page, second, first);
  await press(page, 'Reward/NewWeaponReward', 'btnContinue');
  await until(page, async () => (await weapons(page)) === '10002 - 10001 -');

  await page.reload();
  await press(page, 'Sign/Sign', 'btnClose');
  expect(await weapons(page)).toBe('10002 - 10001 -');
  await buyWeapon(page, '10002 10001 10001 -');
  expect(faults).toEqual([]);
});
