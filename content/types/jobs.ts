import { readdirSync } from 'node:fs';
import type { Job } from '../job';
import { content } from '../store';

const sources = readdirSync(content, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.(test|bench))\.ts$/.test(file))
  .sort();

export const jobs: Job[] = [
  // the screens' build writes some of the types
  { name: 'types', module: 'types/check.ts', files: sources, needs: ['screens'] },
];
