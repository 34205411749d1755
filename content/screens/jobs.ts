import { readdirSync } from 'node:fs';
import type { Job } from '../job';

/** Files with a capital letter hold screens. */
const files = readdirSync(import.meta.dirname).filter((file) => /^[A-Z]\w*\.ts$/.test(file));

export const jobs: Job[] = [{ name: 'screens', module: 'screens/write.ts', input: { files } }];
