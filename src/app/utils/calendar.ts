import { MILLIS_PER_DAY } from './time-span';

/** Whether two moments lie on the same day of the local calendar. */
export function SameDay(d1: Date, d2: Date): boolean {
  return d1.toDateString() === d2.toDateString();
}

/** Whether a moment, in milliseconds since the epoch, lies on the present day. */
export function isToday(time: number): boolean {
  return SameDay(new Date(time), new Date());
}

/** How often a new day began between two moments, when days begin at this local time. */
export function HasDay(d1: Date, d2: Date, hour = 0, minute = 0, second = 0): number {
  const dayOf = (date: Date) => {
    const since = new Date(date);
    since.setHours(date.getHours() - hour, date.getMinutes() - minute, date.getSeconds() - second);
    // counted by the calendar, as days with a change to summer time are shorter
    return Date.UTC(since.getFullYear(), since.getMonth(), since.getDate()) / MILLIS_PER_DAY;
  };
  return Math.abs(dayOf(d1) - dayOf(d2));
}

/** Seconds as a clock shows them: 02:05, or 01:02:03 with hours. */
export function clockFormat(time: number, isShowH = false): string {
  const all = Math.round(Math.max(time, 0));
  const hours = Math.floor(all / 3600);
  const parts = [Math.floor((all % 3600) / 60), all % 60];
  if (isShowH) parts.unshift(hours);
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
