import type { TextBlock } from './layout';
import { cssFont, type TextStyle, textState, textWidth } from './measure';
import { type Drawing, drawTexture, shareDrawing } from './shared-drawing';

export type Align = 'left' | 'center' | 'right';
/** Part of the free room that lies left of a text. */
export const shares: Record<Align, number> = { left: 0, center: 0.5, right: 1 };

/** The font draws Chinese with hair-thin lines. */
const chinese = /[\u3400-\u9fff]/;
/** Width of the line that makes such letters bolder, as a part of their size. Dense ones would clog within an outline. */
const bolder = 0.035;
const boldEnough = 0.022;
/** Part of the letters' size from a line's middle down to the line on which letters stand. */
const standing = 0.37;

export interface TextPicture extends Drawing {
  /** Room around the text for outlines and slanted letters. */
  margin: number;
  width: number;
  height: number;
}

export function useTextPicture(block: TextBlock, align: Align): TextPicture {
  const pieces = block.lines.map((line) => line.pieces.map(({ text, style }) => [text, styleKey(style)]));
  return shareDrawing(JSON.stringify([block.leading, align, pieces]), () => drawText(block, align));
}

export function styleKey(style: TextStyle): string {
  return `${textState()} ${cssFont(style)} ${style.color} ${style.stroke} ${style.strokeColor} ${style.tag}`;
}

export function marginOf(style: TextStyle): number {
  const { stroke, size, italic } = style;
  return Math.ceil(Math.max(2, tagEdge(style), stroke / 2 + size * (italic ? 0.3 : 0.12)));
}

/** How far a tag reaches over both ends of its text. */
export function tagEdge({ tag, size }: TextStyle): number {
  return tag ? size * 0.3 : 0;
}

function drawText(block: TextBlock, align: Align): TextPicture {
  const margin = Math.max(...block.lines.flatMap((line) => line.pieces.map(({ style }) => marginOf(style))));
  const picture = drawTexture(block.width + margin * 2, block.height + margin * 2, (pen) => {
    pen.translate(margin, margin);
    writeLines(pen, block, align, drawTag);
    // all outlines come first, so that none covers the letter before it
    writeLines(pen, block, align, writeOutline);
    writeLines(pen, block, align, writeLetters);
  });
  return { ...picture, margin };
}

type Write = (
  pen: CanvasRenderingContext2D,
  text: string,
  style: TextStyle,
  x: number,
  middle: number,
) => void;

function writeLines(pen: CanvasRenderingContext2D, block: TextBlock, align: Align, write: Write): void {
  let top = 0;
  for (const line of block.lines) {
    const start = (block.width - line.width) * shares[align];
    for (const { text, style, x } of line.pieces) write(pen, text, style, start + x, top + line.height / 2);
    top += line.height + block.leading;
  }
}

const drawTag: Write = (pen, text, style, x, middle) => {
  if (!style.tag) return;
  const edge = tagEdge(style);
  // the thick line around a smaller box makes its corners round
  const box = [x, middle - style.size * 0.27, textWidth(text, style), style.size * 0.54] as const;
  pen.fillStyle = pen.strokeStyle = style.tag;
  pen.lineWidth = edge * 2;
  pen.fillRect(...box);
  pen.strokeRect(...box);
};

export const writeLetters: Write = (pen, text, style, x, middle) => {
  pen.font = cssFont(style);
  pen.fillStyle = style.color;
  pen.fillText(text, x, middle + style.size * standing);
  if (!chinese.test(text)) return;
  pen.strokeStyle = style.color;
  pen.lineWidth = style.size * (style.stroke ? boldEnough : bolder);
  pen.strokeText(text, x, middle + style.size * standing);
};

export const writeOutline: Write = (pen, text, style, x, middle) => {
  if (!style.stroke) return;
  pen.font = cssFont(style);
  pen.strokeStyle = style.strokeColor;
  pen.lineWidth = style.stroke;
  pen.strokeText(text, x, middle + style.size * standing);
};
