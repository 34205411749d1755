/** Takes pictures of built models in headless Chromium. */

import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { build } from 'esbuild';
import { chromium } from 'playwright-core';
import type { Shot } from './stage.js';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.glb': 'model/gltf-binary',
  '.png': 'image/png',
  '.json': 'application/json',
  '.woff2': 'font/woff2',
  '.svg': 'image/svg+xml',
};

export async function studio(root = '.') {
  const { outputFiles } = await build({
    entryPoints: ['src/view/stage.ts'],
    bundle: true,
    write: false,
    format: 'esm',
    minify: true,
  });
  const server = createServer(async (req, res) => {
    const path = normalize(decodeURIComponent((req.url ?? '/').split('?')[0]!));
    const body =
      path === '/'
        ? '<!doctype html><link rel="icon" href="data:,"><body style="margin:0;background:transparent"><script type="module" src="/stage.js"></script>'
        : path === '/stage.js'
          ? outputFiles[0]!.text
          : await readFile(join(root, path)).catch(() => null);
    res
      .writeHead(body === null ? 404 : 200, {
        'content-type': types[path === '/' ? '.html' : extname(path)] ?? 'application/octet-stream',
      })
      .end(body ?? '');
  }).listen(0, '127.0.0.1');
  await new Promise((r) => server.once('listening', r));
  const port = (server.address() as { port: number }).port;
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-background-networking',
      '--ignore-gpu-blocklist',
    ],
  });
  const page = await browser.newPage({ deviceScaleFactor: 1 });
  page.on('console', (m) => {
    if (m.type() === 'error' || m.type() === 'warning') console.log(m.text().slice(0, 600));
  });
  page.on('pageerror', (e) => console.log(String(e)));
  await page.goto(`http://127.0.0.1:${port}/`);
  await page.waitForFunction('window.show');
  return {
    page,
    port,
    async take(file: string, shot: Shot) {
      await page.setViewportSize({ width: shot.width, height: shot.height });
      await page.evaluate((o) => (window as unknown as { show(o: Shot): Promise<void> }).show(o), shot);
      await page.screenshot({ path: file, omitBackground: shot.clear ?? false });
    },
    async close() {
      await browser.close();
      server.close();
    },
  };
}
