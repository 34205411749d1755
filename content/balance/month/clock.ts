/** Lets whole days pass in a moment: whatever asks for the time hears what this clock says. */
const RealDate = Date;

export class Clock {
  constructor(private time: number) {
    const now = () => this.time;
    globalThis.Date = class extends RealDate {
      constructor(...given: unknown[]) {
        super(...((given.length > 0 ? given : [now()]) as [number]));
      }
      static override now = now;
    } as DateConstructor;
  }

  pass(ms: number): void {
    this.time += ms;
  }

  set(time: number): void {
    this.time = time;
  }

  stop(): void {
    globalThis.Date = RealDate;
  }
}
