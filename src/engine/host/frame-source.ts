/** Gives a frame for each picture of the screen, with the milliseconds since the last one. */
export function runFrames(frame: (ms: number) => void): void {
  let last = performance.now();
  const next = (now: number) => {
    requestAnimationFrame(next);
    const ms = now - last;
    last = now;
    if (ms > 0 && !document.hidden) frame(ms);
  };
  requestAnimationFrame(next);
}

/** For tests and pictures that must come out the same each time: `stepFrames(ms, frames)` in the page. */
export function stepFramesByHand(frame: (ms: number) => void): void {
  const stepFrames = (ms = 1000 / 60, frames = 1) => {
    for (let i = 0; i < frames; i++) frame(ms);
  };
  Object.assign(window, { stepFrames });
}
