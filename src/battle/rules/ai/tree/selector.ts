/*
 * Picks one child per frame by order and keeps it running across frames. onEvaluate stores the
 * choice in the fighter's context; onUpdate compares it with the child updated last and ends that
 * one before another begins. onTransition ends whatever still runs.
 */
import { BTAction } from './action';
import { BTRunningStatus } from './status';
import { BTContext, type BTWorkData } from './work-data';

export class BTPrioritizedSelectorContext extends BTContext {
  currentSelectedIndex = -1;
  lastSelectedIndex = -1;
}

/** Does the first of its children that can; an earlier one ends a later one at once. */
export class BTPrioritizedSelector extends BTAction {
  protected override onEvaluate(workData: BTWorkData): boolean {
    const context = this.getContext(BTPrioritizedSelectorContext, workData);
    context.currentSelectedIndex = -1;
    for (let i = 0; i < this._children.length; i++)
      if (this._children[i]!.Evaluate(workData)) {
        context.currentSelectedIndex = i;
        return true;
      }
    return false;
  }

  protected override onUpdate(workData: BTWorkData): number {
    const context = this.getContext(BTPrioritizedSelectorContext, workData);
    if (context.currentSelectedIndex !== context.lastSelectedIndex) {
      // At -1 there is no such child and ?. skips the call; otherwise the old child is ended
      // before the new one is updated.
      this._children[context.lastSelectedIndex]?.Transition(workData);
      context.lastSelectedIndex = context.currentSelectedIndex;
    }
    const child = this._children[context.lastSelectedIndex];
    const result = child ? child.Update(workData) : BTRunningStatus.FINISHED;
    // A finished child has nothing left to end, so a switch in the next frame sends it no
    // Transition.
    if (BTRunningStatus.IsFinished(result)) context.lastSelectedIndex = -1;
    return result;
  }

  protected override onTransition(workData: BTWorkData): void {
    const context = this.getContext(BTPrioritizedSelectorContext, workData);
    this._children[context.lastSelectedIndex]?.Transition(workData);
    context.lastSelectedIndex = -1;
  }
}
