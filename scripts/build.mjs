// `npm run build`: writes the game as it ships to dist/.
import { giveUp } from './give-up.mjs';
import { buildContent, installPackages } from './prepare.mjs';
import { tool } from './run.mjs';

await installPackages();
const content = await buildContent();
console.log(content.output);
if (!content.ok) giveUp('The game was not built, because its content has the faults above.');
// the content's build has looked at its own types; these are the code's
const types = await tool('typescript/bin/tsc', ['--noEmit', '-p', '.']);
if (!types.ok)
  giveUp(`${types.output.trim()}

The game was not built: the lines above tell which file has a fault.`);
const { build } = await import('vite');
await build();
