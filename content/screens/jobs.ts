/*
 * Declares a single job, "screens", with the path of its module.
 */
import type { Job } from '../job';

export const jobs: Job[] = [{ name: 'screens', module: 'screens/write.ts' }];
