/**
 * The curve that all opponents follow: what somebody who plays on steadily wears at each dan, and what he is
 * worth in it. Computer players, bosses and recommendations are measured against it.
 */
import { EquipType, WeaponType } from '../../../src/data/config/items';
import { lastDan } from '../economy/dans';
import { gearOf } from '../economy/gear';
import { dansOf, gradeAt } from '../economy/groups';
import { Item } from '../economy/items';
import { topLevel } from '../economy/weapons';
import { Trait } from '../vocabulary';

export const dans = dansOf.flat();
/** Up to here gear changes so fast that each dan has opponents of its own; later three in a row share them. */
const lastAlone = 18;
/** Dans with the same opponents. */
interface Band {
  last: number;
  /** The one that their opponents are made for. */
  middle: number;
}
export const bands: readonly Band[] = dans
  .filter((dan) => dan <= lastAlone || dan % 3 === 0 || dan === lastDan)
  .map((last) => ({ last, middle: last <= lastAlone ? last : last - 1 }));
export const bandAt = (dan: number): number => bands.findIndex(({ last }) => dan <= last);

/** Quick at first, as merging is: level 13 at dan 4, 34 at dan 12, 60 at dan 50. */
export const weaponLevel = (dan: number): number =>
  Math.min(topLevel, Math.round(1 + 60 * (1 - Math.exp(-(dan - 1) / 14))));

/** Finer finds of each new grade than of the last, so that nobody steps back when a grade begins. */
export function gearLevel(dan: number): number {
  const grade = gradeAt(dan) - 1;
  const tier = dansOf[grade]!;
  const quality = Math.min(4, grade + Math.floor((3 * tier.indexOf(dan)) / tier.length));
  return grade * 5 + quality + 1;
}

/** Sword 1, bow 3 and wand 2 come in turn; this is the weapon of a kind nearest to a level. */
export function weaponOf(type: number, level: number): number {
  const turn = { [WeaponType.Sword]: 1, [WeaponType.Arch]: 2, [WeaponType.Wand]: 3 }[type]!;
  const step = Math.min(Math.floor((topLevel - turn) / 3), Math.max(0, Math.round((level - turn) / 3)));
  return 10000 + step * 3 + turn;
}

export const bornWith = 200;
export interface Standing {
  attack: number;
  hp: number;
  /** As the hero screen counts it. */
  power: number;
}

export function standing(dan: number): Standing {
  const suit = gearOf(gearLevel(dan));
  const worn = [
    weaponOf(WeaponType.Sword, weaponLevel(dan)),
    ...[EquipType.Shoe, EquipType.Ring, EquipType.Head, EquipType.Clothe, EquipType.Legs].map(
      (type) => suit.find((id) => Item.get(id)!.EquipType === type)!,
    ),
  ];
  const levels = new Map<string, number>();
  for (const id of worn) {
    const { Original = [], OriginalLevels = [] } = Item.get(id)!;
    for (const [at, skill] of Original.entries())
      levels.set(skill, (levels.get(skill) ?? 0) + OriginalLevels[at]!);
  }
  const of = (skill: string) => levels.get(skill) ?? 0;
  const raised = (rate: string) => 1 + of(rate) / 10000;
  const power = [...levels].reduce(
    (sum, [skill, level]) => sum + level * (weight[skill] ?? 1),
    3 + 5 * bornWith,
  );
  return {
    attack: of(Trait.attack) * raised(Trait.attackRate),
    hp: (bornWith + of(Trait.weaponHp)) * raised(Trait.maxHpRate),
    power,
  };
}

/** What a level of a skill counts in combat power, where it isn't 1. */
const weight: Record<string, number> = {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9].map((step) => [step, 0])),
  [Trait.attack]: 50,
  [Trait.attackSpeed]: 0,
  [Trait.moveSpeed]: 0,
  [Trait.dodge]: 2,
  [Trait.cure]: 40,
};
