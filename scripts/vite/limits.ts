/** What a release must not lack, nor have too much of. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';

/** Fails the build when the scripts hold somebody's work whose notice is missing from credits.txt. */
export function creditLibraries(): Plugin {
  return {
    name: 'credit-libraries',
    apply: 'build',
    generateBundle(_options, bundle) {
      const credits = readFileSync(join(import.meta.dirname, '../../public/credits.txt'), 'utf8');
      const demand = (notice: string, file: string) => {
        if (!credits.includes(notice))
          this.error(
            `${file} is shipped, but content/ui/credits/4-libraries.txt lacks its notice: "${notice} …"`,
          );
      };
      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== 'chunk') continue;
        for (const file of Object.keys(chunk.modules)) {
          const [, library] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file) ?? [];
          if (!library) continue;
          demand(`  ${library}: Copyright`, file);
          // libraries bring files of others, who are named in them
          const { code } = this.getModuleInfo(file)!;
          for (const [, maker] of code!.matchAll(/copyright (?:\(c\)|©) [\d-]+,? (?:by )?([^\n(<.,*]+)/gi))
            demand(maker!.trim(), file);
        }
      }
    },
  };
}

/** Fails the build when the scripts that come before the first picture grow above a limit, in bytes as sent. */
export function limitFirstScripts(limit: number): Plugin {
  return {
    name: 'limit-first-scripts',
    apply: 'build',
    generateBundle(_options, bundle) {
      const chunks = new Map<string, Rolldown.OutputChunk>();
      const collect = (name: string) => {
        const chunk = bundle[name];
        if (chunk?.type !== 'chunk' || chunks.has(name)) return;
        chunks.set(name, chunk);
        chunk.imports.forEach(collect);
      };
      for (const item of Object.values(bundle))
        if (item.type === 'chunk' && item.isEntry) collect(item.fileName);
      const sizes = [...chunks.values()].map(({ fileName, code }) => ({
        fileName,
        size: gzipSync(code).length,
      }));
      const sum = sizes.reduce((total, { size }) => total + size, 0);
      const kb = (size: number) => `${(size / 1000).toFixed(0)} KB`;
      this.info(`scripts up to the first picture: ${kb(sum)} of ${kb(limit)}`);
      if (sum <= limit) return;
      const list = sizes.map(({ fileName, size }) => `${fileName} ${kb(size)}`).join(', ');
      this.error(`The first picture waits for ${kb(sum)} of scripts; ${kb(limit)} are allowed: ${list}`);
    },
  };
}
