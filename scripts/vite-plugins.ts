import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build as bundle } from 'esbuild';
import type { Plugin, ResolvedConfig, Rolldown } from 'vite';
import { listFile, togetherFile, type Versions, versioned } from '../src/engine/assets/versions.ts';

/**
 * The game asks for its files under names that hold their version. The built game has them under these names; while
 * developing, the server leaves the version out.
 */
export function versionedFiles(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'versioned-files',
    configResolved(resolved) {
      config = resolved;
    },
    configureServer(server) {
      server.middlewares.use((request, _response, next) => {
        const plain = request.url?.replace(/\.[0-9a-f]{8}(\.\w+)(?=$|\?)/, '$1');
        const file = plain && join(config.publicDir, decodeURI(plain.split('?')[0]!));
        if (file && plain !== request.url && existsSync(file)) request.url = plain;
        next();
      });
    },
    writeBundle({ dir }) {
      const out = dir!;
      const page = join(out, 'index.html');
      const list = join(out, listFile);
      const versions = JSON.parse(readFileSync(list, 'utf8')) as Versions;
      versions[togetherFile] = putTogether(out, Object.keys(versions).filter(isSmall));
      for (const [path, [version]] of Object.entries(versions))
        renameSync(join(out, path), join(out, versioned(path, version)));
      // each game has a list of its own, also when only its scripts are new
      const html = nameIcons(readFileSync(page, 'utf8'), versions);
      versions['index.html'] = describe(html);
      const text = JSON.stringify(versions);
      const [release] = describe(text);
      writeFileSync(list, text);
      writeFileSync(join(out, versioned(listFile, release)), text);
      const early = [versioned(listFile, release), versioned(togetherFile, versions[togetherFile][0])];
      writeFileSync(page, fetchEarly(nameRelease(html, release), early));
    },
  };
}

/** Tables, screens and what lies where in the sheets. */
const isSmall = (path: string) => /^(\w+|(config|prefab|skeleton)\/[A-Za-z]+)\.json$|\.atlas$/.test(path);

/** Sixty requests less at the start. Answers version and size of the new file. */
function putTogether(folder: string, paths: string[]): Versions[string] {
  const texts = paths.map((path) => [path, readFileSync(join(folder, path), 'utf8')]);
  const file = JSON.stringify(Object.fromEntries(texts));
  writeFileSync(join(folder, togetherFile), file);
  return describe(file);
}

/** Version and size of a text. */
function describe(text: string): Versions[string] {
  return [createHash('sha256').update(text).digest('hex').slice(0, 8), Buffer.byteLength(text)];
}

/**
 * The page's first picture is a part of the page itself. The scripts are named behind it, or they would share the line with
 * it.
 */
export function splash(): Plugin {
  const picture = join(import.meta.dirname, '../.cache/meta/splash.html');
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
  const entry = join(import.meta.dirname, '../src/page/index.ts');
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

/** The page's own pictures have versions in their names, too. */
function nameIcons(html: string, versions: Versions): string {
  return html.replace(/(?<=href="\.\/)icon\/\w+\.png/g, (path) =>
    versions[path] ? versioned(path, versions[path][0]) : path,
  );
}

/** Lets the page find the list of its own game's files. */
function nameRelease(html: string, release: string): string {
  return html.replace('<html ', `<html data-release="${release}" `);
}

/** Lets files come with the scripts that ask for them, instead of after them. */
function fetchEarly(html: string, files: string[]): string {
  const links = files.map((file) => `  <link rel="preload" as="fetch" crossorigin href="./${file}" />\n  `);
  return html.replace('</body>', `${links.join('')}</body>`);
}

/** Fails the build when the scripts hold somebody's work whose notice is missing from credits.txt. */
export function creditLibraries(): Plugin {
  return {
    name: 'credit-libraries',
    apply: 'build',
    generateBundle(_options, bundle) {
      const credits = readFileSync(join(import.meta.dirname, '../public/credits.txt'), 'utf8');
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
