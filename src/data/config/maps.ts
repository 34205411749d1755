import { CareerType } from './career-type';
import { numbers, row, texts } from './row';

/** An arena. Lists of the safe circle go step by step. */
export class MapConfig extends row({
  ID: 0,
  Scene: '',
  /** A `BattleType`. */
  Type: 1,
  Radius: 0,
  /** Seconds after the start at which a step begins, how long it shrinks the circle, and how fast. */
  TimeSteps: numbers,
  Durations: numbers,
  Speeds: numbers,
  /** What the circle does to those outside. */
  Skills: texts,
  /** Profiles of the enemies; in a battle of one career those of warriors, archers and wizards. */
  AI: numbers,
  /** Chests at the start, drawn by weight. */
  Box: 0,
  BoxList: numbers,
  BoxWeightList: numbers,
}) {}

/** The arena of a dan at a level of difficulty from 1 to 3; whoever hasn't chosen one, at 0, gets the first. */
export const arenaOf = (dan: number, level: number): number => dan + 100 * Math.max(0, level - 1);

/** Where a boss of the secret realm fights. */
export class BossMapConfig extends row({
  ID: 0,
  /** The floor that all bosses share. */
  Scene: '',
  /** The scene in which it is seen: each boss has furnished it for himself. */
  Home: '',
  RoleId: 0,
  /** The boss's profile, in the table of the bosses as those of the player's mates in `BossAIPlayer`. */
  BossAI: 0,
  /** 0 is the usual one. */
  Radius: 0,
  ShowItems: numbers,
  /** Chests that the boss drops. */
  DropList: numbers,
  /** Rewards by rank of damage. */
  RankRewardList: numbers,
  BossAIPlayer: numbers,
  RecommendCE: 0,
  /** Shares of the recommended power, each with the skill that then helps the mates. */
  UnderRecommendCE: numbers,
  CorrectionSkills: texts,
  CorrectionSkillLevels: numbers,
  Box: 0,
  BoxList: numbers,
  BoxWeightList: numbers,
}) {}

/** A hide-and-seek map. Times are seconds. */
export class GhostMapConfig extends row({
  ID: 0,
  Dan: 0,
  Scene: '',
  KingAI: 0,
  GhostAI: numbers,
  RoleId: 0,
  WinExp: 0,
  LoseExp: 0,
  KingWinRewardList: numbers,
  KingLoseRewardList: numbers,
  MiniWinRewardList: numbers,
  MiniLoseRewardList: numbers,
  /** How long the battle takes, and when its tip comes, for each side of the player. */
  KingTime: 0,
  MiniTime: 0,
  King_Tip_Time: 0,
  Mini_Tip_Time: 0,
  PKRole: 0,
  /** Hiding places that stay. */
  Obstacle: 0,
  AttackPlayerTime: 0,
  /** 1 in the house of the very first night, in which others hide beside the player. */
  IsFirst: 0,
}) {}

/** A kind of arena that the player can choose. */
export class CareerChallengeConfig extends row({
  ID: 0,
  Name: '',
  Icon: '',
  PKRole: 0,
  CareerLimit: CareerType.All,
  UnlockDan: 0,
  UnlockDesc: '',
}) {}

export type Spot = readonly [x: number, z: number];
const spots: readonly Spot[] = [];
const rooms: readonly (readonly Spot[])[] = [];

/** Where people and things appear in a scene, which is named by the `ID`. */
export class PlacesConfig extends row({
  ID: '',
  Spawns: spots,
  Gifts: spots,
  Boxes: spots,
  /** The middles of the rooms of hide-and-seek, and for each room the places of its furniture. */
  Rooms: spots,
  Furniture: rooms,
}) {}
