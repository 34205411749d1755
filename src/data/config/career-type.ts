/** The names of the first four are language keys, too. */
export enum CareerType {
  All = 0,
  Warrior = 1,
  Archer = 2,
  Wizard = 3,
  Boss = 10,
  GhostMini = 11,
  GhostKing = 12,
}
