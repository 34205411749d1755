import { clockFormat } from '../app/utils/calendar';
import { MILLIS_PER_SECOND } from '../app/utils/time-span';

/*
 * What the player waits for: new offers, prizes and tasks. The clock on the wall tells when they come, as the game's own
 * stands still while the phone sleeps.
 */

/**
 * When a wait is over that begins now and takes so many milliseconds. One that was kept ends when it was to end, but takes
 * no longer than a new one: the clock may have run ahead when it began.
 */
export const endOfWait = (wait: number, kept = Number.POSITIVE_INFINITY): number =>
  Math.min(kept, Date.now() + wait);

/** The time until a wait is over, as 02:05:09; null afterwards. */
export function timeLeft(end: number): string | null {
  const seconds = Math.floor((end - Date.now()) / MILLIS_PER_SECOND);
  return seconds < 0 ? null : clockFormat(seconds, true);
}
