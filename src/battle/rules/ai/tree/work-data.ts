import { Dictionary } from '../../../../app/utils/dictionary';

/** What a node remembers of one fighter. */
export abstract class BTContext {}

/** Where one fighter is in its tree. Trees are shared, so their nodes keep nothing of anybody. */
export class BTWorkData {
  /** By the nodes' keys. */
  readonly context = new Dictionary<number, BTContext>();

  /** The log tells each leaf that such a one enters. */
  get isTraced(): boolean {
    return false;
  }
}
