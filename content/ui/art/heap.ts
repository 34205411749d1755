/** Heaps of money, from a handful to a treasure. */
import { layers, type Picture, put } from '../picture';

/** Lays `rows` rows of a thing on each other, each one narrower than the row below it. */
export function heap(thing: Picture, width: number, rows: number): Picture {
  const size = thing.width;
  const rise = size * 0.42;
  const height = size * 1.1 + rise * (rows - 1);
  const laid = Array.from({ length: rows }, (_, row) => {
    const count = rows - row + 1;
    const room = (width - size) * (1 - row / (rows + 0.6));
    return Array.from({ length: count }, (_, i) => {
      const x = (width - size - room) / 2 + (room * i) / (count - 1);
      const sag = Math.sin((i * Math.PI) / (count - 1)) * size * 0.1;
      return put(thing, x, height - size * 1.1 - rise * row + sag);
    });
  });
  return layers(width, Math.ceil(height), ...laid.flat());
}
