import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runFrames } from './frame-source';

const heard = new Map<string, () => void>();
/** Milliseconds after which the screen shows its next picture. */
const refresh = 1000 / 60;

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  vi.stubGlobal('document', { hidden: false });
  vi.stubGlobal('addEventListener', (sign: string, handler: () => void) => heard.set(sign, handler));
  const show = (picture: (now: number) => void) => {
    const now = performance.now();
    const next = Math.ceil((now + 1) / refresh) * refresh; // timers know whole milliseconds only
    setTimeout(() => picture(performance.now()), next - now);
  };
  vi.stubGlobal('requestAnimationFrame', vi.fn(show));
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a game at rest asks the screen for no more than it draws, and answers the first touch at once', () => {
  const frame = vi.fn();
  runFrames(() => true, frame);
  vi.advanceTimersByTime(10_000);
  vi.mocked(requestAnimationFrame).mockClear();
  frame.mockClear();
  vi.advanceTimersByTime(10_000);
  expect(frame.mock.calls.length).toBeCloseTo(200, -1);
  expect(requestAnimationFrame).toHaveBeenCalledTimes(frame.mock.calls.length);

  frame.mockClear();
  heard.get('pointerdown')!();
  vi.advanceTimersByTime(2 * refresh);
  expect(frame).toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  expect(frame.mock.calls.length).toBeGreaterThan(55);
});
