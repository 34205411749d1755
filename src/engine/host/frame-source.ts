import { Pace } from './pace';

/** Gives frames while the page can be seen. The time in which it can't does not count. */
export function runFrames(frame: (ms: number) => void): void {
  const pace = new Pace();
  const next = (now: number) => {
    requestAnimationFrame(next);
    const ms = document.hidden ? 0 : pace.next(now);
    if (ms > 0) frame(ms);
  };
  document.addEventListener('visibilitychange', () => pace.rest());
  requestAnimationFrame(next);
}

/** For tests and pictures that must come out the same each time: `stepFrames(ms, frames)` in the page. */
export function stepFramesByHand(frame: (ms: number) => void): void {
  const stepFrames = (ms = 1000 / 60, frames = 1) => {
    for (let i = 0; i < frames; i++) frame(ms);
  };
  Object.assign(window, { stepFrames });
}
