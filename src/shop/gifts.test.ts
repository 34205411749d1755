import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LanguageType } from '../app/config';
import { MILLIS_PER_DAY } from '../app/utils/time-span';
import { ConfigData } from '../data/config/config-data';
import { JumpType } from '../data/config/jump-type';
import { KnownItem } from '../data/config/known-items';
import { setCells } from '../data/fixtures';
import { AppData } from '../data/records/app-data';
import { RoleStatus } from '../data/records/role-info';
import type { ViewOf } from '../engine/ui';
import { useHero } from '../hero/heroes/use-hero';
import type { OpenLobby } from '../lobby/fixtures';
import { AdSystem } from '../services/ads/ad-system';
import { screens } from '../services/navigation/screens';
import { BuyCoinMediator, BuyDiamondMediator } from './currency/buy-currency-mediators';
import { DanRewardMediator } from './dan/dan-reward-mediator';
import { DanRewardSystem } from './dan/dan-reward-system';
import { openScreen, openShops, shownReward, takeShown } from './fixtures';
import { LevelRewardMediator } from './level/level-reward-mediator';
import { NewbieEquipMediator } from './newbie/newbie-equip-mediator';
import { OfflineMediator } from './offline/offline-mediator';
import { SignMediator } from './sign/sign-mediator';

let lobby: OpenLobby;
const money = () => {
  const { coin, diamond } = lobby.app.appData.userInfo;
  return [Number(coin), diamond];
};

vi.useFakeTimers({ toFake: ['Date'] }); // a new day would bring the next gift
afterEach(() => vi.restoreAllMocks());
beforeEach(async () => {
  lobby = await openShops();
  const { Diamonds, DialTicket } = KnownItem;
  const { signConfig, playerExpConfigs, danConfigs } = ConfigData;
  setCells(signConfig.get(6), { Items: [Diamonds], Nums: [300] });
  setCells(playerExpConfigs.get(1), { LevelReward: [21104], VideoRewards: [22104] });
  setCells(playerExpConfigs.get(2), { LevelReward: [Diamonds], LevelRewardNums: [10] });
  setCells(playerExpConfigs.get(8), { LevelReward: [DialTicket], LevelRewardNums: [1] });
  setCells(danConfigs.get(1), { Items: [Diamonds], Nums: [25], NeedAD: 0 });
  setCells(danConfigs.get(2), { Star: 2 });
  setCells(danConfigs.get(3), { Star: 3, Items: [22104], Nums: [1] });
});

test('the sign-in gives the next gift, once a day, whatever day it is', async () => {
  const { host, app } = lobby;
  const { signInfo } = app.appData;
  signInfo.day = 5;
  signInfo.lastSignTime = Date.now() - 3 * MILLIS_PER_DAY;
  const { view } = await openScreen(lobby, JumpType.SignSystem, SignMediator);
  const before = money()[1]!;
  host.tap(view.btnSign);
  await takeShown(lobby);
  expect(money()[1]! - before).toBe(300);
  const again = await openScreen(lobby, JumpType.SignSystem, SignMediator);
  expect([signInfo.day, again.view.btnSign.disabled, again.view.Light_7.visible]).toEqual([6, true, true]);
});

test('offline earnings are paid as they are, or as often as the button says when the video is pressed', async () => {
  const { host, app } = lobby;
  const open = async () => {
    Object.assign(app.appData.userInfo, { offLineCoin: '1000', offLineDiamond: 9 });
    const system = new screens.OfflineSystem();
    app.stage!.addSystem(system);
    await host.until(() => system.isStarted());
    return system.getBean(OfflineMediator)!.view;
  };
  const before = money();
  const plain = await open();
  await host.play(1001, 2);
  host.tap(plain.off_btn);
  await host.until(() => plain.destroyed);
  expect(money().map((amount, i) => amount - before[i]!)).toEqual([expect.closeTo(1000, -2), 9]);

  const refuse = () =>
    vi.spyOn(app.adSystem, 'showAd').mockImplementation((target, scene, answer) => {
      answer?.call(target, AdSystem.CLOSED, scene);
    });
  const refused = refuse();
  const doubled = await open();
  host.tap(doubled.ad_Btn);
  await host.play(1001, 6);
  refused.mockRestore();
  const diamonds = money()[1]!;
  expect(doubled.timer_img.skin).toBe('OfflineEarnings/5.png');
  refuse();
  host.tap(doubled.ad_Btn);
  await host.play(1001, 6);
  vi.mocked(app.adSystem.showAd).mockRestore();
  expect(doubled.timer_img.skin).toBe('OfflineEarnings/5.png');
  host.tap(doubled.ad_Btn);
  await host.until(() => doubled.destroyed);
  expect(money()[1]! - diamonds).toBe(45);
});

test.each([
  [JumpType.BuyCoin, BuyCoinMediator, [221.86, 0]],
  [JumpType.BuyDiamond, BuyDiamondMediator, [0, 30]],
] as const)('pop-up %i gives money for a video', async (type, mediator, gained) => {
  const { view } = await openScreen<BuyCoinMediator | BuyDiamondMediator>(lobby, type, mediator);
  const [coins, diamonds] = money();
  lobby.host.tap(view.ad_Btn);
  expect([money()[0]! - coins!, money()[1]! - diamonds!]).toEqual([expect.closeTo(gained[0]), gained[1]]);
});

type View = NewbieEquipMediator['view'];

