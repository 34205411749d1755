import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import { createView, type Label, stageWidth, type ViewOf } from '../../engine/ui';
import { aboveAll } from '../stage/above-all';

type Toast = ViewOf<'common/ToastItem'>;

/** At most three toasts move at the same time. */
const poolSize = 5;
const start = 667;
const end = 520;
const lifeTime = 2000;
const interval = 1000;
/** What a background needs for each character, beside them, and leaves free on the stage. */
const characterWidth = 30;
const border = 70;
const margin = 20;

/** Shows short messages that rise and fade by themselves. */
export class TipsSystem {
  private readonly waiting: string[] = [];
  private pool: Toast[] | undefined;
  /** What came up last, until the next may come. */
  private newest: string | undefined;

  /** Who presses the same button again and again is answered once at a time. */
  show(message: string): void {
    if (message === this.newest || this.waiting.includes(message)) return;
    this.waiting.push(message);
    if (this.newest === undefined) this.showNext();
  }

  /** The newest comes first. */
  private showNext(): void {
    const message = this.waiting.pop();
    this.newest = message;
    if (message === undefined) return;
    this.pool ??= Array.from({ length: poolSize }, () => createView('common/ToastItem'));
    void this.raise(this.pool.shift()!, message);
    engine.timers.once(interval, this, this.showNext);
  }

  private async raise(toast: Toast, message: string): Promise<void> {
    toast.tips.text = message;
    toast.back.width = widthOf(toast.tips, message);
    Object.assign(toast, { x: 0, y: start, alpha: 1, visible: true, zOrder: aboveAll });
    engine.stage.addChild(toast);
    void engine.tweens.to(toast, { y: end }, lifeTime);
    // it can be read for most of its time, then it goes quickly
    await engine.tweens.to(toast, { alpha: 0 }, lifeTime, Easing.Quartic.In).done;
    toast.visible = false;
    this.pool!.push(toast);
  }
}

/** A message whose background would leave the stage gets one as wide as its text. */
function widthOf({ textWidth }: Label, { length }: string): number {
  const width = length * characterWidth + border;
  const widest = stageWidth - 2 * margin;
  return width <= widest ? width : Math.min(textWidth + border, widest);
}

declare module '../../app/services' {
  interface Services {
    tipsSystem: TipsSystem;
  }
}
