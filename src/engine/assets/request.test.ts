import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { request } from './request';

const sent: StandInRequest[] = [];

/** The test says when something comes. */
class StandInRequest {
  status = 200;
  response = new ArrayBuffer(3);
  onprogress = (_: { loaded: number; total: number }) => {};
  onload = () => {};
  onabort = () => {};
  onloadend = () => {};
  open() {}
  send() {
    sent.push(this);
  }
  abort() {
    this.onabort();
    this.onloadend();
  }
  finish() {
    this.onload();
    this.onloadend();
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('XMLHttpRequest', StandInRequest);
  sent.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('who waits behind others on a slow line is not given up, but who hears nothing on a silent one is', async () => {
  const [large, small, lost] = [request('large'), request('small'), request('lost')];
  for (let seconds = 0; seconds < 60; seconds += 10) {
    await vi.advanceTimersByTimeAsync(10_000);
    sent[0]!.onprogress({ loaded: seconds, total: 60 });
  }
  for (const answered of sent.slice(0, 2)) answered.finish();
  expect([(await large)?.byteLength, (await small)?.byteLength]).toEqual([3, 3]);
  // The last news came at 60 s. The watch looks once a second and wants more than 12 s of silence:
  // at 72 s it still waits, at 73 s it aborts.
  await vi.advanceTimersByTimeAsync(13_000);
  expect(await lost).toBeNull();
});
