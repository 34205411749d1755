// biome-ignore lint/suspicious/noExplicitAny: a timer hands any arguments through to its callback
type Callback = (...args: any[]) => void;

interface Timer {
  owner: unknown;
  run: Callback;
  args: unknown[];
  /** In milliseconds or frames, as the queue counts. */
  due: number;
  every: number;
  cancelled: boolean;
}

/** Timers in the order in which they are due. */
class Queue {
  private readonly timers: Timer[] = [];
  /** Those whose time has come in this frame. */
  private due: Timer[] = [];
  private now = 0;

  add(wait: number, every: number, owner: unknown, run: Callback, args: unknown[]): void {
    this.insert({ owner, run, args, due: this.now + wait, every, cancelled: false });
  }

  cancel(matches: (timer: Timer) => boolean): void {
    for (const timer of this.timers) if (matches(timer)) timer.cancelled = true;
    for (const timer of this.due) if (matches(timer)) timer.cancelled = true;
  }

  advance(step: number): void {
    this.now += step;
    this.due = this.takeDue();
    let next = 0;
    try {
      while (next < this.due.length) this.fire(this.due[next++]!);
    } finally {
      // behind one that failed, the others wait for the next frame
      while (next < this.due.length) this.insert(this.due[next++]!);
    }
  }

  private fire(timer: Timer): void {
    if (timer.cancelled) return;
    if (timer.every > 0) this.insert({ ...timer, due: this.nextTurn(timer) });
    timer.run.apply(timer.owner, timer.args);
  }

  /** A slow frame makes a loop miss turns, but never makes it run twice or lose its rhythm. */
  private nextTurn({ due, every }: Timer): number {
    return this.now + every - ((this.now - due) % every);
  }

  /** Timers that callbacks start now are not among them: each waits at least for the next frame. */
  private takeDue(): Timer[] {
    let count = 0;
    while (count < this.timers.length && this.timers[count]!.due <= this.now) count++;
    return count ? this.timers.splice(0, count) : nothing;
  }

  private insert(timer: Timer): void {
    let place = this.timers.length;
    while (place > 0 && this.timers[place - 1]!.due > timer.due) place--;
    this.timers.splice(place, 0, timer);
  }
}

const nothing: Timer[] = [];

/** One-shot and repeating timers, each owned by an object that is also `this` in the callback. */
export class Timers {
  private readonly byTime = new Queue();
  private readonly byFrame = new Queue();
  private paused = false;

  once<Args extends unknown[]>(
    ms: number,
    owner: unknown,
    run: (...args: Args) => void,
    ...args: Args
  ): void {
    this.byTime.add(ms, 0, owner, run, args);
  }

  loop<Args extends unknown[]>(
    ms: number,
    owner: unknown,
    run: (...args: Args) => void,
    ...args: Args
  ): void {
    this.byTime.add(ms, ms, owner, run, args);
  }

  frameOnce<Args extends unknown[]>(
    frames: number,
    owner: unknown,
    run: (...args: Args) => void,
    ...args: Args
  ): void {
    this.byFrame.add(frames, 0, owner, run, args);
  }

  clear(owner: unknown, run: Callback): void {
    this.cancel((timer) => timer.owner === owner && timer.run === run);
  }

  clearAll(owner: unknown): void {
    this.cancel((timer) => timer.owner === owner);
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  get isPaused(): boolean {
    return this.paused;
  }

  advance(ms: number): void {
    if (this.paused) return;
    this.byTime.advance(ms);
    this.byFrame.advance(1);
  }

  private cancel(matches: (timer: Timer) => boolean): void {
    this.byTime.cancel(matches);
    this.byFrame.cancel(matches);
  }
}
