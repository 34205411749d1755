// `npm run sheets`: draws all of the game's art on contact sheets.
import { buildContent, installPackages } from './prepare.mjs';
import { tool } from './run.mjs';

await installPackages();
console.log((await buildContent()).output);
for (const sheets of ['model/sheets.ts', 'map/sheets.ts', 'fx/sheets.ts', 'ui/sheet.ts']) {
  const { ok } = await tool('tsx/dist/cli.mjs', [`content/${sheets}`], { show: true });
  if (!ok) process.exit(1);
}
