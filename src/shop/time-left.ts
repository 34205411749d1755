import type { BaseApp } from '../app/base-app';
import { clockFormat } from '../app/utils/calendar';
import { MILLIS_PER_SECOND } from '../app/utils/time-span';

/** The time until a moment of the game's own clock, as 02:05:09; null when it is over. */
export function timeLeft({ updateSystem }: BaseApp, end: number): string | null {
  const seconds = Math.floor((end - updateSystem.localTime) / MILLIS_PER_SECOND);
  return seconds < 0 ? null : clockFormat(seconds, true);
}
