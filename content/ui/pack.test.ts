/*
 * Packs 120 varied but repeatable boxes and counts how often each pixel of the sheet is covered.
 */
import { expect, test } from 'vitest';
import { type Box, pack } from './pack';

const boxes: Box[] = Array.from({ length: 120 }, (_, i) => ({
  width: 10 + ((i * 37) % 90),
  height: 8 + ((i * 53) % 140),
}));

test('no two pictures of a sheet touch the same place, and little of it stays empty', () => {
  const { width, height, places } = pack(boxes);
  const taken = new Uint8Array(width * height);
  boxes.forEach((box, i) => {
    const { x, y } = places[i]!;
    // Both edges are checked before counting: a box too far right would be counted in the next
    // row, and writes beyond a typed array are lost.
    expect(x + box.width).toBeLessThanOrEqual(width);
    expect(y + box.height).toBeLessThanOrEqual(height);
    for (let row = y; row < y + box.height; row++)
      for (let column = x; column < x + box.width; column++) taken[row * width + column]! += 1;
  });
  expect(taken.every((times) => times <= 1)).toBe(true);
  expect(taken.filter((times) => times === 1).length / taken.length).toBeGreaterThan(0.85);
});
