import { numbers, row } from './row';

export enum RebirthGameType {
  None = 0,
  /** Hide-and-seek: the player seeks. */
  GhostKing = 1,
  /** Hide-and-seek: the player hides. */
  GhostMini = 2,
  PVP = 3,
}

/** A level of the campaign. Its texts are language keys. */
export class RebirthChallengeConfig extends row({
  ID: 0,
  Chapter: 0,
  GameType: RebirthGameType.None,
  /** Place of its button on the chapter's page, 1 to 16. */
  Pos: 0,
  Icon: '',
  Name: '',
  Title: '',
  RName: '',
  Decs: '',
  Target: '',
  Tips: '',
  /** Stars. */
  Diff: 0,
  /** A map of the arena or of hide-and-seek, as the type says. */
  MapID: 1,
  ShowItems: numbers,
}) {
  get isMiniLevel(): boolean {
    return this.GameType === RebirthGameType.PVP;
  }
}

/** A boss of the secret realm. He opens when the level `LevelID` is beaten. */
export class RebirthBossConfig extends row({
  ID: 0,
  BossMapId: 0,
  RoleId: 0,
  Chapter: 0,
  Pos: 0,
  LevelID: 0,
}) {}

/** What a rank of damage against a boss brings: the chests in `Items`, shown as `Rewards`. */
export class BossRankRewardConfig extends row({ ID: 0, Items: numbers, Rewards: numbers, Nums: numbers }) {}

export class BossChallengeConfig extends row({ ID: 0, StartLevel: 0, EndLevel: 0, MapList: numbers }) {}
