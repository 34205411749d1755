import { BaseAction } from './base-action';

/** Calls its handler once, after a number of seconds. `dispose` cancels it. */
export class DelayAction<Target> extends BaseAction {
  private _countTime: number;
  private _handler: ((this: Target) => void) | undefined;

  constructor(
    delayTime: number,
    private readonly _target: Target,
    handler: (this: Target) => void,
  ) {
    super();
    this._countTime = delayTime;
    this._handler = handler;
  }

  frameUpdate(delta: number): void {
    this._countTime -= delta;
    if (this._countTime <= 0 && !this.isComplete) this.complete();
  }

  override complete(): void {
    if (this.isComplete) return;
    this.isComplete = true; // before the call: a handler that fails must not run again in every frame
    this._handler?.call(this._target);
  }

  override dispose(): void {
    this._handler = undefined;
    this.isComplete = true;
  }
}

/** Calls `update` every `interval` seconds, `repeat` times or, with 0, without end. */
export class RepeatAction<Selector> extends BaseAction {
  private _countTime = 0;

  constructor(
    private _repeat: number,
    private readonly _interval: number,
    private readonly _selector: Selector,
    private _update?: (this: Selector) => void,
    private _complete?: (this: Selector) => void,
  ) {
    super();
  }

  set repeat(repeat: number) {
    this._repeat = repeat;
  }

  frameUpdate(delta: number): void {
    this._countTime += delta;
    if (this._countTime < this._interval) return;
    this._countTime = 0;
    this._update?.call(this._selector);
    if (this._repeat <= 0) return;
    this._repeat -= 1;
    if (this._repeat > 0) return;
    this.isComplete = true;
    this._complete?.call(this._selector);
  }

  override dispose(): void {
    this._update = undefined;
    this._complete = undefined;
  }
}
