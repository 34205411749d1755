import { beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../app/base-app';
import { GetRandomInList } from '../app/utils/random';
import { MILLIS_PER_DAY } from '../app/utils/time-span';
import { emptyApp, loadTables, startWith } from '../data/fixtures';
import { loadRecords } from '../data/loading/load-records';
import { applyStartRules } from '../data/loading/start-rules';
import { takeReward } from '../data/records/claim-reward';
import { ProductDef } from '../data/records/product-def';
import { engine } from '../engine';
import { TextStore } from '../engine/storage';
import { EquipOnCmd } from '../hero/commands/equip-cmds';
import { SellEquipCmd } from '../hero/sale/sell-equip-cmd';
import { boardText } from '../lobby/board/fixtures';
import { BuyProductCmd } from '../services/purchase/buy-product-cmd';
import { claimProduct } from '../shop';
import { GetDanRewardCmd } from '../shop/dan/get-dan-reward-cmd';
import { decideSpin } from '../shop/dial/decide-spin';
import { FreeDialCmd } from '../shop/dial/dial-cmds';
import { GetLevelRewardCmd } from '../shop/level/get-level-reward-cmd';
import { payDiamonds } from '../shop/pay-diamonds';
import { DoSignCmd } from '../shop/sign/do-sign-cmd';
import { BuyFreeItemCmd, BuyShopBoxCmd } from '../shop/treasure/buy-cmds';

beforeAll(loadTables);

/** What a browser keeps while the game is closed. */
const disk = new Map<string, string>();
const device = {
  getItem: (key: string) => disk.get(key) ?? null,
  setItem: (key: string, text: string) => void disk.set(key, text),
  removeItem: (key: string) => void disk.delete(key),
  clear: () => disk.clear(),
};

const buy = (app: BaseApp, id: string) =>
  new BuyProductCmd(app).send(id, 1, () => void claimProduct(app, id));
const gearOf = ({ appData }: BaseApp) =>
  appData.itemData.items.filter(({ config, state }) => config.EquipType > 1 && !state);

const takeAll = (app: BaseApp) => {
  for (const reward of [...app.appData.owedRewards.list]) takeReward(app, reward);
};

const deals: ((app: BaseApp) => unknown)[] = [
  takeAll,
  takeAll,
  (app) => app.appData.signInfo.day < 7 && new DoSignCmd(app).send(),
  (app) => new GetLevelRewardCmd(app).sendOneKey(),
  (app) => new GetDanRewardCmd(app).send(app.appData.danRewardData.list[0]!),
  (app) => app.appData.dialData.dialFree > 0 && decideSpin(app, new FreeDialCmd(app)),
  (app) => new BuyFreeItemCmd(app).send(app.appData.shopFreeData.list[0]!),
  (app) => payDiamonds(app, 250, () => new BuyShopBoxCmd(app).send(app.appData.shopBoxesData.list[1]!)),
  (app) => buy(app, ProductDef.lumfa_tw_yxyb),
  (app) => buy(app, ProductDef.lumfa_tw_txz_week),
  (app) => gearOf(app)[0] && new EquipOnCmd(app).send(gearOf(app)[0]!, 101),
  (app) => new SellEquipCmd(app).send(gearOf(app)),
];

const belongings = ({ appData }: BaseApp) => ({
  money: [appData.userInfo.coin, appData.userInfo.diamond],
  items: appData.itemData.items.map(({ ID, count, state }) => [ID, count, state]),
  heroes: appData.roleData.roles.map((role) => [role.status, role.getEquipItems().map(({ ID }) => ID)]),
  owed: appData.owedRewards.list.map(({ rewardList }) => rewardList.length),
});

test('whatever the player did, the next start finds what he left', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.useFakeTimers({ toFake: ['Date'] });
  Object.assign(engine, { storage: new TextStore(() => device) });
  let app = await startWith({
    user_info: '{"_coin":"90000","_diamond":5000,"_level":12,"_Dan":5}',
    merge_info: boardText(9, [5, 5, 3]),
  });
  for (let start = 1; start <= 60; start++) {
    const done = [1, 2, 3, 4].map(() => GetRandomInList(deals)!);
    for (const deal of done) await app.localStorageSystem.together(() => deal(app));
    const left = belongings(app);
    Object.assign(engine, { storage: new TextStore(() => device) });
    app = emptyApp();
    await loadRecords(app);
    expect(belongings(app), `start ${start}, after ${done.join('\n')}`).toEqual(left);
    if (start % 3 > 0) continue;
    vi.setSystemTime(Date.now() + MILLIS_PER_DAY);
    applyStartRules(app);
  }
  vi.useRealTimers();
});
