import { boxes } from './boxes';
import { drops } from './drops';
import { shots } from './shots';
import { stage } from './stage';
import type { Model } from './thing';

/** All things by the names of their files. */
export const things: Record<string, Model> = {
  ...boxes,
  ...drops,
  ...stage,
  ...Object.fromEntries(Object.entries(shots).map(([name, shot]) => [`Shot_${name}`, shot])),
};
