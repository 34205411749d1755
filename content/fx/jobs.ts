/*
 * Lists two effect jobs; the check reads what `tables` wrote.
 */
import type { Job } from '../job';

export const jobs: Job[] = [
  { name: 'fx', module: 'fx/build.ts' },
  { name: 'fx/check', module: 'fx/check.ts', needs: ['tables'] },
];
