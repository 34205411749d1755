// Checks that imports run downwards through the house, never back. Type-only imports and tests may look upwards.
import { readdirSync } from 'node:fs';
import { build } from 'esbuild';

const floors = [
  ['engine'],
  ['app'],
  ['data'],
  ['services'],
  ['battle/rules'],
  ['battle/view'],
  ['battle/mode'],
  ['ghost', 'lobby', 'hero', 'shop', 'guide', 'tools'],
];

/** The battle's rules run without any picture. */
const withoutRenderer = ['battle/rules'];
const renderers = /^(three|pixi\.js)(\/(?!src\/math\/)|$)/;

const isIn = (folder) => (file) => file.startsWith(`src/${folder}/`);
const floorOf = (file) => floors.findIndex((folders) => folders.some((folder) => isIn(folder)(file)));

/**
 * @param {Record<string, { imports: { path: string, external?: boolean }[] }>} files what each file imports
 * @returns {string[]} one line for each import that breaks a rule
 */
export function findFaults(files) {
  return Object.entries(files).flatMap(([file, { imports }]) =>
    imports.flatMap(({ path, external }) => {
      if (external)
        return withoutRenderer.some((folder) => isIn(folder)(file)) && renderers.test(path)
          ? [`${file} imports ${path}, which draws`]
          : [];
      const from = floorOf(file);
      return from >= 0 && floorOf(path) > from ? [`${file} imports ${path}, which stands above it`] : [];
    }),
  );
}

export async function readImports() {
  const files = readdirSync('src', { recursive: true })
    .map((file) => `src/${file.replaceAll('\\', '/')}`)
    .filter(
      (file) =>
        file.endsWith('.ts') && !file.endsWith('.d.ts') && !/(\.(test|bench)|\/fixtures)\.ts$/.test(file),
    );
  const { metafile } = await build({
    entryPoints: files,
    bundle: true,
    packages: 'external',
    metafile: true,
    write: false,
    outdir: 'out',
    format: 'esm',
    logLevel: 'silent',
  });
  return metafile.inputs;
}
