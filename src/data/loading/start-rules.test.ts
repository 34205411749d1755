import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { MILLIS_PER_MINUTE } from '../../app/utils/time-span';
import { TaskConditionType } from '../config/rewards';
import { loadTables, startWith } from '../fixtures';
import { applyStartRules } from './start-rules';

const evening = new Date(2030, 0, 1, 23, 0).getTime();
const reports: string[] = [];
let app: BaseApp;

beforeAll(loadTables);
beforeEach(async () => {
  vi.useFakeTimers({ now: evening });
  reports.length = 0;
  app = await startWith({}, reports);
  applyStartRules(app);
});
afterEach(() => vi.useRealTimers());

/** The next start, so many minutes after the last save. */
function startAfter(minutes: number) {
  vi.setSystemTime(evening + minutes * MILLIS_PER_MINUTE);
  applyStartRules(app);
  return app.appData;
}

test('the first start is reported once, and earns nothing', () => {
  const { userInfo } = startAfter(0);
  expect(reports.filter((code) => code === 'logon')).toHaveLength(1);
  expect([userInfo.offLineCoin, userInfo.offLineDiamond, userInfo.totalLoginDay]).toEqual([null, 0, 1]);
});

// the weapon on the first board pays 7 coins at a time
test.each([
  ['the clock was set back', -60, null, 0],
  ['five minutes', 5, null, 0],
  ['fifty minutes', 50, '600.0000000000', 0],
  ['an hour', 60, '720.0000000000', 0],
  ['more than three hours', 200, '2400.0000000000', 9],
  ['more than a day', 30 * 60, '17280.0000000000', 72],
])('after %s the player collects what he earned', (_, minutes, coins, diamonds) => {
  const { userInfo } = startAfter(minutes);
  expect([userInfo.offLineCoin, userInfo.offLineDiamond]).toEqual([coins, diamonds]);
});

test('what a night has earned is not lost to a short absence after it', () => {
  startAfter(480);
  app.appData.userInfo.lastOfflineTime = Date.now();
  const { userInfo } = startAfter(486);
  expect([userInfo.offLineCoin, userInfo.offLineDiamond]).toEqual(['5760.0000000000', 24]);
});

describe('what is free once a day', () => {
  beforeEach(() => {
    const { userInfo, dialData, ghostGameData, battleResultBoxData } = app.appData;
    userInfo.FreeBossTick = 0;
    userInfo.VideoReviveMax = 2;
    dialData.dialFree = 0;
    ghostGameData.free_count = 0;
    battleResultBoxData.addExp(2);
  });

  test.each([
    ['stays spent on the same day', 30, [0, 2, 0, 0, 2, 1]],
    ['comes back on the next', 90, [3, 0, 1, 3, 0, 2]],
  ])('%s', (_, minutes, left) => {
    const { userInfo, dialData, ghostGameData, battleResultBoxData } = startAfter(minutes);
    expect([
      userInfo.FreeBossTick,
      userInfo.VideoReviveMax,
      dialData.dialFree,
      ghostGameData.free_count,
      battleResultBoxData.GetValue(),
      userInfo.totalLoginDay,
    ]).toEqual(left);
  });
});

test('each day counts one login', () => {
  const progress = () =>
    startAfter(0).taskData.GetTaskByCondition(TaskConditionType.Daily_Login)[0]!.progress;
  expect([progress(), progress()]).toEqual([[1], [1]]);
});
