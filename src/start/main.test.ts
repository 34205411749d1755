import { afterEach, expect, test, vi } from 'vitest';
import { engine } from '../engine';
import { type Headless, startHeadless } from '../engine/host/headless';
import { Main } from './main';

async function start(stored: Record<string, string> = {}): Promise<{ host: Headless; main: Main }> {
  const host = await startHeadless({ seed: 3 });
  for (const [key, text] of Object.entries(stored)) engine.storage.set(key, text);
  const main = new Main();
  await host.until(() => main.APP?.stage?.isStarted());
  return { host, main };
}
test('x', async () => {
  const { host, main } = await start();
  console.log(main.APP.stage!.constructor.name);
});
