import type { Engine } from '..';
import { nextTask } from '../core/next-task';
import { TimeByHand } from './by-hand';
import { PictureRate, restingPause } from './picture-rate';

const signs = ['pointerdown', 'pointermove', 'wheel', 'keydown'] as const;

/** Gives a frame for each picture that is due, with the milliseconds since the last one. */
export function runFrames(mayRest: () => boolean, frame: (ms: number, rate: PictureRate) => void): void {
  const rate = new PictureRate();
  let [last, drawn] = [performance.now(), performance.now()];
  let pause: ReturnType<typeof setTimeout> | undefined;
  const askForNext = () => {
    pause = undefined;
    requestAnimationFrame(next);
  };
  const next = (now: number) => {
    const ms = now - last;
    last = now;
    if (document.hidden) drawn = now;
    const isDue = ms > 0 && !document.hidden && rate.isDue(ms, mayRest());
    // each picture that the screen offers costs the page something, also one that isn't taken
    if (isDue && rate.isResting) pause = setTimeout(askForNext, restingPause);
    else askForNext();
    if (!isDue) return;
    const passed = now - drawn;
    drawn = now;
    frame(passed, rate);
  };
  const wake = () => {
    rate.wake();
    if (pause === undefined) return;
    clearTimeout(pause);
    askForNext();
  };
  for (const sign of signs) addEventListener(sign, wake, { capture: true, passive: true });
  askForNext();
}

/** Gives `stepFrames` and `playFrames` to the page: see `step` and `play` of `TimeByHand`. */
export function giveFramesByHand(engine: Engine): void {
  const { step, play } = new TimeByHand(engine, nextTask);
  Object.assign(window, { engine, stepFrames: step, playFrames: play }); // who steps wants to see what there is
}
