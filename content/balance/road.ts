/** What the ways through the campaign have in common, as numbers and as text. */
import type { PlayerName } from '../../src/battle/rules/simulation/players';
import type { Try } from './campaign';

const kinds = ['arena', 'hides', 'seeks'] as const;
type Kind = (typeof kinds)[number];
const chaptersInARow = 2;

/** Some chapters, as one of the stand-ins finds them. */
interface Stretch {
  player: PlayerName;
  chapters: [first: number, last: number];
  /** Parts of the tries that he has won. */
  wins: Record<Kind, number>;
  /** For each level. */
  tries: number;
  /** On which he is through. */
  day: number;
}

export interface Road {
  stretches: Stretch[];
  /** Seconds that each boss takes, in their order. */
  bosses: number[];
}

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
const unique = <Value>(values: readonly Value[]) => [...new Set(values)];

export function roadOf(tries: readonly Try[]): Road {
  const fights = tries.filter(({ kind }) => kind !== 'boss');
  const last = Math.max(...fights.map(({ chapter }) => chapter));
  const stretches = unique(fights.map(({ player }) => player))
    .sort()
    .reverse()
    .flatMap((player) =>
      Array.from({ length: Math.ceil(last / chaptersInARow) }, (_, n): Stretch => {
        const chapters: Stretch['chapters'] = [n * chaptersInARow + 1, (n + 1) * chaptersInARow];
        const here = fights.filter(
          (one) => one.player === player && one.chapter >= chapters[0] && one.chapter <= chapters[1],
        );
        const winsIn = (kind: Kind) =>
          mean(here.filter((one) => one.kind === kind).map(({ isWon }) => Number(isWon)));
        const journeys = unique(here.map(({ seed }) => seed));
        const lastDay = (seed: number) =>
          Math.max(...here.filter((one) => one.seed === seed).map(({ day }) => day));
        return {
          player,
          chapters,
          wins: { arena: winsIn('arena'), hides: winsIn('hides'), seeks: winsIn('seeks') },
          tries: here.length / unique(here.map(({ level }) => level)).length / journeys.length,
          day: mean(journeys.map(lastDay)),
        };
      }),
    );
  const bossFights = tries.filter(({ kind }) => kind === 'boss');
  const bosses = unique(bossFights.map(({ level }) => level))
    .sort((a, b) => a - b)
    .map((boss) => mean(bossFights.filter(({ level }) => level === boss).map(({ seconds }) => seconds)));
  return { stretches, bosses };
}

export function reportOnRoad({ stretches, bosses }: Road): string {
  const percent = (part: number) => `${Math.round(part * 100)} %`.padStart(7);
  return [
    'Player  chapters   arena  hiding seeking   tries    day',
    ...stretches.map(({ player, chapters, wins, tries, day }) =>
      [
        player.padEnd(7),
        chapters.join(' to ').padStart(8),
        ...kinds.map((kind) => percent(wins[kind])),
        tries.toFixed(1).padStart(7),
        Math.round(day).toString().padStart(6),
      ].join(' '),
    ),
    '',
    `Seconds that the bosses take, in their order: ${bosses.map(Math.round).join(' ')}`,
  ].join('\n');
}
