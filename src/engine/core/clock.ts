/** The time of the game's logic. It stands still while the page is hidden, so it never jumps. */
export class Clock {
  /** Milliseconds since the start. */
  now = 0;
  /** Milliseconds that the current frame of the logic, or else the current picture, stands for. */
  delta = 0;
  /** Number of the current frame; 0 before the first. */
  frame = 0;
  /** Number of the current picture: there are more or fewer of them than frames. */
  picture = 0;

  advance(ms: number): void {
    this.now += ms;
    this.delta = ms;
    this.frame += 1;
  }

  showPicture(ms: number): void {
    this.delta = ms;
    this.picture += 1;
  }
}
