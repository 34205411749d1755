// Measures how long a new player waits for the first screen: an empty cache, a phone's line and a slow processor.
// Takes the built game, so run `npm run build` before it.
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import { needBrowser } from './prepare.mjs';

const megabits = 9;
const latency = 40;
const slowdown = 4;

const server = await preview({ build: { outDir: '.cache/start-dist' }, logLevel: 'error', preview: { port: 0, host: '127.0.0.1' } });
const browser = await chromium.launch({
  executablePath: await needBrowser(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--no-sandbox'],
});
try {
  // drawing without a graphics card would take most of the time
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.enable');
  const bytesPerSecond = (megabits * 1_000_000) / 8;
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  let received = 0;
  devTools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    received += encodedDataLength;
  });
  await page.goto(`${server.resolvedUrls.local[0]}?scale=0.25`, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('loaded').length > 0, undefined, {
    timeout: 60_000,
    polling: 100,
  });
  const { picture, screen } = await page.evaluate(() => ({
    picture: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
    screen: performance.getEntriesByName('loaded')[0].startTime,
  }));
  const seconds = (ms) => (ms / 1000).toFixed(1);
  console.log(`A new player, ${megabits} Mbit/s, processor ${slowdown} times slower:`);
  console.log(`  first picture after ${seconds(picture)} s`);
  console.log(`  first screen after ${seconds(screen)} s, ${(received / 1e6).toFixed(1)} MB received\n`);
} finally {
  await browser.close();
  await server.close();
}
