import { defineConfig } from 'vitest/config';

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    include: ['{src,content,scripts}/**/*.test.ts'],
    benchmark: { include: ['{src,content}/**/*.bench.ts'] },
    testTimeout: 180_000, // for a machine that is busy with many other things
    hookTimeout: 180_000,
    setupFiles: ['src/engine/host/node-globals.ts'],
  },
});
