/** What every picture is: SVG text of a known size. Shapes are put together from smaller ones. */
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import type { Sharp } from 'sharp';
import type { Slice } from '../../src/engine/ui/description';
import { type Pixels, toImage } from '../pixels';
import { addLine, withoutLine } from './line';

export interface Picture {
  /** Size in stage pixels (the stage is 750 wide). */
  width: number;
  height: number;
  /** What is inside the `<svg>`. */
  svg: string;
  /** Borders that keep their size when the picture is stretched. */
  slice?: Slice;
  /** Of the finished picture, only what lies under this drawing is seen. */
  cut?: string;
}

export const picture = (width: number, height: number, svg: string, slice?: Slice): Picture => ({
  width,
  height,
  svg,
  ...(slice && { slice }),
});

/** Puts a picture into another one; without a size it keeps its own. */
export const put = (
  p: Picture,
  x: number,
  y: number,
  width = p.width,
  height = (width * p.height) / p.width,
) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${p.width} ${p.height}" preserveAspectRatio="none">${p.svg}</svg>`;

/** A drawing inside a square of 100, or of `box`, at the size that is wanted. */
export const sized = (size: number, svg: string, box = 100): Picture =>
  picture(size, size, put(picture(box, box, svg), 0, 0, size));

/** Several pieces on top of each other. */
export const layers = (width: number, height: number, ...pieces: string[]): Picture =>
  picture(width, height, pieces.join(''));

/** A photograph or a drawn model as part of a picture. */
export const pixels = (png: Uint8Array, width: number, height = width): Picture =>
  picture(
    width,
    height,
    `<image width="${width}" height="${height}" href="data:image/png;base64,${Buffer.from(png).toString('base64')}"/>`,
  );

/** The font in which pictures write; it has the Latin letters and the common Chinese characters. */
export const drawingFont = fileURLToPath(new URL('./fonts/GhostRound.otf', import.meta.url));

/** Draws a picture, `scale` times finer than the stage. */
export function draw(p: Picture, scale: number): Pixels {
  const drawn = paint(p, scale);
  if (p.cut) {
    const { data: mask } = paint({ ...p, svg: p.cut }, scale);
    drawn.data.forEach((value, i) => {
      drawn.data[i] = Math.round((value * mask[i | 3]!) / 255);
    });
  }
  divide(drawn.data);
  return drawn;
}

function paint(p: Picture, scale: number): Pixels {
  const { svg, line } = withoutLine(p);
  const hasText = svg.includes('<text');
  const image = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${p.width}" height="${p.height}">${svg}</svg>`,
    {
      fitTo: { mode: 'zoom', value: scale },
      font: { loadSystemFonts: false, ...(hasText && { fontFiles: [drawingFont] }) },
    },
  ).render();
  const { pixels: data, width, height } = image;
  if (line) addLine({ data, width, height }, line, scale);
  return { data, width, height };
}

/** The drawn colours are multiplied by their alpha; files want them as they are. */
function divide(data: Buffer): void {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    const part = alpha / 255;
    for (let k = i; k < i + 3; k++) data[k] = Math.min(255, data[k]! / part + 0.5);
  }
}

/** The same, ready to be written into a file. */
export const render = (p: Picture, scale: number): Sharp => toImage(draw(p, scale));
