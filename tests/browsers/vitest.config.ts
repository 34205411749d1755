import { defineConfig } from 'vitest/config';

/** `npm run browsers`: a journey in other browsers than Chromium. */
export default defineConfig({
  root: import.meta.dirname,
  cacheDir: '../../.cache/vitest',
  test: {
    globalSetup: ['../play/serve.ts'],
    testTimeout: 1_200_000,
    hookTimeout: 600_000,
  },
});
