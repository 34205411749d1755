import { CareerType } from './career-type';
import { numbers, row, texts } from './row';

/** A day of the sign-in. The text "null" hides an icon or a tip of the lobby. */
export class SignConfig extends row({
  ID: 0,
  Items: numbers,
  Nums: numbers,
  Icon: '',
  Audit_Icon: '',
  Tips: '',
  SignedIcon: '',
  Audit_SignedIcon: '',
  SignedTips: '',
  RewardIcon: '',
}) {}

export class DanConfig extends row({
  ID: 0,
  Name: '',
  /** The name inside other texts. */
  OriName: '',
  Icon: '',
  /** Stars to rise from this tier. */
  Star: 0,
  NeedAD: 0,
  Items: numbers,
  Nums: numbers,
  /** Help for the player's hero in the arena. */
  Skills: texts,
  SkillLevels: numbers,
  LevelUpBattleCount: 0,
}) {}

export class PlayerExpConfig extends row({
  ID: 0,
  /** Experience to leave this level. */
  Exp: 0,
  LevelReward: numbers,
  LevelRewardNums: numbers,
  VideoRewards: numbers,
  VideoRewardNums: numbers,
}) {}

export enum TaskType {
  None = 0,
  Normal = 1,
  /** A milestone of active points. */
  Active = 2,
  Limited = 3,
}

export enum TaskCountType {
  None = 0,
  /** To be done within one battle. */
  Battle = 1,
}

export enum TaskConditionType {
  Daily_Login = 1,
  Daily_Battle_Win = 2,
  Daily_Total_Kill = 3,
  Daily_Combo_Kill = 4,
  Daily_Use_Skill_Count = 5,
  Daily_New_Merge = 6,
  Daily_Merge_Count = 7,
  Daily_Equip = 8,
  Daily_Active = 9,
  OneGame_KillSpecify = 10,
  MultiGame_UseSpecifyKill = 11,
}

export class TaskConfig extends row({
  ID: 0,
  Name: '',
  Type: TaskType.None,
  CountType: TaskCountType.None,
  /** What counts, with which parameter, and how often. */
  Conditions: [] as readonly TaskConditionType[],
  ConditionParams: numbers,
  ConditionValues: numbers,
  Rewards: numbers,
  RewardNums: numbers,
  VideoRewards: numbers,
  VideoRewardNums: numbers,
  VideoCount: 0,
  /** Milliseconds until a limited task that was rewarded is replaced. */
  LimitTime: 0,
}) {}

/** A prize of the dial. */
export class LotteryConfig extends row({
  ID: 0,
  ItemId: 0,
  ItemNum: 0,
  Weight: 0,
  /** 1 to 3: the dial holds as many prizes of a tier as its number says. */
  Quality: 0,
  /** Spins before it can be won. */
  UnLockCount: 0,
  /** How often it can be won; -1 is without end. */
  RewardCount: 0,
  /** 1 is on a new player's dial. */
  Choose: 0,
}) {}

export class RankRewardConfig extends row({
  ID: 0,
  Type: 0,
  Career: CareerType.All,
  Rank: 0,
  Rewards: numbers,
  Nums: numbers,
}) {}
