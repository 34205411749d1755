/** The sixty weapons of the merge board, twenty of each family in turn, and the weapons of the bosses. */
import { EquipType, ItemType, WeaponType } from '../../../src/data/config/items';
import { weaponModel } from '../../model/names';
import { neat, Trait } from '../vocabulary';
import { perKind } from './gear';
import { Item } from './items';

/** Whoever adds one adds its drawing in `content/model/weapons` and its name in `texts/gear.ts`; the rest follows. */
export const topLevel = 60;

/**
 * A weapon costs as much as two of the level below, later a little more. With another 7 % on each purchase that never
 * makes it worth while to merge weapons for sale.
 */
const prices = [100, 100, 200, 400, 800, 1600];
while (prices.length < topLevel) prices.push(neat(prices.at(-1)! * 2.14, 3));
export const price = (level: number): number => prices[level - 1]!;

/** Coins of one payout. From the seventh level on a weapon pays a little more than the two that were merged. */
const incomes = [7, 14, 28, 36, 46, 59, 76];
while (incomes.length < topLevel) incomes.push(neat(incomes.at(-1)! * 2.02, 3));
export const income = (level: number): number => incomes[level - 1]!;

/** Diamonds for making a level for the first time. */
const diamondsFor = (level: number): number =>
  10 * (2 + [12, 22, 32, 45, 58].filter((from) => level >= from).length);

/** The chain of normal attacks that each family strikes with. */
const strikes = {
  [WeaponType.Sword]: ['1', '2', '3'],
  [WeaponType.Arch]: ['4', '5', '6'],
  [WeaponType.Wand]: ['7', '8', '9'],
};
const families = [
  { type: WeaponType.Sword, suits: 100 },
  { type: WeaponType.Arch, suits: 300 },
  { type: WeaponType.Wand, suits: 200 },
] as const;

/** Attack and hit points grow together, so a fight between equals lasts as long at level 60 as at level 1. */
export const attack = (level: number): number => 70 + 5 * (level - 1);
const hitPoints = (level: number): number => 14 * (level - 1);

for (let level = 1; level <= topLevel; level++) {
  const family = families[(level - 1) % 3]!;
  const step = Math.ceil(level / 3);
  const traits: [string, number][] = [
    ...strikes[family.type].map((id): [string, number] => [id, 1]),
    [Trait.attack, attack(level)],
    [Trait.attackSpeed, 10],
    [Trait.moveSpeed, 45],
  ];
  if (level > 1) traits.push([Trait.weaponHp, hitPoints(level)]);
  Item.add({
    ID: 10000 + level,
    Name: `item_${10000 + level}_Name`,
    Icon: String(10000 + level),
    Res: weaponModel(10000 + level),
    Type: ItemType.Equip,
    EquipType: EquipType.Weapon,
    WeaponType: family.type,
    Quality: Math.min(5, Math.ceil(level / 12)),
    Suit: step <= perKind ? family.suits + step : 0,
    Level: level,
    Original: traits.map(([id]) => id),
    OriginalLevels: traits.map(([, at]) => at),
    RewardDiamond: diamondsFor(level),
    ProduceGold: income(level),
    Diamond: level === 1 ? 1 : 10 * (level - 1),
    Gold: price(level),
  });
}

for (let n = 1; n <= 7; n++)
  Item.add({
    ID: 11000 + n,
    Name: `item_${11000 + n}_Name`,
    Icon: String(11000 + n),
    Res: weaponModel(11000 + n),
    Type: ItemType.Equip,
    EquipType: EquipType.Weapon,
    WeaponType: WeaponType.Boss,
    Quality: Math.min(5, n),
    Level: n,
    Original: [Trait.attackSpeed, Trait.moveSpeed],
    OriginalLevels: [10, 40],
  });
