import { beginners } from './beginners';
import type { Home } from './home';
import { hunters } from './hunters';
import { legends } from './legends';
import { masters } from './masters';

/** In the order of the bosses. */
export const homes: readonly Home[] = [...beginners, ...hunters, ...masters, ...legends];
