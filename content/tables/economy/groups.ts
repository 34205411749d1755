/** Groups of possible finds. A chest names its groups and draws one line of each by weight. */

import { BoxConfig, type ItemConfig } from '../../../src/data/config/items';
import { KnownItem } from '../../../src/data/config/known-items';
import { ref, weight } from '../cell';
import { table } from '../table';
import { lastDan } from './dans';
import { gearId, gearOf, pieces, runeId, runes } from './gear';
import { Item } from './items';
import { Skin } from './skins';

export const Box = table('BoxConfig', BoxConfig, {
  LevelRange: ref('DanConfig'),
  ItemId: ref('ItemConfig'),
  Weight: weight,
});

/** Item, count and weight; `dans` limits the line to some dan tiers. Item 0 gives nothing. */
export type Line = readonly [item: number, count: number, weight: number, dans?: readonly number[]];
export const nothing = 0;

/** Drawing by weight gives the first line one more. Beside weights as fine as these nobody notices. */
const grain = 100;

const known = new Set<string>();
export const isGroup = (id: string): boolean => known.has(id);

/** Declares a group; chests name it by the returned text. */
export function group(id: number, lines: readonly Line[]): string {
  known.add(String(id));
  lines.forEach(([ItemId, ItemNum, weight, LevelRange = []], at) => {
    const { Level = 0, Quality = 0 }: Partial<ItemConfig> = Item.get(ItemId) ?? {};
    const ID = id * 1000 + at + 1;
    Box.add({ ID, BoxID: id, LevelRange, ItemId, ItemNum, Level, Quality, Weight: weight * grain });
  });
  return String(id);
}

const tiers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
/** The dan tiers at which each grade of gear is found. */
export const dansOf = [tiers(1, 10), tiers(11, 24), tiers(25, 39), tiers(40, lastDan)] as const;
export const grades = [1, 2, 3, 4] as const;
export const gradeAt = (dan: number): number => dansOf.findIndex((tier) => tier.includes(dan)) + 1;

/** The gifts of hide-and-seek, finer from rank to rank, and the grade of what each holds. */
export const gifts = Array.from({ length: 20 }, (_, n) => {
  const id = 38001 + n;
  return { id, grade: Math.ceil(((n + 1) * grades.length) / 20) };
});
export const giftAt = (dan: number) => gifts[Math.ceil((dan * gifts.length) / dansOf.flat().length) - 1]!;

/** Weights of qualities 1 to 5. */
export type Odds = readonly number[];
const spread = (odds: Odds, grade: number, itemsOf: (level: number) => number[], share = 1): Line[] =>
  odds.flatMap((weight, quality) =>
    weight ? itemsOf((grade - 1) * 5 + quality + 1).map((id): Line => [id, 1, weight * share]) : [],
  );

export const gear = (grade: number, odds: Odds, share?: number): Line[] => spread(odds, grade, gearOf, share);
export const gearOfKind = (kind: number, grade: number, odds: Odds): Line[] =>
  spread(odds, grade, (level) => [1, 2, 3].map((family) => gearId(pieces[kind]!.type, family, level)));
export const runesOf = (grade: number, odds: Odds, kinds = runes.map((_, kind) => kind)): Line[] =>
  spread(odds, grade, (level) => kinds.map((kind) => runeId(runes[kind]!.type, level)));

/**
 * Pieces of each skin lie in chests for some dans only, the plainest first, so that few come when it is complete. `part` is
 * the part of a skin that one find brings. At the end there are diamonds in their place.
 */
const plainestFirst = [...Skin.rows].sort((one, other) => one.Quality! - other.Quality!);
const skinDans = { apart: 3, long: 6 };
export const skinPieces = (part: number, weight: number): Line[] => [
  ...plainestFirst.map(({ PartId, Fragment }, n): Line => {
    const first = 1 + skinDans.apart * n;
    return [PartId!, Math.ceil(Fragment! * part), weight, tiers(first, first + skinDans.long - 1)];
  }),
  [
    KnownItem.Diamonds,
    Math.ceil(25 * part),
    weight,
    tiers(skinDans.apart * plainestFirst.length + 1, lastDan),
  ],
];

const only = (dans: readonly number[] | undefined, lines: readonly Line[]): Line[] =>
  lines.map(([item, count, weight]): Line => [item, count, weight, dans]);
/** The same finds, only at the dans of the grade. */
export const atDansOf = (grade: number, lines: readonly Line[]) => only(dansOf[grade - 1], lines);
/** The same finds, only up to the last dan of the grade. */
export const upToDansOf = (grade: number, lines: readonly Line[]) =>
  only(grade < dansOf.length ? dansOf.slice(0, grade).flat() : undefined, lines);
export const byDan = (linesOf: (grade: number) => readonly Line[]): Line[] =>
  grades.flatMap((grade) => atDansOf(grade, linesOf(grade)));

/** Up to here nearly everybody still makes new weapons. Later coins buy nothing, and chests hold something else. */
const weaponDans = [...dansOf[0], ...dansOf[1]];
const laterDans = [...dansOf[2], ...dansOf[3]];
/** Coins, and for those who need none some diamonds. */
export const money = (weight: number, amount: number): Line[] => [
  [KnownItem.Coins, 1, weight, weaponDans],
  [KnownItem.Diamonds, amount, weight, laterDans],
];

export const coins = group(10001, money(1, 10));
export const diamonds = group(10002, [
  [KnownItem.Diamonds, 5, 50],
  [KnownItem.Diamonds, 10, 35],
  [KnownItem.Diamonds, 25, 12],
  [KnownItem.Diamonds, 60, 3],
]);
export const skinParts = group(10003, [...skinPieces(0.25, 10), [KnownItem.AllSkills, 1, 4]]);
export const someRune = group(
  10004,
  byDan((grade) => runesOf(grade, [40, 32, 18, 8, 2])),
);
export const tickets = group(10005, [
  [KnownItem.DialTicket, 1, 50],
  [KnownItem.AllSkills, 1, 30],
  [KnownItem.BossTicket, 1, 15],
  [KnownItem.SkipAd, 1, 5],
]);
/** Mostly air, sometimes a feast. */
export const luck = group(10006, [
  [nothing, 0, 70],
  [KnownItem.Diamonds, 100, 20],
  [KnownItem.BossTicket, 2, 8],
  [KnownItem.Diamonds, 500, 2],
]);
