// `npm run sheets`: draws all of the game's art on contact sheets.
import { buildContent, installPackages } from './prepare.mjs';
import { tool } from './run.mjs';

await installPackages();
console.log((await buildContent()).output);
for (const area of ['model', 'map', 'fx', 'ui']) {
  const { ok } = await tool('tsx/dist/cli.mjs', [`content/${area}/sheets.ts`], { show: true });
  if (!ok) process.exit(1);
}
