/** Draws the battle maps as the game's cameras see them into `.cache/sheets/`: `npx tsx content/map/sheets.ts`. */
import sharp, { type OverlayOptions } from 'sharp';
import { openToolPage } from '../../scripts/tool-page.mjs';
import type { View } from '../../tools/map';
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
  Battle_3: [
    { view: 'above' },
    ...(
      [
        [0, 2],
        [-10, 14],
        [14, 14],
        [0, -16],
        [-17, -4],
        [17, 2],
        [0, 17],
      ] as const
    ).map((at) => ({ at })),
  ],
  Battle_5: [
    { view: 'above' },
    { view: 'king' },
    hunt(0, 6),
    hunt(-14, -14),
    hunt(-25, -18),
    hunt(25, 0),
    hunt(-22, 30),
    hunt(14, 18, 180),
  ],
};

const [width, height, columns] = [375, 667, 4];
for (const [map, shots] of Object.entries(views)) {
  const { page, faults, close } = await openToolPage(`map.html?map=${map}&step&people&scale=1`, {
    width: width * 2,
    height: height * 2,
  });
  const pictures: OverlayOptions[] = [];
  for (const [i, shot] of shots.entries()) {
    await page.evaluate(`look(${JSON.stringify(shot)})`);
    const input = await sharp(await page.screenshot())
      .resize(width, height)
      .toBuffer();
    pictures.push({ input, left: (i % columns) * width, top: Math.floor(i / columns) * height });
  }
  await close();
  if (faults.length > 0) throw new Error(faults.join('\n'));
  const size = { width: width * columns, height: height * Math.ceil(shots.length / columns) };
  const sheet = await sharp({ create: { ...size, channels: 3, background: 'black' } })
    .composite(pictures)
    .png()
    .toBuffer();
  console.log(saveSheet(map, sheet));
}
process.exit();
