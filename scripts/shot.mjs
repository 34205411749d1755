// Takes a picture of a screen or a model: `npm run shot -- Lobby/LobbyView --size 360x640 --out lobby.png`.
import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { giveUp, installPackages, needBrowser } from './prepare.mjs';

await installPackages();
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '750x1334' },
    out: { type: 'string' },
    lang: { type: 'string', default: 'zh' },
    clip: { type: 'string' },
    at: { type: 'string' },
    query: { type: 'string', default: '' },
  },
});
const [name] = positionals;
const [width, height] = values.size.split('x').map(Number);
if (!name || !width || !height)
  giveUp('Name a screen or a model: npm run shot -- Lobby/LobbyView [--size 360x640] [--out file.png]');

const query = new URLSearchParams(values.query);
const isModel = name.startsWith('model/');
query.set(isModel ? 'model' : 'view', name.replace(/^model\//, ''));
if (isModel) query.set('step', '');
for (const key of ['lang', 'clip', 'at']) if (values[key]) query.set(key, values[key]);

const { createServer } = await import('vite');
const { chromium } = await import('playwright-core');
const server = await createServer({
  logLevel: 'error',
  server: { port: 0, host: '127.0.0.1', watch: null },
});
await server.listen();
const browser = await chromium.launch({
  executablePath: await needBrowser(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--no-sandbox'],
});
let failed = false;
try {
  const page = await browser.newPage({ viewport: { width, height } });
  const fault = (text) => {
    failed = true;
    console.error(text);
  };
  page.on('pageerror', (error) => fault(error.message));
  page.on('response', async (response) => {
    if (response.status() === 500) fault((await response.text()).match(/"message":"(.*?)(?<!\\)"/)?.[1]);
  });
  page.on('console', (message) => {
    if (['warning', 'error'].includes(message.type())) console.warn(message.text());
  });
  await page.goto(`${server.resolvedUrls.local[0]}tools/${isModel ? 'model' : 'view'}.html?${query}`);
  const isReady = () => document.documentElement.dataset.ready === 'true';
  await page.waitForFunction(isReady, undefined, { timeout: 30_000 }).catch((error) => fault(error.message));
  const file = resolve(values.out ?? `.cache/shots/${name.replaceAll('/', '-')}.png`);
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file });
  console.log(file);
} finally {
  await browser.close();
  await server.close();
}
process.exit(failed ? 1 : 0);
