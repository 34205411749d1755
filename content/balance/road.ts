/** What the ways through the campaign have in common, as numbers and as text. */

import { groupBy } from '../../src/app/utils/group-by';
import type { PlayerName } from '../../src/battle/rules/simulation/players';
import type { Try } from './campaign';

const kinds = ['arena', 'hides', 'seeks'] as const;
type Kind = (typeof kinds)[number];
const chaptersInARow = 2;
/** A part of the tries that nobody should fall below. */
const hard = 0.3;
/** No level should be won less often than so, nor by so much less than the one before it of its kind. */
const least: Partial<Record<PlayerName, number>> = { simple: 0.35, good: 0.45 };
const fall = 0.15;
/** Levels that are named at least, for each player. */
const named = 5;
/** So many levels may be a walk in the beginning, and nowhere else. */
const walk = 10;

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

/** Those levels in a row that he wins most easily, but for the beginning. */
interface Walk {
  player: PlayerName;
  levels: [first: number, last: number];
  wins: number;
}

/** One level, and how much less often it is won than the one before it of its kind. */
interface Level {
  player: PlayerName;
  kind: Try['kind'];
  level: number;
  wins: number;
  fall: number;
  fights: number;
  day: number;
}

export interface Road {
  stretches: Stretch[];
  hardest: Level[];
  easiest: Walk[];
  /** Seconds that each boss takes, in their order. */
  bosses: number[];
}

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
const unique = <Value>(values: readonly Value[]) => [...new Set(values)];
const winsIn = (tries: readonly Try[]) => mean(tries.map(({ isWon }) => Number(isWon)));
/** For each who has fought them. */
const triesIn = (tries: readonly Try[]) => tries.length / unique(tries.map(({ seed }) => seed)).length;

export function roadOf(tries: readonly Try[]): Road {
  const fights = tries.filter(({ kind }) => kind !== 'boss');
  const byPlayer = [...groupBy(fights, ({ player }) => player)];
  const bossFights = groupBy(
    tries.filter(({ kind }) => kind === 'boss'),
    ({ level }) => level,
  );
  return {
    stretches: byPlayer.flatMap(([player, mine]) => stretchesOf(player, mine)),
    hardest: byPlayer.flatMap(([, mine]) => hardestOf(levelsOf(mine))),
    easiest: byPlayer.flatMap(([player, mine]) => easiestOf(player, mine)),
    bosses: [...bossFights]
      .sort(([one], [other]) => one - other)
      .map(([, here]) => mean(here.map(({ seconds }) => seconds))),
  };
}

function stretchesOf(player: PlayerName, fights: readonly Try[]): Stretch[] {
  const stretches = groupBy(fights, ({ chapter }) => Math.ceil(chapter / chaptersInARow));
  return [...stretches].map(([n, here]) => {
    const wins = (kind: Kind) => winsIn(here.filter((one) => one.kind === kind));
    return {
      player,
      chapters: [(n - 1) * chaptersInARow + 1, n * chaptersInARow],
      wins: { arena: wins('arena'), hides: wins('hides'), seeks: wins('seeks') },
      tries: mean([...groupBy(here, ({ level }) => level).values()].map(triesIn)),
      day: Math.floor(Math.max(...here.map(({ day }) => day))),
    };
  });
}

/** Every level by itself, in the order in which they are played. */
export function levelsOf(fights: readonly Try[]): Level[] {
  const before = new Map<Try['kind'], number>();
  return [...groupBy(fights, ({ level }) => level)]
    .sort(([one], [other]) => one - other)
    .map(([level, here]) => {
      const { player, kind, day } = here[0]!;
      const wins = winsIn(here);
      const fall = (before.get(kind) ?? wins) - wins;
      before.set(kind, wins);
      return { player, kind, level, wins, fall, fights: here.length, day: Math.floor(day) };
    });
}

/** Whatever is a wall, and the next ones to it. */
function hardestOf(levels: readonly Level[]): Level[] {
  const isWall = ({ player, wins, fall: much }: Level) => wins < (least[player] ?? 0) || much > fall;
  const byWins = [...levels].sort((one, other) => one.wins - other.wins);
  return byWins.filter((level, n) => n < named || isWall(level));
}

function easiestOf(player: PlayerName, fights: readonly Try[]): Walk[] {
  const levels = [...groupBy(fights, ({ level }) => level)]
    .sort(([one], [other]) => one - other)
    .slice(walk)
    .map(([level, here]) => ({ level, wins: winsIn(here) }));
  const walks = levels.slice(walk - 1).map(({ level }, n): Walk => {
    const row = levels.slice(n, n + walk);
    return { player, levels: [row[0]!.level, level], wins: mean(row.map(({ wins }) => wins)) };
  });
  return walks.sort((one, other) => other.wins - one.wins).slice(0, 1);
}

const percent = (part: number) => `${Math.round(part * 100)} %`;

export const reportOnLevels = (levels: readonly Level[]): string =>
  [
    'Player  kind   level    wins  than before  fights    day',
    ...levels.map(({ player, kind, level, wins, fall, fights, day }) =>
      [
        player.padEnd(7),
        kind.padEnd(6),
        String(level).padStart(5),
        percent(wins).padStart(7),
        (fall ? String(Math.round(-fall * 100)) : '').padStart(12),
        String(fights).padStart(7),
        String(day).padStart(6),
      ].join(' '),
    ),
  ].join('\n');

export function reportOnRoad({ stretches, hardest, easiest, bosses }: Road): string {
  const slogs = stretches.flatMap(({ player, chapters, wins }) =>
    kinds
      .filter((kind) => wins[kind] < hard)
      .map((kind) => `${player}, ${kind} in chapters ${chapters.join(' to ')} (${percent(wins[kind])})`),
  );
  return [
    'Player  chapters   arena   hides   seeks   tries    day',
    ...stretches.map(({ player, chapters, wins, tries, day }) =>
      [
        player.padEnd(7),
        chapters.join(' to ').padStart(8),
        ...kinds.map((kind) => percent(wins[kind]).padStart(7)),
        tries.toFixed(1).padStart(7),
        String(day).padStart(6),
      ].join(' '),
    ),
    '',
    `Below ${percent(hard)}: ${slogs.join('; ') || 'nothing'}`,
    ...easiest.map(
      ({ player, levels, wins }) =>
        `After the first ${walk}, the easiest ${walk} levels in a row for the ${player} player: ${levels.join(' to ')} (${percent(wins)})`,
    ),
    '',
    'The hardest levels:',
    reportOnLevels(hardest),
    '',
    `Seconds that the bosses take, in their order: ${bosses.map(Math.round).join(' ')}`,
  ].join('\n');
}
