import { test } from 'vitest';
import { boardText } from '../../src/lobby/board/fixtures';
import { openGame } from './player';
import { leaveOutDrawing, measureWork } from './standstills';

/** Milliseconds after which the lobby is open and has come to rest. */
const toRest = 15_000;
const seconds = 10;

const texts = {
  Guide: '{"_guideIndex":15}',
  isFirstBattle: '3',
  sign_info: '{"_day":7}', // no gift greets him
  merge_info: boardText(11, [8, 7, 6, 5, 4, 3, 2, 1]),
};

test('a lobby that nobody touches', async () => {
  const { page } = await openGame('?scale=1', async (page) => {
    await page.addInitScript(leaveOutDrawing);
    await page.addInitScript((texts) => Object.assign(localStorage, texts), texts);
  });
  await page.waitForTimeout(toRest);
  const tasks = await measureWork(page, () => page.waitForTimeout(seconds * 1000));
  const work = tasks.reduce((sum, ms) => sum + ms, 0) / seconds;
  console.log(`\nA resting lobby works for ${work.toFixed(0)} ms a second`);
});
