import type { Plan } from '../plan';
import { courtyard } from './courtyard';
import { manor } from './manor';
import { terrace } from './terrace';

/** All maps by the names of their scenes. */
export const plans: Record<string, Plan> = { Battle_1: courtyard, Battle_3: terrace, Battle_5: manor };
