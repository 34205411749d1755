/** How a stretch of text looks. */
export interface TextStyle {
  font: string;
  /** Height of the letters' line in stage pixels. */
  size: number;
  color: string;
  bold: boolean;
  italic: boolean;
  /** Width of the outline; its inner half lies under the letters. */
  stroke: number;
  strokeColor: string;
  /** Colour of the tag on which the letters stand, if there is one. */
  tag: string;
}

export const plainStyle: Readonly<TextStyle> = {
  font: 'SansFont',
  size: 24,
  color: '#ffffff',
  bold: false,
  italic: false,
  stroke: 0,
  strokeColor: '#000000',
  tag: '',
};

export function scaled(style: TextStyle, factor: number): TextStyle {
  return factor === 1 ? style : { ...style, size: style.size * factor, stroke: style.stroke * factor };
}

/** Systems name their Chinese fonts differently; signs that a font lacks come from the next one. */
const fallbacks = '"PingFang SC", "Noto Sans CJK SC", "Noto Sans SC", "Microsoft YaHei", sans-serif';

export function cssFont({ font, size, bold, italic }: TextStyle): string {
  return `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${size}px "${font}", ${fallbacks}`;
}

const hasCanvas = typeof document !== 'undefined';
const pen = hasCanvas ? document.createElement('canvas').getContext('2d') : null;
const measuredSize = 100;
const maxRemembered = 4000;
const widths = new Map<string, number>();

const digits = /^[\d+\-.,/:%]{2,}$/;

/** Widths grow evenly with the size, so each text is measured once for all sizes, and numbers sign by sign. */
export function textWidth(text: string, style: TextStyle): number {
  if (digits.test(text)) {
    let sum = 0;
    for (const sign of text) sum += textWidth(sign, style);
    return sum;
  }
  const font = cssFont({ ...style, size: measuredSize });
  const key = `${font}|${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    if (widths.size >= maxRemembered) widths.clear();
    width = measure(text, font);
    widths.set(key, width);
  }
  return (width * style.size) / measuredSize;
}

function measure(text: string, font: string): number {
  if (!pen) return widthWithoutFonts(text);
  pen.font = font;
  return pen.measureText(text).width;
}

/** In Node: a Chinese sign is as wide as it is high, any other half as wide. */
function widthWithoutFonts(text: string): number {
  let width = 0;
  for (const sign of text) width += sign.codePointAt(0)! >= 0x2e80 ? measuredSize : measuredSize / 2;
  return width;
}

let state = 0;

/** Changes whenever all texts have to be drawn anew. */
export function textState(): number {
  return state;
}

export function redrawTexts(): void {
  state += 1;
}

/** Letters of the new font have other widths than the ones shown so far. */
export function fontArrived(): void {
  widths.clear();
  // Safari looks for a font only when it differs from the last one
  if (pen) pen.font = '1px serif';
  redrawTexts();
}
