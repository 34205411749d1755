/** Takes pictures of built models in a browser without a window. */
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
  const browser = await openBrowser();
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error.message));
  // no server, so nobody else can ask for files
  await page.route('**/*', (route) => {
    const path = new URL(route.request().url()).pathname;
    if (path === '/') return route.fulfill({ contentType: 'text/html', body: PAGE });
    if (path === '/page.js')
      return route.fulfill({ contentType: 'text/javascript', body: outputFiles[0]!.text });
    return route.fulfill({ path: join(content, '../public', path) }).catch(() => route.abort());
  });
  await page.goto('http://studio/');
  await page.waitForFunction('window.show');
  return {
    async take(shot: Shot): Promise<Buffer> {
      await page.setViewportSize({ width: shot.width, height: shot.height });
      await page.evaluate(`window.show(${JSON.stringify(shot)})`);
      return page.screenshot();
    },
    close: () => browser.close(),
  };
}
