// What many battles in a row leave behind in one page: all numbers must stay as they are after the first ones.
import { openToolPage } from './tool-page.mjs';

const battles = 32;
const warmUp = 16;
/** Frames of each battle. */
const length = 300;
/** Megabytes by which the heap may grow, since the browser keeps more and more ready code. */
const freeRoom = 5;

/** Answers whether nothing has grown. */
export async function measureMemory() {
  let isFlat = true;
  console.log(`${battles} battles in a row:`);
  for (const mode of ['arena', 'boss', 'ghost']) {
    const { page, close } = await openToolPage(`film.html?step&scale=0.25&tough&mode=${mode}`, {
      width: 180,
      height: 320,
    });
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Performance.enable');
    const counts = [];
    for (let i = 0; i < battles; i++) {
      await page.evaluate(async (frames) => {
        await film.begin();
        await film.take(frames);
      }, length);
      counts.push(await count(page, devTools));
    }
    await close();
    const [before, after] = [counts[warmUp - 1], counts[battles - 1]];
    const grown = Object.keys(after).filter(
      (name) => after[name] > before[name] + (name === 'megabytes' ? freeRoom : 0),
    );
    isFlat &&= grown.length === 0;
    const numbers = Object.entries(after).map(([name, number]) => `${before[name]} → ${number} ${name}`);
    console.log(`  ${grown.length ? '✗' : '✓'} ${mode}: ${numbers.join(', ')}`);
  }
  return isFlat;
}

async function count(page, devTools) {
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { metrics } = await devTools.send('Performance.getMetrics');
  const own = await page.evaluate(() => {
    const countNodes = (node) => node.children.reduce((sum, child) => sum + countNodes(child), 1);
    const { geometries, textures } = engine.world.painter.renderer.info.memory;
    return { nodes: countNodes(engine.stage), scenes: engine.world.scenes.length, geometries, textures };
  });
  const listeners = metrics.find(({ name }) => name === 'JSEventListeners').value;
  return { megabytes: Math.round(usedSize / 1e6), ...own, listeners };
}
