import type { BTAction } from './action';
import { BTParallel, ECHILDREN_RELATIONSHIP } from './parallel';
import { type BTPrecondition, BTPreconditionAND, BTPreconditionNOT, BTPreconditionOR } from './precondition';
import { BTPrioritizedSelector } from './selector';
import { BTActionSequence } from './sequence';

/** What somebody wants, the most urgent first. */
export function firstOf(name: string, ...wishes: BTAction[]): BTPrioritizedSelector {
  return withChildren(new BTPrioritizedSelector(name), wishes);
}

/** One step after another. */
export function inTurn(name: string, ...steps: BTAction[]): BTActionSequence {
  return withChildren(new BTActionSequence(name), steps);
}

/** Whatever of this can run, side by side, again and again. */
export function atOnce(name: string, ...children: BTAction[]): BTParallel {
  return withChildren(new BTParallel(name), children).SetEvaluationRelationship(ECHILDREN_RELATIONSHIP.OR);
}

/** Something to do, step after step, while a condition holds. */
export function wish(name: string, when: BTPrecondition, ...steps: BTAction[]): BTActionSequence {
  return inTurn(name, ...steps).SetPrecondition(when);
}

export function and(...conditions: BTPrecondition[]): BTPrecondition {
  return withChildren(new BTPreconditionAND(), conditions);
}

export function or(...conditions: BTPrecondition[]): BTPrecondition {
  return withChildren(new BTPreconditionOR(), conditions);
}

export function not(condition: BTPrecondition): BTPrecondition {
  return new BTPreconditionNOT().AddChild(condition);
}

function withChildren<Child, Node extends { AddChild(child: Child): Node }>(
  node: Node,
  children: readonly Child[],
): Node {
  for (const child of children) node.AddChild(child);
  return node;
}
