/** Weapon skins: a new look for every weapon of a family, and a gift for whoever carries one. */
import { asset, idRef, num, nums, refs, table, text } from '../table';
import { Item } from './items';
import { ItemType, Trait, WeaponType } from './vocabulary';

export const Skin = table(
  'WeaponSkinConfig',
  {
    ID: num(),
    Name: text(),
    Icon: asset('item icon'),
    Res: asset('model'),
    Desc: text(),
    Type: num(),
    Quality: num(),
    PartId: idRef('ItemConfig'),
    Fragment: num(),
    RewardDiamond: num(),
    Way: num(),
    WayDesc: text(),
    Skills: refs('SkillConfig'),
    SkillLevels: nums(),
  },
  [['Skills', 'SkillLevels']],
);

const cost = { 2: [10, 40], 3: [20, 50], 4: [30, 60], 5: [50, 70] } as const;
const types = [WeaponType.Sword, WeaponType.Bow, WeaponType.Wand] as const;
const dial = 6;

/** Three skins for each line, one a family: sword, bow, wand. */
const lines: readonly {
  first: number;
  quality: 2 | 3 | 4 | 5;
  gifts: readonly (readonly [string, number])[];
}[] = [
  {
    first: 1,
    quality: 5,
    gifts: [
      [Trait.attackRate, 1500],
      [Trait.critical, 800],
    ],
  },
  { first: 4, quality: 2, gifts: [[Trait.attackRate, 300]] },
  { first: 7, quality: 3, gifts: [[Trait.attackRate, 600]] },
  {
    first: 10,
    quality: 4,
    gifts: [
      [Trait.attackRate, 1000],
      [Trait.hpRate, 500],
    ],
  },
  {
    first: 13,
    quality: 5,
    gifts: [
      [Trait.attackRate, 1200],
      [Trait.lifeSteal, 500],
    ],
  },
];

for (const { first, quality, gifts } of lines)
  types.forEach((Type, family) => {
    const n = first + family;
    const ID = 30000 + n;
    Skin.add({
      ID,
      Name: `weaponSkin_${ID}_Name`,
      Icon: String(ID),
      Res: `WeaponSkin_${n}`,
      Desc: `weaponSkin_${ID}_Desc`,
      Type,
      Quality: quality,
      PartId: 3000 + n,
      Fragment: cost[quality][0],
      RewardDiamond: cost[quality][1],
      Way: dial,
      WayDesc: 'weaponSkin_WayDesc',
      Skills: gifts.map(([trait]) => trait),
      SkillLevels: gifts.map(([, level]) => level),
    });
    Item.add({
      ID: 3000 + n,
      Name: `item_${3000 + n}_Name`,
      Icon: String(ID),
      Type: ItemType.Fragment,
      WeaponType: Type,
      Quality: quality,
    });
  });

/** Skins that a battle may offer to try. Archers are asked for their bow only, so 30002 waits for a crossbow. */
table('TrialConfig', { ID: idRef('WeaponSkinConfig'), WeaponType: num(), Weight: num() }).add(
  { ID: 30001, WeaponType: WeaponType.Sword, Weight: 40 },
  { ID: 30002, WeaponType: WeaponType.Crossbow, Weight: 40 },
  { ID: 30003, WeaponType: WeaponType.Wand, Weight: 40 },
  { ID: 30013, WeaponType: WeaponType.Sword, Weight: 10 },
  { ID: 30014, WeaponType: WeaponType.Bow, Weight: 10 },
  { ID: 30015, WeaponType: WeaponType.Wand, Weight: 10 },
);
