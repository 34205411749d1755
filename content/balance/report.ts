/** What many battles have in common, as numbers and as text. */

import { RoleType } from '../../src/battle/rules/entity/kinds';
import type { Fighter, Outcome } from '../../src/battle/rules/simulation/simulate';
import { CareerType } from '../../src/data/config/career-type';
import type { Answer } from './worker';

export interface Summary {
  battles: number;
  errors: number;
  endless: number;
  /** Times real time on one core, of the middle battle: the first ones are slow. */
  speed: number;
  /** On average. */
  seconds: number;
  /** Parts of their battles that the stand-ins have won, and their average places. */
  wins: Record<string, number>;
  places: Record<string, number>;
  /** Part of the hunts that those who hide have won, and the same for each side of the player. */
  ghostWins: number;
  ghostWinsAs: Record<string, number>;
  /** Among the others: wins and kills, each as a multiple of an equal share. */
  careers: Record<string, Share>;
  heroes: Record<string, Share>;
  /** Parts of all damage and of all kills. */
  skills: Record<string, { damage: number; kills: number }>;
  /** One for all final states together. */
  hash: string;
  faults: string[];
}
interface Share {
  wins: number;
  kills: number;
}

const rounded = (value: number) => Number(value.toPrecision(3));
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
const mean = (values: readonly number[]) => (values.length ? sum(values) / values.length : 0);

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

export function summarize(answers: readonly Answer[]): Summary {
  const fought = answers.filter(
    (answer): answer is Answer & { outcome: Outcome } => typeof answer.outcome !== 'string',
  );
  const outcomes = fought.map(({ outcome }) => outcome);
  const placesOf = new Map<string, number[]>();
  for (const { contest, outcome } of fought) {
    const place = outcome.fighters.find(({ isPlayer }) => isPlayer)?.place;
    if (!place) continue;
    placesOf.set(contest.player, [...(placesOf.get(contest.player) ?? []), place]);
  }
  const byPlayer = (of: (places: number[]) => number) =>
    Object.fromEntries([...placesOf].map(([name, places]) => [name, rounded(of(places))]));
  const hunts = (side: number) =>
    fought.filter(({ contest }) => contest.side === side).map(({ outcome }) => Number(outcome.ghostsWon));
  const others = outcomes.flatMap(({ fighters }) => fighters.filter(({ isPlayer }) => !isPlayer));
  return {
    battles: answers.length,
    errors: answers.length - fought.length,
    endless: outcomes.filter(({ isEndless }) => isEndless).length,
    speed: rounded(median(fought.map(({ outcome, took }) => outcome.seconds / took))),
    seconds: rounded(mean(outcomes.map(({ seconds }) => seconds))),
    wins: byPlayer((places) => places.filter((place) => place === 1).length / places.length),
    places: byPlayer(mean),
    ghostWins: rounded(mean([...hunts(RoleType.GhostMini), ...hunts(RoleType.GhostKing)])),
    ghostWinsAs: {
      mini: rounded(mean(hunts(RoleType.GhostMini))),
      king: rounded(mean(hunts(RoleType.GhostKing))),
    },
    careers: sharesBy(others, ({ career }) => CareerType[career]!),
    heroes: sharesBy(others, ({ hero }) => String(hero)),
    skills: skillsOf(outcomes),
    hash: joined(answers),
    faults: [...new Set(answers.flatMap(({ outcome }) => (typeof outcome === 'string' ? outcome : [])))],
  };
}

function sharesBy(fighters: readonly Fighter[], keyOf: (fighter: Fighter) => string): Record<string, Share> {
  const groups = new Map<string, Fighter[]>();
  for (const fighter of fighters)
    groups.set(keyOf(fighter), [...(groups.get(keyOf(fighter)) ?? []), fighter]);
  const isWinner = ({ place }: Fighter) => place === 1;
  const usualWins = fighters.filter(isWinner).length / fighters.length;
  const usualKills = mean(fighters.map(({ kills }) => kills));
  return Object.fromEntries(
    [...groups].sort().map(([key, members]) => [
      key,
      {
        wins: rounded(members.filter(isWinner).length / members.length / usualWins),
        kills: rounded(mean(members.map(({ kills }) => kills)) / usualKills),
      },
    ]),
  );
}

function skillsOf(outcomes: readonly Outcome[]): Summary['skills'] {
  const total = (part: 'damage' | 'kills') => {
    const amounts: Record<string, number> = {};
    for (const outcome of outcomes)
      for (const [id, amount] of Object.entries(outcome[part])) amounts[id] = (amounts[id] ?? 0) + amount;
    return { amounts, all: sum(Object.values(amounts)) };
  };
  const [damage, kills] = [total('damage'), total('kills')];
  const ids = Object.keys(damage.amounts).sort((a, b) => damage.amounts[b]! - damage.amounts[a]!);
  return Object.fromEntries(
    ids.map((id) => [
      `skill ${id}`,
      {
        damage: rounded(damage.amounts[id]! / damage.all),
        kills: rounded((kills.amounts[id] ?? 0) / kills.all),
      },
    ]),
  );
}

/** Whichever core was faster, the same battles give the same text. */
function joined(answers: readonly Answer[]): string {
  const hashes = answers
    .map(
      ({ contest, outcome }) =>
        `${contest.seed} ${contest.player} ${typeof outcome === 'string' ? '' : outcome.hash}`,
    )
    .sort();
  let hash = 0;
  for (const sign of hashes.join()) hash = (Math.imul(hash, 31) + sign.charCodeAt(0)) | 0;
  return (hash >>> 0).toString(16).padStart(8, '0');
}

export function reportOn(summary: Summary): string {
  const { battles, errors, endless, speed, seconds, wins, places, hash, faults } = summary;
  const percent = (part: number) => `${(part * 100).toFixed(1).padStart(5)} %`;
  const shares = (title: string, groups: Record<string, Share>) => [
    '',
    `${title.padEnd(12)} wins  kills  (1 is an equal share)`,
    ...Object.entries(groups).map(
      ([name, share]) => `  ${name.padEnd(10)} ${share.wins.toFixed(2)}  ${share.kills.toFixed(2)}`,
    ),
  ];
  return [
    `${battles} battles, ${errors} broken off, ${endless} endless; ${seconds} s on average`,
    `${speed} times faster than real time on one core; final states ${hash}`,
    '',
    ...(Object.keys(wins).length > 0
      ? [
          'Player       wins     place',
          ...Object.keys(wins).map((name) => `  ${name.padEnd(8)} ${percent(wins[name]!)}  ${places[name]}`),
        ]
      : [
          `Ghosts win  ${percent(summary.ghostWins)}`,
          ...Object.entries(summary.ghostWinsAs).map(
            ([side, part]) => `  ${side.padEnd(8)} ${percent(part)}`,
          ),
        ]),
    ...shares('Career', summary.careers),
    ...shares('Hero', summary.heroes),
    '',
    'Skill           damage    kills',
    ...Object.entries(summary.skills)
      .slice(0, 40)
      .map(([name, part]) => `  ${name.slice(6).padEnd(12)} ${percent(part.damage)}  ${percent(part.kills)}`),
    ...faults.map((fault) => `\n${fault}`),
  ].join('\n');
}
