import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';

/** Counts what it finds to be so, and keeps the rest as errors, each with the place where it was noticed. */
export abstract class TestBase {
  all = 0;
  success = 0;
  fail = 0;
  readonly errors: Error[] = [];
  /** As the log names it, also where the code is shortened. */
  protected abstract readonly name: string;

  constructor(protected readonly app: BaseApp) {}

  protected abstract TestAll(): void;

  Test(): this {
    this.TestAll();
    return this;
  }

  assert(condition: boolean, message = ''): void {
    this.all += 1;
    if (condition) this.success += 1;
    else {
      this.fail += 1;
      this.errors.push(new Error(message));
    }
  }

  add({ all, success, fail, errors }: TestBase): void {
    this.all += all;
    this.success += success;
    this.fail += fail;
    this.errors.push(...errors);
  }

  print(): void {
    for (const [i, { stack }] of this.errors.entries())
      AppLog.log(`${i + 1} ${stack?.replace(/^Error:? ?/, '')}`);
    AppLog.log(`${this.name}   all:${this.all}  success:${this.success} fail:${this.fail}`);
  }
}
