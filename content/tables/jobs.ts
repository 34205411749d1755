/*
 * Lists the jobs of the tables for the build: one writes them, one checks them against their own
 * sources, and one writes the texts once the tables are there.
 */
import { readdirSync } from 'node:fs';
import type { Job } from '../job';
import { findAdKeys } from './ads-in-code';

/**
 * Tests stay out because `findForgotten` would take the rows they add for a table that nobody
 * imports. Sorting keeps the order of its messages steady.
 */
const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .sort();

export const jobs: Job[] = [
  { name: 'tables', module: 'tables/write.ts' },
  { name: 'tables/check', module: 'tables/check.ts', input: { files, ads: findAdKeys() } },
  { name: 'texts', module: 'tables/texts/write.ts', needs: ['tables'] },
];
