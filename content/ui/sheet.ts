/**
 * Draws all pictures of a folder on one page, on violet and on cream, at the size that a player sees:
 * `npx tsx content/ui/sheet.ts Lobby [file.png]`. Drawings of other jobs must have been built before.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Build } from '../job';
import { place } from '../store';
import type { AtlasFile } from './atlas';
import { ink, skins } from './colours';

import { type Picture, pixels, put, render } from './picture';
import { rect } from './shapes';

const [folder = 'Texture', target = join(tmpdir(), `${folder.replaceAll('/', '-')}.png`)] =
  process.argv.slice(2);
/** All files below a folder that earlier builds left for other jobs. */
function filesIn(folder: string): string[] {
  if (!existsSync(place(folder))) return [];
  const files = readdirSync(place(folder), { encoding: 'utf8' });
  return files.sort().map((file) => `${folder}${file}`);
}

const written = new Map<string, Buffer>();
const { default: build } = (await import(`./pictures/${folder}.ts`)) as { default: Build };
await build(
  { folder },
  {
    write: (path, data) => void written.set(path, Buffer.from(data)),
    read: (path) => readFileSync(place(path)),
    list: filesIn,
  },
);
const atlas = JSON.parse(written.get(`res/atlas/${folder}.atlas`)!.toString()) as AtlasFile;
const image = written.get(`res/atlas/${folder}.webp`)!;

/** Cuts a picture out of the sheet, as the game does. */
async function cut(name: string): Promise<Picture> {
  const { x, y, w, h } = atlas.frames[name]!;
  const [left, top, width, height] = [x, y, w, h].map((v) => Math.round(v * atlas.scale)) as [
    number,
    number,
    number,
    number,
  ];
  return pixels(await sharp(image).extract({ left, top, width, height }).png().toBuffer(), w, h);
}

const page = { width: 1500, half: 750, margin: 14, text: 18 };
const cells: string[] = [];
let [x, y, rowHeight] = [page.margin, page.margin, 0];
for (const name of Object.keys(atlas.frames)) {
  const p = await cut(name);
  const width = Math.max(p.width, name.length * 7);
  if (x + width > page.half - page.margin)
    [x, y, rowHeight] = [page.margin, y + rowHeight + page.text + 12, 0];
  const label = `<text x="${x}" y="${y + p.height + 15}" font-family="Ghost Round" font-size="13"`;
  cells.push(put(p, x, y), put(p, x + page.half, y), `${label} fill="#fff">${name.slice(0, -4)}</text>`);
  x += width + page.margin;
  rowHeight = Math.max(rowHeight, p.height);
}
const height = y + rowHeight + page.text + page.margin;
const ground =
  rect(0, 0, page.half, height, 0, '#7a5fd6') + rect(page.half, 0, page.half, height, 0, skins.cream.low);
await sharp(render({ width: page.width, height, svg: ground + cells.join('') }, 1))
  .flatten({ background: ink })
  .toFile(target);
console.log(`${target}: ${cells.length / 3} pictures, ${(image.length / 1024).toFixed(0)} KB`);
