import type { BaseApp } from './base-app';
import type { BaseSystem } from './base-system';

/** What the developer keys open. */
export interface DeveloperTools {
  Test: {
    /** Puts a weapon box on the merge board. */
    Test(app: BaseApp): void;
    /** Runs the self-tests. */
    TestClase(app: BaseApp): void;
  };
  GMSystem: new () => BaseSystem;
}
