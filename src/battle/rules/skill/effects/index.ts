import { buffEffects } from './buffs';
import { cloneEffects } from './clones';
import { damageEffects } from './damage';
import type { Effects } from './effect';
import { emitterEffects } from './emitters';
import { lookEffects } from './looks';
import { moveEffects } from './moves';
import { stateEffects } from './states';
import { statEffects } from './stats';
import { visualEffects } from './visuals';
import { warnEffects } from './warnings';

/** What each type of effect does. The content's build stops when one is missing. */
export const effects: Effects = {
  ...statEffects,
  ...stateEffects,
  ...moveEffects,
  ...emitterEffects,
  ...cloneEffects,
  ...warnEffects,
  ...damageEffects,
  ...lookEffects,
  ...buffEffects,
  ...visualEffects,
};
