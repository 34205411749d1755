/** What somebody's body does. Its clips are called like the career and the member's name: "Warrior_Victory". */
export enum MotionState {
  /** No attack is shown. */
  None = -1,
  Stand = 0,
  Move = 1,
  Victory = 2,
  Defeated = 3,
  Die = 4,
  Hited = 5,
  Stun = 6,
  Defeated_Idle = 7,
  Trapped = 8,
  Down = 9,
}
