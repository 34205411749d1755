import type { BaseApp } from './base-app';

/** One piece of work on records, storage or the native shell. A command object serves one `send`. */
export abstract class MsgCmd {
  constructor(readonly app: BaseApp) {}

  /** Does the work, as a rule before it returns; the promise only delivers the result. */
  abstract send(...args: unknown[]): Promise<unknown>;
}
