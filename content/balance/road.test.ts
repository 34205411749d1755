import { expect, test } from 'vitest';
import type { Try } from './campaign';
import { roadOf } from './road';

test('a road is told by what each player has tried in each stretch', () => {
  const fight = (level: number, day: number, isWon: boolean, more: Partial<Try> = {}): Try => ({
    player: 'simple',
    seed: 1,
    kind: 'arena',
    chapter: 1,
    level,
    isWon,
    day,
    seconds: 100,
    ...more,
  });
  const { stretches, bosses } = roadOf([
    fight(1, 1, false),
    fight(1, 1, true),
    fight(2, 2, true, { kind: 'hides' }),
    fight(1, 1, true, { seed: 2 }),
    fight(2, 4, false, { seed: 2, kind: 'hides' }),
    fight(3, 5, true, { chapter: 3 }),
    fight(211, 2, true, { kind: 'boss', seconds: 90 }),
    fight(212, 3, true, { kind: 'boss', seconds: 130 }),
    fight(211, 2, true, { kind: 'boss', seconds: 110, seed: 2 }),
  ]);
  expect(stretches.map(({ chapters }) => chapters)).toEqual([
    [1, 2],
    [3, 4],
  ]);
  expect(stretches[0]).toMatchObject({ wins: { hides: 0.5 }, tries: 1.25, day: 3 });
  expect(stretches[0]!.wins.arena).toBeCloseTo(2 / 3);
  expect(bosses).toEqual([100, 130]);
});
