/** Sixty suits: a weapon and five pieces each. A completed suit strengthens all heroes of its career for good. */

import { CareerType } from '../../../src/data/config/career-type';
import { EquipSuitConfig } from '../../../src/data/config/items';
import { JumpType } from '../../../src/data/config/jump-type';
import { quality, ref, text } from '../cell';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { gearId, gradeOf, perKind, pieces, qualityOf, strength } from './gear';

/**
 * Skills and SkillLevels are read as pairs, so both lists need the same length, here one entry
 * each.
 */
const Suit = table(
  'SuitConfig',
  EquipSuitConfig,
  {
    Name: text,
    Quality: quality,
    Skills: ref('SkillConfig'),
    Equips: ref('ItemConfig'),
    WayDesc: text,
  },
  [['Skills', 'SkillLevels']],
);

/** What the suits of a grade give, from the plainest to the finest. */
const gifts = {
  1: [
    [Trait.maxHpRate, 250],
    [Trait.guard, 60],
    [Trait.attackRate, 160],
    [Trait.lifeSteal, 50],
    [Trait.critical, 80],
  ],
  2: [
    [Trait.maxHpRate, 200],
    [Trait.cdReduceRate, 80],
    [Trait.skillDamageAdd, 200],
    [Trait.attackRate, 130],
    [Trait.lifeSteal, 40],
  ],
  3: [
    [Trait.attackSpeedRate, 100],
    [Trait.dodge, 60],
    [Trait.attackRate, 160],
    [Trait.critical, 90],
    [Trait.moveSpeedRate, 60],
  ],
} as const;

/**
 * Weapon ids of the three families alternate, so each level lies three further on. Family 2 starts
 * at 10003 and family 3 at 10002, not in the order of their numbers.
 */
const firstWeapon = { 1: 10001, 2: 10003, 3: 10002 } as const;
const careerOf = { 1: CareerType.Warrior, 2: CareerType.Wizard, 3: CareerType.Archer } as const;

// The id is the family's hundred plus the level, as in 207 for level 7 of family 2. It stays
// unique while `perKind` is below 100.
for (const family of [1, 2, 3] as const)
  for (let level = 1; level <= perKind; level++) {
    // Quality 1 picks the first gift and quality 5 the last; a quality outside that range would
    // find no pair and stop the loading here. The number is only a base, which `strength` scales
    // by level before it is rounded.
    const [trait, weakest] = gifts[family][qualityOf(level) - 1]!;
    // Weapon and pieces share family and level: suit 302 holds weapon 10002 + 3 = 10005 and, for
    // each kind in `pieces`, the gear of family 3 at level 2.
    Suit.add({
      ID: family * 100 + level,
      Name: `suit_${family * 100 + level}_Name`,
      Quality: qualityOf(level),
      Career: careerOf[family],
      Class: gradeOf(level),
      Skills: [trait],
      SkillLevels: [Math.round(weakest * strength(level))],
      Equips: [
        firstWeapon[family] + 3 * (level - 1),
        ...pieces.map(({ type }) => gearId(type, family, level)),
      ],
      // only tells where pieces are found
      Way: JumpType.ShowTips,
      WayDesc: 'suit_WayDesc',
    });
  }
