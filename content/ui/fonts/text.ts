/** The font of all texts: of the drawing font only those characters that the game can show. */
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import type { Build } from '../../job';
import { drawingFont } from '../picture';
import { woff2 } from './woff2';

const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

/** Of `characters`, a new player sees only the `first` ones for a while. */
const build: Build = ({ characters, first }: { characters: string; first: string }, out) => {
  const all = opentype.parse(new Uint8Array(readFileSync(drawingFont)).buffer);
  // The game asks for these names; browsers look at the bytes.
  out.write('font/TitleFont.ttf', choose(all, characters));
  out.write('font/first/TitleFont.ttf', choose(all, first));
};
export default build;

function choose(all: opentype.Font, characters: string): Buffer {
  const wanted = [...latin, ...characters];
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
  return woff2(Buffer.from(font.toArrayBuffer()));
}
