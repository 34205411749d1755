/*
 * Plays the whole tutorial twice, once in each of two languages, by going where the game's lights
 * point. The way leads from the opening story through a round of hiding and a fight to the lobby,
 * where weapons are bought and merged. `hide`, `fight` and `merge` each expect the screen on which
 * the step before them ended, so their order is fixed. Success is read from the saved data, and no
 * faults may have been collected on the way.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import {
  drag,
  follow,
  isThere,
  openGame,
  passBattle,
  press,
  pressIfThere,
  see,
  until,
  waitFor,
} from './player';

const stored = (page: Page, key: string): Promise<string> =>
  page.evaluate((key) => localStorage.getItem(key) ?? '', key);

async function hide(page: Page): Promise<void> {
  await follow(page, 'MoveToHide');
  await passBattle(page, 4);
  // The light only shows where to begin; the camera turns by a drag of 60 to the right from there.
  const { x, y } = await see(page, 'RotateCamera');
  await drag(page, { x, y }, { x: x + 60, y });
  await passBattle(page, 8);
  await follow(page, 'Transform');
  await passBattle(page, 10);
  await follow(page, 'UseObserve');
  while (!(await isThere(page, 'Ghost/GhostRslt', 'btn_win'))) await passBattle(page, 5);
  await press(page, 'Ghost/GhostRslt', 'btn_win');
}

/** Whoever only strikes where he stands falls soon, and may go home all the same. */
async function fight(page: Page): Promise<void> {
  await follow(page, 'SelectSkill');
  await follow(page, 'Attack');
  await follow(page, 'UseSkill');
  // Any of these buttons may be missing in a given round, so each is pressed only if it is there.
  // The battle must move on between rounds, or the result would never come.
  while (!(await isThere(page, 'BattleResult/BattleRsltRank', 'BtnReward'))) {
    await pressIfThere(page, 'Battle/BattleView', 'SkillBtn_0');
    await pressIfThere(page, 'Battle/BattleView', 'SkillIcon_1');
    await pressIfThere(page, 'Revive/Revive', 'btn_continue');
    await passBattle(page, 2);
  }
  await press(page, 'BattleResult/BattleRsltRank', 'BtnReward');
  // Presses and asks in one go: whichever of the two buttons shows up is pressed, until the lobby
  // is there.
  await until(page, async () => {
    await pressIfThere(page, 'BattleResult/BattleRsltRebirth', 'btn_toLobby');
    await pressIfThere(page, 'BattleResult/BattleRsltRebirth', 'btn_addFighting');
    return isThere(page, 'Lobby/LobbyView', 'buyBtn');
  });
}

async function merge(page: Page, from: 'Slot_0' | 'Slot_2', to: 'Slot_0' | 'Slot_1'): Promise<void> {
  const lobby = 'Lobby/LobbyView';
  // Both places are found before the drag starts.
  await drag(page, await waitFor(page, lobby, from), await waitFor(page, lobby, to));
}

test.each(['zh_cn', 'en'])(
  'who follows the lights comes from the first picture to his second merged weapon (%s)',
  async (lang) => {
    const { page, faults } = await openGame(`?step&scale=0.1&lang=${lang}`);
    await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
    await follow(page, 'StartGame');
    await press(page, 'Rebirth/StoryDialog', 'start_btn');
    await hide(page);
    await follow(page, 'SecondGame');
    await fight(page);
    await follow(page, 'BuyWeapon');
    await see(page, 'MergeWeapon');
    await merge(page, 'Slot_0', 'Slot_1');
    await press(page, 'Reward/NewWeaponReward', 'btnContinue');
    await see(page, 'RebirthGame_2');
    await press(page, 'Lobby/LobbyView', 'buyBtn'); // any press ends the tutorial
    expect(await stored(page, 'Guide')).toBe('{"_guideIndex":15}');
    await press(page, 'Lobby/LobbyView', 'buyBtn');
    // The first merged weapon lies in `Slot_1`, so the second pair is merged in `Slot_0`.
    await merge(page, 'Slot_2', 'Slot_0');
    // Without a match the length is undefined, which isn't 2, so the waiting goes on.
    await until(page, async () => (await stored(page, 'merge_info')).match(/"_PropId":10002/g)?.length === 2);
    expect(faults).toEqual([]);
  },
);
