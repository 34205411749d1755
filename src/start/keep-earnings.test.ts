import { beforeAll, expect, test, vi } from 'vitest';
import { loadTables, startWith } from '../data/fixtures';
import { engine } from '../engine';
import type { Headless } from '../engine/host/headless';
import { TextStore } from '../engine/storage';
import { RefreshWeaponIncomeCmd } from '../lobby';
import { boardText } from '../lobby/board/fixtures';
import { KeepEarnings } from './keep-earnings';

beforeAll(loadTables);

async function play() {
  const app = await startWith({ merge_info: boardText(1, [1]) });
  const workers = [new RefreshWeaponIncomeCmd(app), new KeepEarnings(app)];
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds; i++) for (const worker of workers) worker.secondUpdate();
  };
  const saved = () => Number(JSON.parse(engine.storage.get('user_info')!)._coin);
  return { app, pass, saved };
}

test('income is saved every two minutes, and when the player turns away', async () => {
  const { pass, saved } = await play();
  const write = vi.spyOn(engine.storage, 'setAll');
  pass(119);
  expect([saved(), write.mock.calls.length]).toEqual([500, 0]);
  pass(1);
  expect([saved(), write.mock.calls.length]).toEqual([619, 1]); // 17 payouts of 7 coins
  pass(20);
  (engine.host as Headless).leave();
  expect(saved()).toBe(640);
});

test('a player whose device is full is told so once', async () => {
  const { app, pass } = await play();
  const show = vi.fn();
  Object.assign(app, { alertSystem: { show } });
  const setItem = () => {
    throw new DOMException('full', 'QuotaExceededError');
  };
  const full = { getItem: () => null, setItem, removeItem() {}, clear() {} };
  Object.assign(engine, { storage: new TextStore(() => full) });
  pass(600);
  expect(show.mock.calls).toEqual([[expect.stringContaining('空间不足'), 1]]);
});
