import { AppLog } from '../../../../app/app-log';
import { BTCompositeNode } from './composite-node';
import type { BTPrecondition } from './precondition';
import { BTRunningStatus } from './status';
import type { BTContext, BTWorkData } from './work-data';

/** Something to do. Each frame its parent first asks whether it can, then lets it; who is dropped gets a transition. */
export class BTAction extends BTCompositeNode<BTAction> {
  private static sUNIQUEKEY = 0;

  private readonly _uniqueKey = BTAction.genUniqueKey();
  private _precondition: BTPrecondition | null = null;

  constructor(readonly name = '') {
    super();
  }

  static genUniqueKey(): number {
    BTAction.sUNIQUEKEY = BTAction.sUNIQUEKEY >= Number.MAX_SAFE_INTEGER ? 0 : BTAction.sUNIQUEKEY + 1;
    return BTAction.sUNIQUEKEY;
  }

  GetHashCode(): number {
    return this._uniqueKey;
  }

  SetPrecondition(condition: BTPrecondition): this {
    this._precondition = condition;
    condition.name = this.name;
    if (AppLog.printBTLog) label(condition, this.name);
    return this;
  }

  Evaluate(workData: BTWorkData): boolean {
    const condition = this._precondition;
    if (condition && AppLog.printBTLog) AppLog.log(answersOf(condition, workData));
    return (!condition || condition.IsTrue(workData)) && this.onEvaluate(workData);
  }

  /** Only in a frame in which `Evaluate` said yes. */
  Update(workData: BTWorkData): number {
    return this.onUpdate(workData);
  }

  Transition(workData: BTWorkData): void {
    this.onTransition(workData);
  }

  /** What this node remembers of one fighter. */
  getContext<Context extends BTContext>(kind: new () => Context, workData: BTWorkData): Context {
    const known = workData.context.get(this._uniqueKey);
    if (known) return known as Context;
    const context = new kind();
    workData.context.set(this._uniqueKey, context);
    return context;
  }

  protected onEvaluate(_workData: BTWorkData): boolean {
    return true;
  }

  protected onUpdate(_workData: BTWorkData): number {
    return BTRunningStatus.FINISHED;
  }

  protected onTransition(_workData: BTWorkData): void {}
}

// ---- the log of `AppLog.printBTLog`

function withAllBelow(condition: BTPrecondition): BTPrecondition[] {
  const all = [condition];
  for (let i = 0; i < condition.GetChildCount(); i++) all.push(...withAllBelow(condition.GetChild(i)!));
  return all;
}

function label(condition: BTPrecondition, name: string): void {
  for (const part of withAllBelow(condition).slice(1)) {
    const depth = part.GetParentCount();
    part.name = `${name} ${'=='.repeat(depth)} ${depth}`;
  }
}

function answersOf(condition: BTPrecondition, workData: BTWorkData): string[] {
  return withAllBelow(condition).map(
    (part) => `${part.name} : ${part.constructor.name} : ${part.IsTrue(workData)}`,
  );
}
