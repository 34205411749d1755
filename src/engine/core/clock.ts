/** The game's time. It stands still while the page is hidden, so it never jumps. */
export class Clock {
  /** Milliseconds since the start. */
  now = 0;
  /** Milliseconds that the current frame stands for. */
  delta = 0;
  /** Number of the current frame; 0 before the first. */
  frame = 0;

  advance(ms: number): void {
    this.now += ms;
    this.delta = ms;
    this.frame += 1;
  }
}
