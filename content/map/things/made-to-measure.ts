/** What each room of the haunted house needs in a size of its own: walls and rugs. */
import { run, tone } from '../../model/paint';
import type { Piece } from '../../model/skin';
import { box } from '../../model/solid';
import { flat, type Sheet } from './flat';
import { gold, piece, plaster, red, type Thing } from './thing';

const wallHeight = 2.7;
const thick = 0.24;
const dark = '#5a3a5f';

/** They divide a wall's plaster, at even distances of about 2.2 units. */
function postsOf(long: number): Piece[] {
  const fields = Math.max(1, Math.round(long / 2.2));
  return Array.from({ length: fields - 1 }, (_, i) =>
    piece(
      box([((i + 1) / fields - 0.5) * long, 1.62, 0], [0.1, 0.96, thick + 0.04], 0.02),
      [tone(red, 0.35), tone(red, 0.55)],
      24,
      0.06,
    ),
  );
}

/** A straight piece of wall along x, `long` units from end to end. */
export const wall = (long: number): Thing => ({
  block: [long / 2, thick],
  pieces: [
    piece(box([0, 0.35, 0], [long / 2, 0.36, thick + 0.05], 0.04), [tone(dark, 0.6), dark], 24, 0.14),
    piece(
      box([0, 1.5, 0], [long / 2, 0.95, thick], 0.03),
      [tone(plaster, 0.45), tone(plaster, 0.8)],
      24,
      0.14,
    ),
    piece(box([0, wallHeight - 0.12, 0], [long / 2, 0.16, thick + 0.1], 0.05), run(dark, 0.3), 24, 0.14),
    ...postsOf(long),
  ],
});

/** Lies in the middle of a room, half as wide and half as deep as said. */
export function rug(colour: string, wide: number, deep: number): Thing {
  const sheet = (paint: string, x: number, z: number): Sheet => [
    paint,
    [
      [-x, -z],
      [-x, z],
      [x, z],
      [x, -z],
    ],
  ];
  const star = (paint: string, size: number): Sheet => [
    paint,
    [
      [-size, 0],
      [0, size],
      [size, 0],
      [0, -size],
    ],
  ];
  const least = Math.min(wide, deep);
  return flat([
    sheet(tone(gold, 0.72), wide, deep),
    sheet(tone(colour, 0.45), wide - 0.16, deep - 0.16),
    sheet(tone(colour, 0.75), wide - 0.6, deep - 0.6),
    star(tone(gold, 0.72), least * 0.56),
    star(tone(colour, 0.5), least * 0.46),
  ]);
}
