import type { Run } from './layout';
import type { TextStyle } from './measure';

const signs: Record<string, string> = {
  lt: '<',
  gt: '>',
  amp: '&',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  '#39': "'",
};
const parts = /<(\/?)([a-z]+)((?:"[^"]*"|'[^']*'|[^'">])*)>|([^<]+|<)/gi;
const attributes = /([a-z-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s'"]+))/gi;

/** What a style or an attribute sets. */
const settings: Record<string, (value: string) => Partial<TextStyle>> = {
  color: (color) => ({ color }),
  'font-size': (size) => ({ size: Number.parseFloat(size) || 24 }),
  size: (size) => ({ size: Number.parseFloat(size) || 24 }),
  'font-family': (font) => ({ font: font.replaceAll(/["']/g, '') }),
  face: (font) => ({ font }),
  'font-weight': (weight) => ({ bold: weight === 'bold' || Number(weight) >= 600 }),
  'font-style': (style) => ({ italic: style === 'italic' }),
  stroke: (width) => ({ stroke: Number.parseFloat(width) || 0 }),
  'stroke-color': (strokeColor) => ({ strokeColor }),
};

const tags: Record<string, Partial<TextStyle>> = {
  b: { bold: true },
  i: { italic: true },
  span: {},
  font: {},
};

function stylesOf(text: string): Partial<TextStyle> {
  const pairs = [...text.matchAll(attributes)].flatMap(([, name = '', ...values]) => {
    const value = values.find((each) => each !== undefined) ?? '';
    if (name.toLowerCase() !== 'style') return [[name.toLowerCase(), value] as const];
    return value.split(';').map((rule) => {
      const [key = '', setting = ''] = rule.split(':');
      return [key.trim().toLowerCase(), setting.trim()] as const;
    });
  });
  return Object.assign({}, ...pairs.map(([name, value]) => settings[name]?.(value)));
}

/**
 * Text with span, font, b, i and br to text in styles. Other tags are left out, their text stays. Nothing of it ever
 * becomes a part of the page.
 */
export function readMarkup(markup: string, plain: TextStyle): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; style: TextStyle }[] = [];
  for (const [, closes, tag, rest, text] of markup.matchAll(parts)) {
    const style = open.at(-1)?.style ?? plain;
    const name = tag?.toLowerCase() ?? '';
    if (text !== undefined) runs.push({ text: plainText(text), style });
    else if (name === 'br') runs.push({ text: '\n', style });
    else if (tags[name] && !closes)
      open.push({ tag: name, style: { ...style, ...tags[name], ...stylesOf(rest ?? '') } });
    else if (open.at(-1)?.tag === name) open.pop();
  }
  return runs;
}

function plainText(text: string): string {
  return text.replace(/&(#?\w+);/g, (whole, name: string) => signs[name] ?? whole);
}
