import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { fight } from './fighter';
import { isThere, openGame, press, until, waitFor } from './player';

const lobby = 'Lobby/LobbyView';

/** What the device keeps of a record. */
const stored = (page: Page, key: string): Promise<Record<string, unknown>> =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(key)!), key);

/** Somebody who knows the tutorial, has beaten some levels and holds a mighty sword. */
async function openAsHero(BeatLevel: number) {
  const { page, faults } = await openGame('?step&scale=0.25', (page) =>
    page.addInitScript(
      (texts) => {
        if (localStorage.length === 0) Object.assign(localStorage, texts);
      },
      {
        Guide: '{"_guideIndex":15}',
        isFirstBattle: '3',
        sign_info: '{"_day":7}', // no gift greets him
        Rebirth_Data: JSON.stringify({ BeatLevel }),
      },
    ),
  );
  await waitFor(page, lobby, 'btn_rebirth');
  await page.evaluate(() => {
    const items = localStorage.getItem('item_info')!;
    localStorage.setItem('item_info', items.replace('"_ID":10001,', '"_ID":10058,'));
  });
  await page.reload();
  await waitFor(page, lobby, 'btn_rebirth');
  await page.evaluate(() => engine.random.seed(7)); // else even he is beaten now and then
  return { page, faults };
}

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
  const begin = async () => {
    await press(page, lobby, 'btn_pvp');
    const isReady = () => isThere(page, 'SelectSkill/SelectSkill', 'skill_icon_0');
    const offer = ['WeapSkinTrial/WeapSkinTrial', 'btn_close'] as const;
    await until(page, async () => (await isReady()) || isThere(page, ...offer));
    if (!(await isReady())) await press(page, ...offer);
    await until(page, isReady);
  };
  await begin();
  await page.reload();
  await begin();
  expect(await stored(page, 'user_info')).toMatchObject({ _diamond: before._diamond, _exp: before._exp });
  await fight(page, 'BattleResult/BattleRsltRank');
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
  await press(page, 'MiJing/MiJing', 'btn_startFree');
  await fight(page, 'Boss/BossResult');
  await press(page, 'Boss/BossResult', 'BtnReward');
  await takeReward();
  await openRealm();
  await press(page, 'MiJing/MiJing', 'btn_sweepingFree');
  await takeReward();
  await until(page, async () => (await stored(page, 'user_info'))._freeBossTick === 1);
  expect(faults).toEqual([]);
});
