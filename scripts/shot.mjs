// Takes a picture of a screen or a model: `npm run shot -- Lobby/LobbyView --size 360x640 --out lobby.png`.
// Several names give one picture with all of them side by side.
// `npm run shot -- --all --lang en --out DIR` takes all screens; words beside it choose those whose names have them.
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { giveUp, readOptions } from './give-up.mjs';
import { installPackages, needContent } from './prepare.mjs';
import { openToolPage } from './tool-page.mjs';

await installPackages();
await needContent();
const { values, positionals } = readOptions({
  allowPositionals: true,
  options: {
    all: { type: 'boolean' },
    size: { type: 'string', default: '750x1334' },
    out: { type: 'string' },
    lang: { type: 'string', default: 'zh_cn' },
    clip: { type: 'string' },
    at: { type: 'string' },
    query: { type: 'string', default: '' },
  },
});
const [name] = positionals;
const [width, height] = values.size.split('x').map(Number);
if (!(name || values.all) || !width || !height)
  giveUp('Name a screen or a model: npm run shot -- Lobby/LobbyView [--size 360x640] [--out file.png]');
if (!['zh_cn', 'zh_tw', 'en'].includes(values.lang)) giveUp('--lang takes zh_cn, zh_tw or en.');

const query = new URLSearchParams(values.query);
for (const key of ['lang', 'clip', 'at']) if (values[key]) query.set(key, values[key]);
const faults = await (values.all ? shootAll() : positionals.length > 1 ? shootRow() : shootOne(name));
if (faults.length > 0) giveUp(faults.join('\n'));
process.exit();

/** A picture of a fight, which stands behind the screens that lie over one. */
async function needBattle() {
  const file = '.cache/sheets/battle.png';
  if (existsSync(file)) return;
  const size = { width: 750, height: 1334 };
  const { page, close } = await openToolPage('map.html?map=Battle_1&step&people&scale=1', size);
  await page.evaluate('look({ at: [0, 0] })');
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file });
  await close();
}

/** @param {string} name */
async function shootOne(name) {
  const isModel = name.startsWith('model/');
  if (!isModel) await needBattle();
  query.set(isModel ? 'model' : 'view', name.replace(/^model\//, ''));
  if (isModel) query.set('step', '');
  const path = `${isModel ? 'model' : 'view'}.html?${query}`;
  const { page, faults, close } = await openToolPage(path, { width, height });
  const file = resolve(values.out ?? `.cache/shots/${name.replaceAll('/', '-')}.png`);
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file });
  await close();
  console.log(file);
  return faults;
}

async function shootRow() {
  await needBattle();
  const gap = 12;
  query.set('view', name);
  const { page, faults, close } = await openToolPage(`view.html?${query}`, { width, height });
  const pictures = [await page.screenshot()];
  for (const view of positionals.slice(1)) {
    const address = new URL(page.url());
    address.searchParams.set('view', view);
    await page.goto(address.href);
    await page.waitForFunction(() => document.documentElement.dataset.ready === 'true');
    pictures.push(await page.screenshot());
  }
  await close();
  const file = resolve(values.out ?? '.cache/shots/row.png');
  mkdirSync(dirname(file), { recursive: true });
  const { default: sharp } = await import('sharp');
  const clear = { r: 0, g: 0, b: 0, alpha: 0 };
  const whole = { width: (width + gap) * pictures.length - gap, height, channels: 4, background: clear };
  await sharp({ create: /** @type {import('sharp').Create} */ (whole) })
    .composite(pictures.map((input, i) => ({ input, left: i * (width + gap), top: 0 })))
    .toFile(file);
  console.log(file);
  return faults;
}

async function shootAll() {
  await needBattle();
  query.set('size', values.size);
  if (positionals.length > 0) query.set('only', positionals.join(' '));
  const { page, faults, close } = await openToolPage(`view.html?${query}`, { width: 1280, height: 800 });
  const folder = resolve(values.out ?? '.cache/shots');
  mkdirSync(folder, { recursive: true });
  for (const picture of await page.locator('main img[src]').all()) {
    const { name, data } = await picture.evaluate(async (img) => {
      const blob = await (await fetch(img.src)).blob();
      const reader = new FileReader();
      const read = new Promise((resolve) => reader.addEventListener('load', resolve));
      reader.readAsDataURL(blob);
      await read;
      return { name: img.alt, data: reader.result.split(',')[1] };
    });
    writeFileSync(join(folder, `${name.replaceAll('/', '-')}.png`), Buffer.from(data, 'base64'));
  }
  await close();
  console.log(folder);
  return faults;
}
