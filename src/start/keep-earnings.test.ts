import { beforeEach, expect, test, vi } from 'vitest';
import { loadTables, startWith } from '../data/fixtures';
import { engine } from '../engine';
import type { Headless } from '../engine/host/headless';
import { TextStore } from '../engine/storage';
import { RefreshWeaponIncomeCmd } from '../lobby';
import { boardText } from '../lobby/board/fixtures';
import { KeepEarnings } from './keep-earnings';

beforeEach(loadTables);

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

test.each([
  [
    'whose device is full',
    '空间不足',
    () => ({ getItem: () => null, setItem: refuse, removeItem() {}, clear() {} }),
  ],
  ['whose browser keeps nothing', '无痕模式', refuse],
])('a player %s is told so once', async (_, told, open) => {
  const { app, pass } = await play();
  const show = vi.fn();
  Object.assign(app, { alertSystem: { show } });
  Object.assign(engine, { storage: new TextStore(open) });
  pass(600);
  expect(show.mock.calls).toEqual([[expect.stringContaining(told), 1]]);
});

function refuse(): never {
  throw new DOMException('no', 'QuotaExceededError');
}
