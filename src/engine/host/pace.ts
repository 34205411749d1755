/** In milliseconds. A little under a sixtieth of a second, since no screen keeps it exactly. */
const shortestFrame = 16.4;
/** Nobody plays through a longer gap: the machine slept, or the page was not shown. */
const longestFrame = 1000;

/** Picks the moments for frames out of a screen's own, which may come faster than the game's logic may run. */
export class Pace {
  private last: number | undefined;
  private due = 0;

  /** The milliseconds that a frame at this moment stands for; 0 when it is too early for one. */
  next(now: number): number {
    if (this.last === undefined) {
      this.last = now;
      this.due = now + shortestFrame;
      return 0;
    }
    if (now < this.due - 1) return 0;
    const passed = now - this.last;
    this.last = now;
    this.due = Math.max(this.due + shortestFrame, now);
    return Math.min(passed, longestFrame);
  }

  /** The time until the next frame does not count. */
  rest(): void {
    this.last = undefined;
  }
}
