/** Milliseconds of pictures that are judged together; fewer after a change, which may have been for the worse. */
const [sample, firstSample] = [1000, 500];
/** How many of them count: the longest tell of loading. */
const usual = 5 / 6;
/** A single picture that takes longer says nothing about drawing. */
const longest = 250;
/** Slower than this, a screen only seems to be: it waits for the game. */
const slowestScreen = 1000 / 45;

/** Times that a picture takes as long as it should: above, four of five that are due don't come. */
const slow = 1.27;
/** What takes no less than this part of the time is no help. */
const gain = 0.85;
/** Part of the pixels on each side that is left with each step, and the coarsest picture that can be looked at. */
const step = 0.8;
const coarsest = 0.6;

/** In samples: finer pictures are tried this often in this time, and not soon after it was in vain. */
const [mostTries, period, pause] = [3, 600, 200];

/** Steps from the finest picture, and whether all that makes drawing slow is left out. */
type Look = readonly [steps: number, isPlain: boolean];
/** Each look is drawn for a sample, and answered with the times that a picture took as long as it should. */
type Search<Result> = Generator<Look, Result, number>;

const finest: Look = [0, false];

/**
 * Device pixels to one stage pixel in the 3D world. On slow machines it gets coarser, or else plainer, if that helps.
 * Something else may have taken the time: so finer pictures are tried again.
 */
export class Resolution {
  private look = finest;
  private readonly times: number[] = [];
  private time = 0;
  private enough = sample;
  private readonly looks = chooseLooks(() => stepsOf(this.full));

  /** `full` is the scale of the finest picture. */
  constructor(public full: number) {
    this.looks.next();
  }

  get scale(): number {
    return this.full * step ** Math.min(this.look[0], stepsOf(this.full));
  }

  /** Coarser pictures have not made it fast enough, but plainer ones do help. */
  get isTooSlow(): boolean {
    return this.look[1];
  }

  /** To be told how long each picture took, and should take. True when `scale` or `isTooSlow` has changed. */
  measure(ms: number, due = 1000 / 60): boolean {
    if (ms > longest) return false;
    this.times.push(ms / Math.min(due, slowestScreen));
    this.time += ms;
    if (this.time < this.enough) return false;
    this.time = 0;
    const times = this.times.splice(0).sort((a, b) => a - b);
    times.length = Math.ceil(times.length * usual);
    const { look } = this;
    this.look = this.looks.next(times.reduce((sum, time) => sum + time) / times.length).value;
    const isNew = look !== this.look;
    this.enough = isNew ? firstSample : sample;
    return isNew;
  }
}

/** How many steps a picture can go down. */
const stepsOf = (full: number) => Math.max(0, Math.floor(Math.log(coarsest / full) / Math.log(step)));

function* chooseLooks(mostSteps: () => number): Search<never> {
  let look = finest;
  /** How slow it was when it was chosen. */
  let before = 1;
  const tries = new Tries();
  let slowInRow = 0;
  for (;;) {
    const slowness = yield look;
    tries.samples += 1;
    slowInRow = slowness > slow ? slowInRow + 1 : 0;
    if (slowInRow === 1) continue; // one says nothing: every phone has a slow second now and then
    const isSlow = slowInRow > 0;
    if (look === finest && !isSlow) continue;
    const isWorse = isSlow && slowness * gain > before;
    if (!isWorse && !tries.mayBegin()) continue;
    const last = look;
    [look, before] = yield* isSlow ? findLighter(look, slowness, mostSteps()) : findFiner(look, slowness);
    tries.end(look === last);
    slowInRow = 0;
  }
}

/** The finest look that is fast enough, or the one that helps most. */
function* findLighter(look: Look, slowness: number, mostSteps: number): Search<[Look, number]> {
  for (const isPlain of [false, true]) {
    const lighter: Look = isPlain ? [look[0], true] : [mostSteps, look[1]];
    if (lighter[0] <= look[0] && lighter[1] === look[1]) continue;
    const time = yield lighter;
    if (time < slow) return yield* findFiner(lighter, time);
    if (time < slowness * gain) [look, slowness] = [lighter, time];
  }
  return [look, slowness];
}

/** Goes up step by step while that is fast enough. */
function* findFiner(look: Look, slowness: number): Search<[Look, number]> {
  while (look !== finest) {
    const [steps, isPlain] = look;
    const finer: Look = steps + Number(isPlain) === 1 ? finest : [Math.max(0, steps - 1), isPlain];
    const time = yield finer;
    if (time > slow) break;
    [look, slowness] = [finer, time];
  }
  return [look, slowness];
}

/** What was in vain, or took the finest picture away, is tried again. */
class Tries {
  samples = 0;
  private next = 0;
  private readonly begun: number[] = [];

  mayBegin(): boolean {
    const { samples, begun } = this;
    if (samples < this.next || samples - (begun.at(-mostTries) ?? -period) < period) return false;
    begun.push(samples);
    return true;
  }

  end(wasInVain: boolean): void {
    this.next = wasInVain ? this.samples + pause : 0;
  }
}
