import type { Progress } from './files';

/** Milliseconds without any news after which a request has been forgotten on its way. */
export const patience = 12_000;

/** When anything last came. On a slow line requests wait for each other, so news of one is news of all. */
let heard = 0;

/**
 * Fetches a whole file; null when it can't be had. Not by `fetch`: that refuses the file addresses from which some app
 * shells serve the game.
 */
export function request(
  url: string,
  size = 0,
  progress?: Progress,
  signal?: AbortSignal,
): Promise<ArrayBuffer | null> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open('GET', url);
    request.responseType = 'arraybuffer';
    const begin = performance.now();
    const watch = setInterval(() => {
      if (performance.now() - Math.max(begin, heard) > patience) request.abort();
    }, 1000);
    request.onprogress = ({ loaded, total }) => {
      heard = performance.now();
      const all = size || total;
      if (all > 0) progress?.(Math.min(loaded / all, 1));
    };
    // a file address answers with status 0
    const arrived = () => request.status === 0 || (request.status >= 200 && request.status < 300);
    request.onload = () => resolve(arrived() ? (request.response as ArrayBuffer | null) : null);
    request.onerror = request.onabort = () => resolve(null);
    const stop = () => request.abort();
    signal?.addEventListener('abort', stop);
    request.onloadend = () => {
      clearInterval(watch);
      signal?.removeEventListener('abort', stop); // or the whole request would stay as long as the file
    };
    request.send();
  });
}
