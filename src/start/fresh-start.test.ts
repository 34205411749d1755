import { afterEach, expect, test, vi } from 'vitest';
import { MILLIS_PER_DAY, MILLIS_PER_HOUR } from '../app/utils/time-span';
import { engine } from '../engine';
import { openLobby } from '../lobby/fixtures';

afterEach(() => vi.useRealTimers());

/** A player in the lobby, and what it takes that he turns back to it so much later. */
async function leaveLobby() {
  const { host, app } = await openLobby();
  const evening = new Date(2030, 4, 15, 21).getTime();
  app.appData.userInfo.lastLoginTime = app.updateSystem.localTime = evening;
  vi.useFakeTimers({ toFake: ['Date'] });
  const returnAfter = (ms: number) => {
    vi.setSystemTime(evening + ms);
    host.return();
    return host.restarts;
  };
  return { host, app, returnAfter };
}

test('the game begins anew for who turns back on another day, once nothing is at stake', async () => {
  const { host, app, returnAfter } = await leaveLobby();
  expect(returnAfter(MILLIS_PER_HOUR)).toBe(0);
  engine.isInBattle = true;
  expect(returnAfter(MILLIS_PER_DAY)).toBe(0);
  engine.isInBattle = false;
  const isBusy = vi.spyOn(app.adSystem, 'isBusy', 'get').mockReturnValue(true);
  expect(returnAfter(MILLIS_PER_DAY)).toBe(0);
  isBusy.mockReturnValue(false);
  const trouble = vi.spyOn(engine.storage, 'trouble', 'get').mockReturnValue('forbidden');
  expect(returnAfter(MILLIS_PER_DAY)).toBe(0); // he would lose all that he has
  trouble.mockReturnValue(null);
  host.step(1000 / 60, 70);
  expect(host.restarts).toBe(1);
});

test('it also does so for who turns back after hours, whose board has earned meanwhile', async () => {
  const { returnAfter } = await leaveLobby();
  expect(returnAfter(MILLIS_PER_HOUR / 2)).toBe(0);
  expect(returnAfter(2 * MILLIS_PER_HOUR)).toBe(1);
});

test.each([
  ['the phone has no line as it wakes', () => {}],
  ['a battle begins meanwhile', () => Object.assign(engine, { isInBattle: true })],
])('the new day comes later when %s', async (_, hinder) => {
  const { host, returnAfter } = await leaveLobby();
  vi.spyOn(host, 'beginAnew').mockImplementationOnce(async () => void hinder());
  returnAfter(MILLIS_PER_DAY);
  host.step(1000 / 60, 60 * 8);
  expect(host.restarts).toBe(0);
  engine.isInBattle = false;
  host.step(1000 / 60, 60 * 4);
  expect(host.restarts).toBe(1);
});
