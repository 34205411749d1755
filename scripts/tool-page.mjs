// Opens one of the developers' pages (tools/) in a browser that nobody sees.
import { openBrowser } from './browser.mjs';

/**
 * @param {string} path as "view.html?view=Lobby/LobbyView"
 * @param {{ width: number, height: number }} viewport
 */
export async function openToolPage(path, viewport) {
  const { createServer } = await import('vite');
  const server = await createServer({
    logLevel: 'error',
    server: { port: 0, host: '127.0.0.1', watch: { ignored: ['**'] } }, // no reload while someone edits
  });
  await server.listen();
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport });
  /** @type {string[]} */
  const faults = [];
  page.on('pageerror', (error) => faults.push(error.message));
  page.on('console', (message) => {
    if (['warning', 'error'].includes(message.type()) && message.text().includes('.'))
      console.warn(message.text());
  });
  page.on('response', async (response) => {
    const reason =
      response.status() === 500 && (await response.text()).match(/"message":"(.*?)(?<!\\)"/)?.[1];
    if (reason) faults.push(reason);
  });
  await page.goto(`${server.resolvedUrls.local[0]}tools/${path}`, { waitUntil: 'commit' });
  const isReady = () => document.documentElement.dataset.ready === 'true';
  const ready = page.waitForFunction(isReady, undefined, { timeout: 180_000 });
  await ready.catch(() => faults.push('The page did not become ready within three minutes.'));
  const close = async () => {
    await browser.close();
    await server.close();
  };
  return { page, faults, close };
}
