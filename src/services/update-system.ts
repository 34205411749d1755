import type { Updatable } from '../app/updatable';
import { engine } from '../engine';

const second = 1000;
/** Frame times add up to a tiny bit more or less than they should. */
const rounding = 1e-6;

/** Calls everyone who needs time, every frame and about once a second, and tells the game's own time. */
export class UpdateSystem {
  /** While set, nobody is called. */
  pause = false;
  /** Milliseconds since the epoch. Stands still while no frames run: what the player waits for asks the clock on the wall. */
  localTime = Date.now();
  /** The list is replaced, never changed, so a pass that is under way keeps the one it began with. */
  private _updates: readonly Updatable[] = [];
  private _timeCount = 0;
  private _secondCount = 0;

  constructor() {
    engine.loop.add('logic', this.appUpdate, this);
  }

  regist(registrant: Updatable): void {
    if (!this._updates.includes(registrant)) this._updates = [...this._updates, registrant];
  }

  unregist(registrant: Updatable): void {
    this._updates = this._updates.filter((other) => other !== registrant);
  }

  /** Removes all registrants of a class and its subclasses. */
  stopAction(cls: abstract new (...args: never[]) => unknown): void {
    this._updates = this._updates.filter((registrant) => !(registrant instanceof cls));
  }

  private appUpdate(ms: number): void {
    this._timeCount = ms;
    this._secondCount += ms;
    this.pass('frameUpdate', this._timeCount / second);
    if (this._secondCount > second + rounding) {
      this.pass('secondUpdate', Math.floor(this._secondCount / second));
      this._secondCount %= second;
    }
    this.localTime += ms;
  }

  private pass(step: keyof Updatable, time: number): void {
    if (this.pause) return;
    const registrants = this._updates;
    for (const registrant of registrants) {
      const isStillThere = registrants === this._updates || this._updates.includes(registrant);
      if (isStillThere) registrant[step]?.(time);
    }
  }
}

declare module '../app/services' {
  interface Services {
    updateSystem: UpdateSystem;
  }
}
