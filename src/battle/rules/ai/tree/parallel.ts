/*
 * Evaluates and updates several children in the same frame. onEvaluate notes in the fighter's
 * context who can run, and onUpdate serves just those, so the evaluation must come first. Their
 * running statuses outlast the frame until the round is done or onTransition resets them.
 */
import { BTAction } from './action';
import { BTRunningStatus } from './status';
import { BTContext, type BTWorkData } from './work-data';

export enum ECHILDREN_RELATIONSHIP {
  AND = 0,
  OR = 1,
}

export class BTParallelContext extends BTContext {
  readonly evaluationStatus: boolean[] = [];
  readonly runningStatus: number[] = [];
}

/** Does several things at once. When it is done, children that still ran rest, and go on where they were. */
export class BTParallel extends BTAction {
  private _evaluationRelationship = ECHILDREN_RELATIONSHIP.AND;
  private _runningStatusRelationship = ECHILDREN_RELATIONSHIP.OR;

  /** Whether all children must be able to run, or one. */
  SetEvaluationRelationship(relationship: ECHILDREN_RELATIONSHIP): this {
    this._evaluationRelationship = relationship;
    return this;
  }

  /** Whether it is done with the last child, or with the first. */
  SetRunningStatusRelationship(relationship: ECHILDREN_RELATIONSHIP): this {
    this._runningStatusRelationship = relationship;
    return this;
  }

  protected override onEvaluate(workData: BTWorkData): boolean {
    const { evaluationStatus } = this.getContext(BTParallelContext, workData);
    // Cleared first, as the early return below would leave last frame's answers for the later
    // children.
    this.fill(evaluationStatus, false);
    let canRun = false;
    for (let i = 0; i < this._children.length; i++) {
      const answer = this._children[i]!.Evaluate(workData);
      if (!answer && this._evaluationRelationship === ECHILDREN_RELATIONSHIP.AND) return false;
      evaluationStatus[i] = answer;
      canRun ||= answer;
    }
    return canRun;
  }

  protected override onUpdate(workData: BTWorkData): number {
    const { evaluationStatus, runningStatus } = this.getContext(BTParallelContext, workData);
    // The list starts empty, so the first update fills it; later the lengths match and the
    // statuses of the last frame stay.
    if (runningStatus.length !== this._children.length) this.fill(runningStatus, BTRunningStatus.EXECUTING);
    let hasFinished = false;
    let hasRunning = false;
    for (let i = 0; i < this._children.length; i++) {
      // A child that cannot run in this frame counts neither as finished nor as running.
      if (!evaluationStatus[i]) continue;
      // A finished child is not updated again before the round ends: with statuses 1 and 0, just
      // the second child gets an update.
      if (!BTRunningStatus.IsFinished(runningStatus[i]!))
        runningStatus[i] = this._children[i]!.Update(workData);
      if (BTRunningStatus.IsFinished(runningStatus[i]!)) hasFinished = true;
      else hasRunning = true;
    }
    const isDone = this._runningStatusRelationship === ECHILDREN_RELATIONSHIP.OR ? hasFinished : !hasRunning;
    if (!isDone) return BTRunningStatus.EXECUTING;
    // Starts the next round for all children without a Transition, so one that still runs is not
    // told to exit.
    this.fill(runningStatus, BTRunningStatus.EXECUTING);
    return BTRunningStatus.FINISHED;
  }

  protected override onTransition(workData: BTWorkData): void {
    for (const child of this._children) child.Transition(workData);
    this.fill(this.getContext(BTParallelContext, workData).runningStatus, BTRunningStatus.EXECUTING);
  }

  private fill<Value>(list: Value[], value: Value): void {
    list.length = this._children.length;
    list.fill(value);
  }
}
