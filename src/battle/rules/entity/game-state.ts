/** Where a battle stands. Rules compare these numbers: up to `GameStarAction` nobody moves, from `GameOver` on it is decided. */
export enum GameState {
  /** Before its list of states begins. */
  None = 0,
  BossShow = 1,
  GhostKingUp = 2,
  /** The choice of skills before the fight. */
  Prepare = 3,
  GameStarAction = 4,
  /** Time to hide. */
  GhostPrepare = 5,
  GhostKingUnLock = 6,
  /** The only state in which anybody is hurt or healed. */
  Fight = 7,
  /** An offer to go on is open. */
  Revive = 8,
  GameOver = 9,
  GhostKingWin = 10,
  GhostKingLose = 11,
  LookGhostMini = 12,
  Settlement = 13,
}
