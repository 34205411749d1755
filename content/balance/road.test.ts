/*
 * Feeds `roadOf` with short lists of tries made by `fight` and checks the stretches, walls, walks
 * and boss times that come out. The thresholds in `road.ts` decide which levels are named, so
 * changing them there moves the expected levels here.
 */
import { expect, test } from 'vitest';
import type { Try } from './campaign';
import { reportOnRoad, roadOf } from './road';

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

test('a road is told by what each player has tried in each stretch', () => {
  // Level 1 takes 3 tries for 2 seeds and level 2 takes 2 for 2, so the mean is (1.5 + 1) / 2 =
  // 1.25. Day 2.6 is cut to 2, and boss 211 takes (90 + 110) / 2 = 100 seconds.
  const { stretches, bosses } = roadOf([
    fight(1, 1, false),
    fight(1, 1, true),
    fight(2, 2.6, true, { kind: 'hides' }),
    fight(1, 1, true, { seed: 2 }),
    fight(2, 2.6, false, { seed: 2, kind: 'hides' }),
    fight(3, 5, true, { chapter: 3 }),
    fight(211, 2, true, { kind: 'boss', seconds: 90 }),
    fight(212, 3, true, { kind: 'boss', seconds: 130 }),
    fight(211, 2, true, { kind: 'boss', seconds: 110, seed: 2 }),
  ]);
  expect(stretches.map(({ chapters }) => chapters)).toEqual([
    [1, 2],
    [3, 4],
  ]);
  expect(stretches[0]).toMatchObject({ wins: { hides: 0.5 }, tries: 1.25, day: 2 });
  expect(stretches[0]!.wins.arena).toBeCloseTo(2 / 3);
  expect(bosses).toEqual([100, 130]);
});

test('a wall is named however many levels are harder, and each level is compared with the last one of its kind', () => {
  const few = [3, 4, 5, 6, 7].map((level) => fight(level, 1, false));
  // Level 8 is won by all four seeds and level 9 by three, a fall of 0.25, which is above the 0.15
  // allowed. The five lost levels already fill the usual list, so level 9 is named only as a wall.
  const nights = [8, 9].flatMap((level) =>
    [1, 2, 3, 4].map((seed) => fight(level, 1, level === 8 || seed > 1, { seed, kind: 'seeks' })),
  );
  const { hardest } = roadOf([fight(1, 1, true), ...few, ...nights]);
  expect(hardest.map(({ level }) => level)).toEqual([3, 4, 5, 6, 7, 9]);
  expect(hardest.at(-1)).toMatchObject({ wins: 0.75, fall: 0.25, fights: 4 });
});

test('a walk and a slog are named, but the first levels may be easy', () => {
  // Leaving out the first ten levels, only the rows 15 to 24 and 16 to 25 avoid both defeats; the
  // earlier one wins the tie.
  const lost = [14, 26];
  const road = roadOf(Array.from({ length: 27 }, (_, n) => fight(n + 1, 1, !lost.includes(n + 1))));
  expect(road.easiest).toEqual([{ player: 'simple', levels: [15, 24], wins: 1 }]);
  expect(reportOnRoad(road)).toContain('Below 30 %: nothing');
  const slog = roadOf([
    fight(1, 1, true),
    fight(2, 1, true, { kind: 'seeks' }),
    fight(3, 1, false, { kind: 'hides' }),
  ]);
  expect(reportOnRoad(slog)).toContain('Below 30 %: simple, hides in chapters 1 to 2 (0 %)');
});
