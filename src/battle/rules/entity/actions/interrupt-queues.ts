import type { InterruptAction, InterruptDurationAction } from './interrupt-action';

const isOver = (action: InterruptAction) => action.isComplete || action.isInterrupt;

/** Runs all its actions at once, the newest first. */
export class InterruptParallelQueue {
  readonly actionList: InterruptAction[] = [];

  addAction(action: InterruptAction): void {
    this.actionList.push(action);
  }

  /** Actions that join meanwhile wait for the next frame. One that ends stays in the list until then. */
  frameUpdate(delta: number): void {
    const { actionList } = this;
    for (let i = actionList.length - 1; i >= 0; i--) {
      const action = actionList[i]!;
      if (isOver(action)) actionList.splice(i, 1);
      else action.frameUpdate(delta);
    }
  }

  secondUpdate(_delta: number): void {}

  interrupt(): void {
    for (let i = this.actionList.length - 1; i >= 0; i--) {
      const action = this.actionList[i]!;
      if (action.canInterrupt && !isOver(action)) action.Interrupt();
    }
  }
}

/** Runs its actions one after another. */
export class InterruptSequenceQueue {
  readonly actionList: InterruptDurationAction[] = [];
  /** The first action, as the queue last saw it. */
  current: InterruptDurationAction | null = null;

  addAction(action: InterruptDurationAction): void {
    this.actionList.push(action);
    this.current = this.actionList[0]!;
  }

  /** The next action starts in the frame after its predecessor's last one. Those without duration take no frame. */
  frameUpdate(delta: number): void {
    for (;;) {
      const first = this.actionList[0] ?? null;
      this.current = first;
      if (!first) return;
      const hasEnded = isOver(first);
      if (!hasEnded && first.duration !== 0) {
        first.frameUpdate(delta);
        return;
      }
      this.actionList.shift();
      if (!hasEnded) first.frameUpdate(delta);
    }
  }

  secondUpdate(_delta: number): void {}

  RemoveAction(action: InterruptDurationAction): void {
    const index = this.actionList.indexOf(action);
    if (index >= 0) this.actionList.splice(index, 1);
    if (this.current === action) this.current = null;
  }

  /** Interrupts the current action and forgets the others. */
  clean(): void {
    const { current } = this;
    if (current?.canInterrupt && !current.isInterrupt) current.Interrupt();
    this.actionList.length = 0;
    this.current = null;
  }
}
