import type { Engine } from '..';
import { TimeByHand } from './by-hand';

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

/** Gives `stepFrames` and `playFrames` to the page: see `step` and `play` of `TimeByHand`. */
export function giveFramesByHand(engine: Engine): void {
  const channel = new MessageChannel();
  const pause = () =>
    new Promise((resolve) => {
      channel.port1.onmessage = resolve;
      channel.port2.postMessage(null);
    });
  const { step, play } = new TimeByHand(engine, pause);
  Object.assign(window, { engine, stepFrames: step, playFrames: play }); // who steps wants to see what there is
}
