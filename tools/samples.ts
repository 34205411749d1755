import type { ViewMap } from '../src/engine/ui';

export type Fill<View> = (view: View, text: (key: string) => string) => void;

/** Lively contents for screens, so that they can be looked at without playing up to them. */
export const samples = (all: { [Path in keyof ViewMap]?: Fill<ViewMap[Path]> }) => all;
export type Samples = ReturnType<typeof samples>;
