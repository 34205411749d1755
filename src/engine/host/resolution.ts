/** Frames over which the time is measured, and milliseconds for each above which the picture gets coarser. */
const sample = 90;
const slow = 21;
const coarsest = 0.6;

/**
 * Device pixels to one stage pixel in the 3D world. Gets smaller on slow machines for as long as that helps; then goes what
 * makes drawing slow, if that helps.
 */
export class Resolution {
  private frames = 0;
  private time = 0;
  private before: { scale: number; average: number } | undefined;
  private settled = false;
  /** Coarser pictures have not made it fast enough, but plainer ones do help. */
  isTooSlow = false;

  constructor(public scale: number) {}

  /** True when `scale` or `isTooSlow` has changed. */
  measure(ms: number): boolean {
    // a single long frame says something about loading, nothing about drawing
    if (this.settled || ms > 250) return false;
    this.time += ms;
    if (++this.frames < sample) return false;
    const average = this.time / this.frames;
    this.frames = this.time = 0;
    return this.judge(average);
  }

  private judge(average: number): boolean {
    const { before } = this;
    const isVain = before !== undefined && average > before.average * 0.95;
    if (this.isTooSlow) {
      // a phone that saves its battery shows 30 pictures a second, whatever is in them
      this.isTooSlow = !isVain;
      this.settled = true;
      return isVain;
    }
    this.before = undefined;
    // it is not the pixels that take the time
    if (isVain) this.scale = before.scale;
    else if (average < slow) return false;
    const { scale } = this;
    const coarser = scale * 0.8;
    this.before = { scale, average };
    if (isVain || coarser < coarsest) this.isTooSlow = true;
    else this.scale = coarser;
    return true;
  }
}
