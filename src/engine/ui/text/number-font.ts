import { Texture } from '../pixi';
import { fontArrived } from './measure';

interface Sign {
  x: number;
  y: number;
  width: number;
  height: number;
  xoffset: number;
  yoffset: number;
  xadvance: number;
}

/** Signs that are pictures, for numbers that come and go by the dozen. */
export interface NumberFont {
  texture: Texture;
  size: number;
  lineHeight: number;
  signs: ReadonlyMap<string, Sign>;
}

const fonts = new Map<string, NumberFont>();

/** Labels whose font has this name write with the pictures. */
export function registerFont(name: string, font: NumberFont): void {
  fonts.set(name, font);
  fontArrived();
}

export function numberFont(name: string): NumberFont | undefined {
  return fonts.get(name);
}

/** Reads the XML form of a ".fnt" file. */
export function parseFont(xml: string, texture: Texture = Texture.WHITE): NumberFont {
  const signs = [...xml.matchAll(/<char\s([^>]*)>/g)].map(([, text = '']) => {
    const { id = 0, ...sign } = numbersOf(text);
    return [String.fromCodePoint(id), sign as unknown as Sign] as const;
  });
  const { size = 1 } = numbersOf(/<info\s([^>]*)>/.exec(xml)?.[1]);
  const { lineHeight = size } = numbersOf(/<common\s([^>]*)>/.exec(xml)?.[1]);
  return { texture, size, lineHeight, signs: new Map(signs) };
}

function numbersOf(attributes = ''): Record<string, number> {
  return Object.fromEntries(
    [...attributes.matchAll(/(\w+)="(-?\d+)"/g)].map(([, name, value]) => [name, Number(value)]),
  );
}

export function numberWidth(text: string, { signs, size: own }: NumberFont, size: number): number {
  let width = 0;
  for (const sign of text) width += signs.get(sign)?.xadvance ?? own / 3;
  return (width * size) / own;
}

/** One rectangle for each sign, as `PictureView` takes them. Numbers change all the time: they fill the same list again. */
export function numberShape(
  text: string,
  font: NumberFont,
  size: number,
  left: number,
  top: number,
  shape: number[],
): number[] {
  const scale = size / font.size;
  const { width, height } = font.texture;
  let x = left;
  let at = 0;
  for (const letter of text) {
    const sign = font.signs.get(letter);
    if (sign) {
      shape[at++] = x + sign.xoffset * scale;
      shape[at++] = top + sign.yoffset * scale;
      shape[at++] = x + (sign.xoffset + sign.width) * scale;
      shape[at++] = top + (sign.yoffset + sign.height) * scale;
      shape[at++] = sign.x / width;
      shape[at++] = sign.y / height;
      shape[at++] = (sign.x + sign.width) / width;
      shape[at++] = (sign.y + sign.height) / height;
    }
    x += (sign?.xadvance ?? font.size / 3) * scale;
  }
  shape.length = at;
  return shape;
}
