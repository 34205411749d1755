/*
 * Checks that three waits keep their remaining minutes when the clock goes back and lose them when
 * it goes forward. The time is faked and moves only through turnClock, so the minutes come out
 * exact. One test turns the clock during a game, the other between two games.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { BaseApp } from '../app/base-app';
import { MILLIS_PER_HOUR, MILLIS_PER_MINUTE } from '../app/utils/time-span';
import { loadTables, startWith, textsOf } from '../data/fixtures';
import { storedTexts } from '../shop/fixtures';
import { SteadyWaits } from './steady-waits';

beforeAll(loadTables);
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => vi.useRealTimers());

const turnClock = (hours: number) => vi.setSystemTime(Date.now() + hours * MILLIS_PER_HOUR);

const waiting = ({ appData: { shopEquipData, dialData, taskData } }: BaseApp) => [
  shopEquipData,
  dialData,
  taskData.limitTaskInfos[0]!,
];
const minutesLeft = (app: BaseApp) =>
  waiting(app).map(({ limitTime }) => (limitTime - Date.now()) / MILLIS_PER_MINUTE);

async function startWaiting(): Promise<BaseApp> {
  const app = await startWith();
  for (const [i, minutes] of [40, 5, 400].entries())
    waiting(app)[i]!.limitTime = Date.now() + minutes * MILLIS_PER_MINUTE;
  return app;
}

test('a clock that is set back while the game runs changes no wait', async () => {
  const app = await startWaiting();
  const steady = new SteadyWaits(app);
  // The round with 0 hours comes first, so that the current time is noted before the clock goes
  // back.
  for (const hours of [0, -5, -24]) {
    turnClock(hours);
    steady.secondUpdate();
    expect(minutesLeft(app)).toEqual([40, 5, 400]);
  }
  // An hour forward counts in full: 40, 5 and 400 minutes become -20, -55 and 340.
  turnClock(1);
  steady.secondUpdate();
  expect(minutesLeft(app)).toEqual([-20, -55, 340]);
});

test('one that was set back since the last game makes no wait longer, however often the game starts', async () => {
  const before = await startWaiting();
  before.appData.userInfo.lastOfflineTime = Date.now();
  turnClock(-2);
  // The time of the last game travels within the stored texts. Without the correction, two hours
  // back would turn 40 minutes into 160.
  new SteadyWaits(await startWith(textsOf(before))).secondUpdate();
  const again = await startWith(storedTexts());
  expect(minutesLeft(again).map((minutes, i) => minutes <= [40, 5, 400][i]!)).toEqual([true, true, true]);
});
