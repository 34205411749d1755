/** Weapon skins: a new look for every weapon of a family, and a gift for whoever carries one. */
import {
  ItemType,
  WeaponSkinConfig,
  WeaponSkinTrialConfig,
  WeaponType,
} from '../../../src/data/config/items';
import { JumpType } from '../../../src/data/config/jump-type';
import { weaponSkinModel } from '../../model/names';
import { asset, count, quality, ref, text, weight } from '../cell';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { Item } from './items';

/**
 * `groups.ts` sorts these rows while it loads, so they must be added as this module loads, not
 * later in a function. Skills and SkillLevels are filled from the same gifts in the same order, so
 * a level belongs to the skill at its index.
 */
export const Skin = table(
  'WeaponSkinConfig',
  WeaponSkinConfig,
  {
    Name: text,
    Icon: asset('item icon'),
    Res: asset('model'),
    Desc: text,
    Quality: quality,
    PartId: ref('ItemConfig'),
    Fragment: count,
    WayDesc: text,
    Skills: ref('SkillConfig'),
  },
  [['Skills', 'SkillLevels']],
);

/**
 * By quality: the pieces that a skin needs, then its RewardDiamond. The pieces also set the size
 * of finds in `groups.ts`: a quarter of 50 is rounded up to 13, a quarter of 10 to 3.
 */
const cost = { 2: [10, 40], 3: [20, 50], 4: [30, 60], 5: [50, 70] } as const;
/**
 * The position here is added to a line's `first`, so another order would give existing skin ids to
 * other weapon types.
 */
const types = [WeaponType.Sword, WeaponType.Arch, WeaponType.Wand] as const;

/** Three skins for each line, one a family: sword, bow, wand. */
const lines: readonly {
  /**
   * A line takes this number and the next two, so the following line starts three higher; a
   * smaller step would repeat ids.
   */
  first: number;
  /**
   * Also the key into `cost`, which has no entry for quality 1.
   */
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
      [Trait.maxHpRate, 500],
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
    // One number ties skin and pieces together: the line from 13 and the third type give 15, hence
    // skin 30015 and item 3015.
    const n = first + family;
    const ID = 30000 + n;
    Skin.add({
      ID,
      Name: `weaponSkin_${ID}_Name`,
      Icon: String(ID),
      Res: weaponSkinModel(ID),
      Desc: `weaponSkin_${ID}_Desc`,
      Type,
      Quality: quality,
      PartId: 3000 + n,
      Fragment: cost[quality][0],
      RewardDiamond: cost[quality][1],
      Way: JumpType.DialSystem,
      WayDesc: 'weaponSkin_WayDesc',
      Skills: gifts.map(([trait]) => trait),
      SkillLevels: gifts.map(([, level]) => level),
    });
    // The item that PartId above refers to, so both ids must change together. It borrows the
    // skin's icon and quality.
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
table('TrialConfig', WeaponSkinTrialConfig, { ID: ref('WeaponSkinConfig'), Weight: weight }).add(
  { ID: 30001, WeaponType: WeaponType.Sword, Weight: 40 },
  { ID: 30002, WeaponType: WeaponType.Arbalest, Weight: 40 },
  { ID: 30003, WeaponType: WeaponType.Wand, Weight: 40 },
  { ID: 30013, WeaponType: WeaponType.Sword, Weight: 10 },
  { ID: 30014, WeaponType: WeaponType.Arch, Weight: 10 },
  { ID: 30015, WeaponType: WeaponType.Wand, Weight: 10 },
);
