import type { Slice } from './description';
import { FilePicture, type PictureData, type PictureFile } from './file-picture';
import { Rectangle, Texture, TextureSource } from './pixi';

/** A picture, or its place in a sheet of many. */
export interface Picture {
  texture: Texture;
  width: number;
  height: number;
  slice?: Slice | undefined;
}

/** An `.atlas` file: one image and where its pictures lie in it. */
export interface Atlas {
  /** Lies beside the atlas file. */
  image: string;
  /** Image pixels to one stage pixel; places and sizes are in stage pixels. */
  scale: number;
  frames: Record<string, { x: number; y: number; w: number; h: number; slice?: Slice }>;
}

/** Loaded pictures by the path that skins name, as 'Lobby/ws_coin.png'. */
class Pictures {
  private readonly known = new Map<string, Picture>();
  private readonly files: FilePicture[] = [];
  /** Called with a path that a visible node wants and nobody has loaded. */
  onMissing: ((path: string) => void) | undefined;
  /** Called with the image of each new picture or atlas, so that the first drawing need not wait for it. */
  onNew: ((image: TextureSource) => void) | undefined;
  /** Whether a picture of one opaque pixel can be drawn: some browsers lose what a worker has read. */
  canShow: ((image: ImageBitmap) => boolean) | undefined;

  get(path: string): Picture | undefined {
    return this.known.get(path);
  }

  addAtlas(folder: string, { frames, scale }: Atlas, image: PictureData, file: PictureFile): void {
    const source = this.addFile(image, file, scale);
    for (const [name, { x, y, w, h, slice }] of Object.entries(frames)) {
      const texture = new Texture({ source, frame: new Rectangle(x, y, w, h) });
      this.known.set(`${folder}/${name}`, { texture, width: w, height: h, slice });
    }
  }

  add(path: string, image: PictureData, file?: PictureFile, slice?: Slice): void {
    const source = this.addFile(image, file);
    const { width, height } = source;
    this.known.set(path, { texture: new Texture({ source }), width, height, slice });
    if (source instanceof FilePicture) this.forgetUnused(path, source);
  }

  /** Single pictures fill whole screens: one that nobody shows for long is let go, and loaded again with its screen. */
  private forgetUnused(path: string, picture: FilePicture): void {
    picture.autoGarbageCollect = true;
    picture.on('unload', () => {
      const index = this.files.indexOf(picture);
      if (index < 0 || picture.resource) return; // it was read again for another size
      this.files.splice(index, 1);
      this.known.delete(path);
    });
  }

  private addFile(image: PictureData, file: PictureFile | undefined, resolution = 1): TextureSource {
    if (!file || typeof document === 'undefined')
      return new TextureSource({ width: image.width, height: image.height });
    const picture = new FilePicture(image as ImageBitmap, resolution, file);
    this.files.push(picture);
    this.onNew?.(picture);
    if (picture.isOutdated) void this.refresh();
    return picture;
  }

  /** After a change of the screen's size: one file after the other, as each takes much memory meanwhile. */
  async refresh(): Promise<void> {
    for (const picture of this.files) {
      if (!picture.isOutdated) continue;
      await picture.readAgain();
      this.onNew?.(picture);
    }
  }
}

export const pictures = new Pictures();

/** Pictures without a path that can be seen on the stage now. Of the 3D previews, no others need to be drawn. */
export const previewsInSight = new Set<Texture>();
