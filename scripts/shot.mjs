// Takes a picture of a screen or a model: `npm run shot -- Lobby/LobbyView --size 360x640 --out lobby.png`.
import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { giveUp, installPackages } from './prepare.mjs';
import { openToolPage } from './tool-page.mjs';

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

const path = `${isModel ? 'model' : 'view'}.html?${query}`;
const { page, faults, close } = await openToolPage(path, { width, height });
const file = resolve(values.out ?? `.cache/shots/${name.replaceAll('/', '-')}.png`);
mkdirSync(dirname(file), { recursive: true });
await page.screenshot({ path: file });
await close();
console.log(file);
if (faults.length > 0) giveUp(faults.join('\n'));
process.exit();
