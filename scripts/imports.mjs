// Checks what the files in `src` import: `node scripts/imports.mjs` says nothing if all is well.
import { readdirSync } from 'node:fs';
import { build } from 'esbuild';
import { giveUp } from './give-up.mjs';
import { findFaults } from './import-rules.mjs';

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
const faults = findFaults(metafile.inputs);
if (faults.length > 0) giveUp(faults.join('\n'));
