/*
 * Checks the packer on a tiny font built in memory. One test packs it under two dates and expects
 * equal bytes; the other walks through the packed file by hand, unpacks its body and compares that
 * with the font's own tables.
 */
import { brotliDecompressSync } from 'node:zlib';
import opentype from 'opentype.js';
import { afterEach, expect, test, vi } from 'vitest';
import { woff2 } from './woff2';

afterEach(() => vi.useRealTimers());

function makeFont(): Buffer {
  const glyph = (name: string, unicode: number) => {
    const path = new opentype.Path();
    path.moveTo(0, 0);
    path.lineTo(500, 0);
    path.lineTo(0, 700);
    path.close();
    return new opentype.Glyph({ name, unicode, advanceWidth: 600, path });
  };
  const glyphs = [glyph('.notdef', 0), glyph('a', 97)];
  const settings = {
    familyName: 'Test',
    styleName: 'Regular',
    unitsPerEm: 1000,
    ascender: 800,
    descender: -200,
  };
  return Buffer.from(new opentype.Font({ ...settings, glyphs }).toArrayBuffer());
}

test('a font made on another day has the same bytes', () => {
  const today = woff2(makeFont());
  vi.useFakeTimers({ now: Date.now() + 86_400_000 });
  expect(woff2(makeFont())).toEqual(today);
});

test('the packed font holds the tables as they were', () => {
  const font = makeFont();
  const packed = woff2(font);
  expect(packed.toString('latin1', 0, 4)).toBe('wOF2');
  expect(packed.readUInt32BE(8)).toBe(packed.length);
  // Packing has cleared the dates and the sum in `font` itself, as a subarray shares its memory,
  // so these tables are cleared too and can match.
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
    const row = 12 + i * 16;
    const from = font.readUInt32BE(row + 8);
    return font.subarray(from, from + font.readUInt32BE(row + 12));
  });
  // behind the head and a row for each table: its kind, perhaps its name, and its length in groups of seven bits
  let start = 48;
  for (const _ of tables) {
    // After 63 come four bytes of name; a byte above 127 says that the length goes on, as in 129,
    // 72 for 200.
    if (packed[start++] === 63) start += 4;
    while (packed[start++]! > 127);
  }
  const body = packed.subarray(start, start + packed.readUInt32BE(20));
  expect(brotliDecompressSync(body)).toEqual(Buffer.concat(tables));
});
