interface Call<Args extends unknown[]> {
  run: (...args: Args) => void;
  owner: unknown;
}

/** Callbacks in order of registration. They may add and remove callbacks, themselves included, while they run. */
export class CallList<Args extends unknown[]> {
  private calls: (Call<Args> | undefined)[] = [];
  private running = false;
  private holes = false;

  add(run: (...args: Args) => void, owner?: unknown): void {
    this.calls.push({ run, owner });
  }

  remove(run: (...args: Args) => void, owner?: unknown): void {
    const index = this.calls.findIndex((call) => call?.run === run && call.owner === owner);
    if (index < 0) return;
    if (this.running) {
      this.calls[index] = undefined;
      this.holes = true;
    } else this.calls.splice(index, 1);
  }

  /** Callbacks that join during the run wait for the next one. */
  run(...args: Args): void {
    const count = this.calls.length;
    this.running = true;
    try {
      for (let i = 0; i < count; i++) {
        const call = this.calls[i];
        call?.run.apply(call.owner, args);
      }
    } finally {
      this.running = false;
      if (this.holes) this.calls = this.calls.filter(Boolean);
      this.holes = false;
    }
  }
}
