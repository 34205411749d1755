import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AwakeScreen } from './awake-screen';

let page: EventTarget;
let locks: { released: boolean; release(): Promise<void> }[];
let isWilling: boolean;
const isOn = () => locks.some(({ released }) => !released);
/**
 * A timer runs only after all pending promise callbacks, so the request has been answered by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

async function happen(event: string, hidden = false): Promise<void> {
  if (hidden) for (const lock of locks) lock.released = true; // as browsers do
  // Set before the event goes out, as the listener reads `document.hidden` at once.
  Object.assign(page, { hidden });
  page.dispatchEvent(new Event(event));
  await settle();
}

beforeEach(() => {
  page = new EventTarget();
  locks = [];
  isWilling = true;
  vi.stubGlobal('document', page);
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  const request = async () => {
    if (!isWilling) throw new DOMException('no', 'NotAllowedError');
    const release = async () => {
      lock.released = true;
    };
    const lock = { released: false, release };
    locks.push(lock);
    return lock;
  };
  vi.stubGlobal('navigator', { wakeLock: { request } });
});
afterEach(() => vi.unstubAllGlobals());

test('the screen stays on as long as it is needed, also after the page was hidden', async () => {
  const screen = new AwakeScreen();
  const seen: boolean[] = [];
  const look = async () => {
    await settle();
    seen.push(isOn());
  };
  await happen('pointerup').then(look);
  screen.keep(true);
  await look();
  await happen('visibilitychange', true).then(look);
  await happen('visibilitychange').then(look);
  screen.keep(false);
  await look();
  screen.keep(true);
  // The new lock isn't stored yet, so it can only be released once the request returns and finds
  // it no longer needed.
  screen.keep(false); // before the browser has answered
  await look();
  expect(seen).toEqual([false, true, false, true, false, false]);
});

test('a browser that allows it only within a touch is asked then, and only once', async () => {
  isWilling = false;
  new AwakeScreen().keep(true);
  await settle();
  isWilling = true;
  // The first touch gets the lock; the other two find it held and don't ask.
  for (let i = 0; i < 3; i++) await happen('pointerup');
  expect([isOn(), locks.length]).toEqual([true, 1]);
});

test('where nothing can keep it on, nothing fails', async () => {
  vi.stubGlobal('navigator', {});
  const screen = new AwakeScreen();
  screen.keep(true);
  await happen('pointerup');
  screen.keep(false);
});
