/** Puts the pictures of one folder on one sheet. */
import type { Atlas } from '../../src/engine/ui/pictures';
import type { Build, Output } from '../job';
import { type Pixels, toImage } from '../pixels';
import { pack } from './pack';
import { draw, type Picture } from './picture';

/** Image pixels to one stage pixel. */
const scale = 1.5;
/** No phone's graphics take more. */
const largest = 4096;
/** Free space around each picture, in stage pixels. With even places, all edges lie on whole image pixels. */
const gap = 2;
const even = (size: number) => Math.ceil(size / 2) * 2;

export type Rows = Record<string, Picture>;

/**
 * The build of one atlas. Rows are named as the files, without ".png".
 * Rows that show what other jobs have drawn are made by a function that reads those files.
 */
export const pictures =
  (rows: Rows | ((files: Output) => Rows)): Build =>
  async ({ folder }: { folder: string }, out) => {
    const { atlas, image } = await makeAtlas(typeof rows === 'function' ? rows(out) : rows, folder);
    out.write(`res/atlas/${folder}.atlas`, JSON.stringify(atlas));
    out.write(`res/atlas/${folder}.webp`, image);
  };

async function makeAtlas(rows: Rows, folder: string): Promise<{ atlas: Atlas; image: Buffer }> {
  // One picture under several names takes its place only once.
  const different = [...new Set(Object.values(rows))];
  const sheet = pack(
    different.map((p) => ({ width: even(p.width) + gap * 2, height: even(p.height) + gap * 2 })),
  );
  const [width, height] = [sheet.width * scale, sheet.height * scale].map(Math.ceil) as [number, number];
  if (Math.max(width, height) > largest)
    throw new Error(`${folder}: ${width} x ${height} is too large for a sheet`);
  const whole = { data: Buffer.alloc(width * height * 4), width, height };
  for (const [i, { x, y }] of sheet.places.entries())
    lay(draw(different[i]!, scale), whole, (x + gap) * scale, (y + gap) * scale);
  const image = await toImage(whole)
    .webp({ quality: 76, alphaQuality: 85, smartSubsample: true, effort: 5 })
    .toBuffer();
  const frames = Object.entries(rows).map(([name, p]) => {
    const { x, y } = sheet.places[different.indexOf(p)]!;
    return [
      `${name}.png`,
      { x: x + gap, y: y + gap, w: p.width, h: p.height, ...(p.slice && { slice: p.slice }) },
    ];
  });
  return {
    atlas: { image: `${folder.split('/').pop()}.webp`, scale, frames: Object.fromEntries(frames) },
    image,
  };
}

/** Repeats the border pixels once, so that stretched pictures have no pale edge. */
function lay(picture: Pixels, sheet: Pixels, left: number, top: number): void {
  const { data, width, height } = picture;
  for (let y = -1; y <= height; y++) {
    const from = Math.min(Math.max(y, 0), height - 1) * width * 4;
    const to = ((top + y) * sheet.width + left) * 4;
    data.copy(sheet.data, to - 4, from, from + 4);
    data.copy(sheet.data, to, from, from + width * 4);
    data.copy(sheet.data, to + width * 4, from + (width - 1) * 4, from + width * 4);
  }
}
