import { BaseAction } from '../../../../app/actions/base-action';

/** A step that stuns, deaths and new casts can cut short. Its queue then drops it without completing it. */
export class InterruptAction extends BaseAction {
  /** Whether an interruption of all that its entity does reaches it, too. */
  canInterrupt = true;
  private _isInterrupt = false;

  get isInterrupt(): boolean {
    return this._isInterrupt;
  }

  frameUpdate(_delta: number): void {}

  Interrupt(): void {
    this._isInterrupt = true;
  }

  override clear(): void {
    super.clear();
    this._isInterrupt = false;
  }
}

/** Calls its handler once, after a number of seconds. */
export class InterruptDelayAction extends InterruptAction {
  constructor(
    private delayTime: number,
    private readonly handler: (() => void) | null = null,
  ) {
    super();
  }

  /** Begins anew, unless it was interrupted: `clear` undoes that. */
  SetDelay(time: number): void {
    this.delayTime = time;
    this.isComplete = false;
  }

  override frameUpdate(delta: number): void {
    if (this.isInterrupt) return;
    this.delayTime -= delta;
    if (this.isComplete || this.delayTime > 0) return;
    this.isComplete = true; // before the call: a handler that fails must not run again in every frame
    this.handler?.();
    this.isComplete = true; // after it: no handler begins its own delay anew
  }
}

/** Does something when it starts, and is complete when its time is over. */
export class InterruptDurationAction extends InterruptAction {
  /** Seconds left. */
  duration = 0;

  override frameUpdate(delta: number): void {
    if (this.isInterrupt) return;
    if (!this.isStart) {
      this.isStart = true;
      this.execute(delta);
    }
    this.duration -= delta;
    if (!this.isComplete && this.duration <= 0) this.complete();
  }

  execute(_delta: number): void {}
}

/** Does something in every frame, and once more when its time is over. */
export class InterruptDurationUpdateAction extends InterruptDurationAction {
  override frameUpdate(delta: number): void {
    if (this.isInterrupt) return;
    if (!this.isComplete) this.execute(delta);
    this.duration -= delta;
    if (this.isComplete || this.duration > 0) return;
    this.isComplete = true;
    this.complete();
  }

  override execute(_delta: number): void {}
  override complete(): void {}
}
