import { expect, test } from 'vitest';
import { RebirthStage } from '../battle/mode/campaign';
import { textsOf } from '../data/fixtures';
import { damagedSave } from '../data/loading/fixtures';
import { LobbyStage } from '../lobby';
import { boardText } from '../lobby/board/fixtures';
import { openLobby } from '../lobby/fixtures';

/** `npm run bench -- saves` damages many more. */
const tries = Number(process.env.DAMAGED_SAVES ?? 20);
const start = Number(process.env.FIRST_SAVE ?? 0);

const board = boardText(20, [20, 19, 18, 3], { 4: 20004, 5: 20003, 6: 20007, 7: 20007, 8: 20005 });
const player = { isFirstBattle: '5', Guide: '{"_guideIndex":15}', merge_info: board };

/** Opens the lobby, lets weapons earn and boxes drop, then opens the campaign map. */
async function visitBoth(texts: Record<string, string>) {
  const { app, host } = await openLobby(texts);
  expect(app.stage).toBeInstanceOf(LobbyStage);
  const { coin } = app.appData.userInfo;
  await host.play(1000, 10);
  expect(app.appData.userInfo.coin).not.toBe(coin);
  app.runWithStage(new RebirthStage());
  await host.until(() => app.stage instanceof RebirthStage && app.stage.isStarted());
  await host.play(50, 20);
  return app;
}

test.each([
  ['no offered weapon', { merge_info: board.replace(/"UnlockId":\d+/, '"gone":1') }],
  ['a locked slot of no place', { merge_info: board.replace('"index":6', '"index":900') }],
  ['half a level beaten', { Rebirth_Data: '{"BeatLevel":7.5}' }],
  ['no record but the board', {}],
])('the lobby and the campaign map open with %s', async (_, damaged) => {
  await visitBoth({ ...player, ...damaged });
});

test('no damage keeps the lobby or the campaign map from opening', async () => {
  const app = await visitBoth(player);
  const sound = textsOf(app);
  for (let i = start; i < start + tries; i++) {
    // any two neighbours differ in their record, and all ways of damage get their turn
    const { key, text, texts } = damagedSave(sound, i * 23 + i);
    await visitBoth({ ...texts, isFirstBattle: '5' }).catch((error) => {
      throw new Error(`${i}: ${key} = ${text}`, { cause: error });
    });
  }
});
