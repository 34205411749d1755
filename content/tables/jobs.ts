import type { Job } from '../job';

export const jobs: Job[] = [{ name: 'tables', module: 'tables/write.ts' }];
