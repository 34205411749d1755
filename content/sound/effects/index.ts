/** All effects by the names of their files. */
import type { Effects } from '../effect';
import { game } from './game';
import { heroes } from './heroes';
import { king } from './king';
import { skills } from './skills';

export const effects: Effects = { ...game, ...heroes, ...skills, ...king };
