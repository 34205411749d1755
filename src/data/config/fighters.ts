import { GetRandomInList, GetRandomNumber } from '../../app/utils/random';
import { createSkills, type SkillInfo } from '../stats/skill-info';
import { CareerType } from './career-type';
import { ConfigData } from './config-data';
import { EquipType, type ItemConfig } from './items';
import { numbers, row, texts } from './row';
import type { SkillConfig } from './skills';

export enum AIType {
  Enemy = 0,
  Mate = 1,
  Boss = 2,
  GhostMini = 3,
  GhostKing = 4,
}

/** How a computer player behaves and what it wears. Times are seconds, chances percent unless said otherwise. */
export const fighterColumns = {
  ID: 0,
  AIType: AIType.Enemy,
  Dan: numbers,
  /** Pauses between normal attacks; one is drawn. */
  AttackTime: numbers,
  /** Chances for a chain of 2, 3 and more attacks. */
  ComboRate: numbers,
  /** Pauses between skills; one is drawn. */
  SkillTime: numbers,
  /** Like `ChangeTarget` and `EscapeRang`, read by nobody. */
  SearchCd: 0,
  ChaseTime: 0,
  PatrolWaitTime: 0,
  AIFightRate: 0,
  FightPlayerRate: 0,
  /** From when on a boss uses each of its skills. */
  SkillOpenTime1: 0,
  SkillOpenTime2: 0,
  SkillOpenTime3: 0,
  SkillOpenTime4: 0,
  SkillSearchRange_1: 0,
  SkillSearchRange_2: 0,
  SkillSearchRange_3: 0,
  SkillSearchRange_4: 0,
  SkillAttackRange_1: 0,
  SkillAttackRange_2: 0,
  SkillAttackRange_3: 0,
  SkillAttackRange_4: 0,
  ChangeTarget: 0,
  /** Percent of the hit points at which it flees. */
  EscapeHp: 0,
  EscapeRang: 0,
  /** With so few enemies left it fights everyone it finds. */
  MustFightCount: 0,
  UseHeros: numbers,
  WeaponList: numbers,
  GearList: numbers,
  GearCount: 0,
  /** From 0 to 1. */
  WeaponSkinRate: 0,
  Skills: texts,
  SkillLevels: numbers,
};

/** What only ghosts have. */
const ghostColumns = {
  /** How long a ghost mini saves a skill after using it. */
  DelayTime_1: 0,
  DelayTime_3: 0,
  DelayTime_4: 0,
  /** How far the ghost king sees minis, and how far his steps are felt. */
  KingKen: 20,
  TipRange: 20,
  /** How many must be near before the ghost king uses his fourth and his second skill. */
  Eye_Attack: 2,
  Fengyin_Attack: 1,
  /** How a ghost mini changes its hiding place. */
  migrateCD: numbers,
  migrateRate: 70,
  homeRate: 70,
  SkillCount: 3,
};

export class AIConfig extends row({ ...fighterColumns, ...ghostColumns }) {
  IsThisAIType(type: AIType): boolean {
    return this.AIType === type;
  }

  GetMaxSearchRange(): number {
    return Math.max(
      this.SkillSearchRange_1,
      this.SkillSearchRange_2,
      this.SkillSearchRange_3,
      this.SkillSearchRange_4,
    );
  }

  randomUseWeaponSkin(): boolean {
    return GetRandomNumber(0, 1) <= this.WeaponSkinRate;
  }

  getSkillInfos(): SkillInfo[] {
    return createSkills(this.Skills, this.SkillLevels);
  }

  /** A weapon and as many pieces as the profile says, rings first; fewer when its list has too few kinds. */
  getAIEquips(): ItemConfig[] {
    const gear = itemsOf(this.GearList);
    const rings = gear.filter((item) => item.EquipType === EquipType.Ring);
    const ringCount = rings.length ? this.GearCount - 3 : 0;
    const weapon = GetRandomInList(itemsOf(this.WeaponList));
    const worn = weapon ? [weapon] : [];
    for (let i = 0; i < ringCount; i++) worn.push(GetRandomInList(rings)!);

    for (let i = Math.min(this.GearCount, 3); i > 0; i--) {
      const others = gear.filter((item) => !worn.some(({ EquipType }) => EquipType === item.EquipType));
      const piece = GetRandomInList(others);
      if (piece) worn.push(piece);
    }
    return worn;
  }
}

function itemsOf(ids: readonly number[]): ItemConfig[] {
  return ids.flatMap((id) => ConfigData.itemConfig.get(id) ?? []);
}

export class RoleConfig extends row({
  ID: 0,
  Name: '',
  Desc: '',
  Res: '',
  Icon: '',
  Career: CareerType.All,
  /** Screens, by their `JumpType`, where the hero can be had; `ConditionValue` is the level or day there. */
  UnlockCondition: numbers,
  ConditionValue: 0,
  /** Above 0 the hero can be had for a video. */
  Vedio: 0,
  Quality: 0,
  Skills: texts,
  SkillLevels: numbers,
  /** Radius in battle. */
  r: 0,
  WayDesc: '',
}) {
  get IsRoleCareer(): boolean {
    return [CareerType.Warrior, CareerType.Archer, CareerType.Wizard].includes(this.Career);
  }

  get IsNotRoleCareer(): boolean {
    return !this.IsRoleCareer;
  }

  get IsWarrior(): boolean {
    return this.Career === CareerType.Warrior;
  }

  getSkillInfos(): SkillInfo[] {
    return createSkills(this.Skills, this.SkillLevels);
  }

  /** 0 for a skill that the hero lacks. */
  getSkillLevel(id: string): number {
    return this.SkillLevels[this.Skills.indexOf(id)] ?? 0;
  }

  /** The number in a skill's description, as a part of the hero's attack; rounded by way of percent, as it is shown. */
  getSkillScale({ ID, SkillValue }: SkillConfig): number {
    return (SkillValue * 100 * this.getSkillLevel(ID)) / 100 || 1;
  }
}

export class RoleSkinConfig extends row({
  ID: 0,
  Name: '',
  Icon: '',
  Res: '',
  RoleID: 0,
  Quality: 0,
  Way: 0,
  Star: 0,
  WayDesc: '',
  Skills: texts,
  SkillLevels: numbers,
}) {
  getSkillInfos(): SkillInfo[] {
    return createSkills(this.Skills, this.SkillLevels);
  }
}

/** Where shots leave the weapon of a model, seen from its feet. */
export class MuzzleConfig extends row({ ID: '', Height: 0, Ahead: 0 }) {}
