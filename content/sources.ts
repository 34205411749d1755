/** Tells whether the code behind a job has changed. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Metafile } from 'esbuild';
import { content, digest } from './store';

/** A hash over a module, all that it imports, and the versions of the packages among them. */
export async function sourceHash(module: string): Promise<string> {
  const { metafile } = await build({
    absWorkingDir: content,
    entryPoints: [module],
    bundle: true,
    write: false,
    metafile: true,
    packages: 'external',
    platform: 'node',
    format: 'esm',
    outdir: '.',
    logLevel: 'silent',
  });
  const own = Object.keys(metafile.inputs).sort();
  const parts = own.map((file) => `${file} ${digest(readFileSync(join(content, file)))}`);
  return digest([...parts, ...packages(metafile)].join('\n'));
}

function packages(metafile: Metafile): string[] {
  const imports = Object.values(metafile.inputs).flatMap((input) => input.imports);
  const names = imports
    .filter((i) => i.external && !/^(node:|\.)/.test(i.path)) // a dot: files found by a pattern, which are among the inputs
    .map((i) => packageName(i.path));
  return [...new Set(names)].sort().map((name) => `${name} ${packageVersion(name)}`);
}

const packageName = (path: string) => path.split('/', path.startsWith('@') ? 2 : 1).join('/');

function packageVersion(name: string): string {
  const manifest = join(content, '../node_modules', name, 'package.json');
  return (JSON.parse(readFileSync(manifest, 'utf8')) as { version: string }).version;
}
