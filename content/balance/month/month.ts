/** What the first weeks of several players have in common, as numbers and as text. */
import type { Evening, Life } from './diary';

/** Weapon levels whose days are told. */
const milestones = [10, 20, 30, 40, 50, 60];
const firstDay = 2;
const weeks = 4;
/** Evenings on which useless pieces are counted. */
const countedOn = [15, 30, 40];
/** So much more power, or something whole and new, is felt. */
const feltGain = 1.03;

export interface Lived {
  life: Life;
  diary: Evening[];
}

interface Month {
  minutes: number;
  videos: boolean;
  /** On which each of the weapons is made; none if it never is. */
  weaponDays: (number | null)[];
  /** For each week, the days on which something was won that can be felt. */
  feltDays: number[];
  /** Pieces of skins that are unlocked already, and so of no use, on some evenings. */
  uselessPieces: (number | null)[];
}

const collected = ({ weapon, heroes, skins, suits }: Evening): number => weapon + heroes + skins + suits;
const isFelt = (today: Evening, yesterday: Evening): boolean =>
  collected(today) > collected(yesterday) || today.power >= yesterday.power * feltGain;

export function monthOf({ life, diary }: Lived): Month {
  const felt = diary.filter((today, at) => at > 0 && isFelt(today, diary[at - 1]!)).map(({ day }) => day);
  return {
    minutes: life.visits.reduce((sum, one) => sum + one),
    videos: life.videos,
    weaponDays: milestones.map((level) => diary.find(({ weapon }) => weapon >= level)?.day ?? null),
    feltDays: Array.from({ length: weeks }, (_, week) => {
      const from = firstDay + 7 * week;
      return felt.filter((day) => day >= from && day < from + 7).length;
    }),
    uselessPieces: countedOn.map((day) => diary[day - 1]?.uselessPieces ?? null),
  };
}

const number = (value: number | string) => String(value).padStart(4);

export const reportOnMonths = (months: readonly Month[]): string =>
  [
    'Minutes   Day on which a weapon is made   Felt days in weeks   Useless pieces of skins',
    `a day  ${milestones.map(number).join('')}      1 to ${weeks}, from day ${firstDay} on  by days ${countedOn.join(', ')}`,
    ...months.map(({ minutes, videos, weaponDays, feltDays, uselessPieces }) =>
      [
        `${number(minutes)}   `,
        ...weaponDays.map((day) => number(day ?? '-')),
        '      ',
        ...feltDays.map(number),
        '      ',
        ...uselessPieces.map((pieces) => number(pieces ?? '-')),
        videos ? '   with videos' : '',
      ].join(''),
    ),
  ].join('\n');

const habits = [
  [15, 2],
  [20, 2],
  [40, 3],
  [60, 3],
] as const;

/** A life for each habit, without and with videos. */
export const livesFor = (seed: number, days = 40): Life[] =>
  [false, true].flatMap((videos) =>
    habits.map(([minutes, visits]) => ({
      visits: Array<number>(visits).fill(minutes / visits),
      videos,
      days,
      seed,
    })),
  );
