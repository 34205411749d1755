import { wait } from './line';
import { patience, request } from './request';

/** The scripts that the page has asked for and that are not here yet; none where they lie on the device. */
function findAwaited(): string[] {
  if (!location.protocol.startsWith('http')) return [];
  const links = document.querySelectorAll<HTMLScriptElement & HTMLLinkElement>(
    'script[src], link[rel=modulepreload]',
  );
  const addresses = Array.from(links, ({ src, href }) => src || href);
  return addresses.filter((url) => performance.getEntriesByName(url).length === 0);
}

/**
 * Resolves when a script has been forgotten on its way: this page will never get it. The time alone does not tell, as a
 * slow line may need minutes; but a second request does, if it is answered first or all stays silent.
 */
export async function scriptsLost(isHere: () => boolean): Promise<void> {
  // the browser notes no more than 250 files unless it is told to
  performance.setResourceTimingBufferSize(10_000);
  while (!isHere()) {
    await wait(patience);
    const before = findAwaited();
    const [url] = before;
    if (!url) continue;
    const copy = await request(`${url}?${Date.now()}`);
    const after = findAwaited();
    if (!isHere() && after.includes(url) && (copy || after.length === before.length)) return;
  }
  await new Promise(() => {});
}
