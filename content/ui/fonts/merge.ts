/**
 * Makes one font out of several free ones, each character from the first that has it:
 * `npx tsx content/ui/fonts/merge.ts first.ttf second.ttf …` writes GhostRound.otf, which lies in the repository.
 * It holds the Latin letters, common signs and all characters of the simplified and traditional base sets.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import opentype from 'opentype.js';

const em = 1000;

/** All characters of a two-byte set of the given lead and trail bytes. */
function characters(set: string, leads: [number, number], trails: [number, number][]): string[] {
  const decoder = new TextDecoder(set);
  const found: string[] = [];
  for (let lead = leads[0]; lead <= leads[1]; lead++)
    for (const [from, to] of trails)
      for (let trail = from; trail <= to; trail++) found.push(decoder.decode(new Uint8Array([lead, trail])));
  return found.filter((c) => /^\p{Script=Han}$/u.test(c));
}

const wanted = new Set<string>([
  ...Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)),
  ...'·…—–‘’“”×÷°±％、。〈〉《》「」『』【】〔〕〖〗！（），：；？～￥＋－＝／％＆＠＃｜①②③④⑤⑥⑦⑧⑨⑩→←↑↓★☆●○◆◇■□▲△▼▽♥♪√',
  ...characters('gbk', [0xb0, 0xf7], [[0xa1, 0xfe]]),
  ...characters(
    'big5',
    [0xa4, 0xc6],
    [
      [0x40, 0x7e],
      [0xa1, 0xfe],
    ],
  ),
]);

/** Paths are drawn downwards on a page and upwards in a font. */
function flip(path: opentype.Path) {
  for (const c of path.commands as { y?: number; y1?: number; y2?: number }[])
    for (const key of ['y', 'y1', 'y2'] as const) if (c[key] !== undefined) c[key] = -Math.round(c[key]);
}

const glyphs = [
  new opentype.Glyph({ name: '.notdef', unicode: 0, advanceWidth: em, path: new opentype.Path() }),
];
for (const file of process.argv.slice(2)) {
  const font = opentype.parse(new Uint8Array(readFileSync(file)).buffer);
  const before = wanted.size;
  for (const character of [...wanted]) {
    const glyph = font.charToGlyph(character);
    if (!glyph?.index) continue;
    const path = glyph.getPath(0, 0, em);
    flip(path);
    const code = character.codePointAt(0)!;
    const advanceWidth = Math.round(((glyph.advanceWidth ?? em) * em) / font.unitsPerEm);
    glyphs.push(new opentype.Glyph({ name: `u${code.toString(16)}`, unicode: code, advanceWidth, path }));
    wanted.delete(character);
  }
  console.log(`${before - wanted.size} from ${file}`);
}
console.log(`no font has: ${[...wanted].join('')}`);

const font = new opentype.Font({
  familyName: 'Ghost Round',
  styleName: 'Regular',
  unitsPerEm: em,
  ascender: 880,
  descender: -120,
  glyphs,
});
const target = fileURLToPath(new URL('./GhostRound.otf', import.meta.url));
writeFileSync(target, Buffer.from(font.toArrayBuffer()));
