import { wait } from '../engine/assets/line';
import { patience } from '../engine/assets/request';

const broken = new Set<string>();

/** Remembers the scripts that were to come ahead of their time and failed. */
export function watchScripts(): void {
  const note = ({ target }: Event) => {
    if (!(target instanceof HTMLLinkElement) || target.rel !== 'modulepreload') return;
    broken.add(target.href);
    target.remove(); // nobody waits for it any more
  };
  addEventListener('error', note, true);
}

/**
 * Fetches them past the browser's memory. Safari would answer with the broken ones for ever, also after a reload. What
 * does not come now is tried again the next time.
 */
export async function renewScripts(): Promise<void> {
  const renew = async (url: string) => {
    const response = await fetch(url, { cache: 'reload' });
    await response.arrayBuffer();
    if (response.ok) broken.delete(url);
  };
  const renewed = Promise.all(Array.from(broken, (url) => renew(url).catch(() => {})));
  await Promise.race([renewed, wait(patience)]);
}
