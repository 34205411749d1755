/** How the twenty bosses compare, each fought on the day on which the campaign leads to him. */

import { BattleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { bossIds } from '../tables/battle/bosses';
import { endurance } from '../tables/battle/roles';
import { mean } from './figures';
import { dressed, inTurn } from './lineup';
import type { Answer } from './worker';

/** Between the first and the last of them. */
const days = 48;
const players = ['simple', 'good'] as const;

export const bossContests = (count: number, seed: number): Contest[] =>
  bossIds.flatMap((boss, n) =>
    Array.from({ length: count }, (_, round) => ({
      type: BattleType.Boss,
      dan: 1,
      ...dressed(2 + Math.round((n * days) / bossIds.length), 1 + (round % 3)),
      player: inTurn(players, round),
      boss,
      seed: seed + round,
    })),
  );

interface Fight {
  boss: number;
  /** On average. */
  seconds: number;
  /** Seconds in which nobody troubles him. */
  spared: number;
  /** Full blows of a hero that land on him in a second. */
  blows: number;
  /** Part of the fights in which the simple player lies dead when he falls. */
  down: number;
}

export const compareBosses = (answers: readonly Answer[]): Fight[] =>
  bossIds.map((boss, n) => {
    const fights = answers.flatMap(({ contest, outcome }) => {
      if (typeof outcome === 'string') throw new Error(outcome);
      return contest.boss === boss ? { player: contest.player, ...outcome } : [];
    });
    const seconds = mean(fights.map((fight) => fight.seconds));
    return {
      boss,
      seconds,
      blows: endurance(n) / seconds,
      spared: mean(fights.map(({ watched }) => watched!.bossSpared)),
      down: mean(fights.filter(({ player }) => player === 'simple').map(({ watched }) => watched!.isDown)),
    };
  });

const columns = {
  Boss: ({ boss }: Fight) => String(boss),
  'falls after': ({ seconds }: Fight) => `${Math.round(seconds)} s`,
  'is left alone for': ({ spared }: Fight) => `${Math.round(spared)} s`,
  'feels blows a second': ({ blows }: Fight) => blows.toFixed(1),
  'simple player lies dead': ({ down }: Fight) => `${Math.round(100 * down)} %`,
};

export const reportOnBosses = (fights: readonly Fight[]): string =>
  [
    Object.keys(columns).join('  '),
    ...fights.map((fight) =>
      Object.entries(columns)
        .map(([name, tell]) => tell(fight).padStart(name.length))
        .join('  '),
    ),
  ].join('\n');
