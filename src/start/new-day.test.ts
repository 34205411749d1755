/*
 * Moves the clock under an open lobby and counts how often the host restarts. An hour later there
 * is no restart, and a day later there is none while a stake or a busy ad system holds it back.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { MILLIS_PER_DAY, MILLIS_PER_HOUR } from '../app/utils/time-span';
import { engine } from '../engine';
import { openLobby } from '../lobby/fixtures';

afterEach(() => vi.useRealTimers());

test('the game begins anew for who turns back on another day, once nothing is at stake', async () => {
  const { host, app } = await openLobby();
  const evening = new Date(2030, 4, 15, 21).getTime();
  app.appData.userInfo.lastLoginTime = evening;
  vi.useFakeTimers({ toFake: ['Date'] });
  const returnAt = (time: number) => {
    vi.setSystemTime(time);
    host.return();
    return host.restarts;
  };
  expect(returnAt(evening + MILLIS_PER_HOUR)).toBe(0);
  engine.isAtStake = true;
  expect(returnAt(evening + MILLIS_PER_DAY)).toBe(0);
  engine.isAtStake = false;
  const isBusy = vi.spyOn(app.adSystem, 'isBusy', 'get').mockReturnValue(true);
  expect(returnAt(evening + MILLIS_PER_DAY)).toBe(0);
  isBusy.mockReturnValue(false);
  // No further return is needed: 70 frames of 1000 / 60 ms, about 1167 ms, are enough.
  host.step(1000 / 60, 70);
  expect(host.restarts).toBe(1);
});
