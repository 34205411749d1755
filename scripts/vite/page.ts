/** What stands in the page itself. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build as bundle } from 'esbuild';
import type { Plugin } from 'vite';

/**
 * The page's first picture is a part of the page itself. The scripts are named behind it, or they would share the line with
 * it.
 */
export function splash(): Plugin {
  const picture = join(import.meta.dirname, '../../.cache/meta/splash.html');
  const scripts = /\s*<(script type="module" crossorigin|link rel="modulepreload")[^>]*>(<\/script>)?/g;
  return {
    name: 'splash',
    transformIndexHtml: {
      order: 'post',
      handler(page) {
        const names = page.match(scripts)?.join('') ?? '';
        return page
          .replace(scripts, '')
          .replace('<!-- splash -->', () => readFileSync(picture, 'utf8'))
          .replace('</body>', () => `${names}\n  </body>`);
      },
    },
  };
}

/** Puts the scripts that run before all others into the page, for browsers that may be too old for the game. */
export function pageScripts(): Plugin {
  const entry = join(import.meta.dirname, '../../src/page/index.ts');
  return {
    name: 'page-scripts',
    async transformIndexHtml(page) {
      const { outputFiles } = await bundle({
        entryPoints: [entry],
        bundle: true,
        write: false,
        minify: true,
        format: 'iife',
        target: 'es2015',
      });
      return page.replace('<!-- page script -->', () => `<script>${outputFiles[0]!.text.trim()}</script>`);
    },
  };
}
