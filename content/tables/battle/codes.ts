/** The numbers by which the battle tables name things. */

export const EffectType = {
  attack: 1,
  attackRate: 2,
  attackSpeed: 3,
  attackSpeedRate: 4,
  moveSpeed: 5,
  moveSpeedRate: 6,
  hp: 7,
  hpRate: 8,
  dodge: 9,
  critical: 10,
  cure: 11,
  lifeSteal: 12,
  guard: 13,
  skillDamage: 14,
  coolDown: 15,
  damageTaken: 16,
  turnSpeed: 17,
  turnSpeedRate: 18,
  runningCoolDown: 31,
  invincible: 101,
  stun: 102,
  immuneInterrupt: 103,
  interrupt: 104,
  immuneFlinch: 105,
  immuneStun: 106,
  immuneDebuff: 107,
  push: 201,
  dash: 202,
  spin: 203,
  pullToOwner: 204,
  shootAhead: 301,
  ride: 302,
  shoot: 303,
  place: 304,
  rain: 306,
  haunt: 308,
  hook: 309,
  clones: 333,
  warn: 404,
  attackDamage: 501,
  fixedDamage: 502,
  heal: 503,
  healRate: 504,
  flinch: 601,
  look: 701,
  cloak: 801,
  tint: 802,
  disguise: 901,
  addBuff: 1000,
  addPassiveBuff: 1002,
  removeBuff: 1003,
  show: 3000,
} as const;

/** Bits of whom an effect reaches. */
export const Target = { self: 1, enemy: 2, box: 8, enemyOrBox: 10, anything: 16 } as const;

/** How a value meets its base, as the attack: replaces it or multiplies it. */
export const ValueType = { timesBase: 2, plain: 3 } as const;

export const BuffType = { good: 1, bad: 2 } as const;
export const BuffKind = { status: 1, attack: 5 } as const;
export const Occasion = { add: 1, hit: 7, time: 8, end: 9 } as const;

export const SkillType = { passive: 0, normal: 1, active: 2, moment: 6 } as const;
export const CastType = { passive: 1, active: 2 } as const;
export const Indicate = { none: 0, self: 3, front: 6, nearest: 9, random: 10 } as const;
export const Shape = { sector: 2, nearestInSector: 3, growingSector: 4, rectangle: 5 } as const;

export const FxType = { sight: 1, sound: 2 } as const;
export const Move = { line: 1, follow: 4, stretch: 5, point: 6, hook: 8 } as const;
export const Anchor = { foot: 1, gun: 4, aim: 6 } as const;

/** Bits of a projectile: it strikes, it marks a danger area, its life is its own time. */
export const Shot = { bullet: 1, warn: 2, timed: 4 } as const;
/** Bits of what ends a projectile. */
export const EndsAt = { nothing: 0, box: 6, anything: 7 } as const;

export const Career = {
  all: 0,
  warrior: 1,
  archer: 2,
  wizard: 3,
  boss: 10,
  ghostMini: 11,
  ghostKing: 12,
} as const;
