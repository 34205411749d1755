/** Under which names the game's files are shipped. */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin, ResolvedConfig } from 'vite';
import { listFile, togetherFile, type Versions, versioned } from '../../src/engine/assets/versions.ts';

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
