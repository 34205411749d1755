import { Constants } from '../../app/constants';

/** Items that rules, screens and rewards name. */
export const KnownItem = {
  /** Leaves its owner a few hit points, once. */
  LifeSaver: 11,
  BattleExp: 555,
  Coins: 666,
  /** Points of the day's tasks. */
  Active: 777,
  Diamonds: 888,
  Exp: 999,
  DialTicket: Constants.DialTickId,
  /** Takes all skills that a level-up offers. */
  AllSkills: 20002,
  /** The boxes and locks of the merge board. */
  VideoBox: 20003,
  WeaponBox: 20004,
  AdLock: 20005,
  BossTicket: Constants.BossTickId,
  FreeLock: 20007,
  SkipAd: Constants.AdTickId,
} as const;
