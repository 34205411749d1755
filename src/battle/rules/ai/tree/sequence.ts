/*
 * Runs one child at a time and keeps its index in the fighter's context, -1 meaning that none has
 * begun. onEvaluate turns -1 into 0 and asks that child alone; onUpdate relies on the index stored
 * there and moves it on. The end, a failure that stops it or onTransition sets it back to -1.
 */
import { BTAction } from './action';
import { BTRunningStatus } from './status';
import { BTContext, type BTWorkData } from './work-data';

export class BTActionSequenceContext extends BTContext {
  currentSelectedIndex = -1;
}

/** Does its children one after another, each begun in a frame of its own. */
export class BTActionSequence extends BTAction {
  private _continueIfErrorOccors = false;

  SetContinueIfErrorOccors(goOn: boolean): this {
    this._continueIfErrorOccors = goOn;
    return this;
  }

  protected override onEvaluate(workData: BTWorkData): boolean {
    const context = this.getContext(BTActionSequenceContext, workData);
    const next = Math.max(context.currentSelectedIndex, 0);
    if (!this._children[next]?.Evaluate(workData)) return false;
    context.currentSelectedIndex = next;
    return true;
  }

  protected override onUpdate(workData: BTWorkData): number {
    const context = this.getContext(BTActionSequenceContext, workData);
    const result = this._children[context.currentSelectedIndex]!.Update(workData);
    if (BTRunningStatus.IsExecuting(result)) return result;
    const goesOn = this._continueIfErrorOccors || !BTRunningStatus.IsError(result);
    if (goesOn && this.IsIndexValid(context.currentSelectedIndex + 1)) {
      context.currentSelectedIndex += 1;
      // The next child has not been evaluated yet, so its first update waits for the next frame,
      // even after a failure that is passed over.
      return BTRunningStatus.EXECUTING;
    }
    context.currentSelectedIndex = -1;
    return result;
  }

  protected override onTransition(workData: BTWorkData): void {
    const context = this.getContext(BTActionSequenceContext, workData);
    this._children[context.currentSelectedIndex]?.Transition(workData);
    context.currentSelectedIndex = -1;
  }
}
