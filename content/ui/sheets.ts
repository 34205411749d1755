/**
 * Draws all pictures of a folder on one page, on violet and on cream, at the size that a player sees:
 * `npx tsx content/ui/sheets.ts Lobby` writes `.cache/sheets/Lobby.png`; without a name, every folder gets its page.
 * Icons drawn from models must have been built before.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import sharp from 'sharp';
import type { Atlas } from '../../src/engine/ui/pictures';
import type { Build, Output } from '../job';
import { place, saveSheet } from '../store';
import { ink, skins } from './colours';
import { folders } from './folders';
import { type Picture, pixels, put, render } from './picture';
import { rect } from './shapes';

interface DrawnAtlas extends Atlas {
  sheet: Buffer;
}

/**
 * Runs a folder's own build, but catches what it writes in a map, so the stored files stay
 * untouched. What it reads still comes from the store.
 */
async function buildAtlas(folder: string): Promise<DrawnAtlas> {
  const written = new Map<string, Buffer>();
  const out: Output = {
    write: (path, data) => void written.set(path, Buffer.from(data)),
    read: (path) => readFileSync(place(path)),
    // A folder that doesn't exist counts as empty. Names are joined to `start` as they are, so it
    // must end with a slash; sorting keeps the order the same on every system.
    list(start) {
      if (!existsSync(place(start))) return [];
      const files = readdirSync(place(start), 'utf8').sort();
      return files.map((file) => start + file);
    },
  };
  const { default: build } = (await import(`./pictures/${folder}.ts`)) as { default: Build };
  await build({ folder }, out);
  const atlas = JSON.parse(written.get(`res/atlas/${folder}.atlas`)!.toString()) as Atlas;
  return { ...atlas, sheet: written.get(`res/atlas/${folder}.webp`)! };
}

/** Cuts a picture out of the sheet, as the game does. */
async function cut({ sheet, scale, frames }: DrawnAtlas, name: string): Promise<Picture> {
  // Frames are in stage units, the sheet in pixels. At a scale of 1.5, a width of 33 is cut as 50
  // pixels (49.5 rounded) yet shown again as 33.
  const { x, y, w, h } = frames[name]!;
  const [left, top] = [Math.round(x * scale), Math.round(y * scale)];
  const [width, height] = [Math.round(w * scale), Math.round(h * scale)];
  return pixels(await sharp(sheet).extract({ left, top, width, height }).png().toBuffer(), w, h);
}

const half = 750;
const margin = 14;
const underline = 30;

async function drawPage(atlas: DrawnAtlas): Promise<Buffer> {
  const cells: string[] = [];
  let [x, y, rowHeight] = [margin, margin, 0];
  for (const name of Object.keys(atlas.frames)) {
    const p = await cut(atlas, name);
    // A cell is at least as wide as its label needs, at about 7 a letter: a name of 20 letters
    // takes 140, even under a picture of 48.
    const width = Math.max(p.width, name.length * 7);
    // A row ends at 750 - 14 = 736. `y` must move by the height of the finished row before that
    // height goes back to 0.
    if (x + width > half - margin) [x, y, rowHeight] = [margin, y + rowHeight + underline, 0];
    const label = `<text x="${x}" y="${y + p.height + 15}" font-family="Ghost Round" font-size="13" fill="#fff">${name.slice(0, -4)}</text>`;
    // The same place on both halves, but the label only on the violet one, where white can be
    // read.
    cells.push(put(p, x, y), put(p, x + half, y), label);
    x += width + margin;
    rowHeight = Math.max(rowHeight, p.height);
  }
  // The last row never reaches the line break above, so its height is added here.
  const height = Math.ceil(y + rowHeight + underline);
  const ground = rect(0, 0, half, height, 0, '#7a5fd6') + rect(half, 0, half, height, 0, skins.cream.low);
  return render({ width: half * 2, height, svg: ground + cells.join('') }, 1)
    .flatten({ background: ink })
    .png()
    .toBuffer();
}

const chosen = process.argv.slice(2);
for (const folder of chosen.length > 0 ? chosen : folders) {
  const atlas = await buildAtlas(folder);
  const file = saveSheet(folder, await drawPage(atlas));
  const size = Math.round(atlas.sheet.length / 1024);
  console.log(`${file}: ${Object.keys(atlas.frames).length} pictures, ${size} KB`);
}
