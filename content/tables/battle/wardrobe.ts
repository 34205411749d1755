/**
 * What somebody owns by day who plays 20 minutes a day and watches a video now and then, for a hero or a place for runes.
 * The arena's rivals are measured against him.
 */
import { EquipType, WeaponType } from '../../../src/data/config/items';
import { families, gearId, perKind, pieces, runeId, runes, strength } from '../economy/gear';
import { Item } from '../economy/items';
import { weaponOf } from './standing';

/** By career: the kind of weapon, and whose clothes belong to it. */
const weaponTypes = [WeaponType.Sword, WeaponType.Arch, WeaponType.Wand] as const;
const suits = [families[0], families[2], families[1]] as const;

/** Values that are reached on some days, and in between on the days between. */
export type Steps = readonly (readonly [day: number, value: number])[];
export function reached(steps: Steps, day: number): number {
  const next = steps.findIndex(([at]) => at > day);
  if (next < 0) return steps.at(-1)![1];
  const [[from, low], [to, high]] = [steps[Math.max(0, next - 1)]!, steps[next]!];
  return to === from ? low : low + ((high - low) * (day - from)) / (to - from);
}

/** The merge board's best by the evening of a day, as `npm run balance -- --mode month` finds it. */
export const weaponLevels: Steps = [
  [0, 1],
  [2, 10],
  [7, 20],
  [13, 30],
  [18, 40],
  [23, 50],
  [28, 60],
];
/** The best finds until then: epic ones of a grade come some time after the first of it. */
const gearLevels: Steps = [
  [0, 1],
  [4, 5],
  [20, 10],
  [44, 15],
  [80, perKind],
];
const runeLevels: Steps = gearLevels.map(([day, level]) => [day * 1.3, level]);
export const playerLevels: Steps = [
  [1, 4],
  [9, 10],
  [28, 16],
  [44, 20],
  [60, 23],
  [80, 26],
];
const runePlaces = { first: 1, levels: 5 };
/** The gifts of the first week complete a suit for each career. */
const gifts = { day: 7, suit: 3 };

/** Strongest of the levels up to this one: an epic piece is better than the next grade's plain ones. */
function finest(level: number): number {
  const known = Array.from({ length: Math.floor(level) }, (_, n) => n + 1);
  return known.reduce((best, one) => (strength(one) > strength(best) ? one : best));
}

/** The dan that arenas have brought him to on a day rises more slowly than the day. The first takes a whole day. */
export const dayAtDan = (dan: number): number => Math.round(Math.max(Math.min(dan, 2), 1.5 * dan - 2.5));

export interface Wardrobe {
  worn: number[];
  suits: number[];
}

/** For a hero of a career from 1 to 3. */
export function wardrobe(career: number, day: number): Wardrobe {
  const family = suits[career - 1]!;
  const gear = finest(reached(gearLevels, day));
  const rune = finest(reached(runeLevels, day));
  const places = runePlaces.first + Math.floor(reached(playerLevels, day) / runePlaces.levels);
  return {
    worn: [
      weaponOf(weaponTypes[career - 1]!, reached(weaponLevels, day - 1)),
      ...pieces.map(({ type }) => gearId(type, family, gear)),
      ...runes.slice(0, places).map(({ type }) => runeId(type, rune)),
    ],
    suits: day > gifts.day ? [family * 100 + gifts.suit] : [],
  };
}

/** What pieces give of a trait, all together. */
export const sumOf = (worn: readonly number[], trait: string): number =>
  worn.reduce((sum, id) => {
    const { Original = [], OriginalLevels = [] } = Item.get(id)!;
    const at = Original.indexOf(trait);
    return sum + (at < 0 ? 0 : OriginalLevels[at]!);
  }, 0);

export const isRing = (id: number): boolean => Item.get(id)!.EquipType === EquipType.Ring;
