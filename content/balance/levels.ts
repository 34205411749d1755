/** Single levels of the campaign, fought by many on the day on which they come to them. */

import type { PlayerName } from '../../src/battle/rules/simulation/players';
import '../tables/battle';
import { Level } from '../tables/battle/campaign';
import { reached, type Steps } from '../tables/battle/wardrobe';
import { kinds, type Try } from './campaign';
import type { Crew } from './crew';

/** By level, as the whole walk tells it. */
const days: Partial<Record<PlayerName, Steps>> = {
  simple: [
    [1, 1],
    [24, 5],
    [48, 12],
    [72, 20],
    [96, 26],
    [120, 34],
    [144, 42],
    [164, 49],
  ],
  good: [
    [1, 1],
    [24, 5],
    [48, 11],
    [72, 17],
    [96, 23],
    [120, 29],
    [144, 35],
    [164, 41],
  ],
};

/** Levels by number, as `22,34-46`, or all of a kind: `arena`, `hides`, `seeks`. */
export const levelsIn = (wanted: string): number[] =>
  wanted.split(',').flatMap((part) => {
    const [first, last = first] = part.split('-').map(Number);
    const isMeant = ({ ID, GameType }: (typeof Level.rows)[number]) =>
      kinds[GameType!] === part || (ID >= first! && ID <= last!);
    return Level.rows.filter(isMeant).map(({ ID }) => ID);
  });

/** `count` players of each kind fight each level once. Their last nights have ended in all ways equally often. */
export async function fightLevels(
  crew: Pick<Crew, 'do'>,
  levels: readonly number[],
  seed: number,
  count: number,
): Promise<Try[]> {
  const players = Object.entries(days) as [PlayerName, Steps][];
  const legs = players.flatMap(([player, steps]) =>
    levels.flatMap((id) =>
      Array.from({ length: count }, (_, n) => ({
        player,
        seed: seed + n,
        nights: [1, 2, 4].map((bit) => (n & bit) > 0),
        levels: [{ id, day: reached(steps, id) }],
        isOnce: true,
      })),
    ),
  );
  return (await crew.do('pass', legs)).flat();
}
