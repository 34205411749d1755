import type { Slice } from './description';
import { ImageSource, Rectangle, Texture, TextureSource } from './pixi';
import { getSharpness } from './text/shared-drawing';

/** A picture, or its place in a sheet of many. */
export interface Picture {
  texture: Texture;
  width: number;
  height: number;
  slice?: Slice | undefined;
}

/** An `.atlas` file: one image and where its pictures lie in it. */
export interface Atlas {
  image: string;
  /** Image pixels to one stage pixel; places and sizes are in stage pixels. */
  scale?: number;
  frames: Record<string, { x: number; y: number; w: number; h: number; slice?: Slice }>;
}

/** In Node, where nothing is drawn, the size is enough. */
export type PictureData =
  ImageBitmap | HTMLImageElement | HTMLCanvasElement | { width: number; height: number };

/** Loaded pictures by the path that skins name, as 'Lobby/ws_coin.png'. */
class Pictures {
  private readonly known = new Map<string, Picture>();
  /** Called with a path that a visible node wants and nobody has loaded. */
  onMissing: ((path: string) => void) | undefined;
  /** Called with the image of each new picture or atlas, so that the first drawing need not wait for it. */
  onNew: ((image: TextureSource) => void) | undefined;
  /** Whether a picture of one opaque pixel can be drawn: some browsers lose what a worker has read. */
  canShow: ((image: ImageBitmap) => boolean) | undefined;

  get(path: string): Picture | undefined {
    return this.known.get(path);
  }

  addAtlas(folder: string, { frames, scale }: Atlas, image: PictureData): void {
    const source = sourceOf(image, scale);
    for (const [name, { x, y, w, h, slice }] of Object.entries(frames)) {
      const texture = new Texture({ source, frame: new Rectangle(x, y, w, h) });
      this.known.set(`${folder}/${name}`, { texture, width: w, height: h, slice });
    }
    this.onNew?.(source);
  }

  add(path: string, image: PictureData, slice?: Slice): void {
    const source = sourceOf(image);
    const { width, height } = source;
    this.known.set(path, { texture: new Texture({ source }), width, height, slice });
    this.onNew?.(source);
  }
}

/** Colours of a bitmap are already multiplied by its alpha, and the graphics card can't do it for bitmaps. */
function sourceOf(image: PictureData, resolution = 1): TextureSource {
  if (typeof document === 'undefined') return new TextureSource({ width: image.width, height: image.height });
  const alphaMode = image instanceof ImageBitmap ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload';
  // on a small screen, thin lines would fall between its pixels
  const autoGenerateMipmaps = getSharpness() / resolution < 0.6;
  return new ImageSource({ resource: image as HTMLImageElement, alphaMode, resolution, autoGenerateMipmaps });
}

export const pictures = new Pictures();

/** Pictures without a path that can be seen on the stage now. Of the 3D previews, no others need to be drawn. */
export const previewsInSight = new Set<Texture>();
