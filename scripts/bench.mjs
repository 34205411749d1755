// `npm run bench`: measures what must be fast. Words after `--` choose among the files.
import { installPackages, tool } from './prepare.mjs';

await installPackages();
const { ok } = await tool('vitest/vitest.mjs', ['bench', '--run', ...process.argv.slice(2)], { show: true });
process.exitCode = ok ? 0 : 1;
