import { vi } from 'vitest';
import { AppLog } from '../app/app-log';
import type { BaseApp } from '../app/base-app';
import { GetConfigCmd } from '../data/config/get-config-cmd';
import { setUsualNumbers } from '../data/fixtures';
import { engine } from '../engine';
import { DiskFiles, type Headless, startHeadless } from '../engine/host/headless';
import { Main } from './main';

export interface Game {
  host: Headless;
  app: BaseApp;
}

const readTables = GetConfigCmd.prototype.send;

/** For tests: the whole game as it starts for a player on whose device these texts are stored. */
export async function startGame(stored: Record<string, string> = {}, query = ''): Promise<Game> {
  AppLog.log = () => {}; // for good: the native app may still answer when the test is over
  for (const output of ['warn', 'error'] as const) vi.spyOn(console, output).mockReturnValue();
  vi.spyOn(GetConfigCmd.prototype, 'send').mockImplementation(async function (this: GetConfigCmd) {
    await readTables.call(this);
    setUsualNumbers();
  });
  const host = await startHeadless({ seed: 3, query });
  for (const [key, text] of Object.entries(stored)) engine.storage.set(key, text);
  const main = new Main();
  await host.until(() => main.APP?.stage?.isStarted());
  return { host, app: main.APP };
}

/** For tests: whatever the game asks for from now on, these files can't be had. */
export function loseFiles(lost: RegExp): void {
  const { read } = DiskFiles.prototype;
  vi.spyOn(DiskFiles.prototype, 'read').mockImplementation(async function (this: DiskFiles, path) {
    return lost.test(path) ? null : read.call(this, path);
  });
}
