// `npm run bench`: measures what must be fast. Words after `--` choose among the files.
import { measureMemory } from './measure-memory.mjs';
import { measureScreens } from './measure-screens.mjs';
import { measureSound } from './measure-sound.mjs';
import { measureStart } from './measure-start.mjs';
import { buildContent, installPackages } from './prepare.mjs';
import { run, tool } from './run.mjs';

await installPackages();
const built = await buildContent();
if (!built.ok) console.error(built.output);
const chosen = process.argv.slice(2);
const isWanted = (name) => chosen.length === 0 || chosen.includes(name);

const { ok } = await tool('vitest/vitest.mjs', ['bench', '--run', '--passWithNoTests', ...chosen], {
  show: true,
});
if (isWanted('battles')) await measureBattles();
if (isWanted('screens')) await measureScreens();
const isFlat = !isWanted('memory') || (await measureMemory());
if (isWanted('sound')) await measureSound();
const journeys = ['presses', 'lobby', 'fights'].filter(isWanted);
if (journeys.length > 0) await measureJourneys(journeys);
if (isWanted('start')) await measureStart();
process.exit(ok && isFlat ? 0 : 1);

async function measureBattles() {
  /** So much new space that no garbage is cleared away while it is counted. */
  const space = ['min', 'max'].map((end) => `--${end}-semi-space-size=256`);
  const args = ['--import', 'tsx', '--expose-gc', ...space, 'content/balance/measure.ts'];
  await run(process.execPath, args, { show: true });
}

/**
 * In the game as it ships, without drawing: how long it can't answer after the presses of a first evening, what a lobby
 * costs that nobody touches, and the median and 99 % of the frames of whole fights.
 */
async function measureJourneys(names) {
  await tool('vite/bin/vite.js', ['build', '--logLevel=warn'], { show: true });
  if (names.includes('presses'))
    console.log('After each press, the longest standstills in ms of work, without drawing:');
  const args = ['run', '--config=tests/play/bench.config.ts', '--reporter=dot', ...names];
  await tool('vitest/vitest.mjs', args, { show: true });
}
