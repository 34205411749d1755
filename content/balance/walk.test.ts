import { expect, test } from 'vitest';
import type { Leg, Try } from './campaign';
import type { Crew } from './crew';
import { walk } from './walk';

/** Everybody wins at once, and each fight takes so long. */
function walkWith(seconds: number) {
  const legs: Leg[] = [];
  const pass = ({ player, seed, levels }: Leg): Try[] =>
    levels.map(({ id, day }) => {
      const chapter = Math.ceil(id / 12);
      const place = (id - 1) % 12;
      const kind = place % 3 ? 'arena' : place === 9 ? 'seeks' : 'hides';
      return { player, seed, kind, chapter, level: id, isWon: true, day, seconds };
    });
  const crew = {
    do: async (_: string, tasks: Leg[]) => {
      legs.push(...tasks);
      return tasks.map(pass);
    },
  } as unknown as Pick<Crew, 'do'>;
  return walk(crew, 'simple', 5, 1).then((tries) => ({ legs, tries }));
}

test('twelve levels of 50 seconds take a day with what lies between them', async () => {
  const { tries } = await walkWith(50);
  const dayOf = (level: number) => tries.find((one) => one.level === level)!.day;
  expect([1, 13, 25, 37].map((level) => Math.round(10 * dayOf(level)) / 10)).toEqual([1, 2, 3, 4]);
  expect(dayOf(19)).toBeCloseTo(2.5);
});

test('who comes to a night brings along how the last three have ended', async () => {
  const { legs } = await walkWith(50);
  const nights = legs.filter(({ seed, levels }) => seed === 5 && levels[0]!.id % 12 === 1);
  expect(nights.slice(0, 2).map((leg) => leg.nights)).toEqual([[], [true, true, true]]);
});
