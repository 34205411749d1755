/**
 * Makes one font out of several free ones, each character from the first that has it and all equally heavy:
 * `npx tsx content/ui/fonts/merge.ts first.ttf second.ttf …` writes GhostRound.otf, which lies in the repository.
 * Take fonts whose strokes are nearly as wide as `stroke`. Now they are Lilita One, ZCOOL KuaiLe, M PLUS Rounded 1c
 * Medium, Noto Sans TC ExtraBold and Noto Sans SC ExtraBold.
 * It holds the Latin letters, common signs, all characters of the simplified and traditional base sets and those
 * of `rare.txt`: add to that file what the build finds missing.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import opentype from 'opentype.js';
import { embolden, strokeOf } from './weight';

const em = 1000;
/** How wide the strokes of Chinese characters are made. */
const stroke = 106;

const isChinese = (character: string) => /^\p{Script=Han}$/u.test(character);

/** All characters of a two-byte set of the given lead and trail bytes. */
function characters(set: string, leads: [number, number], trails: [number, number][]): string[] {
  const decoder = new TextDecoder(set);
  const found: string[] = [];
  for (let lead = leads[0]; lead <= leads[1]; lead++)
    for (const [from, to] of trails)
      for (let trail = from; trail <= to; trail++) found.push(decoder.decode(new Uint8Array([lead, trail])));
  return found.filter(isChinese);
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

/** By how much the strokes of these characters have to grow on each side; a part of them tells for all. */
function growth(characters: readonly string[], font: opentype.Font): number {
  const strokes = characters
    .filter((character, i) => i % 10 === 0 && isChinese(character))
    .map((character) => strokeOf(font.charToGlyph(character).getPath(0, 0, em), em));
  return strokes.length > 0 ? (stroke - strokes.reduce((sum, x) => sum + x) / strokes.length) / 2 : 0;
}

const glyphs = [
  new opentype.Glyph({ name: '.notdef', unicode: 0, advanceWidth: em, path: new opentype.Path() }),
];
for (const file of process.argv.slice(2)) {
  const font = opentype.parse(new Uint8Array(readFileSync(file)).buffer);
  const taken = [...wanted].filter((character) => font.charToGlyphIndex(character));
  const grown = growth(taken, font);
  for (const character of taken) {
    const glyph = font.charToGlyph(character);
    const path = glyph.getPath(0, 0, em);
    if (isChinese(character)) embolden(path, grown);
    flip(path);
    const code = character.codePointAt(0)!;
    const advanceWidth = Math.round(((glyph.advanceWidth ?? em) * em) / font.unitsPerEm);
    glyphs.push(new opentype.Glyph({ name: `u${code.toString(16)}`, unicode: code, advanceWidth, path }));
    wanted.delete(character);
  }
  console.log(`${taken.length} from ${file}, strokes ${(grown * 2).toFixed()} wider`);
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
