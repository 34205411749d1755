/** The way of one of the stand-ins through the whole campaign. */

import { groupBy } from '../../src/app/utils/group-by';
import type { PlayerName } from '../../src/battle/rules/simulation/players';
import '../tables/battle';
import { Level } from '../tables/battle/campaign';
import { kinds, type Leg, type Try } from './campaign';
import type { Crew } from './crew';

const playedADay = 20 * 60;
/** As much time as a fight takes passes before the next one. */
const around = 2;
/** For each time that an arena is passed. There are fewer houses, and all kinds are to be known equally well. */
const passes = { arena: 3, hides: 3, seeks: 6, boss: 0 };
/** Days that the very first levels take. */
const firstPace = 0.2;

/**
 * Many pass each level, and all of them on the same day, so that the levels of a chapter can be fought at once. The time
 * that a chapter takes tells the days of the next one.
 */
export async function walk(
  crew: Pick<Crew, 'do'>,
  player: PlayerName,
  seed: number,
  count: number,
): Promise<Try[]> {
  const tries: Try[] = [];
  let day = 1;
  let pace = firstPace;
  for (const rows of groupBy(Level.rows, ({ Chapter }) => Chapter!).values()) {
    const levels = rows.map(({ ID, GameType }, n) => ({
      id: ID,
      kind: kinds[GameType!],
      day: day + n * pace,
    }));
    const legs = Array.from({ length: count * passes.seeks }, (_, n): Leg[] => {
      const mine = levels.filter(({ kind }) => n < count * passes[kind]);
      const one = { player, seed: seed + n, nights: lastNights(tries, seed + n) };
      // a night depends on those before, an arena on nothing
      return [
        { ...one, levels: mine.filter(({ kind }) => kind !== 'arena') },
        ...mine.filter(({ kind }) => kind === 'arena').map((level) => ({ ...one, levels: [level] })),
      ];
    });
    const here = (await crew.do('pass', legs.flat())).flat();
    const took = timeFor(here) / playedADay;
    tries.push(...here);
    day += took;
    pace = took / levels.length;
  }
  return tries;
}

const lastNights = (tries: readonly Try[], seed: number): boolean[] =>
  tries
    .filter((one) => one.seed === seed && (one.kind === 'hides' || one.kind === 'seeks'))
    .slice(-3)
    .map(({ isWon }) => isWon);

/** Seconds that somebody needs for these levels. */
function timeFor(tries: readonly Try[]): number {
  const byLevel = groupBy(tries, ({ kind, level }) => `${kind} ${level}`);
  return [...byLevel.values()].reduce((sum, fights) => {
    const players = new Set(fights.map(({ seed }) => seed)).size;
    return sum + (around * fights.reduce((all, { seconds }) => all + seconds, 0)) / players;
  }, 0);
}
