/** What somebody is. Clones are what their original is. */
export enum RoleType {
  Hero = 1,
  Boss = 2,
  GhostMini = 3,
  GhostKing = 4,
}

export enum BattleType {
  /** Everyone against everyone within the shrinking circle. */
  PvP = 1,
  Boss = 2,
  /** Hide-and-seek. */
  Ghost = 3,
}

/** Bits of what a search looks for. */
export enum EntityType {
  Hero = 1,
  Chest = 2,
  PropItem = 4,
}

/** The tables name these numbers. */
export enum RoleModelType {
  Self = 0,
  /** A ghost mini that looks like a piece of furniture. */
  Camouflage = 1,
}

/** Whom a player's camera follows. The tables name these numbers. */
export enum LookType {
  Self = 0,
  Boss = 1,
  Enemy = 2,
  Mate = 3,
}

export enum CameraMoveType {
  /** Is always where it should be. */
  Moment = 0,
  /** Eases towards it. */
  Lerp = 1,
}
