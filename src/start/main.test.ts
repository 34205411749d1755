import { afterEach, expect, test, vi } from 'vitest';
import { LanguageType } from '../app/config';
import { RebirthStage } from '../battle/mode/campaign';
import { ConfigData } from '../data/config/config-data';
import { GetUserInfoCmd } from '../data/loading/get-user-info-cmd';
import { AppData } from '../data/records/app-data';
import { engine } from '../engine';
import { Headless } from '../engine/host/headless';
import type { Label } from '../engine/ui';
import { LobbyStage } from '../lobby';
import { openLobby } from '../lobby/fixtures';
import { StandInShell } from '../services/bridge/stand-in-shell';
import { startGame } from './fixtures';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  globalThis.gameShell = undefined;
});

test.each([
  ['nobody has fought yet', {}],
  ['the count of battles is no number', { isFirstBattle: 'many' }],
  ['records are damaged', { merge_info: '{', user_info: 'null', Rebirth_Data: '[]' }],
])('the game begins with the campaign when %s', async (_, stored) => {
  const { app } = await startGame(stored);
  expect(app.stage).toBeInstanceOf(RebirthStage);
});

test('who has finished a battle begins in the lobby, and comes from none', async () => {
  const { app } = await openLobby({ isFirstBattle: '1' });
  expect(app.stage).toBeInstanceOf(LobbyStage);
  expect(app.stage!.stageData.fromBattle).toBe(false);
});

test('open screens follow a change of language', async () => {
  const { view, host } = await openLobby();
  const caption = () => view.hero.children.map((child) => (child as Label).text).find(Boolean);
  const before = caption();
  AppData.languageData.languageType = LanguageType.en;
  AppData.languageData.commit();
  expect([before, caption(), host.language]).toEqual(['英雄', 'Heroes', 'en']);
});

test.each([
  ['en', '1', 3, 'en'],
  ['zh_tw', '3', 2, 'zh-tw'],
  ['3', '3', 3, 'en'],
  ['constructor', '3', 3, 'en'],
])('?lang=%s turns language %s into %i for good, or leaves it', async (asked, before, after, told) => {
  const { app, host } = await startGame({ languageData: before }, `lang=${asked}`);
  expect(AppData.languageData.languageType).toBe(after);
  expect([app.localStorageSystem.GetInt('languageData'), host.language]).toEqual([after, told]);
});

test.each([
  ['stays for two seconds', undefined, 2],
  ['goes with the first stage when the page has shown its picture for so long', 2.5, 0],
])('the loading screen %s', async (_, shownFor, seconds) => {
  if (shownFor) vi.spyOn(Headless.prototype, 'shownFor', 'get').mockReturnValue(shownFor);
  const { app, host } = await startGame();
  await host.until(() => !app.transitionSystem.isShown);
  expect(Math.floor(engine.clock.now / 1000)).toBe(seconds);
});

test("the native app's picture goes when the first stage begins", async () => {
  await startGame({}, 'shell=android');
  expect((globalThis.gameShell as StandInShell).isSplashShown).toBe(false);
});

test('the native app is asked for the notch long before there is a screen that has to leave it free', async () => {
  await startGame({}, 'shell=android');
  const names = (globalThis.gameShell as StandInShell).calls.map(([name]) => name);
  expect(names.filter((name) => name !== 'logDot').slice(0, 5)).toEqual([
    'networkState',
    'getChannelName',
    'getDeviceId',
    'getStatusBarHeight',
    'preloadAd', // the records come next
  ]);
});

test('what was paid before the game was closed waits for the player at the next starts, once', async () => {
  const order = { sp_order: 's1', goods_name: 'pekro_en_gem_t1' };
  const { app } = await startGame({ shop_iap: JSON.stringify({ purchases: { orders: [order] } }) });
  const keys = ['shop_iap', 'user_info', 'owed_rewards'];
  const again = await startGame(
    Object.fromEntries(keys.map((key) => [key, app.localStorageSystem.GetString(key)!])),
  );
  const { RewardCount } = ConfigData.ProductConfigs.get(order.goods_name)!;
  for (const { appData } of [app, again.app]) {
    expect(appData.userInfo.diamond).toBe(100);
    const owed = appData.owedRewards.list.flatMap(({ rewardList }) => rewardList);
    expect(owed.map(({ ItemId, Count }) => [ItemId, Count])).toEqual([[888, String(RewardCount[0])]]);
  }
});

test('a chest that was full when the game was closed opens on the next day', async () => {
  const chests = [1, 2, 3].map((ID) => ({ ID, exp: ID === 1 ? 3 : 0, maxExp: 3, ItemID: 1014 + ID }));
  const { app } = await startGame({
    user_info: '{"_coin":"500","_level":3,"_Dan":2,"lastLoginTime":1700000000000}',
    BattleResultBox: JSON.stringify({ boxList: chests, index: 0 }),
  });
  const { owedRewards, battleResultBoxData } = app.appData;
  expect(owedRewards.list.map(({ boxIcon }) => boxIcon)).toEqual([ConfigData.itemConfig.get(1015)!.Icon]);
  expect([battleResultBoxData.index, battleResultBoxData.GetValue()]).toEqual([1, 0]);
});

test('a native app that cannot turn the screen does not keep the game from starting', async () => {
  const shell = new StandInShell('android');
  shell.setOrientation = () => {
    throw new Error('broken');
  };
  globalThis.gameShell = shell;
  await startGame();
  expect(shell.isSplashShown).toBe(false);
});

test('a start that fails begins no stage, and the player is told', async () => {
  const broken = new Error('broken');
  vi.spyOn(GetUserInfoCmd.prototype, 'send').mockRejectedValue(broken);
  const reportError = vi.fn();
  vi.stubGlobal('reportError', reportError);
  await expect(startGame({}, 'shell=android')).rejects.toThrow('Still not so');
  expect(reportError).toHaveBeenCalledExactlyOnceWith(broken);
  expect((globalThis.gameShell as unknown as StandInShell).isSplashShown).toBe(true);
});
