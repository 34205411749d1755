import type { Engine } from '..';
import { TimeByHand } from './by-hand';
import { PictureRate } from './picture-rate';

const signs = ['pointerdown', 'pointermove', 'wheel', 'keydown'] as const;

/** Gives a frame for each picture that is due, with the milliseconds since the last one. */
export function runFrames(mayRest: () => boolean, frame: (ms: number) => void): void {
  const rate = new PictureRate();
  for (const sign of signs) addEventListener(sign, () => rate.wake(), { capture: true, passive: true });
  let [last, drawn] = [performance.now(), performance.now()];
  const next = (now: number) => {
    requestAnimationFrame(next);
    const ms = now - last;
    last = now;
    if (document.hidden) drawn = now;
    if (ms <= 0 || document.hidden || !rate.isDue(ms, mayRest())) return;
    const passed = now - drawn;
    drawn = now;
    frame(passed);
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
