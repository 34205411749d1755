/*
 * Measures how long the page is blocked after a press, at several points of a player's way through
 * the game. Each test prepares its page first and then hands a journey to `tell`, which records a
 * browser trace around it. Within the journey, `answer` marks where a named part begins and ends.
 * Work outside such parts falls to a nameless one that isn't printed, so presses that only lead to
 * the next screen can stand between two answers.
 */
import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { enterArena, openAsHero } from './fighter';
import {
  findLight,
  growUp,
  isThere,
  openGame,
  passTime,
  press,
  skipTutorial,
  until,
  waitFor,
} from './player';
import { beginPart, findStandstills, leaveOutDrawing } from './standstills';

const lobby = 'Lobby/LobbyView';
const heroWindow = 'RoleAndEquip/RoleAndEquipView';
const chooseSkill = ['SelectSkill/SelectSkill', 'skill_icon_0'] as const;
const levelUp = ['Battle/BattleView', 'SkillIcon_1'] as const;

/** Frames for which a player looks at a new screen before he presses something. */
const reading = 240;
/** Frames after the answer that still belong to it. */
const rest = 60;

const pass = (page: Page, frames: number) => passTime(page, 1000 / 60, frames);

/**
 * Drawing is switched off by an init script, because it has to be in place before the page's own
 * scripts run. `btn_close` is waited for again after `growUp`, so callers can press it at once.
 */
async function openNewGame(): Promise<Page> {
  const { page } = await openGame('?step&scale=1', (page) => page.addInitScript(leaveOutDrawing));
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await growUp(page);
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  return page;
}

/** Looks at a screen for a while, then presses something and waits for the answer. */
async function answer(
  page: Page,
  name: string,
  act: () => Promise<unknown>,
  isAnswered: () => Promise<unknown> = async () => true,
): Promise<void> {
  // These frames pass before the mark, so what a screen still does after it has appeared isn't
  // blamed on the press.
  await pass(page, reading);
  await beginPart(page, name);
  await act();
  // The question comes before any frame passes: with the default, which is true at once, only the
  // `rest` frames follow. Otherwise it is asked again every 3 frames, 50 ms of game time, with no
  // limit here.
  while (!(await isAnswered())) await pass(page, 3);
  await pass(page, rest);
  await beginPart(page);
}

/**
 * The parts are kept in a map by name, so names within one journey must differ, or the later part
 * replaces the earlier one. The journey must also begin at least one part.
 */
async function tell(page: Page, journey: () => Promise<void>): Promise<void> {
  // Times are rounded and set in columns of five: 120.4 ms becomes "120" with two spaces before
  // it.
  const rows = [...(await findStandstills(page, journey))].map(
    ([name, standstills]) => name.padEnd(14) + standstills.map((ms) => ms.toFixed(0).padStart(5)).join(''),
  );
  console.log(`\n${rows.join('\n')}`);
}

test('the first evening', async () => {
  const page = await openNewGame();
  await tell(page, async () => {
    const story = () => press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
    await answer(page, 'story', story, () => findLight(page, 'StartGame'));
    // The light is surely there, since the answer before waited for it. Its place is looked up
    // here so that the search isn't measured with the tap.
    const { x, y } = (await findLight(page, 'StartGame'))!;
    const start = ['Rebirth/StoryDialog', 'start_btn'] as const;
    const openLevel = () => page.touchscreen.tap(x, y);
    await answer(page, 'level', openLevel, () => isThere(page, ...start));
    const begin = () => press(page, ...start);
    await answer(page, '"Start"', begin, () => findLight(page, 'MoveToHide'));
  });
});

test('without the tutorial', async () => {
  const page = await openNewGame();
  await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await skipTutorial(page);
  await until(page, () => isThere(page, 'Rebirth/Rebirth', 'btn_close'));
  // With a fixed seed, the game's random choices don't differ from run to run for that reason
  // alone.
  await page.evaluate(() => engine.random.seed(7));
  await tell(page, async () => {
    const gift = ['Sign/Sign', 'btnClose'] as const;
    const goHome = () => press(page, 'Rebirth/Rebirth', 'btn_close');
    await answer(page, 'lobby', goHome, () => isThere(page, ...gift));
    // `answer` has just ended its part, so closing this window counts for none.
    await press(page, ...gift);
    const openHero = () => press(page, lobby, 'hero');
    await answer(page, 'hero window', openHero, () => isThere(page, heroWindow, 'btnClose'));
    await press(page, heroWindow, 'btnClose');
    // There is no question to ask here: `enterArena` is awaited as the act itself, so the whole
    // way in is measured, and `rest` after it.
    await answer(page, 'arena', () => enterArena(page));
    await press(page, ...chooseSkill);
    await waitFor(page, 'Battle/BattleView', 'Joystick');
    const strike = () => page.keyboard.press('Space');
    await answer(page, 'first blow', strike);
  });
});

test('a new level', async () => {
  const { page } = await openAsHero(1, '?step&scale=1', (page) => page.addInitScript(leaveOutDrawing));
  await enterArena(page);
  await press(page, ...chooseSkill);
  await waitFor(page, 'Battle/BattleView', 'Joystick');
  await tell(page, async () => {
    const panel = 'GM/GMView';
    await page.keyboard.press('F4');
    await press(page, panel, 'BtnGM');
    await waitFor(page, panel, 'BtnExp');
    const gainExperience = () => press(page, panel, 'BtnExp').then(() => press(page, panel, 'BtnGM'));
    await answer(page, 'level-up', gainExperience, () => isThere(page, ...levelUp));
  });
});
