import type { Page } from 'playwright-core';

/** Microseconds. */
interface TraceEvent {
  name: string;
  cat: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** How long the thread itself has worked; it also waits, for a busy processor or for the graphics card. */
  tdur?: number;
}

const categories = ['disabled-by-default-devtools.timeline', 'devtools.timeline', 'blink.user_timing'];
const mark = 'part ';

/** How many standstills of each part are told, the longest first. */
const told = 3;

/** Drawing is the graphics card's work. Here the processor would have to do it, and nobody looks. */
export function leaveOutDrawing(): void {
  const none = () => {};
  const methods = { drawArrays: none, drawElements: none, drawElementsInstanced: none };
  Object.assign(WebGL2RenderingContext.prototype, methods);
}

/** What the page works from now on belongs to this part of the journey; to none, if it has no name. */
export const beginPart = (page: Page, name = '') =>
  page.evaluate((name) => void performance.mark(name), mark + name);

/** In milliseconds. On some machines a thread's clock leaps ahead, but nobody works for longer than it takes. */
const workOf = ({ dur = 0, tdur = dur }: TraceEvent) => Math.min(dur, tdur) / 1000;

/** The tasks of a page by the parts of a journey, each in milliseconds of work, the longest first. */
async function measureParts(page: Page, journey: () => Promise<void>): Promise<Map<string, number[]>> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories });
  await journey();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const parts = traceEvents
    .filter(({ name, cat }) => cat.includes('user_timing') && name.startsWith(mark))
    .sort((a, b) => a.ts - b.ts);
  const { pid, tid } = parts[0]!;
  const tasks = traceEvents.filter((each) => each.name === 'RunTask' && each.pid === pid && each.tid === tid);
  const found = new Map<string, number[]>();
  for (const [i, { name, ts }] of parts.entries()) {
    const end = parts[i + 1]?.ts ?? Infinity;
    const own = tasks.filter((task) => task.ts + (task.dur ?? 0) > ts && task.ts < end);
    found.set(
      name.slice(mark.length),
      own.map(workOf).sort((a, b) => b - a),
    );
  }
  found.delete('');
  return found;
}

/** The longest tasks of each part, in which the page can't answer. */
export async function findStandstills(
  page: Page,
  journey: () => Promise<void>,
): Promise<Map<string, number[]>> {
  const parts = await measureParts(page, journey);
  return new Map([...parts].map(([name, tasks]) => [name, tasks.slice(0, told)]));
}

/** All tasks that the page has while something happens. */
export async function measureWork(page: Page, act: () => Promise<unknown>): Promise<number[]> {
  const parts = await measureParts(page, async () => {
    await beginPart(page, 'all');
    await act();
    await beginPart(page);
  });
  return parts.get('all')!;
}
