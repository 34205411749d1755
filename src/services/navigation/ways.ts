import type { BaseApp } from '../../app/base-app';
import type { BaseStage } from '../../app/base-stage';
import type { BaseSystem, Handed } from '../../app/base-system';
import type { JumpType } from '../../data/config/jump-type';

interface Way {
  open(app: BaseApp, param: string): void;
  /** A new screen that is not open yet; stages have none. */
  create?(): BaseSystem;
}

/** Where a jump can lead. The features stand above this folder: `src/start/registry.ts` puts their screens here. */
export const ways = new Map<JumpType, Way>();

/**
 * The screen behind a number. `dataOf` makes what is handed over with it from the jump's parameter. One that still loads,
 * as a greeting or by another button, doesn't come twice.
 */
export function addScreen<Data = undefined>(
  type: JumpType,
  create: () => BaseSystem<Data>,
  dataOf?: (param: string) => Data,
): void {
  ways.set(type, {
    open: ({ stage }, param) => {
      const screen = create();
      if (stage?.opening.some((other) => other.constructor === screen.constructor)) return;
      stage?.addSystem(screen, ...((dataOf ? [dataOf(param)] : []) as Handed<Data>));
    },
    create: create as () => BaseSystem<never>,
  });
}

/** The stage behind a number; it takes the place of the one that runs. */
export function addStage(type: JumpType, create: () => BaseStage): void {
  ways.set(type, { open: (app) => app.runWithStage(create()) });
}
