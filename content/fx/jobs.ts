import type { Job } from '../job';

export const jobs: Job[] = [
  { name: 'fx', module: 'fx/build.ts', needs: ['tables'] },
  { name: 'fx/promotion', module: 'fx/promotion.ts' },
];
