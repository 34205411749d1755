import { defineConfig } from 'vitest/config';

/** Journeys of a player in a real browser, through the game as it is shipped. */
export default defineConfig({
  root: import.meta.dirname,
  cacheDir: '../../.cache/vitest',
  test: {
    include: ['*.test.ts'],
    globalSetup: ['serve.ts'],
    testTimeout: 900_000, // for a machine that is busy with many other things
    hookTimeout: 900_000,
    expect: { poll: { timeout: 300_000 } }, // likewise
    maxWorkers: 2, // each browser draws on all the cores that it finds
  },
});
