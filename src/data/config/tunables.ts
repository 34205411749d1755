import { ConfigData } from './config-data';

/** Rows of the tunables table. Several of a kind stand one after another: the first is named, the rest count from it. */
export enum Tunable {
  // a new player
  Coins = 1,
  Diamonds = 2,
  Hero = 139,

  // merge board
  /** Diamonds that each purchase adds to a weapon's diamond price. */
  WeaponPriceStep = 36,
  /** Seconds between payouts. */
  IncomeSeconds = 38,
  /** Merge levels that open slots, counted from slot 0. The first four are always open and have no row. */
  SlotLevels = 120,

  // shops, dial, gifts
  /** Seconds between new equipment offers. */
  OfferSeconds = 7,
  VideoDiamonds = 10,
  FreeSpins = 37,
  /** Diamonds of the first free gift; the second follows. */
  GiftDiamonds = 45,
  /** Milliseconds until the plain button follows the one that doubles. */
  ConfirmDelay = 105,
  /** Seconds between new prizes on the dial. */
  PrizeSeconds = 107,
  /** Purchases until the epic chest. */
  EpicChest = 109,

  // battles
  KillExp = 11,
  FirstLevelExp = 12,
  /** More for each further level. */
  LevelExp = 13,
  Fighters = 39,
  /** Weights of the career skills that a computer player starts with: first, second, third, all. */
  CareerSkillWeights = 40,
  /** Percent, as all chances here. */
  SkinTrialChance = 65,
  /** Day of play from which the kind of arena can be chosen. */
  BattleModeDay = 79,
  AdChestChance = 106,
  AdChests = 108,
  GhostMiniChance = 112,
  BattleLevel = 137,

  // arena results
  /** Of the third place; the second and the first follow, for the experience too. */
  RankDiamonds = 27,
  RankExp = 30,
  /** Percent more for the best fighter. */
  MvpExp = 52,
  ResultPoints = 56,
  /** Points that fill the first result chest, and its item; the other two follow. */
  ResultChestPoints = 57,
  ResultChestItems = 60,

  // bosses
  FreeBossFights = 75,
  /** Seconds until broken chests return, and how many at once. */
  ChestRevivalSeconds = 76,
  ChestRevivals = 77,
  /** Videos for a boss ticket a day. */
  BossTickets = 102,

  // coming back to life
  FreeAllSkills = 44,
  VideoRevivals = 87,
  BossVideoRevivals = 88,
  /** Diamonds at the first death, doubled for each further one. */
  RevivalPrice = 69,
  /** Diamonds that the price falls in a second, and how low: at the first death, and more for each further one. */
  RevivalPriceFall = 97,
  RevivalLowestPrice = 99,
  RevivalLowestPriceStep = 100,
  /** Seconds of the first countdown, and more for each further death. */
  RevivalSeconds = 74,
  RevivalSecondsStep = 73,
  /** Deaths after which nothing rises any more. */
  RevivalSteps = 98,
}

/** `next` counts on from the named row. */
export function tunable(row: Tunable, next = 0): number {
  return ConfigData.gameConfig.get(row + next)!.Value;
}
