import { createSkills, type SkillInfo } from '../stats/skill-info';
import { CareerType } from './career-type';
import { numbers, row, texts } from './row';

export enum ItemType {
  None = -1,
  Coin = 1,
  Diamond = 2,
  /** Opens into rewards, one from each box group in its `Param`. */
  Chest = 3,
  /** Makes the hero in its `Param` obtainable. */
  Character_Unlock = 4,
  /** Part of a weapon skin. */
  Fragment = 5,
  /** Equipment, rune or weapon. */
  Equip = 6,
  Exp = 7,
  /** Points of the tasks. */
  Active = 8,
  Lottery_Card = 9,
  Skill_All_Card = 10,
  /** The boxes and locks of the merge board. */
  Solid_Box = 11,
  Weapon_Box = 12,
  Merge_Lock = 13,
  Boss_Ticket = 14,
  /** Gives the hero in its `Param`. */
  Character_Get = 15,
  Character_Skin = 16,
  Battle_Exp = 17,
  Merge_NoAdLock = 18,
  EXEMPT_AD = 19,
  GHOST_TICKET = 20,
}

/** Slots of equipment up to 6, then kinds of runes. */
export enum EquipType {
  None = 0,
  Weapon = 1,
  Shoe = 2,
  Ring = 3,
  Head = 4,
  Clothe = 5,
  Legs = 6,
  ATK = 7,
  CRIT = 8,
  DMG = 9,
  BLOODY = 10,
  CURE = 11,
  HP = 12,
}

export enum WeaponType {
  None = 0,
  Sword = 1,
  Wand = 2,
  Arch = 3,
  Arbalest = 4,
  Boss = 10,
}

/** An attribute of an item: a passive skill at a level. */
export class AttributeInfo {
  constructor(
    readonly id: string,
    readonly level: number,
  ) {}
}

export class ItemConfig extends row({
  ID: 0,
  Name: '',
  Icon: '',
  Res: '',
  /** 0 for what only lies about in battles. */
  Type: 0 as ItemType,
  EquipType: EquipType.None,
  WeaponType: WeaponType.None,
  Quality: 0,
  Suit: 0,
  Level: 0,
  /** Diamonds for selling it. */
  Price: 0,
  /** Skills of the item, and their levels. */
  Original: texts,
  OriginalLevels: numbers,
  Param: texts,
  /** Diamonds for making the weapon for the first time. */
  RewardDiamond: 0,
  /** Coins that a weapon on the merge board pays at a time. Like `Gold` it outgrows exact numbers. */
  ProduceGold: 0,
  /** Prices of a weapon before its first purchase. */
  Diamond: 0,
  Gold: 0,
}) {
  get isWeapon(): boolean {
    return this.EquipType === EquipType.Weapon;
  }

  getAttributeInfos(): AttributeInfo[] {
    return this.OriginalLevels.length
      ? this.Original.map((id, i) => new AttributeInfo(id, this.OriginalLevels[i] ?? 0))
      : [];
  }

  getSkillInfos(): SkillInfo[] {
    return createSkills(this.Original, this.OriginalLevels);
  }
}

/** One thing that a group of chest contents may give. */
export class BoxConfig extends row({
  ID: 0,
  BoxID: 0,
  /** Dan tiers at which it can be drawn; none is all. */
  LevelRange: numbers,
  /** 0 gives nothing. */
  ItemId: 0,
  ItemNum: 0,
  Level: 0,
  Quality: 0,
  Weight: 0,
}) {}

export class WeaponSkinConfig extends row({
  ID: 0,
  Name: '',
  Icon: '',
  Res: '',
  Desc: '',
  Type: WeaponType.None,
  Quality: 0,
  /** Item of which `Fragment` pieces unlock the skin. */
  PartId: 0,
  Fragment: 0,
  RewardDiamond: 0,
  Way: 0,
  WayDesc: '',
  Skills: texts,
  SkillLevels: numbers,
}) {
  getSkillInfos(): SkillInfo[] {
    return createSkills(this.Skills, this.SkillLevels);
  }
}

/** A weapon skin that can be tried before a battle. */
export class WeaponSkinTrialConfig extends row({ ID: 0, WeaponType: WeaponType.None, Weight: 0 }) {}

export class EquipSuitConfig extends row({
  ID: 0,
  Name: '',
  Quality: 0,
  Career: CareerType.All,
  /** The list, 1 to 4, in which the suit stands. */
  Class: 0,
  Skills: texts,
  SkillLevels: numbers,
  Equips: numbers,
  Way: 0,
  WayDesc: '',
}) {}
