/** Milliseconds that a picture stands at most, where the screen allows: 60 a second. More of them only make a phone warm. */
const longest = 17;
/** While nobody does anything: every third picture of a usual screen, so that the breathing stays even. */
const restingInterval = 1000 / 20;
/** Then nothing need be asked of the screen for so long: its next picture but one is the one that is due. */
export const restingPause = 40;
/** Milliseconds after a fight or a touch in which a screen still answers to it. */
const patience = 5000;
/** Pictures of the screen from which its rate is told. */
const sample = 30;

/** Chooses which of a screen's pictures the game draws: each, or every second or third, so that all stand equally long. */
export class PictureRate {
  /** Milliseconds from one picture of the screen to the next. */
  private refresh = 1000 / 60;
  private readonly recent: number[] = [];
  /** Milliseconds since the last one was due. */
  private waited = 0;
  private untouched = 0;
  /** Whether nobody has done anything for a while. */
  isResting = false;

  /** Milliseconds from one picture that is due to the next, unless the game rests. */
  get interval(): number {
    return Math.max(1, Math.floor(longest / this.refresh)) * this.refresh;
  }

  /** Somebody plays: the next picture comes at once. */
  wake(): void {
    this.untouched = 0;
  }

  /** To be asked at each picture of the screen, `ms` after the last one. A fight never rests. */
  isDue(ms: number, mayRest: boolean): boolean {
    this.untouched = mayRest ? this.untouched + ms : 0;
    this.waited += ms;
    this.isResting = this.untouched > patience;
    if (!this.isResting) this.learn(ms);
    const interval = this.isResting ? restingInterval : this.interval;
    // screens report their pictures a little early or late
    if (this.waited < interval - this.refresh / 2) return false;
    this.waited = 0;
    return true;
  }

  private learn(ms: number): void {
    this.recent.push(ms);
    if (this.recent.length < sample) return;
    const times = this.recent.splice(0).sort((a, b) => a - b);
    // a busy game misses some: those seem to take twice as long
    const usual = times[sample >> 2]!;
    const single = times.filter((time) => Math.abs(time - usual) < usual / 3);
    this.refresh = single.reduce((sum, time) => sum + time) / single.length;
  }
}
