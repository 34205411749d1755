/** Milliseconds from one picture to the next: more of them only make a phone warm. */
const usualInterval = 1000 / 60;
/** While nobody does anything: every third picture of a usual screen, so that the breathing stays even. */
const restingInterval = 1000 / 20;
/** Then nothing need be asked of the screen for so long: its next picture but one is the one that is due. */
export const restingPause = 40;
/** Milliseconds without a touch after which nothing on a screen still answers to it. */
const patience = 5000;
/** Milliseconds by which a screen reports its pictures early. */
const inaccuracy = 1.2;

/** Chooses which of a screen's pictures the game draws. */
export class PictureRate {
  /** Milliseconds since the last one was due. */
  private waited = 0;
  private untouched = 0;
  /** Whether nobody has done anything for a while. */
  isResting = false;

  /** Somebody plays: the next picture comes at once. */
  wake(): void {
    this.untouched = 0;
  }

  /** To be asked at each picture of the screen, `ms` after the last one. A fight never rests. */
  isDue(ms: number, mayRest: boolean): boolean {
    this.untouched += ms;
    this.waited += ms;
    this.isResting = mayRest && this.untouched > patience;
    const interval = this.isResting ? restingInterval : usualInterval;
    if (this.waited < interval - inaccuracy) return false;
    // what is left over keeps the average where the screen's own rate is no multiple
    this.waited = Math.min(Math.max(0, this.waited - interval), usualInterval);
    return true;
  }
}
