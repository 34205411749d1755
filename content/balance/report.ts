/** Writes down what many battles have in common. */
import { percent } from './figures';
import { reportOnHunts } from './hunts';
import type { Share, Summary } from './summary';

/**
 * Puts the summary into lines of text, with empty strings as blank lines between the blocks. If
 * there are hunts, their report replaces the table of players, and the shares by career and hero
 * are left out.
 */
export function reportOn(summary: Summary): string {
  const { battles, errors, endless, speed, seconds, wins, places, hash, faults } = summary;
  // The title is padded to 12 signs, the indent of 2 and the 10 for a name, so that the figures
  // stand below their headings.
  const shares = (title: string, groups: Record<string, Share>) => [
    '',
    `${title.padEnd(12)} wins  kills  (1 is an equal share)`,
    ...Object.entries(groups).map(
      ([name, share]) => `  ${name.padEnd(10)} ${share.wins.toFixed(2)}  ${share.kills.toFixed(2)}`,
    ),
  ];
  // Skills arrive sorted by falling damage, so the first 40 are those that deal the most.
  // `slice(6)` cuts the leading word and its space: "skill 12" becomes "12".
  return [
    `${battles} battles, ${errors} broken off, ${endless} endless; ${seconds} s on average`,
    `${speed} times faster than real time on one core; final states ${hash}`,
    '',
    ...(summary.hunts
      ? reportOnHunts(summary.hunts)
      : [
          'Player       wins     place',
          ...Object.keys(wins).map((name) => `  ${name.padEnd(8)} ${percent(wins[name]!)}  ${places[name]}`),
        ]),
    ...(Object.keys(summary.seen).length > 0
      ? [
          '',
          'As           deals    takes  (blows from or to somebody out of the picture)  and has dull moments',
          ...Object.entries(summary.seen).map(
            ([career, { dealtUnseen, takenUnseen, dull, bossUnseen }]) =>
              `  ${career.padEnd(8)} ${percent(dealtUnseen)}  ${percent(takenUnseen)}  ${percent(dull)}  ${percent(bossUnseen)} without the boss whom he fights`,
          ),
        ]
      : []),
    ...(summary.hunts ? [] : [...shares('Career', summary.careers), ...shares('Hero', summary.heroes)]),
    '',
    'Skill           damage    kills',
    ...Object.entries(summary.skills)
      .slice(0, 40)
      .map(([name, part]) => `  ${name.slice(6).padEnd(12)} ${percent(part.damage)}  ${percent(part.kills)}`),
    ...faults.map((fault) => `\n${fault}`),
  ].join('\n');
}
