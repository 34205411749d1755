import { beforeAll, expect, test, vi } from 'vitest';
import { RebirthStage } from '../battle/mode/campaign';
import { startWith, textsOf } from '../data/fixtures';
import { damagedSave, plainDamages } from '../data/loading/fixtures';
import { AddItemCmd } from '../data/records/add-item-cmd';
import { claimReward } from '../data/records/claim-reward';
import { CreateItem } from '../data/records/create-item';
import { ProductDef } from '../data/records/product-def';
import { RewardData, RewardInfo } from '../data/records/reward-data';
import { copyOf } from '../data/records/saved-records';
import { LobbyStage } from '../lobby';
import { boardText } from '../lobby/board/fixtures';
import { openLobby } from '../lobby/fixtures';
import { BuyProductCmd } from '../services/purchase/buy-product-cmd';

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
  ['a lock where there is none', { merge_info: boardText(20, [20], { 1: 20005 }) }],
  ['half a level beaten', { Rebirth_Data: '{"BeatLevel":7.5}' }],
  ['no record but the board', {}],
])('the lobby and the campaign map open with %s', async (_, damaged) => {
  await visitBoth({ ...player, ...damaged });
});

/** What somebody leaves on his device who has gear, a reward to take and a pass. */
let sound: Record<string, string>;

beforeAll(async () => {
  const app = await visitBoth(player);
  for (const id of [630101, 630102, 1006]) void new AddItemCmd(app).send(CreateItem(id, 2));
  claimReward(app, new RewardData([new RewardInfo(888, '50'), new RewardInfo(630201, '1')]));
  await new BuyProductCmd(app).send(ProductDef.lumfa_tw_txz_month, 1, () => {});
  sound = textsOf(await startWith(textsOf(app)));
});

/** Tries saves of which one text is damaged, and tells which of them fail. */
async function findFaults(
  ways: typeof plainDamages | undefined,
  check: (texts: Record<string, string>) => unknown,
) {
  const faults: string[] = [];
  for (let i = start; i < start + tries; i++) {
    const { key, text, texts } = damagedSave(sound, i, ways);
    try {
      await check({ ...texts, isFirstBattle: '5' });
    } catch (error) {
      faults.push(`${i}: ${error}\n${key} = ${text}`);
    }
  }
  return faults;
}

test('no damage keeps the lobby or the campaign map from opening', async () => {
  expect(await findFaults(undefined, visitBoth)).toEqual([]);
});

test('no damage costs what the copies hold', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const copies = Object.fromEntries(Object.entries(sound).map(([key, text]) => [copyOf(key), text]));
  // any text may be a name, and -1 tells of a lost hunt
  const plausible = /(unique|nick)\\":\\"[^"]*"|_ghostWinStreak\\":-?1?/g;
  const told = (texts: Record<string, string>) => JSON.stringify(texts).replace(plausible, '');
  const faults = await findFaults(plainDamages, async (texts) => {
    const found = textsOf(await startWith({ ...copies, ...texts }));
    expect(told({ ...found, rank: '' })).toBe(told({ ...sound, rank: '' }));
  });
  vi.useRealTimers();
  expect(faults).toEqual([]);
});
