/** Pictures as plain pixels, as long as they are worked on. */
import sharp, { type Sharp } from 'sharp';

export interface Pixels {
  /** Red, green, blue and alpha of each pixel, row by row. */
  data: Buffer;
  width: number;
  height: number;
}

/** Ready to be changed further, or written into a file. */
export const toImage = ({ data, width, height }: Pixels): Sharp =>
  sharp(data, { raw: { width, height, channels: 4 } });
