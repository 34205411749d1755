import type { Job } from '../job';

export const jobs: Job[] = [
  { name: 'tables', module: 'tables/write.ts' },
  { name: 'tables/check', module: 'tables/check.ts' },
  { name: 'texts', module: 'tables/texts/write.ts', needs: ['tables'] },
  { name: 'texts/labels', module: 'tables/texts/labels.ts', needs: ['screens'] },
];
