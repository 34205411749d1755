import { expect, test, vi } from 'vitest';
import { readSmaller } from './smaller-picture';

/** As in an app that opens the game from a folder and allows none. */
class ForbiddenWorker {
  onerror = () => {};
  postMessage = () => queueMicrotask(() => this.onerror());
}

test('where no worker may run, the page makes its pictures smaller itself', async () => {
  const createImageBitmap = vi.fn(async (_: Blob, { resizeWidth }: ImageBitmapOptions) => resizeWidth);
  vi.stubGlobal('Worker', ForbiddenWorker);
  vi.stubGlobal('createImageBitmap', createImageBitmap);
  const widths = [await readSmaller(new Blob(), { resizeWidth: 7 })];
  widths.push(await readSmaller(new Blob(), { resizeWidth: 8 }));
  vi.unstubAllGlobals();
  expect(widths).toEqual([7, 8]);
});
