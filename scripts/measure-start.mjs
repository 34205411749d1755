// How long a new player waits for the first screen: with an empty cache, on a phone's line, with a slow processor.
import { openBrowser } from './browser.mjs';

const megabits = 9;
/** Milliseconds for the way there and back. */
const latency = 40;
const slowdown = 4;
const outDir = '.cache/start';

export async function measureStart() {
  const { build, preview } = await import('vite');
  await build({ logLevel: 'error', build: { outDir } });
  const server = await preview({
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0, host: '127.0.0.1' },
  });
  const browser = await openBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    const received = await slowDown(page);
    // a small picture, since the processor also has to draw it here
    await page.goto(`${server.resolvedUrls.local[0]}?scale=0.25`, { waitUntil: 'commit' });
    const isLoaded = () => performance.getEntriesByName('loaded').length > 0;
    await page.waitForFunction(isLoaded, undefined, { timeout: 60_000, polling: 100 });
    const [picture, screen] = await page.evaluate(() =>
      ['first-contentful-paint', 'loaded'].map((name) => performance.getEntriesByName(name)[0].startTime),
    );
    const seconds = (ms) => `${(ms / 1000).toFixed(1)} s`;
    console.log(`A new player at ${megabits} Mbit/s, the processor ${slowdown} times slower:`);
    console.log(`  first picture after ${seconds(picture)}`);
    console.log(`  first screen after ${seconds(screen)}, ${(received() / 1e6).toFixed(1)} MB received\n`);
  } finally {
    await browser.close();
    await server.close();
  }
}

/** Answers a function that counts the bytes that have come. */
async function slowDown(page) {
  const devTools = await page.context().newCDPSession(page);
  const throughput = (megabits * 1_000_000) / 8;
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  let bytes = 0;
  devTools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  return () => bytes;
}
