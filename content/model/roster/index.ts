import { bosses } from './bosses';
import type { Figure } from './figure';
import { ghosts } from './ghosts';
import { heroes } from './heroes';

/** Everybody who can take part in a battle. */
export const figures: readonly Figure[] = [...heroes, ...bosses, ...ghosts];
