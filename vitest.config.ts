import { defineConfig } from 'vitest/config';

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    include: ['{src,content,scripts}/**/*.test.ts'],
    benchmark: { include: ['{src,content}/**/*.bench.ts'] },
    testTimeout: 20_000, // for a machine that is busy with the other checks
    setupFiles: ['src/engine/host/node-globals.ts'],
  },
});
