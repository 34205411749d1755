import { defineConfig } from 'vitest/config';

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    include: ['{src,content,scripts}/**/*.test.ts'],
    benchmark: { include: ['{src,content}/**/*.bench.ts'] },
    setupFiles: ['src/engine/host/node-globals.ts'],
  },
});
