/*
 * Plays at random through 60 starts and checks that each finds the records as the game before left
 * them. A map takes the place of the browser's store and outlives every app. In each round four
 * deals change the current app, then an empty app loads from the same map and must show equal
 * belongings. After every third round the clock moves on by a day and the start rules work on the
 * loaded app, with which the next round goes on.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../app/base-app';
import { GetRandomInList } from '../app/utils/random';
import { MILLIS_PER_DAY } from '../app/utils/time-span';
import { OpenBattleResultBoxCmd } from '../battle/mode/result/open-battle-result-box-cmd';
import { RebirthWinCmd } from '../battle/mode/result/rebirth-win-cmd';
import { ConfigData } from '../data/config/config-data';
import { emptyApp, loadTables, startWith, textsOf } from '../data/fixtures';
import { GetTaskDataCmd } from '../data/loading/get-task-data-cmd';
import { loadRecords } from '../data/loading/load-records';
import { applyStartRules } from '../data/loading/start-rules';
import { takeReward } from '../data/records/claim-reward';
import { ProductDef } from '../data/records/product-def';
import type { TaskInfo } from '../data/records/task-data';
import { engine } from '../engine';
import { TextStore } from '../engine/storage';
import { EquipOnCmd } from '../hero/commands/equip-cmds';
import { RuneOnCmd } from '../hero/commands/rune-cmds';
import { useHero } from '../hero/heroes/use-hero';
import { SellEquipCmd } from '../hero/sale/sell-equip-cmd';
import { SelectWeaponSkinCmd } from '../hero/skins/skin-cmds';
import { MergeCmd } from '../lobby/board/board-cmds';
import { BuyWeaponCmd } from '../lobby/board/buy-weapon-cmd';
import { boardText } from '../lobby/board/fixtures';
import { BuyProductCmd } from '../services/purchase/buy-product-cmd';
import { claimProduct } from '../shop';
import { GetDanRewardCmd } from '../shop/dan/get-dan-reward-cmd';
import { decideSpin } from '../shop/dial/decide-spin';
import { FreeDialCmd, TickDialCmd } from '../shop/dial/dial-cmds';
import { GetLevelRewardCmd } from '../shop/level/get-level-reward-cmd';
import { GetNewbieEquipCmd } from '../shop/newbie/get-newbie-equip-cmd';
import { payDiamonds } from '../shop/pay-diamonds';
import { DoSignCmd } from '../shop/sign/do-sign-cmd';
import { GetTaskRewardCmd } from '../shop/task/get-task-reward-cmd';
import { BuyFreeItemCmd, BuyShopBoxCmd, BuyShopEquipItemCmd } from '../shop/treasure/buy-cmds';
import { RefreshShopEquipsCmd } from '../shop/treasure/refresh-shop-equips-cmd';

// The deals look up rows in the tables, for instance the current level, so these must be there
// first.
beforeAll(loadTables);

/** What a browser keeps while the game is closed. */
const disk = new Map<string, string>();
/**
 * Has the same four methods as the browser's storage. A missing key gives null, as it does there,
 * where a bare map would give undefined.
 */
const device = {
  getItem: (key: string) => disk.get(key) ?? null,
  setItem: (key: string, text: string) => void disk.set(key, text),
  removeItem: (key: string) => void disk.delete(key),
  clear: () => disk.clear(),
};

/**
 * The product is claimed in the callback, so the goods come through the purchase command and not
 * beside it.
 */
const buy = (app: BaseApp, id: string) =>
  new BuyProductCmd(app).send(id, 1, () => void claimProduct(app, id));
/**
 * The list may be empty. Putting something on therefore checks the first entry before it sends,
 * while the sale is sent even with nothing to sell.
 */
const gearOf = ({ appData }: BaseApp) =>
  appData.itemData.items.filter(({ config, state }) => config.EquipType > 1 && !state);
const runeOf = ({ appData }: BaseApp) => appData.itemData.GetAllRunes()[0];
/**
 * Lifts the progress to what the task demands, so that its reward can be asked for at once. The
 * values are copied, because a shared array would let later progress write into the config row.
 */
