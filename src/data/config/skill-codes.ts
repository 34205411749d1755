/** The numbers by which the tables of skills, effects, buffs, projectiles and visual effects name things. */

/** What an effect does; how, is told in `battle/rules/skill/effects`. */
export enum EffectType {
  // stats, passive or by buff
  Attack_Add = 1,
  Attack_Rate = 2,
  Attack_Speed = 3,
  Attack_Speed_Rate = 4,
  Move_Speed = 5,
  Move_Speed_Rate = 6,
  Max_Hp_Add = 7,
  Max_Hp_Add_Rate = 8,
  Dodge_Add = 9,
  Critical_Add = 10,
  Cure_Add = 11,
  Life_Steal_Add = 12,
  Guard_Add = 13,
  Skill_Damage_Add = 14,
  Skill_Cd_Del = 15,
  Skill_Damage_Reduce = 16,
  Rotate_Speed = 17,
  Rotate_Speed_Add = 18,
  /** Adds as the one above does: a reduction has a negative value. */
  Rotate_Speed_Del = 19,
  Change_Skill_Current_Cd = 31,

  // states that are counted: two stuns take two ends
  Invincible = 101,
  Stun = 102,
  ImmuneIntterrupt = 103,
  Intterrupt = 104,
  ImmuneHitMotion = 105,
  ImmuneStun = 106,
  ImmuneDeBuff = 107,

  // forced moves
  Hit_Back_Move = 201,
  Hero_Compel_Move = 202,
  Hero_Rotate = 203,
  Move_TO_Bullt_Source = 204,

  // things that fly or lie about
  /** Straight ahead, whoever was aimed at. */
  Direct_Bullet = 301,
  /** Rides on the caster. */
  Pos_Self_Bullet = 302,
  /** Towards the aimed point, and after its target. */
  Direction_Bullet = 303,
  Pos_Fall_Bullet = 304,
  /** A beam that grows. */
  Extended_Bullet = 305,
  Random_Pos_Fall_Bullet = 306,
  Curve_Bullet = 307,
  /** Floats slowly after its target. */
  Point_Trace_Bullet = 308,
  Hook_Bullet = 309,
  /** Doubles of the caster. */
  Bunshin = 333,
  Pos_Fall_Warn = 404,

  // hit points
  /** In parts of the attack. */
  Attribute_Damage = 501,
  Effect_Damage = 502,
  Hp_Recover = 503,
  /** In parts of the maximum. */
  Hp_Recover_Rate = 504,

  // looks
  Play_Hited = 601,
  Looker_Change = 701,
  Cloaking_Change = 801,
  Color_Change = 802,
  Model_Change = 901,
  /** A line of a description. */
  Only_Show = 999,

  // buffs
  Add_Buff = 1000,
  Search_To_Add_Buff = 1001,
  /** Once for each skill that gives it, as passive skills do. */
  Add_Level_Buff = 1002,
  Remove_Buff = 1003,

  /** Shows and plays what the row lists. */
  Fx_Effect = 3000,
}

export enum SkillType {
  passive = 0,
  /** The basic attack: as fast as its caster attacks. */
  normal = 1,
  active = 2,
  charge = 3,
  keep = 4,
  charge_kepp = 5,
  /** Cast at once, without phases. */
  moment = 6,
  desc = 10,
}

/** What sets a skill off. */
export enum CastType {
  PASSIVE = 1,
  ACTIVE = 2,
  /** Once, when its holder enters a battle. */
  AUTO = 3,
}

/** How a cast aims. */
export enum IndicateType {
  None = 0,
  Point = 1,
  Direction = 2,
  Self = 3,
  Enemy = 4,
  Neutral = 5,
  Front = 6,
  /** The nearest enemy, else the nearest box. */
  Auto_Near_Point = 9,
  RandomEnemy = 10,
}

/** Bits of what a phase of a cast does to the caster. */
export enum CastInterrupt {
  /** Holds him in place. */
  Spasticity = 1,
}

/** Whom a hit or a buff finds. */
export enum FindRangeType {
  /** Who was aimed at. */
  target = 1,
  FrontSector = 2,
  /** Only the nearest one in the sector. */
  NearFrontSector = 3,
  /** Each hit of the cast reaches one step farther. */
  MultistageFrontSector = 4,
  Rect = 5,
}

/** Where a push or a dash leads. */
export enum CompelMoveType {
  SourceToTarget = 1,
  Forward = 2,
  LeftOrRight = 3,
}

/** When the effects of a buff run. */
export enum ExecuteTime {
  /** Once, and they are taken back when the buff ends. */
  ADD = 1,
  /** On each bullet that the holder fires. */
  ATTACK_BEFORE = 2,
  ATTACK_AFTER = 3,
  ATTACKED = 4,
  DEATH = 5,
  REVIVE = 6,
  /** On whom the bullet touches that holds the buff. */
  HIT = 7,
  TIME = 8,
  DISAPPEARS = 9,
}

export enum BuffType {
  Buff = 1,
  Defbuff = 2,
}

export enum BuffEffectType {
  Status = 1,
  Damage_Add = 2,
  Thorns = 3,
  Life_Steal = 4,
  /** The blow of something that falls: its reach is the danger area. */
  Attack = 5,
}

/** How the value of an effect meets its base. */
export enum EffectValueType {
  NONE = 0,
  BASE_VALUE = 1,
  BASE_PERCENT = 2,
  EFFECT_VALUE = 3,
  EFFECT_PERCENT = 4,
}

/** Bits of whom an effect accepts. */
export enum TargetType {
  SELF = 1,
  ENEMY = 2,
  BULLET = 4,
  Chest = 8,
  Any = 16,
}

/** Bits of what ends a projectile that touches it. */
export enum BulletDisappearType {
  HitRole = 1,
  HitChest = 2,
  HitBarrier = 4,
}

/** How visual effects move; of projectiles only `Follow` and `Hook` mean something. */
export enum MoveType {
  LINE = 1,
  Curve = 2,
  Circle = 3,
  Follow = 4,
  Stretch = 5,
  Point = 6,
  Link = 7,
  Hook = 8,
}

/** Bits of a projectile. */
export enum ProjectileType {
  bullet = 1,
  /** A danger area that computer players flee from. */
  warn = 2,
  /** Lives as long as its row says, however far it flies. */
  time_bullet = 4,
}

/** Where a visual effect begins. */
export enum ProjectilePosType {
  Foot = 1,
  Head = 2,
  body = 3,
  LeftGunPos = 4,
  RightGunPos = 5,
  TargetPos = 6,
}

export enum FXType {
  FX = 1,
  SFX = 2,
}

/** What a change of hit points is, and so how its number looks. */
export enum DamageType {
  CURE = 1,
  DAMAGE = 2,
  CRITICAL = 3,
  POISION = 4,
  Invincible = 5,
  /** Thrown back at the attacker. */
  Thorns = 6,
  LifeSteal = 7,
  GAUARD = 8,
  Dodge = 9,
}

/** A boss comes and falls by a skill of each, which only shows something. */
export type BossScene = 'comes' | 'falls';
export const bossScene = (role: number, scene: BossScene): string => `${role}_${scene}`;
