import { GlTextureSystem, glUploadImageResource, TextureSource } from './pixi';
import { getSharpness } from './sharpness';

/** In Node, where nothing is drawn, the size is enough. */
export type PictureData = ImageBitmap | { width: number; height: number };

/** Where a picture comes from. */
export interface PictureFile {
  /** The screen's when it was read. */
  sharpness: number;
  /** Reads it as the screen shows it now. */
  read: () => Promise<PictureData>;
}

/**
 * A picture is read anew when the screen comes to another level: up to 1 a smaller one will do, and below 0.6 it needs
 * mipmaps, or thin lines would break up.
 */
const levelOfDetail = (sharpness: number) => Number(sharpness > 1) + Number(sharpness >= 0.6);

/** A picture from a file. Only the graphics card keeps it; if the card loses it, the file is read again. */
export class FilePicture extends TextureSource<ImageBitmap> {
  override uploadMethodId = 'file';

  /** `resolution` is the image's pixels to a stage pixel. */
  constructor(
    resource: ImageBitmap,
    resolution: number,
    private readonly file: PictureFile,
  ) {
    // its colours are already multiplied by its alpha, and the graphics card can't do it for bitmaps
    super({ resource, resolution, alphaMode: 'premultiplied-alpha' });
    this.chooseMipmaps();
  }

  /** The screen has got another size since. */
  get isOutdated(): boolean {
    return levelOfDetail(this.file.sharpness) !== levelOfDetail(getSharpness());
  }

  /** The old picture can be seen until then. */
  async readAgain(): Promise<void> {
    const { file, width, height } = this;
    const sharpness = getSharpness();
    file.sharpness = sharpness;
    const image = (await file.read()) as ImageBitmap;
    if (file.sharpness !== sharpness) return image.close(); // a newer one is on its way
    this.resource?.close();
    this.resource = image;
    this.unload();
    this.resize(width, height, image.width / width);
    this.chooseMipmaps();
  }

  private chooseMipmaps(): void {
    this.autoGenerateMipmaps = getSharpness() / this.resolution < 0.6;
    this.mipLevelCount = 1; // until it is uploaded
  }
}

GlTextureSystem.uploadExtensions.file = {
  id: 'file',
  upload(source, texture, gl, version) {
    const image: ImageBitmap | null = source.resource;
    if (image) {
      glUploadImageResource.upload(source, texture, gl, version);
      image.close();
      source.resource = null;
    } else {
      const { target, internalFormat, format, type } = texture;
      gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, null); // clear until then
      void (source as FilePicture).readAgain();
    }
  },
};
