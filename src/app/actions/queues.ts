import type { Updatable } from '../updatable';
import type { BaseAction } from './base-action';

/** Runs its actions one after another. */
export class SequenceQueue implements Updatable {
  readonly actionList: BaseAction[] = [];
  /** The action that was stepped last. */
  current: BaseAction | null = null;

  addAction(action: BaseAction): void {
    this.actionList.push(action);
  }

  /** Steps the first action that isn't complete; those before it leave the queue. */
  frameUpdate(delta: number): void {
    while (this.actionList[0]?.isComplete) this.actionList.shift();
    this.current = this.actionList[0] ?? null;
    this.current?.frameUpdate(delta);
  }

  clean(): void {
    this.actionList.length = 0;
  }
}

/** Runs all its actions at once, the newest first. */
export class ParallelQueue implements Updatable {
  readonly actionList: BaseAction[] = [];

  addAction(action: BaseAction): void {
    this.actionList.push(action);
  }

  frameUpdate(delta: number): void {
    for (let i = this.actionList.length - 1; i >= 0; i--) {
      const action = this.actionList[i];
      if (action?.isComplete) this.actionList.splice(i, 1);
      else action?.frameUpdate(delta); // none is left when an action has cleaned the queue
    }
  }

  clean(): void {
    for (const action of this.actionList) action.isComplete = true;
    this.actionList.length = 0;
  }
}
