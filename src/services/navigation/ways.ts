import type { BaseApp } from '../../app/base-app';
import type { AnyStage, BaseStage } from '../../app/base-stage';
import type { AnySystem, BaseSystem, Handed } from '../../app/base-system';
import type { JumpType } from '../../data/config/jump-type';

interface Way {
  open(app: BaseApp, param: string): void;
  /** A new screen that is not open yet, with its data if a stage is named; stages have none. */
  create?(stage?: AnyStage | null): BaseSystem;
}

type Ways = Record<Exclude<JumpType, JumpType.ShowTips>, Way>;

/** Where each jump leads. The features stand above this folder: `src/start/registry.ts` puts their screens here. */
export const ways = {} as Ways;

/** Screens that a jump has opened. */
const wanted = new WeakSet<AnySystem>();

/**
 * Opens a screen. `dataOf` makes what is handed over with it from the jump's parameter. One that still loads, as a greeting
 * or by another button, doesn't come twice. Who asks for another one meanwhile no longer wants the first.
 */
export const toScreen = <Data = undefined>(
  createScreen: () => BaseSystem<Data>,
  dataOf?: (param: string) => Data,
): Way => {
  const handed = (param: string) => (dataOf ? [dataOf(param)] : []) as Handed<Data>;
  return {
    create: (stage) => {
      const screen = createScreen();
      if (stage) screen.init(stage, ...handed(''));
      return screen as BaseSystem<unknown> as BaseSystem; // nobody hands it more
    },
    open: ({ stage }, param) => {
      if (!stage) return;
      const screen = createScreen();
      const { opening } = stage;
      if (opening.some((other) => other.constructor === screen.constructor)) return;
      for (const other of opening) if (wanted.has(other)) stage.removeBean(other);
      wanted.add(screen);
      stage.addSystem(screen, ...handed(param));
    },
  };
};

/** Lets a stage take the place of the one that runs. */
export const toStage = (create: () => BaseStage): Way => ({ open: (app) => app.runWithStage(create()) });
