import { BaseAction } from './base-action';

/** Starts something and waits until someone calls `SetComplete`, as the end of an animation does. */
export class ExternalCtrlAction<Target> extends BaseAction {
  constructor(
    private readonly _target: Target,
    private readonly _execHandler: (this: Target) => void,
    private readonly _completeHandler?: (this: Target) => void,
  ) {
    super();
  }

  frameUpdate(_delta: number): void {
    if (this.isStart) return;
    this.isStart = true;
    this._execHandler.call(this._target);
  }

  SetComplete(): void {
    this.complete();
    this.isComplete = true;
  }

  override complete(): void {
    this._completeHandler?.call(this._target);
  }
}

/** Does something in every frame until `judge` answers true. */
export class JudgeDurationUpdateAction<Target> extends BaseAction {
  constructor(
    private readonly _target: Target,
    private readonly _execHandler: (this: Target, delta: number) => void,
    private readonly _judgeHandler: (this: Target) => boolean,
    private readonly _completeHandler?: (this: Target) => void,
    private readonly _startHandler?: (this: Target) => void,
  ) {
    super();
  }

  frameUpdate(delta: number): void {
    if (!this.isStart) {
      this.isStart = true;
      this._startHandler?.call(this._target);
    }
    if (!this.isComplete && !this._judgeHandler.call(this._target)) {
      this.execute(delta);
    } else {
      this.isComplete = true;
      this.complete();
    }
  }

  execute(delta: number): void {
    this._execHandler.call(this._target, delta);
  }

  override complete(): void {
    this._completeHandler?.call(this._target);
  }
}
