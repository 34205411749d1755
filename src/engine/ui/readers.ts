import type { Loader } from '../assets';
import { type Atlas, type PictureData, pictures } from './pictures';

/** Teaches the loader to read pictures, and lets pictures that a screen shows unasked load by themselves. */
export function readPictures(assets: Loader): void {
  assets.addReader('atlas', async (path) => {
    const atlas = await assets.json<Atlas>(path);
    const image = atlas && (await loadImage(assets, path.replace(/[^/]+$/, atlas.image), atlas));
    if (!image) return null;
    pictures.addAtlas(path.replace(/^res\/atlas\/|\.atlas$/g, ''), atlas, image);
    return atlas;
  });
  assets.addReader('image', async (path) => {
    const image = await loadImage(assets, path);
    if (image) pictures.add(path, image);
    return image;
  });
  const asked = new Set<string>();
  pictures.onMissing = (path) => {
    if (asked.has(path)) return;
    asked.add(path);
    const atlas = assets.atlasOf(path);
    void (atlas ? assets.get('atlas', atlas) : assets.get('image', path));
  };
}

async function loadImage(assets: Loader, path: string, atlas?: Atlas): Promise<PictureData | null> {
  if (typeof document === 'undefined') return atlas ? sheetSize(atlas) : pngSize(await assets.bytes(path));
  const image = new Image();
  image.src = assets.files.url(path);
  await image.decode();
  return image;
}

function sheetSize({ frames }: Atlas): PictureData {
  const places = Object.values(frames);
  return {
    width: Math.max(1, ...places.map(({ x, w }) => x + w)),
    height: Math.max(1, ...places.map(({ y, h }) => y + h)),
  };
}

/** The size stands at a fixed place near the start of the file. */
function pngSize(bytes: ArrayBuffer | null): PictureData | null {
  if (!bytes) return null;
  const view = new DataView(bytes);
  return { width: view.getUint32(16), height: view.getUint32(20) };
}
