/** Frames over which the time is measured, and milliseconds for each above which the picture gets coarser. */
const sample = 90;
const slow = 21;
const least = 0.6;

/** Device pixels to one stage pixel in the 3D world. Gets smaller on slow machines for as long as that helps. */
export class Resolution {
  private frames = 0;
  private time = 0;
  private before: { scale: number; average: number } | undefined;
  private settled = false;
  /** Coarser pictures have not made it fast enough. */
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
    const { before, scale } = this;
    if (before && average > before.average * 0.95) {
      // it is not the pixels that take the time
      this.settled = this.isTooSlow = true;
      this.scale = before.scale;
      return true;
    }
    this.before = undefined;
    if (average < slow) return false;
    const coarser = scale * 0.8;
    if (coarser < least) this.settled = this.isTooSlow = true;
    else {
      this.before = { scale, average };
      this.scale = coarser;
    }
    return true;
  }
}
