// Plays a battle and writes its pictures, 10 a second or as many as `--rate` says, and one sheet of them with what is to
// be heard:
// `npm run film -- --mode arena --seed 7 --from 20 --seconds 5 --size 360x640`. Several maps are filmed one after the
// other, each in rows of its own: `--mode boss --scene falls --maps 211,212`, or `--maps all` for all bosses.
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { giveUp, readOptions } from './give-up.mjs';
import { installPackages, needContent } from './prepare.mjs';
import { openToolPage } from './tool-page.mjs';

await installPackages();
await needContent();
const { default: sharp } = await import('sharp');
const { values } = readOptions({
  options: {
    mode: { type: 'string', default: 'arena' },
    seed: { type: 'string', default: '1' },
    from: { type: 'string', default: '0' },
    seconds: { type: 'string', default: '5' },
    size: { type: 'string', default: '360x640' },
    rate: { type: 'string', default: '10' },
    query: { type: 'string', default: '' },
    scene: { type: 'string' },
    maps: { type: 'string' },
    out: { type: 'string', default: '.cache/film' },
  },
});
const [width, height] = values.size.split('x').map(Number);
const rate = Number(values.rate);
const count = Math.round(Number(values.seconds) * rate);
if (!(width && height && count > 0)) giveUp('Say for how long and how large: --seconds 5 --size 360x640');
const columns = 10;
/** Lines below a picture, the first one for the time, and their height. */
const lines = { most: 5, height: 12 };
const captionHeight = lines.most * lines.height + 4;

const folder = resolve(values.out);
mkdirSync(folder, { recursive: true });
// pictures of the last film; whatever else lies there is somebody's own
for (const name of readdirSync(folder)) if (/^film-(\d+-)?\d{3}\.png$/.test(name)) rmSync(join(folder, name));
const query = new URLSearchParams(values.query);
for (const key of ['mode', 'seed', 'scene']) if (values[key]) query.set(key, values[key]);
const maps = values.maps === 'all' ? allBosses() : (values.maps?.split(',').map(Number) ?? []);
if (maps[0]) query.set('map', maps[0]);
const { page, faults, close } = await openToolPage(`film.html?step&${query}`, { width, height });
if (faults.length > 0) giveUp(faults.join('\n'));
const cells = [];
const rows = Math.ceil(count / columns);
const cell = { width: Math.round(width / 2), height: Math.round(height / 2) + captionHeight };
for (const [nth, map] of (maps.length > 0 ? maps : [0]).entries()) {
  if (nth > 0) await page.evaluate((next) => film.begin(next), map);
  await page.evaluate((seconds) => {
    film.hear();
    return film.pass(seconds * 60);
  }, Number(values.from));
  await page.evaluate(() => film.heard());
  for (let i = 0; i < count; i++) {
    const picture = Buffer.from(
      await page.evaluate((frames) => film.take(frames), Math.round(60 / rate)),
      'base64',
    );
    writeFileSync(join(folder, `film-${map ? `${map}-` : ''}${String(i).padStart(3, '0')}.png`), picture);
    const left = (i % columns) * cell.width;
    const top = (nth * rows + Math.floor(i / columns)) * cell.height;
    cells.push({ input: await sharp(picture).resize(cell.width).toBuffer(), left, top });
    const time = Number(values.from) + (i + 1) / rate;
    const sounds = await page.evaluate(() => film.heard());
    cells.push({ input: captionOf(time, sounds), left, top: top + cell.height - captionHeight });
  }
}
await close();
const sheet = {
  width: cell.width * Math.min(count, columns),
  height: cell.height * rows * Math.max(1, maps.length),
};
await sharp({ create: { ...sheet, channels: 3, background: 'black' } })
  .composite(cells)
  .png()
  .toFile(join(folder, 'film-sheet.png'));
console.log(join(folder, 'film-sheet.png'));
if (faults.length > 0) giveUp(faults.join('\n'));
process.exit();

/** The maps of all bosses. */
function allBosses() {
  const { BossMapConfig } = JSON.parse(readFileSync('public/config/BossMapConfig.json', 'utf8'));
  return BossMapConfig.map(({ ID }) => ID);
}

/**
 * When a picture was taken, and what the game asked to be heard since the last one: the first time of each, how often, how
 * loud at most, and from which side.
 */
function captionOf(time, sounds) {
  const names = [...new Set(sounds.map(({ name }) => name))];
  const told = names.map((name) => {
    const all = sounds.filter((sound) => sound.name === name);
    const volume = Math.max(...all.map((sound) => sound.volume));
    const { at, side } = all[0];
    const from = Math.abs(side) < 0.3 ? '' : side < 0 ? '← ' : '→ ';
    return `${at.toFixed(1)} ${from}${name}${all.length > 1 ? ` ×${all.length}` : ''}${volume < 1 ? ` ${Math.round(volume * 100)} %` : ''}`;
  });
  const hidden = told.length - (lines.most - 1);
  if (hidden > 0) told.splice(lines.most - 2, hidden + 1, `and ${hidden + 1} more`);
  const texts = [`${time.toFixed(1)} s`, ...told].map(
    (text, i) => `<text x="3" y="${(i + 1) * lines.height - 2}" fill="${i ? '#fff' : '#fc6'}">${text}</text>`,
  );
  const { width } = cell;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${captionHeight}" font-family="sans-serif" font-size="10">${texts.join('')}</svg>`,
  );
}
