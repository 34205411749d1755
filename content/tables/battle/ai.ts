/**
 * How computer players behave. They grow with the dan: beginners dawdle between blows, swing once and wear
 * little; masters chain their attacks, save themselves with magic and dress like the player.
 */

import { fighterColumns } from '../../../src/data/config/fighters';
import { WeaponType } from '../../../src/data/config/items';
import { IndicateType } from '../../../src/data/config/skill-codes';
import { part, percent, ref, signed } from '../cell';
import { lastDan } from '../economy/dans';
import { families, gearOf, pieces } from '../economy/gear';
import { topLevel } from '../economy/weapons';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { bossIds, opensAt } from './bosses';
import { abilitiesOf, danOfBoss, heroesOf } from './roles';
import { bandAt, bands, bornWith, gearLevel, weaponLevel, weaponOf } from './standing';
import { Search, Skill } from './tables';
import { fury } from './traits';
import { dayAtDan, isRing, reached, type Steps, sumOf, wardrobe } from './wardrobe';

/** What the profiles of all computer players name. */
export const profileLinks = {
  UseHeros: ref('RoleConfig'),
  WeaponList: ref('ItemConfig'),
  GearList: ref('ItemConfig'),
  Skills: ref('SkillConfig'),
  SkillLevels: signed,
  ComboRate: percent,
  AIFightRate: percent,
  FightPlayerRate: percent,
  EscapeHp: percent,
  WeaponSkinRate: part,
};
export const paired = [['Skills', 'SkillLevels']] as const;
const fighter = { columns: fighterColumns };
const Arena = table('AIConfig', fighter, profileLinks, paired);
const BossFight = table('BossAIConfig', fighter, profileLinks, paired);

/** From `first` at the lowest dan to `last` at the highest. */
export const grow = (skill: number, first: number, last: number, digits = 1): number =>
  Number((first + (last - first) * skill).toFixed(digits));
export const growAll = (skill: number, first: readonly number[], last: readonly number[]): number[] =>
  first.map((value, at) => grow(skill, value, last[at]!));

// Clothes

/** Three weapons about the level that the dan suggests. */
export const weapons = (type: number, dan: number): number[] => {
  const fit = weaponOf(type, weaponLevel(dan));
  return [fit - 3, fit, fit + 3].filter((id) => id > 10000 && id <= 10000 + topLevel);
};
const weaponType = [WeaponType.Sword, WeaponType.Arch, WeaponType.Wand] as const;
/** A weapon and nothing else at first, a full wardrobe from the seventh dan on. */
export const clothes = (dan: number) => ({
  GearList: gearOf(gearLevel(dan)),
  GearCount: Math.min(5, Math.floor((dan - 1) * 0.75)),
  WeaponSkinRate: grow(dan / lastDan, 0, 0.4, 2),
});

/** What a rival wears of a trait on average: rings first, then one piece each of other kinds. */
function wears(dan: number, trait: string): number {
  const { GearList, GearCount } = clothes(dan);
  const rings = GearCount < 4 ? 0 : GearCount - 3;
  const one = sumOf(GearList.filter(isRing), trait) / families.length;
  const all = sumOf(GearList, trait) / families.length;
  return rings ? rings * one + ((all - one) * 3) / 4 : (all * GearCount) / pieces.length;
}

/**
 * How much rivals hit and stand when a fight begins, as parts of what the player does who has come to their dan. They
 * grow wilder as it goes on, and whoever has won a fight recovers: the last one is the strongest of all.
 */
const attackParts: Steps = [
  [1, 0.115],
  [2, 0.15],
  [7, 0.155],
  [12, 0.217],
  [20, 0.34],
  [42, 0.29],
  [lastDan, 0.233],
];
const hpParts: Steps = [
  [1, 0.53],
  [2, 0.67],
  [20, 0.7],
  [34, 0.65],
  [lastDan, 0.665],
];
/**
 * Kits differ in their use to a computer player, so each hero has only a part of these hit points: by threes from 101 on,
 * warrior, archer, wizard. Where all of a line fight, each wins as often as the others, and no line is harder for the
 * player than another.
 */