const complete = (task: TaskInfo) => {
  task.progress = [...task.config.ConditionValues];
  return task.Id;
};
const levelOf = ({ appData }: BaseApp) =>
  ConfigData.RebirthChallengeConfigs.get(appData.rebirthData.CurrentLevel)!;

/**
 * Runs over a copy, so a reward that leaves the list while it is taken doesn't make the loop skip
 * the next one.
 */
const takeAll = (app: BaseApp) => {
  for (const reward of [...app.appData.owedRewards.list]) takeReward(app, reward);
};

/**
 * Each deal gets the app as an argument, because every start replaces it. takeAll is listed twice
 * and so fills 2 of the 25 places in the draw. Where a condition such as day < 7 fails, the deal
 * yields a falsy value and does nothing, which is a valid turn as well.
 */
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
  (app) => runeOf(app) && new RuneOnCmd(app).send(runeOf(app)!, 101, 0),
  (app) => useHero(app, GetRandomInList(app.appData.roleData.roles.slice(0, 3))!),
  (app) => new SelectWeaponSkinCmd(app).send(app.appData.weaponSkinData.weaponSkins.get(30001)!),
  (app) => new BuyWeaponCmd(app).send(10002),
  (app) => new MergeCmd(app).send(0, 1),
  (app) => new GetTaskRewardCmd(app).send(complete(app.appData.taskData.taskInfos[0]!)),
  (app) => new GetTaskDataCmd(app).ReplaceTaskSend(app.appData.taskData.limitTaskInfos[0]!),
  (app) => decideSpin(app, new TickDialCmd(app)),
  (app) => new RefreshShopEquipsCmd(app).send(),
  (app) => new BuyShopEquipItemCmd(app).send(app.appData.shopEquipData.shopEquipsList[0]!),
  (app) => app.appData.userInfo.newbieEquipTime < 7 && new GetNewbieEquipCmd(app).send(),
  (app) => new OpenBattleResultBoxCmd(app).send(),
  (app) => new RebirthWinCmd(app).send(levelOf(app)),
];

/** All records, without what each start works out anew. */
const belongings = (app: BaseApp) => ({
  ...textsOf(app),
  shop_free: '',
  shop_iap: '',
  task_info: app.appData.taskData.totalTaskInfos.map(({ Id, state, videoCount }) => [Id, state, videoCount]),
});

test('whatever the player did, the next start finds what he left', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // Only Date is faked: the day changes when the test says so, while promises and timers run on as
  // usual.
  vi.useFakeTimers({ toFake: ['Date'] });
  Object.assign(engine, { storage: new TextStore(() => device) });
  let app = await startWith({
    user_info: '{"_coin":"90000","_diamond":5000,"_level":12,"_Dan":5}',
    merge_info: boardText(9, [5, 5, 3]),
  });
  for (let start = 1; start <= 60; start++) {
    // Drawn with repetition, so the same deal can come twice in a round.
    const done = [1, 2, 3, 4].map(() => GetRandomInList(deals)!);
    // One deal is awaited before the next begins, so they act on the records in the order in which
    // the message below names them.
    for (const deal of done) await app.localStorageSystem.together(() => deal(app));
    const left = belongings(app);
    // A new store over the same map: the next app can find only what really reached the disk, not
    // what the former store may still hold in memory.
    Object.assign(engine, { storage: new TextStore(() => device) });
    app = emptyApp();
    await loadRecords(app);
    // Joining the functions prints their source text, so a failure tells which four deals came
    // before it.
    expect(belongings(app), `start ${start}, after ${done.join('\n')}`).toEqual(left);
    // Starts 3, 6 and so on up to 60 go on to the next day, 20 in all; the others stay on the same
    // one.
    if (start % 3 > 0) continue;
    vi.setSystemTime(Date.now() + MILLIS_PER_DAY);
    // Comes after the comparison, since the rules may change records. What they change is then
    // part of what the next start must find.
    applyStartRules(app);
  }
  vi.useRealTimers();
});
