import type { Plan } from '../plan';
import { courtyard } from './courtyard';
import { homes } from './homes';
import { manor } from './manor';
import { ruin, terrace } from './terrace';

/** All maps by the names of their floors. */
export const plans: Record<string, Plan> = { Battle_1: courtyard, Battle_3: ruin, Battle_5: manor };

/** What is seen of them, by the names of the scenes. Bosses share a floor, but no two live alike. */
export const scenes: Record<string, Plan> = {
  Battle_1: courtyard,
  Battle_5: manor,
  ...Object.fromEntries(homes.map((home, n) => [`Terrace_${n + 1}`, terrace(home)])),
};
