import { defineConfig } from 'vite';

export default defineConfig({
  base: './', // the native shell opens the game from a folder, not from a site's root
  cacheDir: '.cache/vite',
  build: {
    target: 'es2022',
    manifest: true,
    chunkSizeWarningLimit: 2000, // scripts/size.mjs holds the limit that counts
  },
  // named here so that the first visit doesn't find them one by one and reload the page
  optimizeDeps: {
    include: [
      '@tweenjs/tween.js',
      'bignumber.js',
      'howler',
      'pixi.js',
      'pixi.js/unsafe-eval',
      'three',
      'three.quarks',
    ],
  },
  server: { host: true },
});
