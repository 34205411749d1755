import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterArena, fight, openAsHero } from './fighter';
import { press, shaders, until, waitFor } from './player';

const lobby = 'Lobby/LobbyView';

/** What the device keeps of a record. */
const stored = (page: Page, key: string): Promise<Record<string, unknown>> =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(key)!), key);

test('a level of the campaign is won, and the next one opens', async () => {
  const { page, faults } = await openAsHero(1);
  await press(page, lobby, 'btn_rebirth');
  await press(page, 'Rebirth/LevelItem', 'btn_flowers');
  await fight(page, 'BattleResult/BattleRsltRank');
  await press(page, 'BattleResult/BattleRsltRank', 'BtnReward');
  await press(page, 'BattleResult/BattleRsltRebirth', 'btn_continue');
  await waitFor(page, 'Rebirth/Rebirth', 'btn_close');
  expect(await stored(page, 'Rebirth_Data')).toMatchObject({ BeatLevel: 2 });
  expect(faults).toEqual([]);
});

test('a fight in the arena that is cut short costs nothing, and one that is over has paid', async () => {
  const { page, faults } = await openAsHero(1);
  const before = await stored(page, 'user_info');
  await enterArena(page);
  await page.reload();
  await enterArena(page);
  expect(await stored(page, 'user_info')).toMatchObject({ _diamond: before._diamond, _exp: before._exp });
  const known = await shaders(page);
  await fight(page, 'BattleResult/BattleRsltRank');
  expect(await shaders(page)).toEqual(known);
  await page.reload(); // impatient, before a single press
  await waitFor(page, lobby, 'btn_pvp');
  expect((await stored(page, 'user_info'))._exp).toBeGreaterThan(0);
  expect(await stored(page, 'BattleResultBox')).toMatchObject({ boxList: [{ exp: 1 }, {}, {}] });
  expect(faults).toEqual([]);
});

test('a boss of the secret realm is beaten, and swept ever after', async () => {
  const { page, faults } = await openAsHero(6);
  const takeReward = () => press(page, 'Reward/RewardUI', 'normal_btn');
  const openRealm = async () => {
    await press(page, 'Rebirth/MiJingItem', 'btn_mijing');
    await waitFor(page, 'MiJing/MiJing', 'btn_startFree');
  };
  await press(page, lobby, 'btn_rebirth');
  await openRealm();
  const known = await shaders(page);
  await press(page, 'MiJing/MiJing', 'btn_startFree');
  await fight(page, 'Boss/BossResult');
  expect(await shaders(page)).toEqual(known);
  await press(page, 'Boss/BossResult', 'BtnReward');
  await takeReward();
  await openRealm();
  await press(page, 'MiJing/MiJing', 'btn_sweepingFree');
  await takeReward();
  await until(page, async () => (await stored(page, 'user_info'))._freeBossTick === 1);
  expect(faults).toEqual([]);
});