test('newbies get a box a day, which holds what its cards show', async () => {
  const { host, app } = lobby;
  const systems = [0, 1].map(() => new screens.NewbieEquipSystem()); // asked for twice on a slow line
  for (const system of systems) app.stage!.addSystem(system);
  await host.until(() => systems.every((system) => system.isStarted()));
  host.step(50, 10);
  const [below, view] = systems.map((system) => system.getBean(NewbieEquipMediator)!.view) as [View, View];
  expect(view.equip_box.children).toHaveLength(3);
  host.tap(view.get_btn);
  const reward = await shownReward(lobby);
  expect([reward.rewardList.array.length, reward.double_btn.visible]).toEqual([3, false]);
  below.get_btn.clickHandler!();
  expect(app.appData.userInfo.IsShowNewbieEquip()).toBe(false);
  expect(app.appData.userInfo.newbieEquipTime).toBe(1);
});

test('levels give a free gift and one for a video, a hero only in this order', async () => {
  const { host, app } = lobby;
  const tips = vi.spyOn(app.tipsSystem, 'show').mockReturnValue();
  const { view } = await openScreen(lobby, JumpType.LevelRewardSystem, LevelRewardMediator);
  const row = () => {
    host.step(50, 12);
    return view.levelRewardList.cellOf(0)!;
  };
  host.tap(row().ad_btn);
  expect(tips).toHaveBeenCalledExactlyOnceWith('先解锁英雄');
  host.tap(row().normal_btn);
  await takeShown(lobby);
  host.tap(row().ad_btn);
  await takeShown(lobby);
  expect(app.appData.roleData.GetRoleById(104)!.status).toBe(2);
  const ads = vi.spyOn(app.adSystem, 'showAd');
  expect(row().allGet_btn.gray).toBe(true);
  host.tap(row().allGet_btn);
  expect(ads).not.toHaveBeenCalled();
});

test.each([
  [LanguageType.zh_cn, '贰拾陆', '叁拾'],
  [LanguageType.zh_tw, '貳拾陸', '參拾'],
  [LanguageType.en, '26', '30'],
])('in language %i, levels 26 and 30 are written %s and %s', async (language, ...texts) => {
  AppData.languageData.languageType = language;
  const { view } = await openScreen(lobby, JumpType.LevelRewardSystem, LevelRewardMediator);
  const written = [26, 30].map((level) => {
    view.levelRewardList.scrollTo(level - 1);
    return view.levelRewardList.cellOf(level - 1)!.levelNode_txt.text;
  });
  expect(written).toEqual(texts);
});

test('the lobby marks the levels only while a gift waits there', () => {
  const { app, view } = lobby;
  const { levelRewardData, roleData } = app.appData;
  const first = levelRewardData.list[0]!;
  expect(view.lv_red.visible).toBe(true);
  Object.assign(roleData.GetRoleById(104)!, { status: RoleStatus.Obtainable }).commit(); // whom level 1 would give
  expect([view.lv_red.visible, first.state]).toEqual([false, true]);
});

test('all free gifts of reached levels can be had at once', async () => {
  const { host, app } = lobby;
  app.appData.userInfo.level = 8;
  for (const id of [1, 3, 4, 5, 6, 7]) app.appData.levelRewardData.list[id - 1]!.state = true;
  const { view } = await openScreen(lobby, JumpType.LevelRewardSystem, LevelRewardMediator);
  expect(view.levelRewardList.cellOf(7)!.allGet_btn.gray).toBe(false);
  const report = vi.spyOn(app.cpsSystem, 'EventRequest');
  host.tap(view.levelRewardList.cellOf(7)!.allGet_btn);
  const reward = await shownReward(lobby);
  expect(report.mock.calls.flat().filter((code) => /^7/.test(String(code)))).toEqual([
    '7004',
    '7108',
    '7108',
  ]);
  expect(reward.rewardList.cells.map(({ num_txt }) => num_txt.text)).toEqual(['10', '']);
});

async function openDans() {
  const { host, app } = lobby;
  const levels = await openScreen(lobby, JumpType.LevelRewardSystem, LevelRewardMediator);
  host.tap(levels.view.dan_btn);
  await host.until(() => app.stage!.getBean(DanRewardSystem)?.isStarted());
  host.step(50, 10);
  const { list } = app.stage!.getBean(DanRewardSystem)!.getBean(DanRewardMediator)!.view;
  list.scrollTo(0);
  return list;
}

test('a dan shows its stars, and gives its gift once it is reached', async () => {
  const { host, app } = lobby;
  Object.assign(app.appData.userInfo, { Dan: 3, DanStar: 2 });
  const list = await openDans();
  const stars = (tier: number) =>
    list
      .cellOf(tier - 1)!
      .starBox.children.filter(({ visible }) => visible)
      .map((star) => ((star as ViewOf<'Dan/DanItem'>['DanIcon']).skin === 'Dan/star.png' ? star.x : 0));
  expect([2, 3, 4].map(stars)).toEqual([
    [80, 120],
    [60, 100, 0],
    [0, 0, 0],
  ]);
  const before = money()[1]!;
  host.tap(list.cellOf(0)!.BtnReward);
  await takeShown(lobby);
  expect([money()[1]! - before, list.cellOf(0)!.Finished.visible]).toEqual([25, true]);
});

test('the gift of a dan that brings a hero counts as taken once the player has him from elsewhere', async () => {
  const { app } = lobby;
  const { danRewardData, roleData } = app.appData;
  const gift = danRewardData.list[2]!;
  const hero = roleData.GetRoleById(104)!;
  hero.status = RoleStatus.Obtainable;
  expect(gift.state).toBe(false);
  useHero(app, hero);
  expect(gift.state).toBe(true);
  const { Finished, lockedMask } = (await openDans()).cellOf(2)!;
  expect([app.appData.userInfo.Dan, Finished.visible, lockedMask.visible]).toEqual([1, true, false]);
});
