import { CanvasSource, Texture, TextureSource } from '../pixi';
import type { TextBlock } from './layout';
import { cssFont, fontState } from './measure';

export type Align = 'left' | 'center' | 'right';
const share: Record<Align, number> = { left: 0, center: 0.5, right: 1 };

/** Part of the letters' size from a line's middle down to the line on which letters stand. */
const standing = 0.37;
const maxPixels = 4096;

/** A drawn text. Equal texts share one; it is freed with its last user. */
export interface TextPicture {
  texture: Texture;
  /** Room around the text for outlines and slanted letters. */
  margin: number;
  width: number;
  height: number;
}

interface Shared extends TextPicture {
  users: number;
}

const drawn = new Map<string, Shared>();
let pixelsPerUnit = 1;

/** How many pixels of the screen a stage pixel takes. Texts drawn before keep their old sharpness until they change. */
export function setTextSharpness(scale: number): void {
  pixelsPerUnit = scale;
}

export function countTextPictures(): number {
  return drawn.size;
}

export function useTextPicture(block: TextBlock, align: Align): TextPicture {
  const key = keyOf(block, align);
  let picture = drawn.get(key);
  if (!picture) {
    picture = { ...drawText(block, align), users: 0 };
    drawn.set(key, picture);
  }
  picture.users += 1;
  return picture;
}

export function releaseTextPicture(picture: TextPicture): void {
  const shared = picture as Shared;
  shared.users -= 1;
  if (shared.users > 0) return;
  for (const [key, other] of drawn) if (other === shared) drawn.delete(key);
  shared.texture.destroy(true);
}

function keyOf({ lines, leading }: TextBlock, align: Align): string {
  const pieces = lines.map((line) =>
    line.pieces.map(({ text, style }) => [
      text,
      cssFont(style),
      style.color,
      style.stroke,
      style.strokeColor,
    ]),
  );
  return JSON.stringify([pixelsPerUnit, fontState(), leading, align, pieces]);
}

function drawText(block: TextBlock, align: Align): TextPicture {
  const styles = block.lines.flatMap((line) => line.pieces.map(({ style }) => style));
  const margin = Math.ceil(
    Math.max(2, ...styles.map((style) => style.stroke / 2 + style.size * (style.italic ? 0.3 : 0.12))),
  );
  const width = block.width + margin * 2;
  const height = block.height + margin * 2;
  const scale = Math.min(pixelsPerUnit, maxPixels / width, maxPixels / height);
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  const picture = { margin, width: size.width / scale, height: size.height / scale };
  if (typeof document === 'undefined')
    return { ...picture, texture: new Texture({ source: new TextureSource(size) }) };
  const canvas = Object.assign(document.createElement('canvas'), size);
  const pen = canvas.getContext('2d')!;
  pen.scale(scale, scale);
  pen.translate(margin, margin);
  pen.lineJoin = 'round';
  writeLines(pen, block, align, 'stroke');
  writeLines(pen, block, align, 'fill');
  return { ...picture, texture: new Texture({ source: new CanvasSource({ resource: canvas }) }) };
}

/** All outlines come first, so that none covers the letter before it. */
function writeLines(
  pen: CanvasRenderingContext2D,
  block: TextBlock,
  align: Align,
  part: 'stroke' | 'fill',
): void {
  let top = 0;
  for (const line of block.lines) {
    const start = (block.width - line.width) * share[align];
    for (const { text, style, x } of line.pieces) {
      const y = top + line.height / 2 + style.size * standing;
      pen.font = cssFont(style);
      if (part === 'fill') {
        pen.fillStyle = style.color;
        pen.fillText(text, start + x, y);
      } else if (style.stroke > 0) {
        pen.strokeStyle = style.strokeColor;
        pen.lineWidth = style.stroke;
        pen.strokeText(text, start + x, y);
      }
    }
    top += line.height + block.leading;
  }
}
