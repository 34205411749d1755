/** Large pictures, which have files of their own instead of a place in an atlas. */
import type { Build } from '../job';
import { particles } from './art/particles';
import { chapter, night, yard } from './art/places';
import { dialog, hall, motes, town, wallpaper } from './art/scenery';
import { awning } from './art/shop';
import { square } from './kit';
import { type Picture, render } from './picture';

interface Single {
  picture: Picture;
  /** Pixels to one of the stage; soft things need fewer. */
  scale?: number;
  /** Colours to choose from, where one can see through a picture; fewer make a smaller file. */
  colours?: number;
}

/** By path, without ".png". */
export const singles: Record<string, () => Single> = {
  'Loading/loading': () => ({ picture: town() }),
  'Texture/bg1': () => ({ picture: hall() }),
  'Texture/bg2': () => ({ picture: wallpaper() }),
  'Texture/lobby': () => ({ picture: yard() }),
  'Texture/rebirth': () => ({ picture: night() }),
  'Texture/chapter': () => ({ picture: chapter(), colours: 128 }),
  'Lobby/motes': () => ({ picture: motes(), colours: 64, scale: 0.5 }),
  'Rebirth/motes': () => ({ picture: motes(), colours: 64, scale: 0.5 }),
  'Texture/decorate_2': () => ({ picture: awning(750, 150), colours: 64 }),
  'Texture/image_DialogBg': () => ({ picture: dialog(), colours: 128 }),
  'Texture/image_blackBg': () => ({ picture: square(16, '#140a2b', 0.78), colours: 2 }),
  'Texture/image_zhezhao': () => ({ picture: square(16, '#140a2b', 0.55), colours: 2 }),
  'Texture/particles': () => ({ picture: particles, colours: 256, scale: 2 }),
};

const build: Build = async ({ path }: { path: string }, out) => {
  const { picture, colours, scale = 1 } = singles[path]!();
  const image = render(picture, scale);
  const packed = colours
    ? image.png({ palette: true, colours, dither: 0.6, effort: 9, compressionLevel: 9 })
    : image.removeAlpha().webp({ quality: 85, smartSubsample: true, effort: 6 });
  // The game asks for this name; browsers look at the bytes.
  out.write(`${path}.png`, await packed.toBuffer());
};
export default build;
