import type { BaseApp } from '../../app/base-app';
import type { BaseStage } from '../../app/base-stage';
import type { BaseSystem } from '../../app/base-system';
import type { JumpType } from '../../data/config/jump-type';

interface Way {
  open(app: BaseApp, param: string): void;
  /** A new screen with its data that is not open yet; stages have none. */
  create?(): BaseSystem;
}

type Ways = Record<Exclude<JumpType, JumpType.ShowTips>, Way>;

/** Where each jump leads. The features stand above this folder: `src/start/registry.ts` puts their screens here. */
export const ways = {} as Ways;

/**
 * Opens a screen. `dataOf` makes what is handed over with it from the jump's parameter. One that still loads, as a greeting
 * or by another button, doesn't come twice.
 */
export const toScreen = <Data = undefined>(
  createScreen: () => BaseSystem<Data>,
  dataOf?: (param: string) => Data,
): Way => {
  const create = (param = '') => {
    const screen = createScreen();
    if (dataOf) screen.addSystemData(dataOf(param));
    return screen as BaseSystem<unknown> as BaseSystem; // it has its data
  };
  return {
    create,
    open: ({ stage }, param) => {
      const screen = create(param);
      if (stage?.opening.some((other) => other.constructor === screen.constructor)) return;
      stage?.addSystem(screen);
    },
  };
};

/** Lets a stage take the place of the one that runs. */
export const toStage = (create: () => BaseStage): Way => ({ open: (app) => app.runWithStage(create()) });
