import { type Atlas, getSharpness, type Picture, type PictureData, pictures } from '../ui';
import type { Progress } from './files';
import { wait } from './line';
import type { Loader } from './loader';
import { readSmaller } from './smaller-picture';

/** Milliseconds after which a picture that could not be had is asked for again, as the line may be back. */
const pause = 5000;

/** Lets the loader read atlases and single pictures, and fetches those that a screen shows unasked. */
export function readPictures(loader: Loader): void {
  loader.addReader('atlas', (path, progress) => readAtlas(loader, path, progress), { keep: true });
  loader.addReader('image', async (path, progress): Promise<Picture | undefined> => {
    const atlas = loader.atlasOf(path);
    if (atlas) await loader.get('atlas', atlas, progress);
    else if (!pictures.get(path)) await readPicture(loader, path, progress);
    return pictures.get(path);
  });
  const asked = new Set<string>();
  pictures.onMissing = async (path) => {
    if (asked.has(path)) return;
    asked.add(path);
    if (!(await loader.get('image', path))) await wait(pause); // else each frame would ask again
    asked.delete(path);
  };
}

async function readAtlas(loader: Loader, path: string, progress: Progress): Promise<Atlas | null> {
  const atlas = await loader.json<Atlas>(path);
  if (!atlas) return null;
  const folder = path.replace(/^res\/atlas\/|\.atlas$/g, '');
  const bytes = await loader.bytes(path.slice(0, path.lastIndexOf('/') + 1) + atlas.image, progress);
  if (!bytes) return null;
  const { scale } = atlas;
  const width = widthOfSheet(bytes);
  const read = () => decode(bytes, width, Math.round((width * sharpnessFor(scale)) / scale));
  const file = { read, sharpness: getSharpness() };
  const image = await read();
  await loader.turn();
  // some browsers give the whole picture all the same
  pictures.addAtlas(folder, { ...atlas, scale: width ? (scale * image.width) / width : scale }, image, file);
  return atlas;
}

async function readPicture(loader: Loader, path: string, progress: Progress): Promise<void> {
  const bytes = await loader.bytes(path, progress);
  if (!bytes) return;
  const file = { read: () => decode(bytes), sharpness: getSharpness() };
  const image = await file.read();
  await loader.turn();
  pictures.add(path, image, file);
}

/** Image pixels to a stage pixel: a screen that shows less than one for each gets no more, and half the memory. */
const sharpnessFor = (scale: number) => (getSharpness() > 1 ? scale : Math.min(scale, 1));

/** The image's own width, or another. In Node, where nothing is drawn, a picture is only its size. */
async function decode(bytes: ArrayBuffer, width = 0, resizeWidth = width): Promise<PictureData> {
  if (typeof createImageBitmap !== 'function') return sizeOf(bytes);
  const file = new Blob([bytes]);
  return resizeWidth === width
    ? createImageBitmap(file)
    : readSmaller(file, { resizeWidth, resizeQuality: 'high' }, pictures.canShow);
}

/** In pixels, as the head of a .webp with transparent places tells; 0 for all other files. */
function widthOfSheet(bytes: ArrayBuffer): number {
  const view = new DataView(bytes);
  const isSheet = bytes.byteLength > 30 && view.getUint32(12) === 0x56503858; // "VP8X"
  return isSheet ? (view.getUint32(24, true) & 0xffffff) + 1 : 0;
}

/** Single pictures tell it in their head. Other files are atlases, whose pictures have sizes of their own. */
function sizeOf(bytes: ArrayBuffer): { width: number; height: number } {
  const view = new DataView(bytes);
  if (view.getUint32(0) === 0x89504e47) return { width: view.getUint32(16), height: view.getUint32(20) }; // "PNG"
  const isOpaque = view.getUint32(12) === 0x56503820; // "VP8 "
  return isOpaque
    ? { width: view.getUint16(26, true), height: view.getUint16(28, true) }
    : { width: 1, height: 1 };
}
