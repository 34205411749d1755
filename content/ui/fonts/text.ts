/** The font of all texts: of the drawing font only those characters that the game can show. */
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import type { Build } from '../../job';
import { drawingFont } from '../picture';
import { woff2 } from './woff2';

const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

const build: Build = ({ characters }: { characters: string }, out) => {
  const wanted = [...latin, ...characters];
  const all = opentype.parse(new Uint8Array(readFileSync(drawingFont)).buffer);
  const missing = wanted.filter((character) => !all.charToGlyphIndex(character));
  if (missing.length > 0) throw new Error(`the font has no ${missing.join(' ')}`);

  const font = new opentype.Font({
    familyName: 'Ghost Round',
    styleName: 'Regular',
    unitsPerEm: all.unitsPerEm,
    ascender: all.ascender,
    descender: all.descender,
    glyphs: [all.glyphs.get(0), ...wanted.map((character) => all.charToGlyph(character))],
  });
  // The game asks for this name; browsers look at the bytes.
  out.write('font/TitleFont.ttf', woff2(Buffer.from(font.toArrayBuffer())));
};
export default build;
