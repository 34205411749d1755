/** Puts the pictures of one folder on one sheet. */
import sharp from 'sharp';
import type { Build, Output } from '../job';
import { pack } from './pack';
import { type Picture, render, type Slice } from './picture';

/** Image pixels to one stage pixel. */
const scale = 1.5;
/** No phone's graphics take more. */
const largest = 4096;
/** Free space around each picture, in stage pixels. With even places, all edges lie on whole image pixels. */
const gap = 2;
const even = (size: number) => Math.ceil(size / 2) * 2;

export interface AtlasFile {
  /** Lies beside the atlas file. */
  image: string;
  /** Image pixels to one stage pixel. */
  scale: number;
  /** Places and sizes in stage pixels. */
  frames: Record<string, { x: number; y: number; w: number; h: number; slice?: Slice }>;
}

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

async function makeAtlas(rows: Rows, folder: string): Promise<{ atlas: AtlasFile; image: Buffer }> {
  // One picture under several names takes its place only once.
  const different = [...new Set(Object.values(rows))];
  const sheet = pack(
    different.map((p) => ({ width: even(p.width) + gap * 2, height: even(p.height) + gap * 2 })),
  );
  const [width, height] = [sheet.width * scale, sheet.height * scale].map(Math.ceil) as [number, number];
  if (Math.max(width, height) > largest)
    throw new Error(`${folder}: ${width} x ${height} is too large for a sheet`);
  const drawn = await Promise.all(different.map(async (p) => ({ input: await withEdge(render(p, scale)) })));
  const image = await sharp({
    create: { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } },
  })
    .composite(
      drawn.map((d, i) => ({
        ...d,
        left: (sheet.places[i]!.x + gap) * scale - 1,
        top: (sheet.places[i]!.y + gap) * scale - 1,
      })),
    )
    .webp({ quality: 76, alphaQuality: 85, smartSubsample: true, effort: 6 })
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
const withEdge = (png: Buffer) =>
  sharp(png).extend({ top: 1, bottom: 1, left: 1, right: 1, extendWith: 'copy' }).png().toBuffer();
