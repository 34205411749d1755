import { type TextStyle, textWidth } from './measure';

/** Text in one style. */
export interface Run {
  text: string;
  style: TextStyle;
}

interface Piece extends Run {
  x: number;
  width: number;
}

export interface Line {
  pieces: Piece[];
  width: number;
  height: number;
}

export interface TextBlock {
  lines: Line[];
  width: number;
  height: number;
  /** Extra distance between lines. */
  leading: number;
}

/** Height of a line in sizes of its letters. */
export const lineHeight = 1.2;

/** A word, or a Chinese sign, each with the marks that must not end or begin a line. */
const word = /[（《“「【]*(?:[^\s\u2e80-\uffff]+|[^\s，。！？、：；）》」】])[，。！？、：；）》」”】…～]*/u;
const other = /[，。！？、：；）》」】]+|[^\S\n]+|\n/u;

/** What may not be torn apart: words with non-breaking spaces between them, or the space between other words. */
const units = new RegExp(`${word.source}(?:\u00a0+${word.source})*|${other.source}`, 'gu');

/** Sets text in lines no wider than `maxWidth`. Breaks stand between words and between Chinese signs. */
export function layoutText(runs: readonly Run[], maxWidth = Infinity, leading = 0): TextBlock {
  const lines: Line[] = [];
  let line = startLine(runs[0]?.style);
  const endLine = (style: TextStyle) => {
    lines.push(line);
    line = startLine(style);
  };
  for (const { text, style } of runs) {
    for (const unit of maxWidth === Infinity ? wholeLines(text) : fitting(text, style, maxWidth)) {
      if (unit === '\n') {
        endLine(style);
        continue;
      }
      const width = textWidth(unit, style);
      const isSpace = unit.trim() === '';
      if (line.width > 0 && line.width + width > maxWidth && !isSpace) endLine(style);
      if (isSpace && line.width === 0 && lines.length > 0) continue;
      append(line, unit, style, width);
    }
  }
  lines.push(line);
  const height = lines.reduce((sum, { height }) => sum + height, 0) + leading * (lines.length - 1);
  return { lines, width: Math.max(...lines.map(({ width }) => width)), height, leading };
}

function startLine(style?: TextStyle): Line {
  return { pieces: [], width: 0, height: (style?.size ?? 0) * lineHeight };
}

function wholeLines(text: string): string[] {
  return text.split(/(\n)/).filter(Boolean);
}

/** The text's units; one that is wider than a line falls apart into its signs. */
function fitting(text: string, style: TextStyle, maxWidth: number): string[] {
  return (text.match(units) ?? []).flatMap((unit) => (textWidth(unit, style) > maxWidth ? [...unit] : unit));
}

function append(line: Line, text: string, style: TextStyle, width: number): void {
  const last = line.pieces.at(-1);
  if (last?.style === style) {
    last.text += text;
    last.width += width;
  } else line.pieces.push({ text, style, x: line.width, width });
  line.width += width;
  line.height = Math.max(line.height, style.size * lineHeight);
}
