import * as buttons from './buttons';
import * as calendar from './calendar';
import { EMath } from './e-math';
import * as random from './random';

/** Small helpers that every part of the game calls. Those for 3D nodes are in `ModelUtils`. */
export const Utils = {
  ...random,
  ...calendar,
  ...buttons,

  /** Thousands with one decimal: 1500 is 1.5. */
  CountNum(num: number): string {
    return num > 1000 ? (num / 1000).toFixed(1) : String(num);
  },

  /** The angle from `b` to `a`: above -180, up to 180. */
  getDiferenceAng(a: number, b: number): number {
    return EMath.DeltaAngle(b, a);
  },
};
