import { BaseAction } from './base-action';

/** Does something when it starts and when its time is over; it ends in the frame that has less than a frame left. */
export class DurationAction extends BaseAction {
  /** Seconds left. */
  duration = 0;

  frameUpdate(delta: number): void {
    if (!this.isStart) {
      this.isStart = true;
      this.execute();
    }
    this.duration -= delta;
    if (this.isComplete || this.duration >= delta) return;
    this.isComplete = true;
    this.complete();
  }

  execute(): void {}
  override complete(): void {}
}

export class CallBackDurationAction<Target> extends DurationAction {
  constructor(
    private readonly _target: Target,
    durTime: number,
    private readonly _startHandler: (this: Target) => void,
    private readonly _endHandler: (this: Target) => void,
  ) {
    super();
    this.duration = durTime;
  }

  override execute(): void {
    this._startHandler.call(this._target);
  }

  override complete(): void {
    this._endHandler.call(this._target);
  }
}

/** Does something in every frame while it has time left, and completes one frame later. */
export class DurationUpdateAction extends BaseAction {
  /** Seconds left. */
  duration = 0;

  frameUpdate(delta: number): void {
    if (!this.isComplete && this.duration > 0) {
      this.execute(delta);
      this.duration -= delta;
    } else {
      this.isComplete = true;
      this.complete();
    }
  }

  execute(_delta: number): void {}
  override complete(): void {}
}

export class CallBackDurationUpdateAction<Target> extends DurationUpdateAction {
  constructor(
    private readonly _target: Target,
    durTime: number,
    private readonly _execHandler: (this: Target, delta: number) => void,
    private readonly _completeHandler?: (this: Target) => void,
    private readonly _startHandler?: (this: Target) => void,
  ) {
    super();
    this.duration = durTime;
  }

  override frameUpdate(delta: number): void {
    if (!this.isStart) {
      this.isStart = true;
      this._startHandler?.call(this._target);
    }
    super.frameUpdate(delta);
  }

  override execute(delta: number): void {
    this._execHandler.call(this._target, delta);
  }

  override complete(): void {
    this._completeHandler?.call(this._target);
  }
}
