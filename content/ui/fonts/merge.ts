/**
 * Makes one font out of several free ones, each character from the first that has it:
 * `npx tsx content/ui/fonts/merge.ts first.ttf second.ttf …` writes GhostRound.otf, which lies in the repository.
 * It holds the Latin letters, common signs, all characters of the simplified and traditional base sets and those
 * of `rare.txt`: add to that file what the build finds missing.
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

const here = (name: string) => fileURLToPath(new URL(name, import.meta.url));

const wanted = new Set<string>([
  ...readFileSync(here('rare.txt'), 'utf8').trim(),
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

/** Paths are drawn downwards on a page and upwards in a font. Whole numbers keep the file small. */
function flip(path: opentype.Path) {
  for (const c of path.commands as unknown as Record<string, number>[]) {
    for (const key of ['x', 'x1', 'x2']) if (key in c) c[key] = Math.round(c[key]!);
    for (const key of ['y', 'y1', 'y2']) if (key in c) c[key] = -Math.round(c[key]!);
  }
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
writeFileSync(here('GhostRound.otf'), Buffer.from(font.toArrayBuffer()));
