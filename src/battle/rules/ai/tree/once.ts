/*
 * Lets a child take part in one evaluation and answers done from the second on. The count lies in
 * each fighter's context, not in the shared node. onEvaluate raises it before onUpdate reads it.
 */
import { BTAction } from './action';
import { BTRunningStatus } from './status';
import { BTContext, type BTWorkData } from './work-data';

export class BTActionOnceContext extends BTContext {
  currentCount = 0;
}

/** Gives its child one chance in a fighter's life; from then on it is done at once. */
export class BTActionOnce extends BTAction {
  protected override onEvaluate(workData: BTWorkData): boolean {
    const context = this.getContext(BTActionOnceContext, workData);
    // Counted before the child is asked, so a child that refuses at count 1 has used its chance.
    context.currentCount += 1;
    return context.currentCount > 1 || (this._children[0]?.Evaluate(workData) ?? false);
  }

  protected override onUpdate(workData: BTWorkData): number {
    const child = this._children[0];
    if (!child || this.getContext(BTActionOnceContext, workData).currentCount > 1)
      return BTRunningStatus.FINISHED;
    const result = child.Update(workData);
    return BTRunningStatus.IsFinished(result) ? BTRunningStatus.FINISHED : result;
  }

  protected override onTransition(workData: BTWorkData): void {
    this._children[0]?.Transition(workData);
  }
}
