/*
 * Turns the engine's milliseconds into seconds on every read, so a new `timeScale` counts at once.
 * The variants differ in whether they are scaled, capped or fixed.
 */
import { engine } from '../../engine';

/** The frame's time in seconds, for code that isn't handed a `delta`. */
export const Time = {
  timeScale: 1,
  FixedTime: 0.04,

  get TimeDelta(): number {
    return engine.clock.delta * 0.001 * this.timeScale;
  },
  get TimeDeltaNoScale(): number {
    return Math.min(engine.clock.delta * 0.001, 0.1);
  },
  // The cap comes after the scaling: 20 ms at double speed would be 0.04, and becomes 0.033.
  get LimitTimeDelta(): number {
    return Math.min(this.TimeDelta, 0.033);
  },
  get FixedTimeDelta(): number {
    return this.FixedTime * this.timeScale;
  },
  get FixedTimeNoScaleDelta(): number {
    return this.FixedTime;
  },
  get TimeScale(): number {
    return this.timeScale;
  },
  set TimeScale(scale: number) {
    this.timeScale = scale;
  },
};
