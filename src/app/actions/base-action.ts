import type { Updatable } from '../updatable';

/** A step that takes several frames. A queue, or its owner, calls `frameUpdate` until it is complete. */
export abstract class BaseAction implements Updatable {
  isStart = false;
  isComplete = false;

  abstract frameUpdate(delta: number): void;

  complete(): void {
    this.isComplete = true;
  }

  dispose(): void {}

  /** Makes a pooled action ready to run again. */
  clear(): void {
    this.isStart = false;
    this.isComplete = false;
  }
}
