import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { MILLIS_PER_DAY } from '../../app/utils/time-span';
import { ConfigData } from '../../data/config/config-data';
import { KnownItem } from '../../data/config/known-items';
import { loadTables, setCells, startWith } from '../../data/fixtures';
import { takeReward } from '../../data/records/claim-reward';
import { claimPassGifts } from '../../data/records/pass-gifts';
import { ProductDef } from '../../data/records/product-def';
import { engine } from '../../engine';
import { ResumeOrdersCmd } from '../../services/purchase/resume-orders-cmd';
import { storedTexts } from '../fixtures';
import { claimProduct } from './goods';
import { sell } from './sell';

beforeAll(loadTables);
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** The player's game, inside an app in which every payment is made at once. */
async function startInShell(stored: Record<string, string> = {}): Promise<BaseApp> {
  const platformSystem = {
    bridge: {},
    pay: (order: string, _id: string, _money: number, answer: (text: string) => void) =>
      answer(`1|||store-${order}`),
    Delivery: (order: string, answer: (text: string) => void) =>
      answer(JSON.stringify([{ sp_order: order, game_status: 1 }])),
  };
  const app = await startWith(stored);
  const waitSystem = { isAwaited: () => false, expect: () => () => {} };
  const _stage = { app, isBattleStage: () => true };
  return Object.assign(app, { platformSystem, waitSystem, _stage }) as unknown as BaseApp;
}

function takeAll(app: BaseApp): number {
  for (const reward of app.appData.owedRewards.list) takeReward(app, reward);
  return app.appData.userInfo.diamond;
}

/** What is on storage after each write of this work: the game could be closed at any of these moments. */
async function momentsOf(work: () => Promise<unknown>): Promise<Record<string, string>[]> {
  const moments: Record<string, string>[] = [];
  const { storage } = engine;
  const setAll = storage.setAll.bind(storage);
  vi.spyOn(storage, 'setAll').mockImplementation((texts) => {
    setAll(texts);
    moments.push(storedTexts());
  });
  await work();
  vi.restoreAllMocks();
  return moments;
}

const holds300 = (id: string) =>
  setCells(ConfigData.ProductConfigs.get(id), { RewardList: [KnownItem.Diamonds], RewardCount: [300] });

test.each([
  [ProductDef.lumfa_tw_yx_dui_yb, 600],
  [ProductDef.lumfa_tw_zplb, 300],
  [ProductDef.lumfa_tw_txz_week, 300],
  [ProductDef.lumfa_tw_zpxslb, 300],
])('%s gives %i diamonds once, whenever the game is closed after the payment', async (id, diamonds) => {
  holds300(id);
  const app = await startInShell();
  const before = app.appData.userInfo.diamond;
  const moments = await momentsOf(async () => {
    await sell(app, id);
    takeAll(app);
  });
  expect(moments).toHaveLength(3); // it is paid with its goods, delivered, taken
  const outcomes = [];
  for (const moment of moments) {
    const next = await startInShell(moment);
    void new ResumeOrdersCmd(next).send((product) => claimProduct(next, product) !== undefined);
    outcomes.push(takeAll(next) - before);
  }
  expect(new Set(outcomes)).toEqual(new Set([diamonds]));
});

test('the second time diamonds are not doubled', async () => {
  holds300(ProductDef.lumfa_tw_yx_dui_yb);
  const app = await startInShell();
  await sell(app, ProductDef.lumfa_tw_yx_dui_yb);
  const before = takeAll(app);
  await sell(app, ProductDef.lumfa_tw_yx_dui_yb);
  expect(takeAll(app) - before).toBe(300);
});

test('a pass gives its gift on each of its days, and then no more', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2030, 4, 1, 20) });
  const app = await startInShell();
  await sell(app, ProductDef.lumfa_tw_txz_week);
  const gifts = [];
  for (let day = 0; day < 10; day++) {
    claimPassGifts(app);
    gifts.push(app.appData.owedRewards.list.length);
    vi.setSystemTime(Date.now() + MILLIS_PER_DAY);
  }
  expect(gifts).toEqual([1, 2, 3, 4, 5, 6, 7, 7, 7, 7]);
});
