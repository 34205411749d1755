import { beforeAll, expect, test } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../../data/config/config-data';
import { loadTables, startWith } from '../../data/fixtures';
import { SlotInfo } from '../../data/records/slot-info';
import { boardText } from './fixtures';
import { RefreshWeaponIncomeCmd } from './refresh-weapon-income-cmd';

beforeAll(loadTables);

async function play(level: number, weapons: (number | null)[], others?: Record<number, number>) {
  const app = await startWith({ merge_info: boardText(level, weapons, others) });
  app.appData.userInfo.coin = '0';
  return { app, income: new RefreshWeaponIncomeCmd(app) };
}

function pass(income: RefreshWeaponIncomeCmd, seconds: number): void {
  for (let i = 0; i < seconds; i++) income.secondUpdate();
}

const coins = (app: BaseApp) => Number(app.appData.userInfo.coin);
const boxes = (app: BaseApp, id: number) =>
  app.appData.mergeData.slots.filter(({ propItemInfo }) => propItemInfo?.PropId === id).length;

test('a weapon pays every seven seconds, counted from when it was placed', async () => {
  const { app, income } = await play(1, [1]);
  const shown: string[] = [];
  app.appData.mergeData.slots[0]!.regist(SlotInfo.ADD_MONEY, shown, (text) => shown.push(text));
  pass(income, 6);
  expect(coins(app)).toBe(0);
  pass(income, 1);
  expect(coins(app)).toBe(7);
  app.appData.mergeData.slots[0]!.time = 0;
  pass(income, 13);
  expect(coins(app)).toBe(14);
  expect(shown).toEqual(['7', '7']);
});

test('the best weapons pay exactly, far beyond ordinary numbers', async () => {
  const { app, income } = await play(60, [60, 1]);
  pass(income, 70);
  const [best, first] = [10060, 10001].map((id) => BigInt(ConfigData.itemConfig.get(id)!.ProduceGold));
  expect(best).toBeGreaterThan(Number.MAX_SAFE_INTEGER);
  expect(BigInt(app.appData.userInfo.coin.split('.')[0]!)).toBe(10n * (best! + first!));
});

test.each([
  [3, 0, 0],
  [4, 1, 0],
  [5, 1, 0],
  [6, 1, 1],
])('within 90 seconds level %i brings %i weapon boxes and %i video boxes', async (level, weapon, video) => {
  const { app, income } = await play(level, [1]);
  pass(income, 90);
  expect([boxes(app, 20004), boxes(app, 20003)]).toEqual([weapon, video]);
});

test('at most two boxes of a kind lie on the board', async () => {
  const { app, income } = await play(9, [1]);
  pass(income, 3600);
  expect([boxes(app, 20004), boxes(app, 20003)]).toEqual([2, 2]);
});

test('no box drops while the board says that a battle runs', async () => {
  const { app, income } = await play(6, [1]);
  const { mergeData } = app.appData;
  mergeData.isInBattleSence = true;
  pass(income, 90);
  expect([boxes(app, 20003), mergeData.isRefreshVideoBox]).toEqual([0, true]);
  mergeData.isInBattleSence = false;
  pass(income, 170);
  expect([boxes(app, 20003), mergeData.isRefreshVideoBox]).toEqual([1, false]);
});

test('a drop that found no room comes when its wait is over again', async () => {
  const full = Array.from({ length: 12 }, () => 1);
  const { app, income } = await play(4, full);
  pass(income, 100);
  app.appData.mergeData.slots[3]!.propItemInfo = null;
  pass(income, 170);
  expect(boxes(app, 20004)).toBe(0);
  pass(income, 1);
  expect(boxes(app, 20004)).toBe(1);
});
