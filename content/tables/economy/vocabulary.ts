/** The numbers by which the game knows kinds of items. */
import { Career } from '../battle/codes';

export const ItemType = {
  None: 0,
  Coin: 1,
  Diamond: 2,
  Chest: 3,
  HeroUnlock: 4,
  Fragment: 5,
  Equip: 6,
  Exp: 7,
  Active: 8,
  DialTicket: 9,
  AllSkillsCard: 10,
  VideoBox: 11,
  WeaponBox: 12,
  AdLock: 13,
  BossTicket: 14,
  HeroGet: 15,
  HeroSkin: 16,
  BattleExp: 17,
  FreeLock: 18,
  SkipAd: 19,
  GhostTicket: 20,
} as const;

/** Slots of equipment (1 to 6) and kinds of runes (7 to 12). */
export const EquipType = {
  Weapon: 1,
  Shoe: 2,
  Ring: 3,
  Head: 4,
  Clothe: 5,
  Legs: 6,
  Attack: 7,
  Critical: 8,
  Skill: 9,
  Blood: 10,
  Cure: 11,
  Life: 12,
} as const;

export const WeaponType = { None: 0, Sword: 1, Wand: 2, Bow: 3, Crossbow: 4, Boss: 10 } as const;
export const careerOf = { 1: Career.warrior, 2: Career.wizard, 3: Career.archer } as const;

/** Items that rules and rewards name. */
export const Id = {
  battleExp: 555,
  coins: 666,
  active: 777,
  diamonds: 888,
  exp: 999,
  dialTicket: 20001,
  allSkills: 20002,
  bossTicket: 20006,
  skipAd: 20008,
} as const;

/**
 * Passive skills that raise one attribute. The flat ones give about 1 a level, the others a hundredth of a
 * percent, so that level 500 is 5 %.
 */
export const Trait = {
  attack: '10001',
  attackRate: '10002',
  attackSpeed: '10003',
  attackSpeedRate: '10004',
  moveSpeed: '10005',
  moveSpeedRate: '10006',
  /** Of heroes and boxes. */
  hp: '10007',
  /** Of weapons: a hero's row sets the level of every skill it names, whoever else gives it. */
  weaponHp: '10019',
  hpRate: '10008',
  dodge: '10009',
  critical: '10010',
  cure: '10011',
  lifeSteal: '10012',
  guard: '10013',
  skillDamage: '10014',
  coolDown: '10015',
  damageTaken: '10016',
  turnSpeed: '10017',
  turnSpeedRate: '10018',
} as const;

/** Rounds to a few leading digits: prices read better as 1,600 than as 1,598. */
export const neat = (value: number, digits = 2): number => Number(value.toPrecision(digits));
