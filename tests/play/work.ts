import type { Page } from 'playwright-core';

/** Microseconds. */
interface Task {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** How long the thread itself has worked; it also waits, for a busy processor or for the graphics card. */
  tdur?: number;
}

const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];

/** Milliseconds of work of each task that the page has while `act` runs, the longest first. */
export async function measureWork(page: Page, act: () => Promise<unknown>): Promise<number[]> {
  const browser = page.context().browser()!;
  const mark = (name: string) => page.evaluate((name) => void performance.mark(name), name);
  await browser.startTracing(page, { categories });
  await mark('begin');
  await act();
  await mark('end');
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: Task[] };
  const [begin, end] = ['begin', 'end'].map((mark) => traceEvents.find(({ name }) => name === mark)!);
  return traceEvents
    .filter(({ name, pid, tid }) => name === 'RunTask' && pid === begin!.pid && tid === begin!.tid)
    .filter(({ ts }) => ts > begin!.ts && ts < end!.ts)
    .map(({ dur = 0, tdur = dur }) => Math.min(dur, tdur) / 1000) // on some machines a thread's clock leaps ahead
    .sort((a, b) => b - a);
}
