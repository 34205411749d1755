import { beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../app/base-app';
import { emptyApp, loadTables, startWith } from '../data/fixtures';
import { loadRecords } from '../data/loading/load-records';
import { AddItemCmd } from '../data/records/add-item-cmd';
import { claimReward, takeReward } from '../data/records/claim-reward';
import { CreateItem } from '../data/records/create-item';
import { RewardData, RewardInfo } from '../data/records/reward-data';
import { engine } from '../engine';
import { TextStore } from '../engine/storage';
import { SellEquipCmd } from '../hero/sale/sell-equip-cmd';
import { DelWeaponCmd, MergeCmd } from '../lobby/board/board-cmds';
import { BuyWeaponCmd } from '../lobby/board/buy-weapon-cmd';
import { boardText } from '../lobby/board/fixtures';
import { BuyProductCmd } from '../services/purchase/buy-product-cmd';
import { claimProduct } from '../shop';

beforeAll(loadTables);

/** A browser's storage that stops after so many changes, as when the page is killed. */
class Disk {
  readonly texts = new Map<string, string>();
  left = Number.POSITIVE_INFINITY;
  getItem = (key: string) => this.texts.get(key) ?? null;
  setItem = (key: string, text: string) => this.change(() => this.texts.set(key, text));
  removeItem = (key: string) => this.change(() => this.texts.delete(key));
  clear = () => this.change(() => this.texts.clear());

  private change(work: () => unknown): void {
    if (this.left > 0) work();
    this.left -= 1;
  }
}

const openStorage = (disk: Disk) => Object.assign(engine, { storage: new TextStore(() => disk) });

const belongings = ({ appData }: BaseApp) => ({
  money: [appData.userInfo.coin, appData.userInfo.diamond],
  board: appData.mergeData.slots.map(({ propItemInfo }) => propItemInfo?.PropId),
  items: appData.itemData.items.map(({ ID, count }) => [ID, count]),
  owed: appData.owedRewards.list.map(({ rewardList }) =>
    rewardList.map(({ ItemId, Count }) => [ItemId, Count]),
  ),
  purchases: appData.iapData.products.length,
});

/** What the next start finds when the page is killed after so many changes, and how many the deal needs. */
async function dealKilledAfter(changes: number, deal: (app: BaseApp) => unknown) {
  const disk = new Disk();
  openStorage(disk);
  const app = await startWith({
    user_info: '{"_coin":"90000","_diamond":5000,"_level":7,"_Dan":3}',
    merge_info: boardText(9, [5, 5, 3]),
  });
  for (const id of [630101, 630102]) void new AddItemCmd(app).send(CreateItem(id, 1));
  claimReward(app, new RewardData([new RewardInfo(888, '50'), new RewardInfo(630201, '1')]));
  disk.left = changes;
  await deal(app);
  const isDone = disk.left >= 0;
  disk.left = Number.POSITIVE_INFINITY;
  openStorage(disk);
  const next = emptyApp();
  await loadRecords(next);
  return { found: belongings(next), isDone };
}

test.each<[string, (app: BaseApp) => unknown]>([
  ['a weapon that is sold on the board', (app) => new DelWeaponCmd(app).send(0)],
  ['a weapon that is bought for coins', (app) => new BuyWeaponCmd(app).send(10002)],
  ['a weapon that is bought for diamonds', (app) => new BuyWeaponCmd(app).send(10002, true)],
  ['two weapons that become one', (app) => new MergeCmd(app).send(0, 1)],
  ['gear that is sold', (app) => new SellEquipCmd(app).send(app.appData.itemData.items.slice(-2))],
  ['a reward that is taken', (app) => takeReward(app, app.appData.owedRewards.list[0]!)],
  [
    'diamonds for real money',
    (app) =>
      new BuyProductCmd(app).send('pekro_en_gem_t1', 1, () => void claimProduct(app, 'pekro_en_gem_t1')),
  ],
])('a killed page leaves nothing half done: %s', async (_, deal) => {
  vi.spyOn(console, 'log').mockReturnValue();
  const before = (await dealKilledAfter(0, deal)).found;
  const after = (await dealKilledAfter(Number.POSITIVE_INFINITY, deal)).found;
  expect(after).not.toEqual(before);
  for (let changes = 1, isDone = false; !isDone; changes++) {
    const killed = await dealKilledAfter(changes, deal);
    expect([before, after], `after ${changes} changes`).toContainEqual(killed.found);
    isDone = killed.isDone;
  }
});