const hpOf = [
  [0.82, 0.92, 1],
  [0.77, 0.9, 0.88],
  [0.8, 0.92, 0.83],
  [0.8, 0.92, 0.75],
  [0.6, 0.82, 0.86],
  [0.63, 0.88, 0.67],
].flat();
/** The weaker kits hit harder instead: with more hit points, an arena of theirs alone is too hard for the player. */
const attackOf = [
  [1.05, 1.34, 1.27],
  [1.1, 1.3, 1.07],
  [1, 1.56, 1.07],
  [1.06, 1, 1],
  [1, 1.1, 1.1],
  [1, 1.12, 1.08],
].flat();
/** And by career: at low dans warriors win by their hit points alone. */
const attackByDan: readonly Steps[] = [
  [
    [1, 1.14],
    [2, 0.7],
    [5, 0.64],
    [12, 0.96],
    [lastDan, 1.01],
  ],
  [
    [1, 1.12],
    [6, 1.14],
    [30, 1],
  ],
  [
    [1, 1.02],
    [5, 1.2],
    [12, 0.99],
    [lastDan, 1],
  ],
];
/** How much of each blow comes back to them, in hundredths of a percent. First aid gives half of their hit points. */
const lifeSteal: Steps = [
  [1, 2000],
  [12, 2800],
  [30, 2800],
  [lastDan, 3300],
];
const firstAid = ['17', 6] as const;
/** Level of their fury: more than anything else, it decides whether it pays to fight or to flee. */
const wildness: Steps = [
  [12, 7.5],
  [20, 8.5],
  [lastDan, 9],
];
/** Percent of those who come near the player and take him on. Whoever doesn't look around minds it most. */
const interest = 25;
const whole = 10000;

/** `times` as strong as those whom everybody of the dan meets. */
function strength(dan: number, career: number, hero: number, times: number) {
  const { worn } = wardrobe(career, dayAtDan(dan));
  const weapon = weaponOf(weaponType[career - 1]!, weaponLevel(dan));
  /** What has to be added to the rates of his clothes, so that he comes to this part of the player's. */
  const missing = (part: number, rate: string, flat: string, born: number) => {
    const players = (born + sumOf(worn, flat)) * (whole + sumOf(worn, rate));
    return Math.round((part * players) / (born + sumOf([weapon], flat)) - whole - wears(dan, rate));
  };
  const attackPart =
    times * reached(attackParts, dan) * reached(attackByDan[career - 1]!, dan) * attackOf[hero - 101]!;
  const hpPart = times * reached(hpParts, dan) * hpOf[hero - 101]!;
  const skills = [
    [Trait.attackRate, missing(attackPart, Trait.attackRate, Trait.attack, 0)],
    [Trait.maxHpRate, missing(hpPart, Trait.maxHpRate, Trait.weaponHp, bornWith)],
    [fury, reached(wildness, dan)],
    [Trait.lifeSteal, reached(lifeSteal, dan)],
    firstAid,
  ] as const;
  return { Skills: skills.map(([id]) => id), SkillLevels: skills.map(([, level]) => level) };
}

// Reach: how near somebody must be before a skill is worth casting

function reachOf(hero: number, slot: number): number {
  const { Indicate: aim, IndicateRange = 0, SearchRule = '' } = Skill.get(abilitiesOf(hero, slot))!;
  if (aim === IndicateType.Auto_Near_Point) return IndicateRange - 0.5;
  const { Range = 0 } = Search.get(SearchRule) ?? {};
  return Range ? Range - 0.4 : 6;
}
const strikeReach = [2.7, 4.9, 4.5] as const;
const reaches = (hero: number, skill: number) => {
  const [second, third, fourth] = [2, 3, 4].map((slot) => reachOf(hero, slot)) as [number, number, number];
  const strike = strikeReach[(hero - 101) % 3]!;
  const sight = grow(skill, 8, 9);
  return {
    SkillSearchRange_1: Math.max(sight, strike),
    SkillSearchRange_2: second,
    SkillSearchRange_3: third,
    SkillSearchRange_4: fourth,
    SkillAttackRange_1: strike,
    SkillAttackRange_2: second,
    SkillAttackRange_3: Math.min(third, 2.6),
    SkillAttackRange_4: Math.min(fourth, 3),
  };
};

/** Their blows keep archers and wizards from a skill that is ready for longer, so they pause less after the last one. */
const pauses = [1, 0.65, 0.5] as const;
const habits = (skill: number, career: number) => ({
  AttackTime: [0],
  ComboRate: growAll(skill, [20, 8], [60, 40]).map(Math.round),
  SkillTime: growAll(skill, [3, 5, 8], [1, 2, 3]).map((pause) => pause * pauses[career - 1]!),
  ChaseTime: grow(skill, 3, 7),
  PatrolWaitTime: grow(skill, 1, 0.3),
  MustFightCount: 2,
});

/** The finer the hero, the later he turns up. */
const heroAt = (career: number, band: number): number => {
  const known = heroesOf(career);
  const finest = Math.min(known.length, 2 + Math.floor((band / bands.length) * (known.length - 1)));
  return known[band % finest]!;
};

