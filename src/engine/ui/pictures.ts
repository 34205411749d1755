import type { Slice } from './description';
import { ImageSource, Rectangle, Texture, TextureSource } from './pixi';

/** A picture, or its place in a sheet of many. */
export interface Picture {
  texture: Texture;
  width: number;
  height: number;
  slice?: Slice;
}

/** An `.atlas` file: one image and where its pictures lie in it. */
export interface Atlas {
  image: string;
  frames: Record<string, { x: number; y: number; w: number; h: number; slice?: Slice }>;
}

export type ImageData = ImageBitmap | HTMLImageElement | HTMLCanvasElement;

/** Loaded pictures by the path that skins name, as 'Lobby/ws_coin.png'. */
class Pictures {
  private readonly known = new Map<string, Picture>();
  /** Called with a path that a visible node wants and nobody has loaded. */
  onMissing: ((path: string) => void) | undefined;

  get(path: string): Picture | undefined {
    return this.known.get(path);
  }

  /** Without an image, as in Node, the pictures have their sizes only. */
  addAtlas(folder: string, atlas: Atlas, image?: ImageData): void {
    const frames = Object.entries(atlas.frames);
    const source = image
      ? sourceOf(image)
      : new TextureSource({
          width: Math.max(1, ...frames.map(([, { x, w }]) => x + w)),
          height: Math.max(1, ...frames.map(([, { y, h }]) => y + h)),
        });
    for (const [name, { x, y, w, h, slice }] of frames) {
      const texture = new Texture({ source, frame: new Rectangle(x, y, w, h) });
      this.known.set(`${folder}/${name}`, { texture, width: w, height: h, ...(slice && { slice }) });
    }
  }

  add(path: string, image: ImageData | { width: number; height: number }, slice?: Slice): void {
    const source =
      'src' in image || 'close' in image || 'getContext' in image
        ? sourceOf(image)
        : new TextureSource(image);
    const { width, height } = source;
    this.known.set(path, { texture: new Texture({ source }), width, height, ...(slice && { slice }) });
  }

  /** Frees pictures that no screen shows any more. */
  remove(paths: Iterable<string>): void {
    for (const path of paths) {
      this.known.get(path)?.texture.destroy();
      this.known.delete(path);
    }
  }
}

function sourceOf(image: ImageData): TextureSource {
  // a bitmap's colours are already multiplied by its alpha, and the graphics card can't do it for bitmaps
  const isBitmap = typeof ImageBitmap !== 'undefined' && image instanceof ImageBitmap;
  return new ImageSource({
    resource: image,
    alphaMode: isBitmap ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload',
  });
}

export const pictures = new Pictures();
