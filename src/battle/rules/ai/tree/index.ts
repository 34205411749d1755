export { BTAction } from './action';
export { BTActionLeaf, BTActionLeafContext } from './action-leaf';
export { and, atOnce, firstOf, inTurn, not, or, wish } from './build';
export { BTActionOnce } from './once';
export { BTParallel, ECHILDREN_RELATIONSHIP } from './parallel';
export {
  BTPrecondition,
  BTPreconditionAND,
  BTPreconditionNOT,
  BTPreconditionNone,
  BTPreconditionOR,
  BTPreconditionRate,
} from './precondition';
export { BTPrioritizedSelector } from './selector';
export { BTActionSequence } from './sequence';
export { BTRunningStatus } from './status';
export { BTContext, BTWorkData } from './work-data';
