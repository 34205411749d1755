import { afterEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../data/config/config-data';
import { JumpType } from '../../data/config/jump-type';
import { setCells } from '../../data/fixtures';
import { ProductDef } from '../../data/records/product-def';
import type { ViewOf } from '../../engine/ui';
import { LobbyStage, LobbyStageData } from '../../lobby';
import { StandInShell } from '../../services/bridge/stand-in-shell';
import { openScreen, openShops, shownReward, takeShown } from '../fixtures';
import { RewardSystem } from '../reward/reward-system';
import { FirstPackMediator } from './first-pack-mediator';
import { FirstPackSystem } from './first-pack-system';
import { IAPShopMediator } from './iap-shop-mediator';
import { sell } from './sell';

afterEach(() => {
  vi.useRealTimers();
  globalThis.gameShell = undefined;
});

test('one thing is paid at a time, however often it and others are pressed meanwhile', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const shell = new StandInShell('android', { pay: 'never' }, 0);
  globalThis.gameShell = shell;
  const lobby = await openShops();
  const { host, app } = lobby;
  const { view } = await openScreen(lobby, JumpType.IAPShopSystem, IAPShopMediator);
  const pressTwice = (button: typeof view.pass_btn) => {
    const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
    for (let i = 0; i < 2; i++) {
      host.tap(x, y);
      host.step(50, 12);
    }
  };
  pressTwice(view.pass_week_btn);
  const pack = new FirstPackSystem();
  app.stage!.addSystem(pack);
  await host.until(() => pack.isStarted());
  host.step(50, 10);
  const paid = () => shell.calls.filter(([name]) => name === 'pay').map(([, , id]) => id);
  const { btn_buy } = pack.getBean(FirstPackMediator)!.view;
  pressTwice(btn_buy);
  expect(paid()).toEqual(['lumfa_tw_txzzk']);
  vi.advanceTimersByTime(180_000);
  pressTwice(btn_buy);
  expect(paid()).toEqual(['lumfa_tw_txzzk', 'lumfa_tw_fc']);
});

test('a pass that is paid takes the place of its offers and gives at once what it promised for each day', async () => {
  const lobby = await openShops();
  const { view } = await openScreen(lobby, JumpType.IAPShopSystem, IAPShopMediator);
  const counts = ConfigData.ProductConfigs.get(ProductDef.lumfa_tw_txz_month)!.RewardCount.map(String);
  const promised = view.pass_gifts.children as ViewOf<'TreasureShop/PackItemItem'>[];
  expect(promised.map(({ num_txt }) => num_txt.text)).toEqual(counts);
  lobby.host.tap(view.pass_btn);
  const reward = await shownReward(lobby);
  expect(reward.rewardList.cells.map(({ num_txt }) => num_txt.text)).toEqual(counts);
  expect([view.pass_btn.visible, view.unlock_btn.visible, view.last_txt.text]).toEqual([
    false,
    true,
    '剩余30天',
  ]);
});

test('the first pack gives a hero at once, and more on another day', async () => {
  const lobby = await openShops();
  setCells(ConfigData.FirstPackConfig.get(1), { Items: [22107, 650101], Nums: [1, 1] });
  const { host, app } = lobby;
  const pack = new FirstPackSystem();
  app.stage!.addSystem(pack);
  await host.until(() => pack.isStarted());
  host.step(50, 10);
  const { view } = pack.getBean(FirstPackMediator)!;
  host.tap(view.btn_buy);
  await host.until(() => view.btn_get.visible && view.box_unlock.visible);
  host.step(100, 8); // it lies where he has just pressed
  host.tap(view.btn_get);
  const reward = await shownReward(lobby);
  expect(reward.rewardList.array).toHaveLength(2);
  expect([view.btn_get.visible, view.btn_getted.visible, view.image_mask_1_1.visible]).toEqual([
    false,
    true,
    true,
  ]);
});

test('what is paid while the lobby loads is shown once', async () => {
  vi.useFakeTimers({ toFake: ['Date'] }); // no greeting of a new day comes first
  const { app, host } = await openShops();
  app.runWithStage(new LobbyStage(), new LobbyStageData());
  await sell(app, 'pekro_en_gem_t1');
  await host.until(() => app.stage!.isStarted());
  await takeShown({ app, host });
  await host.play(50, 20);
  expect(app.stage!.getBean(RewardSystem)).toBeNull();
});
