/** Packs a font as browsers like it best: less than half as long. */
import { brotliCompressSync, constants } from 'node:zlib';

/** Places in the format's list of known tables. */
const known = new Map(
  ['cmap', 'head', 'hhea', 'hmtx', 'maxp', 'name', 'OS/2', 'post'].map((tag, place) => [tag, place]),
).set('CFF ', 13);
const otherTag = 63;

/** A number in groups of seven bits, the highest first. */
function base128(value: number): number[] {
  const bytes = [value & 127];
  for (let rest = value >>> 7; rest > 0; rest >>>= 7) bytes.unshift((rest & 127) | 128);
  return bytes;
}

/** Takes a font with CFF outlines, whose tables go into the file as they are. */
export function woff2(font: Buffer): Buffer {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
    const row = 12 + i * 16;
    const [from, length] = [font.readUInt32BE(row + 8), font.readUInt32BE(row + 12)];
    return { tag: font.toString('latin1', row, row + 4), data: font.subarray(from, from + length) };
  });
  // the dates would make each build differ, and so would the sum over them, which readers work out anew
  tables
    .find(({ tag }) => tag === 'head')!
    .data.fill(0, 8, 12)
    .fill(0, 20, 36);
  const directory = tables.flatMap(({ tag, data }) => {
    const place = known.get(tag);
    return [
      ...(place === undefined ? [otherTag, ...Buffer.from(tag, 'latin1')] : [place]),
      ...base128(data.length),
    ];
  });
  const body = brotliCompressSync(Buffer.concat(tables.map(({ data }) => data)), {
    params: { [constants.BROTLI_PARAM_MODE]: constants.BROTLI_MODE_FONT },
  });
  const headLength = 48;
  const length = Math.ceil((headLength + directory.length + body.length) / 4) * 4;
  const file = Buffer.alloc(length);
  file.write('wOF2', 0, 'latin1');
  font.copy(file, 4, 0, 4);
  file.writeUInt32BE(length, 8);
  file.writeUInt16BE(tables.length, 12);
  file.writeUInt32BE(
    tables.reduce((sum, { data }) => sum + Math.ceil(data.length / 4) * 4, 12 + 16 * tables.length),
    16,
  );
  file.writeUInt32BE(body.length, 20);
  file.set(directory, headLength);
  body.copy(file, headLength + directory.length);
  return file;
}
