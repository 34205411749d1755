/** Draws the battle maps as the game's cameras see them into `.cache/sheets/`: `npx tsx content/map/sheets.ts`. */
import sharp from 'sharp';
import { openToolPage } from '../../scripts/tool-page.mjs';
import type { View } from '../../tools/map';
import { bosses } from '../model/roster/bosses';
import { saveSheet } from '../store';

const hunt = (x: number, z: number, yaw = 0): View => ({ view: 'hunt', at: [x, z], yaw });

const views: Record<string, readonly View[]> = {
  Battle_1: [
    { view: 'above' },
    ...(
      [
        [0, 0],
        [8, 14],
        [-16, 6],
        [7, -17],
        [20, 28],
        [-34, -8],
        [0, 38],
      ] as const
    ).map((at) => ({ at })),
  ],
  Battle_5: [
    { view: 'above' },
    { view: 'king' },
    hunt(0, 6),
    hunt(-11.5, -12),
    hunt(-20, -14),
    hunt(20, 0),
    hunt(-18, 26),
    hunt(11.5, 15, 180),
  ],
};

/**
 * The size of one picture on the sheet, in pixels.
 */
const [width, height] = [375, 667];

/** Pictures of one map, and of whom `query` adds to it. */
async function take(map: string, shots: readonly View[], query = ''): Promise<Buffer[]> {
  // The page is twice as large as the picture, and scaling the screenshot down smooths its edges.
  const { page, faults, close } = await openToolPage(`map.html?map=${map}&step&people&scale=1${query}`, {
    width: width * 2,
    height: height * 2,
  });
  const pictures: Buffer[] = [];
  // All shots share one page, so each must be looked at and captured before the next moves the
  // camera.
  for (const shot of shots) {
    await page.evaluate(`look(${JSON.stringify(shot)})`);
    pictures.push(
      await sharp(await page.screenshot())
        .resize(width, height)
        .toBuffer(),
    );
  }
  await close();
  // Faults are judged after the last shot, with the page already closed; a single one discards all
  // pictures of this map.
  if (faults.length > 0) throw new Error(faults.join('\n'));
  return pictures;
}

async function save(name: string, pictures: readonly Buffer[], columns: number): Promise<void> {
  // Fills row by row: with 4 columns, the picture at index 5 lands at left 375, top 667.
  const cells = pictures.map((input, i) => ({
    input,
    left: (i % columns) * width,
    top: Math.floor(i / columns) * height,
  }));
  // A last row that is not full still counts whole, and its empty cells stay black. Eight shots in
  // 4 columns make 1500 by 1334.
  const size = { width: width * columns, height: height * Math.ceil(cells.length / columns) };
  const sheet = await sharp({ create: { ...size, channels: 3, background: 'black' } })
    .composite(cells)
    .png()
    .toBuffer();
  console.log(saveSheet(name, sheet));
}

for (const [map, shots] of Object.entries(views)) {
  await save(map, await take(map, shots), 4);
}

const homes: Buffer[] = [];
for (const [n, { id }] of bosses.entries()) {
  // Goes onto the end of the page's query, so it has to begin with `&`.
  const around = `&with=${id},0.6,3.8,200,1,Boss_Stand`;
  // Terraces are numbered from 1 in the order of `bosses`, while `n` starts at 0.
  homes.push(...(await take(`Terrace_${n + 1}`, [{ at: [0, 0] }, { at: [-7, 13] }], around)));
}
// Two pictures for each boss, so a row of 10 holds five bosses.
await save('homes', homes, 10);
// Ends the process even if something still keeps it running, so it must follow the last awaited
// save.
process.exit();
