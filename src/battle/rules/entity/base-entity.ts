import { notice } from '../../../app/notice';
import { idOf } from '../../../app/utils/random';
import { ComponentHolder } from '../../../data/stats/component-holder';
import { engine } from '../../../engine';
import type { InterruptAction } from './actions/interrupt-action';
import { InterruptParallelQueue } from './actions/interrupt-queues';

/** Whatever exists in a battle: its components, and what it does over time. */
export class BaseEntity extends ComponentHolder {
  static readonly DIE = notice('die');

  readonly actionQueue = new InterruptParallelQueue();
  private _unique: string | undefined;

  /** Drawn when somebody asks for it, and never from the battle's own chance: views may ask, too. */
  get unique(): string {
    this._unique ??= idOf(() => Math.floor(engine.random.next() * 16));
    return this._unique;
  }

  AddAction(action: InterruptAction): void {
    this.actionQueue.addAction(action);
  }

  /** Cancels all that it does, for those who do more than their queue. */
  CleanAction(): void {}

  frameUpdate(delta: number): void {
    this.actionQueue.frameUpdate(delta);
  }

  secondUpdate(_delta: number): void {}

  interrupt(): void {
    this.actionQueue.interrupt();
  }

  /** Stays in its lists: whoever holds it takes it out. */
  die(): void {
    this.interrupt();
    this.changeProperty(BaseEntity.DIE);
  }
}
