// `npm run bench`: measures what must be fast. Words after `--` choose among the files; `saves 20000` says how many.
import { buildContent, installPackages, run, tool } from './prepare.mjs';
import { openToolPage } from './tool-page.mjs';

await installPackages();
const built = await buildContent();
if (!built.ok) console.error(built.output);
const chosen = process.argv.slice(2);
/** So much new space that no garbage is cleared away while it is counted. */
const measuring = [
  ...['--import', 'tsx', '--expose-gc'],
  ...['min', 'max'].map((end) => `--${end}-semi-space-size=256`),
];
const { ok } = await tool('vitest/vitest.mjs', ['bench', '--run', '--passWithNoTests', ...chosen], {
  show: true,
});
if (chosen.length === 0 || chosen.includes('battles'))
  await run(process.execPath, [...measuring, 'content/balance/measure.ts'], { show: true });
const savesTold = Number(chosen[chosen.indexOf('saves') + 1]);
const areSavesSound =
  (chosen.length > 0 && !chosen.includes('saves')) || (await damageSaves(savesTold || 300));
if (chosen.length === 0 || chosen.includes('screens')) await measureScreens();
let isFlat = true;
if (chosen.length === 0 || chosen.includes('memory')) {
  const { measureMemory } = await import('./measure-memory.mjs');
  isFlat = await measureMemory();
}
if (chosen.length === 0 || chosen.includes('sound')) {
  const { measureSound } = await import('./measure-sound.mjs');
  await measureSound();
}
const journeys = ['presses', 'lobby', 'fights'].filter(
  (name) => chosen.length === 0 || chosen.includes(name),
);
if (journeys.length > 0) await measureJourneys(journeys);
if (chosen.length === 0 || chosen.includes('start')) {
  const { measureStart } = await import('./measure-start.mjs');
  await measureStart();
}
process.exit(ok && areSavesSound && isFlat ? 0 : 1);

/** Opens the game with so many damaged saves, others each day. The tests try a few. */
async function damageSaves(count) {
  const first = Math.floor(Date.now() / 86_400_000) * count;
  const env = { DAMAGED_SAVES: String(count), FIRST_SAVE: String(first) };
  const limit = '--testTimeout=3600000';
  const args = ['run', 'src/start/damaged-saves.test.ts', limit];
  return (await tool('vitest/vitest.mjs', args, { show: true, env })).ok;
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

/** Time that the scripts take to build the largest screens, and to scroll a long list by a frame. */
async function measureScreens() {
  const { page, faults, close } = await openToolPage('view.html?view=Lobby/LobbyView', {
    width: 375,
    height: 667,
  });
  if (faults.length > 0) console.error(faults.join('\n'));
  const { builds, scroll } = await page.evaluate(async () => {
    const { createView } = await import('/src/engine/ui/index.ts');
    const { showcase } = window;
    const measure = (times, work) => {
      const all = Array.from({ length: times }, () => {
        const start = performance.now();
        work();
        return performance.now() - start;
      });
      all.sort((a, b) => a - b);
      return { median: all[times >> 1], most: all[Math.floor(times * 0.98)] };
    };
    const builds = ['Lobby/LobbyView', 'RoleAndEquip/RoleAndEquipView'].map((path) => {
      const first = measure(1, () => createView(path)).median;
      return { path, first, median: measure(50, () => createView(path)).median };
    });
    const view = await showcase.show('WeaponShop/WeaponShop');
    const { list } = view;
    const { renderHandler: fill, array } = list;
    list.renderHandler = (cell, index) => fill(cell, index % array.length);
    list.array = Array(200).fill(0);
    await showcase.settle();
    let way = 0;
    const scroll = measure(200, () => {
      way = (way + 25) % 10_000;
      list.scrollValue = way;
      showcase.draw();
    });
    return { builds, scroll };
  });
  await close();
  console.log('Screens, scripts only:');
  for (const { path, first, median } of builds)
    console.log(`  ${path} is built in ${median.toFixed(1)} ms, the first time in ${first.toFixed(1)} ms`);
  const { median, most } = scroll;
  console.log(
    `  a frame of a scrolling list of 200 weapons: ${median.toFixed(1)} ms, at most ${most.toFixed(1)} ms\n`,
  );
}
