import { AppLog } from '../app/app-log';
import type { BaseApp } from '../app/base-app';
import { appWith } from '../app/fixtures';
import { engine } from '../engine';
import { startHeadless } from '../engine/host/headless';
import { AssetSystem } from '../services/assets/asset-system';
import { LocalStorageSystem } from '../services/local-storage-system';
import { GetConfigCmd } from './config/get-config-cmd';
import { loadRecords } from './loading/load-records';
import { AppData } from './records/app-data';
import { type RecordName, storageKeys } from './records/saved-records';

/** For tests: an engine without a picture, and the game's own tables. */
export async function loadTables(): Promise<void> {
  AppLog.log = () => {};
  await startHeadless({ seed: 1 });
  await new GetConfigCmd(emptyApp()).send();
}

export function emptyApp(reports: string[] = []): BaseApp {
  return appWith({
    localStorageSystem: new LocalStorageSystem(),
    assetSystem: new AssetSystem(),
    updateSystem: { localTime: Date.now() },
    cpsSystem: { EventRequest: (code) => reports.push(String(code)) },
    platformSystem: { reportEvent: (milestone) => reports.push(milestone) },
    appData: new AppData(),
  });
}

/** For tests: all records as texts, by the keys under which they are stored. */
export function textsOf({ appData }: BaseApp): Record<string, string> {
  const names = Object.keys(storageKeys) as RecordName[];
  return Object.fromEntries(names.map((name) => [storageKeys[name], appData[name].toJson()]));
}

/** For tests: the records of a player on whose device these texts are stored. */
export async function startWith(stored: Record<string, string> = {}, reports?: string[]): Promise<BaseApp> {
  engine.storage.clear();
  for (const [key, text] of Object.entries(stored)) engine.storage.set(key, text);
  const app = emptyApp(reports);
  await loadRecords(app);
  return app;
}
