/*
 * Checks who ends up reading a picture, the worker or the page, by replacing both `Worker` and
 * `createImageBitmap` and comparing what comes back. The module remembers its worker between
 * calls, so each test stubs the globals first and imports the module only after that.
 */
import { afterEach, expect, test, vi } from 'vitest';

/** As in an app that opens the game from a folder and allows none. */
class Forbidden extends EventTarget {
  postMessage = () => queueMicrotask(() => this.dispatchEvent(new Event('error')));
}

/** As where the page's policy or an old browser refuses at once. */
class Refused {
  constructor() {
    throw new Error('SecurityError');
  }
}

class Silent extends EventTarget {
  postMessage = () => {};
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  // `worker` lives in the module: without this, the null left by one case would decide the next.
  vi.resetModules();
});

test.each([
  ['is forbidden', Forbidden],
  ['is refused', Refused],
  ['is unknown', undefined],
  ['never answers', Silent],
])('where a worker %s, the page makes its pictures smaller itself', async (_, Worker) => {
  vi.useFakeTimers();
  vi.stubGlobal('Worker', Worker);
  vi.stubGlobal('createImageBitmap', async (_: Blob, { resizeWidth }: ImageBitmapOptions) => resizeWidth);
  const { readSmaller } = await import('./smaller-picture');
  const first = readSmaller(new Blob(), { resizeWidth: 7 });
  await vi.advanceTimersByTimeAsync(5000);
  expect(await first).toBe(7);
  // The first failure has left a null worker behind. The fake clock is not moved again, so a
  // second wait of 5000 ms would never end here.
  expect(await readSmaller(new Blob(), { resizeWidth: 8 })).toBe(8); // without another wait
});

test.each([
  ['can be shown, does all', true, ['dot', 'atlas']],
  ['gets lost, is left alone, and the page does all', false, ['dot', 'atlas of the page']],
])('a worker whose first picture %s', async (_, canShow, read) => {
  const pictures = [] as string[];
  vi.stubGlobal('createImageBitmap', async () => pictures.push('atlas of the page'));
  vi.stubGlobal(
    'Worker',
    class extends EventTarget {
      terminate = () => {};
      postMessage([, , port]: [Blob, object, MessagePort]) {
        // `push` gives the new length, so the numbers 1 and 2 stand for pictures: truthy, as
        // `startWorker` needs them before it asks `canShow`.
        port.postMessage(pictures.push(pictures.length ? 'atlas' : 'dot'));
      }
    },
  );
  const { readSmaller } = await import('./smaller-picture');
  await readSmaller(new Blob(), { resizeWidth: 7 }, () => canShow);
  expect(pictures).toEqual(read);
});

test('a browser that knows no sizes gives the whole picture', async () => {
  vi.stubGlobal('Worker', undefined);
  vi.stubGlobal('createImageBitmap', async (_: Blob, size?: ImageBitmapOptions) => {
    if (size) throw new TypeError('Not enough arguments');
    return 'whole';
  });
  const { readSmaller } = await import('./smaller-picture');
  expect(await readSmaller(new Blob(), { resizeWidth: 7 })).toBe('whole');
});