// The arena: a warrior, an archer and a wizard for each band of dans

/**
 * A player chooses between three levels. Those of his dan wait at the first; at the others they hit and stand so many times
 * as much, for whoever has outgrown them. Late dans are reached by those alone who own nearly everything, so less is enough.
 */
const harder: readonly Steps[] = [
  [[1, 1]],
  [
    [7, 1.12],
    [12, 1.15],
    [20, 1.28],
    [30, 1.16],
    [42, 1.06],
    [lastDan, 1.08],
  ],
  [
    [15, 1.3],
    [20, 1.41],
    [30, 1.34],
    [42, 1.14],
    [lastDan, 1.18],
  ],
];

const rivalOf = (band: number, career: number, level = 1): number => 100 * (level - 1) + band * 3 + career;
/** First the three of this dan, in the order of the careers, then those of the dan before. */
export const rivalsOf = (dan: number, level: number): number[] => {
  const now = bandAt(dan);
  return [...new Set([now, Math.max(0, now - 1)])].flatMap((band) =>
    [1, 2, 3].map((career) => rivalOf(band, career, level)),
  );
};

for (const [band, { last, middle: dan }] of bands.entries()) {
  const skill = (last - 1) / (lastDan - 1);
  for (const career of [1, 2, 3]) {
    const hero = heroAt(career, band);
    const usual = {
      Dan: [last],
      ...habits(skill, career),
      AIFightRate: Math.round(grow(skill, 75, 90)),
      FightPlayerRate: interest,
      ...reaches(hero, skill),
      EscapeHp: Math.round(grow(skill, 0, 30)),
      UseHeros: [hero],
      WeaponList: weapons(weaponType[career - 1]!, dan),
      ...clothes(dan),
    };
    for (const [at, times] of harder.entries())
      Arena.add({
        ...usual,
        ID: rivalOf(band, career, at + 1),
        ...strength(dan, career, hero, reached(times, dan)),
      });
  }
}

/** Whom a player meets in his first fight of all: they stand and hit less, never recover, and hardly grow wild. */
const mildness = 2;
export const firstRivals = [1, 2, 3].map((career) => {
  const usual = Arena.get(career)!;
  const ID = rivalOf(bands.length, career);
  const { SkillLevels } = strength(1, career, usual.UseHeros![0]!, 0.85);
  Arena.add({
    ...usual,
    ID,
    Skills: [Trait.attackRate, Trait.maxHpRate, fury],
    SkillLevels: [...SkillLevels.slice(0, 2), mildness],
  });
  return ID;
});

// Boss fights: the boss, and six kinds of company for the player

bossIds.forEach((_, n) => {
  const skill = n / (bossIds.length - 1);
  BossFight.add({
    ID: n + 1,
    SkillTime: growAll(skill, [2.5, 3.5], [0.8, 1.6]),
    PatrolWaitTime: grow(skill, 1.5, 0.5),
    SkillOpenTime1: opensAt[1],
    SkillOpenTime2: opensAt[2],
    SkillOpenTime3: opensAt[3],
    SkillOpenTime4: opensAt[4],
    WeaponList: [11001 + (n % 7)],
  });
});
const matesFrom = bossIds.length;
/** Finer ones from boss to boss. With the last heroes of all he would fall in half the time. */
const companies = 5;
/** Two of each career: who fights among nine should not meet himself at every step. */
const company = (n: number): number[] => {
  const finest = Math.max(1, Math.floor((n * companies) / bossIds.length));
  return [finest, finest - 1].flatMap((nth) => [1, 2, 3].map((career) => heroesOf(career)[nth]!));
};
export const matesOf = (n: number): number[] => company(n).map((_, nth) => matesFrom + n * 6 + nth + 1);
/**
 * What they hit harder than their clothes alone let them, as they strike less often than somebody who stays where he is. It
 * decides whether the player takes the first place.
 */
const matesAttack = 3000;
bossIds.forEach((_, n) => {
  const dan = danOfBoss(n);
  const skill = 0.25 + (0.6 * n) / (bossIds.length - 1);
  for (const [nth, hero] of company(n).entries())
    BossFight.add({
      ID: matesOf(n)[nth]!,
      ...habits(skill, (nth % 3) + 1),
      ...reaches(hero, skill),
      UseHeros: [hero],
      WeaponList: weapons(weaponType[nth % 3]!, dan),
      ...clothes(dan),
      Skills: [Trait.attackRate],
      SkillLevels: [matesAttack],
    });
});
