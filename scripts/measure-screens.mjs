// How fast the largest screens are built, and how fast a long list scrolls.
import { openToolPage } from './tool-page.mjs';

/** Time that the scripts take to build the largest screens, and to scroll a long list by a frame. */
export async function measureScreens() {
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
