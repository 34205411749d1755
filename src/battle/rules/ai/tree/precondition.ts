import { GetRandomInt } from '../../../../app/utils/random';
import { BTCompositeNode } from './composite-node';
import type { BTWorkData } from './work-data';

/** When a node may run. A condition only reads, and keeps nothing from one question to the next. */
export abstract class BTPrecondition extends BTCompositeNode<BTPrecondition> {
  constructor(public name = '') {
    super();
  }

  abstract IsTrue(workData: BTWorkData): boolean;
}

export class BTPreconditionNone extends BTPrecondition {
  override IsTrue(): boolean {
    return true;
  }
}

/** The opposite of its one child. */
export class BTPreconditionNOT extends BTPrecondition {
  override IsTrue(workData: BTWorkData): boolean {
    return !this._children[0]!.IsTrue(workData);
  }
}

export class BTPreconditionAND extends BTPrecondition {
  override IsTrue(workData: BTWorkData): boolean {
    for (const child of this._children) if (!child.IsTrue(workData)) return false;
    return true;
  }
}

export class BTPreconditionOR extends BTPrecondition {
  override IsTrue(workData: BTWorkData): boolean {
    for (const child of this._children) if (child.IsTrue(workData)) return true;
    return false;
  }
}

/** Holds in `rate` of 99 cases, drawn anew at each question. */
export class BTPreconditionRate extends BTPrecondition {
  constructor(
    private readonly rate: number,
    name?: string,
  ) {
    super(name);
  }

  override IsTrue(): boolean {
    return GetRandomInt(1, 100) <= this.rate;
  }
}
