/*
 * Replaces chance by one letter per draw and compares the sides that SideDraw returns with the
 * expected ones.
 */
import { beforeAll, expect, test } from 'vitest';
import { drawFrom } from '../../app/utils/random';
import { RoleType } from '../../battle/rules/entity/kinds';
import { loadTables } from '../../data/fixtures';
import { RandomSource } from '../../engine/core/random';
import { SideDraw } from './side-draw';

beforeAll(loadTables);

/** Small letters are chance (mini, king), "v" is a video. */
test.each([
  ['two minis', 'mm', 'mk'],
  ['three kings', 'kkk', 'kkm'],
  ['a mini, a video, a king', 'mvk', 'mkm'],
])('nobody draws a side three times in a row: %s', (_, chances, expected) => {
  // Kept for the whole row, as it counts repeats. In "mm" the first mini repeats the assumed one,
  // the second brings the count to 2 and becomes a king.
  const draw = new SideDraw();
  const sides = [...chances].map((chance) => {
    const source = Object.assign(new RandomSource(1), { next: () => (chance === 'm' ? 0.1 : 0.9) });
    const side = drawFrom(source, () => draw.setGuarantee(false, chance === 'v'));
    return side === RoleType.GhostMini ? 'm' : 'k';
  });
  expect(sides.join('')).toBe(expected);
});
