import type { Engine } from '..';
import { logicFrame } from '../core/pace';

/** Time that passes by hand, for tests and for pictures that must come out the same each time. */
export class TimeByHand {
  constructor(
    private readonly engine: Engine,
    /** Lets all promises go on that need not wait for a file. */
    private readonly pause: () => Promise<unknown>,
  ) {}

  /** All frames at once. What a frame adds begins only after the last of them, as it does so in a promise. */
  readonly step = (ms = logicFrame, frames = 1): void => {
    for (let i = 0; i < frames; i++) this.engine.frame(ms);
  };

  /** Frames that wait for each other: what one of them adds has begun, its files included, when the next one comes. */
  readonly play = async (ms = logicFrame, frames = 1): Promise<void> => {
    await this.settle();
    for (let i = 0; i < frames; i++) {
      this.step(ms);
      await this.settle();
    }
  };

  /** Waits for promises and files; these take real time, not the game's. */
  async settle(isEnough: () => unknown = () => false): Promise<void> {
    do await this.pause();
    while (this.engine.assets.pending > 0 && !isEnough());
  }
}
