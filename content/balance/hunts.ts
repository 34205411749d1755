/** What many games of hide-and-seek have in common: who wins, how long it takes, and what the ghost king does. */

import { groupBy } from '../../src/app/utils/group-by';
import { RoleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import type { Outcome } from '../../src/battle/rules/simulation/simulate';
import { mean, percent, rounded } from './figures';

interface Hunt {
  contest: Contest;
  outcome: Outcome;
}

const skills: Record<string, string> = {
  41001: 'claws',
  41002: 'chains',
  41003: 'hook',
  41004: 'evil eye',
};

export interface Hunts {
  /** By the way in which the player hides, and in which he seeks. */
  hides: Record<string, Side>;
  seeks: Record<string, Side>;
  /** A king of the computer, on average in a hunt: how often he uses each skill, and whom it catches. */
  king: Record<string, { casts: number; catches: number }>;
  /** Ghosts that were found and became furniture again: how often, and which part of them right before the king. */
  hidAgain: number;
  hidBeforeKing: number;
}
/** Where he is passive, the computer plays for him. */
interface Side {
  hunts: number;
  wins: number;
  seconds: number;
  /** The longest time for which a hunt leaves the player alone: usually, and at most. */
  calm: number;
  longestCalm: number;
}

function calmOf(times: readonly number[]): Pick<Side, 'calm' | 'longestCalm'> {
  const sorted = [...times].sort((a, b) => a - b);
  return { calm: rounded(sorted[sorted.length >> 1] ?? 0), longestCalm: rounded(sorted.at(-1) ?? 0) };
}

function sidesOf(hunts: readonly Hunt[]): Record<string, Side> {
  const groups = groupBy(hunts, ({ contest }) => contest.player);
  const sides = [...groups, ['together', hunts] as const];
  return Object.fromEntries(
    sides.map(([name, group]) => [
      name,
      {
        hunts: group.length,
        wins: rounded(mean(group.map(({ outcome }) => Number(outcome.isWon)))),
        seconds: rounded(mean(group.map(({ outcome }) => outcome.seconds))),
        ...calmOf(group.map(({ outcome }) => outcome.calm!)),
      },
    ]),
  );
}

export function huntsOf(hunts: readonly Hunt[]): Hunts {
  const [hiding, seeking] = [RoleType.GhostMini, RoleType.GhostKing].map((side) =>
    hunts.filter(({ contest }) => contest.side === side),
  ) as [Hunt[], Hunt[]];
  const chased = hunts.map(({ outcome }) => outcome.chased!);
  const total = (part: 'hidAgain' | 'hidBeforeKing') => chased.reduce((sum, one) => sum + one[part], 0);
  const kings = hiding.map(({ outcome }) => outcome.chased!);
  const average = (part: 'casts' | 'catches', skill: string) =>
    rounded(mean(kings.map((one) => one[part][skill] ?? 0)));
  return {
    hides: sidesOf(hiding),
    seeks: sidesOf(seeking),
    king: Object.fromEntries(
      Object.entries(skills).map(([skill, name]) => [
        name,
        { casts: average('casts', skill), catches: average('catches', skill) },
      ]),
    ),
    hidAgain: total('hidAgain'),
    hidBeforeKing: rounded(total('hidBeforeKing') / Math.max(total('hidAgain'), 1)),
  };
}

export function reportOnHunts({ hides, seeks, king, hidAgain, hidBeforeKing }: Hunts): string[] {
  const sides = (title: string, side: Record<string, Side>) => [
    '',
    `${title.padEnd(12)} wins  seconds  left alone for (at most)`,
    ...Object.entries(side).map(
      ([name, { hunts, wins, seconds, calm, longestCalm }]) =>
        `  ${name.padEnd(8)} ${percent(wins)}  ${seconds.toFixed(0).padStart(5)}  ${calm.toFixed(0).padStart(5)} s  (${longestCalm.toFixed(0)} s)  in ${hunts} hunts`,
    ),
  ];
  return [
    ...sides('Hides', hides).slice(1),
    ...sides('Seeks', seeks),
    '',
    "Computer's king casts  catches  (in a hunt)",
    ...Object.entries(king).map(
      ([name, { casts, catches }]) =>
        `  ${name.padEnd(15)} ${casts.toFixed(1).padStart(7)}  ${catches.toFixed(2).padStart(7)}`,
    ),
    '',
    `Found ghosts became furniture again ${hidAgain} times, ${percent(hidBeforeKing).trim()} of them before the king`,
  ];
}
