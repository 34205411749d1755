import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { Atlas } from '../../src/engine/ui/pictures';
import type { Output } from '../job';
import { pictures } from './atlas';
import { square } from './kit';

async function build(rows: Parameters<typeof pictures>[0]) {
  const files = new Map<string, string | Uint8Array>();
  const out: Output = {
    write: (path, data) => void files.set(path, data),
    read: () => Buffer.of(),
    list: () => [],
  };
  await pictures(rows)({ folder: 'Texture/Test' }, out);
  return {
    atlas: JSON.parse(files.get('res/atlas/Texture/Test.atlas') as string) as Atlas,
    image: files.get('res/atlas/Texture/Test.webp') as Buffer,
  };
}

test('a frame leads to its own picture in the finer drawn sheet', async () => {
  const { atlas, image } = await build({ red: square(20, '#ff0000'), blue: square(31, '#0000ff') });
  for (const [name, channel] of [
    ['red.png', 0],
    ['blue.png', 2],
  ] as const) {
    const { x, y, w, h } = atlas.frames[name]!;
    const [left, top, width, height] = [x, y, w, h].map((v) => Math.floor(v * atlas.scale)) as [
      number,
      number,
      number,
      number,
    ];
    const cut = await sharp(image).extract({ left, top, width, height }).png().toBuffer();
    const { channels } = await sharp(cut).stats();
    expect(channels[channel]!.min).toBeGreaterThan(235);
    expect(channels[2 - channel]!.max).toBeLessThan(20);
    expect(channels[3]!.min).toBe(255);
  }
});

test('one picture under two names is drawn once', async () => {
  const star = square(40);
  const { atlas } = await build({ star, star_1: star, other: square(40) });
  expect(atlas.frames['star.png']).toEqual(atlas.frames['star_1.png']);
  expect(atlas.frames['other.png']).not.toEqual(atlas.frames['star.png']);
});
