import { defineConfig } from 'vite';
import { versionedFiles } from './scripts/vite/files.ts';
import { creditLibraries, limitFirstScripts } from './scripts/vite/limits.ts';
import { pageScripts, splash } from './scripts/vite/page.ts';

export default defineConfig({
  base: './', // the native shell opens the game from a folder, not from a site's root
  appType: 'mpa', // a missing file is an error, not the game's page
  cacheDir: '.cache/vite',
  build: {
    target: ['es2022', 'safari15'],
    chunkSizeWarningLimit: 2000, // the limit that counts is the one below
  },
  plugins: [splash(), pageScripts(), versionedFiles(), limitFirstScripts(350_000), creditLibraries()],
  server: { watch: { ignored: ['**/.cache/**'] } },
});
