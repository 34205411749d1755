/** Damage numbers: drawn characters, as a picture and its table of places. */
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import type { Build } from '../../job';
import { ink } from '../colours';
import { drawingFont, picture, render } from '../picture';
import { fade } from '../shapes';

export interface NumberLook {
  name: string;
  size: number;
  top: string;
  low: string;
  line?: string;
}

/** Digits, signs, and letters. Those that say how a blow went are drawn as `signs`. */
const characters = '0123456789+-.,x%!CGDKMB';
const gap = 2;

/** Every player understands these: a burst for a critical hit, a shield for a guarded one. Each fills a square of 100. */
const signs: Record<string, string> = {
  C: 'M50 0 L61 27 L88 14 L76 40 L100 52 L75 62 L84 90 L58 76 L44 100 L36 74 L9 84 L24 58 L0 44 L27 36 L17 10 L41 25 Z',
  G: 'M50 0 Q70 14 94 14 Q98 72 50 100 Q2 72 6 14 Q30 14 50 0 Z',
};
/** A dodge stands alone, and says so in a word that is the same in all languages. */
const words: Record<string, string> = { D: 'MISS' };
/** Of a sign, in parts of the letters' size. */
const sign = { size: 0.66, gap: 0.1, top: 0.71 };

const build: Build = async ({ name, size, top, low, line = ink }: NumberLook, out) => {
  const font = opentype.parse(new Uint8Array(readFileSync(drawingFont)).buffer);
  const edge = Math.ceil(size * 0.13);
  const base = Math.round(size * 0.82) + edge;
  const height = base + edge + Math.ceil(size * 0.1);
  const fill = fade(top, low);
  let x = 0;
  const cells = [...characters].map((character) => {
    const text = words[character] ?? character;
    const advance = Math.round(
      signs[character] ? size * (sign.size + sign.gap) : font.getAdvanceWidth(text, size),
    );
    const cell = { character, text, x, advance, width: advance + edge * 2 };
    x += cell.width + gap;
    return cell;
  });
  const drawn = cells.map((cell) => {
    const shape = signs[cell.character]?.replace(/\d+/g, (part) =>
      String((Number(part) / 100) * sign.size * size),
    );
    const at = (dy: number, more: string) =>
      shape
        ? `<path transform="translate(${cell.x + edge} ${base + dy - sign.top * size})" d="${shape}" ${more}/>`
        : `<text x="${cell.x + edge}" y="${base + dy}" font-family="Ghost Round" font-size="${size}" ${more}>${cell.text}</text>`;
    const outline = `fill="${line}" stroke="${line}" stroke-width="${size * 0.2}" stroke-linejoin="round"`;
    return at(size * 0.05, outline) + at(0, outline) + at(0, `fill="${fill.fill}"`);
  });
  const image = await render(picture(x, height, fill.def + drawn.join('')), 1)
    .png({ palette: true, effort: 9 })
    .toBuffer();
  out.write(`res/font/${name}.png`, image);

  const chars = cells.map(
    (cell) =>
      `<char id="${cell.character.codePointAt(0)}" x="${cell.x}" y="0" width="${cell.width}" height="${height}" xoffset="${-edge}" yoffset="0" xadvance="${cell.advance}" page="0" chnl="15"/>`,
  );
  out.write(
    `res/font/${name}.fnt`,
    `<?xml version="1.0"?>
<font>
<info face="${name}" size="${size}" padding="0,0,0,0" spacing="0,0"/>
<common lineHeight="${height}" base="${base}" scaleW="${x}" scaleH="${height}" pages="1"/>
<pages><page id="0" file="${name}.png"/></pages>
<chars count="${cells.length}">
${chars.join('\n')}
</chars>
</font>
`,
  );
};
export default build;
