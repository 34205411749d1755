import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    include: ['{src,content,scripts}/**/*.test.ts'],
    benchmark: { include: ['{src,content}/**/*.bench.ts'] },
    testTimeout: 900_000, // only for what hangs: other limits count in the game's own time, so a busy machine can't reach them
    hookTimeout: 900_000,
    maxWorkers: Math.min(availableParallelism(), 8), // each takes up to 400 MB, which machines with 64 cores need not have
    setupFiles: ['src/engine/host/node-globals.ts'],
  },
});
