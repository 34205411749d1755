import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { build } from 'esbuild';
import type { CDPSession, Page } from 'playwright-core';
import { afterAll, bench, describe } from 'vitest';
import { openBrowser } from '../../../../scripts/browser.mjs';

const page = await openCrowd();

/** A page that is made of the benchmark's own script and the game's files. */
async function openCrowd(): Promise<Page> {
  const { outputFiles } = await build({
    entryPoints: [fileURLToPath(new URL('crowd.ts', import.meta.url))],
    bundle: true,
    format: 'esm',
    minify: true,
    write: false,
    target: 'es2022',
    define: { 'import.meta.env.DEV': 'false' },
  });
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  await page.route('**', async (route) => {
    const path = new URL(route.request().url()).pathname;
    if (path === '/')
      await route.fulfill({
        contentType: 'text/html',
        body: '<script type="module" src="crowd.js"></script>',
      });
    else if (path === '/crowd.js')
      await route.fulfill({ contentType: 'text/javascript', body: outputFiles[0]!.text });
    else {
      // without version.json files are asked for by their plain names
      const file =
        path === '/version.json'
          ? null
          : await readFile(new URL(`../../../../public${path}`, import.meta.url)).catch(() => null);
      await route.fulfill(file ? { body: file } : { status: 404 });
    }
  });
  page.on('pageerror', (error) => console.error(error));
  await page.goto('http://game.test/?step&scale=0.5');
  await page.waitForFunction('window.isReady');
  return page;
}

/** Milliseconds that a frame's scripts take. The card's work is waited for outside, and a busy machine left out. */
async function measureScripts(frames: number): Promise<number> {
  return page.evaluate(async (count) => {
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const { stepFrames } = window as unknown as { stepFrames(): void };
    const times: number[] = [];
    for (let i = 0; i < count; i++) {
      const start = performance.now();
      stepFrames();
      times.push(performance.now() - start);
      gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
      await new Promise((resolve) => setTimeout(resolve));
    }
    return times.sort((a, b) => a - b)[Math.floor(count / 4)]!;
  }, frames);
}

/** Kilobytes that a frame leaves behind for the collector. */
async function measureGarbage(frames: number): Promise<number> {
  const session: CDPSession = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.startSampling', {
    samplingInterval: 512,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  });
  await page.evaluate(`stepFrames(16, ${frames})`);
  const { profile } = await session.send('HeapProfiler.stopSampling');
  return profile.samples.reduce((sum, { size }) => sum + size, 0) / frames / 1024;
}

await measureScripts(300); // until the browser has made its fastest code of it
const scripts = await measureScripts(200);
const garbage = await measureGarbage(200);
console.log(
  `20 fighters, 300 moving 2D nodes: ${scripts.toFixed(1)} ms of scripts, ${garbage.toFixed(0)} KB of garbage a frame`,
);

describe('20 fighters and 300 moving 2D nodes', () => {
  afterAll(() => page.context().browser()!.close());
  bench('one frame, drawn', () => measureScripts(1).then(() => {}));
});
