// `npm run build`: writes the game as it ships to dist/.
import { giveUp } from './give-up.mjs';
import { buildContent, installPackages } from './prepare.mjs';

await installPackages();
const content = await buildContent();
console.log(content.output);
if (!content.ok) giveUp('The game was not built, because its content has the faults above.');
const { build } = await import('vite');
await build();
