// `npm run build`: writes the game as it ships to dist/.
import { giveUp } from './give-up.mjs';
import { buildContent, installPackages } from './prepare.mjs';
import { tool } from './run.mjs';

await installPackages();
const content = await buildContent();
console.log(content.output);
if (!content.ok) giveUp('The game was not built, because its content has the faults above.');
const { ok } = await tool('vite/bin/vite.js', ['build'], { show: true });
process.exitCode = ok ? 0 : 1;
