import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import { createView, type Label, stageWidth, type UINode, type ViewOf } from '../../engine/ui';
import { aboveAll } from '../stage/above-all';

type Toast = ViewOf<'common/ToastItem'>;

/** More toasts than ever move at the same time, which are three. */
const poolSize = 5;
const lifeTime = 2000;
const interval = 1000;
/** What a background needs for each character, beside them, and leaves free on the stage. */
const characterWidth = 30;
const border = 70;
const margin = 20;

/** Where a toast rises, and what it joins. */
interface Way {
  readonly from: number;
  readonly to: number;
  add(toast: UINode): void;
}

/** Through the middle of the stage, over all else. */
const usualWay: Way = { from: 667, to: 520, add: (toast) => void engine.stage.addChild(toast) };

/** Shows short messages that rise and fade by themselves. */
export class TipsSystem {
  private readonly waiting: { message: string; way: Way }[] = [];
  /** What can still be read. */
  private readonly shown = new Set<string>();
  private pool: Toast[] | undefined;
  /** The next one must wait. */
  private isBusy = false;

  /** Who presses the same button again and again is answered once at a time. */
  show(message: string, way = usualWay): void {
    if (this.shown.has(message) || this.waiting.some((other) => other.message === message)) return;
    this.waiting.push({ message, way });
    if (!this.isBusy) this.showNext();
  }

  /** The newest comes first. */
  private showNext(): void {
    const next = this.waiting.pop();
    this.isBusy = next !== undefined;
    if (!next) return;
    this.pool ??= Array.from({ length: poolSize }, () => createView('common/ToastItem'));
    void this.raise(this.pool.shift()!, next.message, next.way);
    engine.timers.once(interval, this, this.showNext);
  }

  private async raise(toast: Toast, message: string, way: Way): Promise<void> {
    toast.tips.text = message;
    toast.back.width = widthOf(toast.tips, message);
    Object.assign(toast, { x: 0, y: way.from, alpha: 1, visible: true, zOrder: aboveAll });
    way.add(toast);
    this.shown.add(message);
    void engine.tweens.to(toast, { y: way.to }, lifeTime);
    // it can be read for most of its time, then it goes quickly
    await engine.tweens.to(toast, { alpha: 0 }, lifeTime, { ease: Easing.Quartic.In }).done;
    toast.visible = false;
    this.shown.delete(message);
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
