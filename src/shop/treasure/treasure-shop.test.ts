/*
 * Plays the treasure shop through its real screen: offers, chests and gifts are tapped, and
 * diamonds, records and colours are compared. Each test opens a fresh lobby and shop with a fake
 * Date. Tests that need time to pass move the clock and then let the host run, since the shop
 * notices the end of a wait in its updates. Rewards stay in the owed list until they are taken,
 * which several tests use to see whether a tap gave something.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { MILLIS_PER_DAY, MILLIS_PER_HOUR } from '../../app/utils/time-span';
import { ConfigData } from '../../data/config/config-data';
import { ItemType } from '../../data/config/items';
import { JumpType } from '../../data/config/jump-type';
import type { ViewOf } from '../../engine/ui';
import type { OpenLobby } from '../../lobby/fixtures';
import { openScreen, openShops, shownReward, takeShown } from '../fixtures';
import { BuyShopBoxCmd } from './buy-cmds';
import { TreasureShopMediator } from './treasure-shop-mediator';

let lobby: OpenLobby;
let view: TreasureShopMediator['view'];
afterEach(() => vi.useRealTimers());
beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  lobby = await openShops();
  ({ view } = await openScreen(lobby, JumpType.ShopSystem, TreasureShopMediator));
});

const offers = () => lobby.app.appData.shopEquipData.shopEquipsList;
const cells = () => view.equipPanelBox.children as ViewOf<'TreasureShop/EquipItem'>[];

test('the first offers are equipment, and others follow after an hour, in which the phone may have slept', async () => {
  const { host } = lobby;
  // Moves the clock in one jump, as after sleep, and then runs 1100 ms of the host so that an
  // update of once a second takes place.
  const wait = (time: number) => {
    vi.setSystemTime(Date.now() + time);
    host.step(1100);
  };
  const typeOf = (id: number) => ConfigData.itemConfig.get(id)!.Type;
  // Comparing sets leaves no room for a second type: all offers must be equipment.
  expect(new Set(offers().map(({ ItemId }) => typeOf(ItemId)))).toEqual(new Set([ItemType.Equip]));
  host.tap(cells()[0]!.free_btn);
  await takeShown(lobby);
  expect(offers()[0]!.ReceiveStatus).toBe(1);
  wait(MILLIS_PER_HOUR / 2);
  // Half of the hour is over: the countdown says so, and the piece taken before is still marked as
  // sold.
  expect([view.limitTime_txt.text, offers()[0]!.ReceiveStatus]).toEqual(['00:30:00', 1]);
  // One millisecond past the end brings new offers, seen here by the status going back to 0. The
  // countdown is read a second later, hence 59:59 and not a full hour.
  wait(MILLIS_PER_HOUR / 2 + 1);
  expect(offers()[0]!.ReceiveStatus).toBe(0);
  wait(1000);
  expect(view.limitTime_txt.text).toBe('00:59:59');
});

test('a sold offer asks for no video and takes no ticket', async () => {
  const { host, app } = lobby;
  const ads = vi.spyOn(app.adSystem, 'showAd');
  host.tap(cells()[2]!.ad_btn);
  await takeShown(lobby);
  host.step(50, 12);
  // The first tap really shows an ad and sells the piece. Forgetting that call lets the test see
  // whether the second tap makes another one.
  ads.mockClear();
  const owned = app.appData.itemData.items.length;
  host.tap(cells()[2]!.ad_btn);
  await host.play(50, 4);
  expect(ads).not.toHaveBeenCalled();
  // Nothing is owed and nothing was added to the items, so the second tap had no effect.
  expect([app.appData.owedRewards.list.length, app.appData.itemData.items.length]).toEqual([0, owned]);
});

test('prices that the player can not pay are red, as soon as he can not', () => {
  const { userInfo } = lobby.app.appData;
  const [, offer] = cells();
  const [chest] = view.itempanelBox.children as ViewOf<'TreasureShop/ChestItem'>[];
  // 99 and 100 lie on both sides of the price, so having exactly the price is enough for white.
  // The commit is what tells the listeners about the new amount.
  const colours = [99, 100].map((diamonds) => {
    userInfo.diamond = diamonds;
    userInfo.commit();
    return [offer!, chest!].map(({ price_txt }) => price_txt.color);
  });
  expect(colours).toEqual([Array(2).fill('#ff9c9c'), Array(2).fill('#ffffff')]);
});

test.each([
  [100, 0, 1],
  [99, 99, 0],
])('with %i diamonds a piece for 100 leaves %i and gives %i', async (diamonds, left, owed) => {
  const { host, app } = lobby;
  const { userInfo, owedRewards } = app.appData;
  userInfo.diamond = diamonds;
  host.tap(cells()[1]!.buy_btn);
  // Read right after the tap, without waiting: payment and owed reward must both be there in the
  // same moment. With 99 diamonds neither changes.
  expect([userInfo.diamond, owedRewards.list.length]).toEqual([left, owed]);
});

describe('the second chest', () => {
  test('is an epic one every third time', async () => {
    const { app } = lobby;
    const { shopBoxesData } = app.appData;
    const opened = [];
    // Six openings make two rounds, which shows that the count starts again at 3 after the epic
    // chest. The command is sent directly, so no diamonds are needed.
    for (let i = 0; i < 6; i++) {
      const { boxIcon } = await new BuyShopBoxCmd(app).send(shopBoxesData.list[1]!);
      opened.push(`${boxIcon} ${shopBoxesData.ShopBox2AwardCount}`);
    }
    expect(opened).toEqual(['1002 2', '1002 1', '1009 3', '1002 2', '1002 1', '1009 3']);
  });

  test('opens before the player sees what it holds', async () => {
    const { host, app } = lobby;
    // Exactly the price is given, so 0 must be left afterwards.
    app.appData.userInfo.diamond = ConfigData.shopConfigs.get(5)!.Price;
    host.tap((view.itempanelBox.children[1] as ViewOf<'TreasureShop/ChestItem'>).buy_btn);
    const reward = await shownReward(lobby);
    expect([reward.box_icon.skin, app.appData.userInfo.diamond]).toEqual(['Reward/1002.png', 0]);
  });
});

test('a gift can be taken once on each day', async () => {
  const { host, app } = lobby;
  const { userInfo, shopFreeData } = app.appData;
  const [gift] = view.freeItemBox.children as ViewOf<'TreasureShop/FreeItem'>[];
  const before = userInfo.diamond;
  // The list is scrolled down before the gift is tapped.
  view.list.scrollValue = 2000;
  host.tap(gift!.buy_btn);
  await takeShown(lobby);
  expect([userInfo.diamond - before, gift!.redpoint.visible]).toEqual([10, false]);
  host.tap(gift!.buy_btn);
  // The first reward has been taken from the list already, so an empty list shows that the second
  // tap gave nothing.
  expect(app.appData.owedRewards.list).toEqual([]);
  // Instead of moving the clock forward, the last taking is put back by a day. The reward of the
  // third tap is not collected, so it stays in the list as its one entry.
  shopFreeData.list[0]!.lastRewardTime -= MILLIS_PER_DAY;
  host.step(50, 12);
  host.tap(gift!.buy_btn);
  expect(app.appData.owedRewards.list).toHaveLength(1);
});
