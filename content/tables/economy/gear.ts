/**
 * Equipment and runes: twenty of each kind, in four grades of five qualities. A good find of one grade is as
 * strong as a middling one of the next, so a lucky chest stays worn for a while and no chest is worthless.
 */
import { EquipType, ItemType } from '../../../src/data/config/items';
import { Trait } from '../vocabulary';
import { Item } from './items';

export const perKind = 20;
export const gradeOf = (level: number): number => Math.ceil(level / 5);
export const qualityOf = (level: number): number => ((level - 1) % 5) + 1;

const grades = [1, 1.5, 2.1, 2.8];
const qualities = [1, 1.25, 1.55, 1.9, 2.3];
/** How much stronger a piece is than the weakest of its kind. */
export const strength = (level: number): number =>
  grades[gradeOf(level) - 1]! * qualities[qualityOf(level) - 1]!;

/** Diamonds for a sold piece. */
const worth = (level: number): number =>
  Math.round([1, 2, 4, 10, 25][qualityOf(level) - 1]! * (1 + (gradeOf(level) - 1) / 4));

type Traits = readonly (readonly [trait: string, weakest: number])[];
const levelsOf = (traits: Traits, level: number) => ({
  Original: traits.map(([id]) => id),
  OriginalLevels: traits.map(([, weakest]) => Math.round(weakest * strength(level))),
});

export const pieces: readonly { name: string; type: number; traits: Traits }[] = [
  {
    name: 'shoe',
    type: EquipType.Shoe,
    traits: [
      [Trait.moveSpeedRate, 150],
      [Trait.dodge, 80],
    ],
  },
  {
    name: 'ring',
    type: EquipType.Ring,
    traits: [
      [Trait.attackRate, 400],
      [Trait.critical, 150],
    ],
  },
  {
    name: 'head',
    type: EquipType.Head,
    traits: [
      [Trait.maxHpRate, 400],
      [Trait.cdReduceRate, 200],
    ],
  },
  {
    name: 'clothe',
    type: EquipType.Clothe,
    traits: [
      [Trait.maxHpRate, 600],
      [Trait.guard, 100],
    ],
  },
  {
    name: 'legs',
    type: EquipType.Legs,
    traits: [
      [Trait.maxHpRate, 400],
      [Trait.attackSpeedRate, 150],
    ],
  },
];

/** Sword, wand and bow suits have pieces of their own; every hero may wear all of them. */
export const families = [1, 2, 3] as const;
export const gearId = (type: number, family: number, level: number): number =>
  600000 + type * 10000 + family * 100 + level;
export const gearOf = (level: number): number[] =>
  families.flatMap((family) => pieces.map(({ type }) => gearId(type, family, level)));

for (const { name, type, traits } of pieces)
  for (const family of families)
    for (let level = 1; level <= perKind; level++)
      Item.add({
        ID: gearId(type, family, level),
        Name: `item_${gearId(type, family, level)}_Name`,
        Icon: `${name}_${family}_${gradeOf(level)}`,
        Type: ItemType.Equip,
        EquipType: type,
        Quality: qualityOf(level),
        Suit: family * 100 + level,
        Level: level,
        Price: worth(level),
        ...levelsOf(traits, level),
      });

export const runes: readonly { type: number; traits: Traits }[] = [
  { type: EquipType.ATK, traits: [[Trait.attackRate, 200]] },
  { type: EquipType.CRIT, traits: [[Trait.critical, 150]] },
  { type: EquipType.DMG, traits: [[Trait.skillDamageAdd, 300]] },
  { type: EquipType.BLOODY, traits: [[Trait.lifeSteal, 100]] },
  { type: EquipType.CURE, traits: [[Trait.cure, 2]] },
  { type: EquipType.HP, traits: [[Trait.maxHpRate, 300]] },
];
export const runeId = (type: number, level: number): number => 670000 + (type - 6) * 100 + level;

for (const { type, traits } of runes)
  for (let level = 1; level <= perKind; level++)
    Item.add({
      ID: runeId(type, level),
      Name: `item_${runeId(type, level)}_Name`,
      Icon: `rune_${type - 6}_${gradeOf(level)}`,
      Type: ItemType.Equip,
      EquipType: type,
      Quality: qualityOf(level),
      Level: level,
      Price: worth(level),
      ...levelsOf(traits, level),
    });
