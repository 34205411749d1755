// `npm run balance`: fights battles without a picture and tells how they went.
import { buildContent, installPackages } from './prepare.mjs';
import { tool } from './run.mjs';

await installPackages();
const built = await buildContent();
if (!built.ok) console.error(built.output);
const { ok } = await tool('tsx/dist/cli.mjs', ['content/balance/index.ts', ...process.argv.slice(2)], {
  show: true,
});
process.exit(ok && built.ok ? 0 : 1);
