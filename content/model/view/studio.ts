/** Takes pictures of built models in a browser without a window. */
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { build } from 'esbuild';
import { openBrowser } from '../../../scripts/browser.mjs';
import { content } from '../../store';
import type { Shot } from './page';

const PAGE = '<!doctype html><body style="margin:0"><script type="module" src="/page.js"></script>';

export async function openStudio() {
  const { outputFiles } = await build({
    absWorkingDir: content,
    entryPoints: ['model/view/page.ts'],
    bundle: true,
    write: false,
    format: 'esm',
  });
  const server = createServer((request, response) => {
    const path = request.url!;
    if (path === '/') return response.setHeader('content-type', 'text/html').end(PAGE);
    if (path === '/page.js')
      return response.setHeader('content-type', 'text/javascript').end(outputFiles[0]!.text);
    try {
      return response.end(readFileSync(join(content, '../public', path)));
    } catch {
      return response.writeHead(404).end();
    }
  }).listen(0, '127.0.0.1');
  await new Promise((listening) => server.once('listening', listening));
  const { port } = server.address() as { port: number };
  const browser = await openBrowser();
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error.message));
  await page.goto(`http://127.0.0.1:${port}/`);
  await page.waitForFunction('window.show');
  return {
    async take(shot: Shot): Promise<Buffer> {
      await page.setViewportSize({ width: shot.width, height: shot.height });
      await page.evaluate(`window.show(${JSON.stringify(shot)})`);
      return page.screenshot();
    },
    async close() {
      await browser.close();
      server.close();
    },
  };
}
