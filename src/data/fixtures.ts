import { AppLog } from '../app/app-log';
import type { BaseApp } from '../app/base-app';
import { appWith } from '../app/fixtures';
import type { Dictionary } from '../app/utils/dictionary';
import { engine } from '../engine';
import { startHeadless } from '../engine/host/headless';
import { AssetSystem } from '../services/assets/asset-system';
import { LocalStorageSystem } from '../services/local-storage-system';
import { ConfigData } from './config/config-data';
import { GetConfigCmd } from './config/get-config-cmd';
import { CurrencyType } from './config/shops';
import { Tunable } from './config/tunables';
import { loadRecords } from './loading/load-records';
import { AppData } from './records/app-data';
import { type RecordName, storageKeys } from './records/saved-records';

/** An engine without a picture, and the game's own tables. */
export async function readTables(): Promise<void> {
  AppLog.log = () => {};
  await startHeadless({ seed: 1 });
  await new GetConfigCmd(emptyApp()).send();
}

/** For tests: the same tables, with the numbers that tests reckon with. */
export async function loadTables(): Promise<void> {
  await readTables();
  setUsualNumbers();
}

/** For tests: gives a row cells of the test's own, so that it holds whatever the tables say later. */
export function setCells<Row extends object>(row: Row | undefined, cells: Partial<Row>): void {
  Object.assign(row!, cells);
}

/** What a new player has, what the first weapons cost, and what fights and videos pay. */
const usual = {
  Coins: [500],
  Diamonds: [100],
  WeaponPriceStep: [25],
  OfferSeconds: [3600],
  VideoDiamonds: [30],
  FreeSpins: [1],
  GiftDiamonds: [10, 100],
  EpicChest: [3],
  MvpExp: [10],
  RankDiamonds: [1, 2, 4],
  RankExp: [12, 22, 70],
  FreeBossFights: [3],
  BossTickets: [99],
  RevivalPrice: [100],
  RevivalPriceFall: [10],
  RevivalLowestPrice: [100],
  RevivalLowestPriceStep: [50],
  RevivalSeconds: [30],
  RevivalSecondsStep: [15],
  RevivalSteps: [3],
} satisfies { [name in keyof typeof Tunable]?: number[] };
const weaponPrices = { 10001: [100, 1], 10002: [100, 10], 10006: [1600, 50] } as const;

/** How the treasure shop's first three pieces of equipment are paid. */
const payments = [
  [CurrencyType.Free, 0],
  [CurrencyType.Diamond, 100],
  [CurrencyType.Video, 1],
] as const;
const firstPrizes = [1, 8, 9, 16, 17, 18];

/** Ends a ladder where tests know its end, however many steps somebody has added since. */
function endWith(last: number, ladder: Dictionary<number, unknown>, next = Number.POSITIVE_INFINITY): void {
  for (const step of ladder.keyList.filter((id) => id > last && id < next)) ladder.delete(step);
}

export function setUsualNumbers(): void {
  const { gameConfig, itemConfig, shopConfigs, lotteryConfigs, danConfigs, playerExpConfigs } = ConfigData;
  endWith(10060, itemConfig, 11001);
  endWith(54, danConfigs);
  endWith(40, playerExpConfigs);
  for (const [name, values] of Object.entries(usual))
    for (const [next, Value] of values.entries())
      setCells(gameConfig.get(Tunable[name as keyof typeof usual] + next), { Value });
  for (const [id, [Gold, Diamond]] of Object.entries(weaponPrices))
    setCells(itemConfig.get(Number(id)), { Gold, Diamond });
  for (const [place, [Currency, Price]] of payments.entries())
    setCells(shopConfigs.get(place), { Currency, Price });
  for (const prize of lotteryConfigs.valueList)
    setCells(prize, { Choose: firstPrizes.includes(prize.ID) ? 1 : 0 });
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
