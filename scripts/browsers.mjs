// `npm run browsers`: a player's journey in WebKit and Firefox, through the game as it ships.
import { giveUp } from './give-up.mjs';
import { buildContent, installPackages, needBrowser, needOtherBrowsers } from './prepare.mjs';
import { run, tool } from './run.mjs';

await installPackages();
await needBrowser();
await needOtherBrowsers();
for (const build of [buildContent, () => tool('vite/bin/vite.js', ['build', '--logLevel=warn'])]) {
  const { ok, output } = await build();
  if (!ok) giveUp(output);
}
const vitest = ['node_modules/vitest/vitest.mjs', 'run', '--config=tests/browsers/vitest.config.ts'];
const env = { LIBGL_ALWAYS_SOFTWARE: '1' };
// as large as the phones, whose pixels are small
const screen = ['--server-args', '-screen 0 1600x3200x24'];
const { ok } = await run('xvfb-run', ['-a', ...screen, process.execPath, ...vitest], { show: true, env });
process.exit(ok ? 0 : 1);
