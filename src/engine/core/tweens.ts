import { Easing, Group, Tween } from '@tweenjs/tween.js';

export { Easing };
export type Ease = (part: number) => number;

// biome-ignore lint/suspicious/noExplicitAny: any object with number fields can be tweened
type Target = Record<string, any>;
type Numbers<T> = { [Key in keyof T]?: T[Key] extends number ? number : never };

export interface TweenHandle {
  /** Settles when the tween reaches its end. One that was stopped never does, so nothing follows a closed screen. */
  readonly done: Promise<void>;
  stop(): void;
}

interface Way<T> {
  /** Even where none is given. */
  ease?: Ease;
  /** How often it runs again after the first time; Infinity for ever. */
  repeat?: number;
  /** Every second run goes backwards. */
  yoyo?: boolean;
  /** After each step. */
  onUpdate?: (target: T) => void;
}

/** Moves number fields of any object to new values. Stands still while it is paused. */
export class Tweens {
  private readonly group = new Group();
  private readonly running = new Map<object, Set<Tween>>();
  private now = 0;

  to<T extends object>(
    target: T,
    values: Numbers<T>,
    ms: number,
    { ease = Easing.Linear.None, repeat = 0, yoyo = false, onUpdate }: Way<T> = {},
  ): TweenHandle {
    const tween = new Tween(target as Target, this.group)
      .to(values, ms)
      .easing(ease)
      .repeat(repeat)
      .yoyo(yoyo);
    if (onUpdate) tween.onUpdate(() => onUpdate(target));
    const done = new Promise<void>((resolve) => {
      tween.onComplete(() => {
        this.forget(target, tween);
        resolve();
      });
    });
    this.remember(target, tween);
    tween.start(this.now);
    return { done, stop: () => this.stop(target, tween) };
  }

  /** Stops all tweens of an object where they are. */
  clear(target: object): void {
    for (const tween of this.running.get(target) ?? []) this.stop(target, tween);
  }

  advance(ms: number): void {
    this.now += ms;
    this.group.update(this.now);
  }

  private stop(target: object, tween: Tween): void {
    tween.stop();
    this.forget(target, tween);
  }

  private remember(target: object, tween: Tween): void {
    const tweens = this.running.get(target) ?? new Set();
    this.running.set(target, tweens.add(tween));
  }

  private forget(target: object, tween: Tween): void {
    this.group.remove(tween);
    const tweens = this.running.get(target);
    tweens?.delete(tween);
    if (tweens?.size === 0) this.running.delete(target);
  }
}
