/*
 * Plays the wheel in a started game by taps and time steps. openDial fills the shared lobby and
 * view, so each test calls it before it reads either. The tests follow a spin to its reward,
 * restart the game in the middle of one, and check the first video spin, the countdown and the
 * draw of new prizes.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { MILLIS_PER_MINUTE } from '../../app/utils/time-span';
import { ConfigData } from '../../data/config/config-data';
import { JumpType } from '../../data/config/jump-type';
import { LotteryConfig } from '../../data/config/rewards';
import { setCells } from '../../data/fixtures';
import { engine } from '../../engine';
import type { OpenLobby } from '../../lobby/fixtures';
import { startGame } from '../../start/fixtures';
import { openScreen, openShops, shownReward, storedTexts, takeShown } from '../fixtures';
import { ResetDialRewardCmd } from './dial-cmds';
import { DialMediator } from './dial-mediator';

let lobby: OpenLobby;
let view: DialMediator['view'];
// One test replaces Date, and the next must get the real clock again.
afterEach(() => vi.useRealTimers());

async function openDial(dialFree = 1): Promise<void> {
  lobby = await openShops();
  // Set before the screen opens, because its start decides from this number which spin button
  // shows.
  lobby.app.appData.dialData.dialFree = dialFree;
  ({ view } = await openScreen(lobby, JumpType.DialSystem, DialMediator));
}

/** The three ways to spin, as far as they show. */
const ways = () => (['btn_free', 'btn_ticket', 'btn_ad'] as const).filter((name) => view[name].visible);

test('a spin ends on the prize that the player gets', async () => {
  await openDial();
  const { host, app } = lobby;
  expect(ways()).toEqual(['btn_free']);
  host.tap(view.btn_free);
  // Read right after the tap, while the wheel has yet to turn: the reward must be owed already. It
  // is compared below with the prize under the pointer.
  const [owed] = app.appData.owedRewards.list;
  const reward = await shownReward(lobby);
  const place = Math.round((view.arrows.rotation % 360) / 60) % 6;
  const prize = ConfigData.lotteryConfigs.get(app.appData.dialData.getRewardList()[place]!.id)!;
  expect(owed!.rewardList.map(({ ItemId }) => ItemId)).toEqual([prize.ItemId]);
  expect(Math.abs((view.arrows.rotation % 360) - place * 60)).toBeLessThanOrEqual(10);
  host.tap(reward.normal_btn);
  await host.until(() => app.appData.owedRewards.list.length === 0);
  // The free spin is gone now. If the prize brought item 20001, the ticket button takes its place,
  // otherwise the video button.
  expect(ways()).toEqual([app.appData.itemData.GetItemByConfigId(20001) ? 'btn_ticket' : 'btn_ad']);
});

test('a game that is closed while the wheel turns has lost nothing', async () => {
  await openDial();
  lobby.host.tap(view.btn_free);
  lobby.host.step(50, 10);
  const [owed] = lobby.app.appData.owedRewards.list;
  // A second game starts from the stored texts alone. It must find the free spin spent and the
  // same reward owed, which can then be taken.
  const again = await startGame(storedTexts());
  expect(again.app.appData.dialData.dialFree).toBe(0);
  expect(again.app.appData.owedRewards.list.map((reward) => reward.toJson())).toEqual([owed!.toJson()]);
  await takeShown(again);
  expect(again.app.appData.owedRewards.list).toEqual([]);
});

test('the first spin for a video takes none', async () => {
  await openDial(0);
  const { host, app } = lobby;
  host.tap(view.btn_ad);
  // The spin was counted although no video result was supplied, and the key now holds 1, so the
  // next press is no longer the first.
  expect([app.appData.dialData.DailCount, engine.storage.get('firstAdDial')]).toEqual([1, '1']);
});

test('new prizes come after ten minutes, also while the phone sleeps', async () => {
  // Only Date is replaced, so the clock can jump ahead while the timers keep running as before.
  vi.useFakeTimers({ toFake: ['Date'] });
  await openDial();
  const leftAfter = (minutes: number) => {
    vi.setSystemTime(Date.now() + minutes * MILLIS_PER_MINUTE);
    lobby.host.step(1100, 2);
    return view.timeCD_txt.text;
  };
  // Nine of ten minutes leave one, and another half leaves thirty seconds. One minute more passes
  // the end, so new prizes come and the wait starts again at ten.
  expect([leftAfter(9), leftAfter(0.5), leftAfter(1)]).toEqual(['00:01:00', '00:00:30', '00:10:00']);
});

test('new prizes are different ones that can still be won, even when few are left', async () => {
  await openDial();
  const { dialData } = lobby.app.appData;
  // Pairs each id with its tier: 1 with tier 1, 8 and 9 with tier 2, and 16 to 18 with tier 3.
  const endless = new Map([1, 8, 9, 16, 17, 18].map((id, i) => [id, [1, 2, 2, 3, 3, 3][i]!]));
  for (const prize of ConfigData.lotteryConfigs.valueList) {
    const Quality = endless.get(prize.ID);
    // A count of -1 keeps a prize winnable although it is noted as won once below; a count of 1
    // makes the others used up.
    if (Quality) setCells(prize, { Quality, RewardCount: -1 });
    else setCells(prize, { RewardCount: 1 });
    dialData.map.set(prize.ID, 1);
  }
  // The draw is random, so one good round would prove little. Lists with several prizes are sorted
  // because their order is chance as well.
  for (let i = 0; i < 20; i++) {
    void new ResetDialRewardCmd(lobby.app).send();
    const { rewardList_1, rewardList_2, rewardList_3 } = dialData;
    expect([rewardList_1, [...rewardList_2].sort(), [...rewardList_3].sort()]).toEqual([
      [1],
      [8, 9],
      [16, 17, 18],
    ]);
  }
  // Prize 9 can now be won once and has been, so tier 2 is left with prize 8 and its list gets
  // shorter.
  ConfigData.lotteryConfigs.set(9, new LotteryConfig({ ID: 9, Quality: 2, Weight: 1, RewardCount: 1 }));
  dialData.map.set(9, 1);
  void new ResetDialRewardCmd(lobby.app).send();
  expect(dialData.rewardList_2).toEqual([8]);
});

test('no video is asked for new prizes when those on the wheel are all that is left', async () => {
  await openDial();
  const { host, app } = lobby;
  const { dialData } = app.appData;
  const showAd = vi.spyOn(app.adSystem, 'showAd');
  const press = () => {
    host.tap(view.btn_reset);
    host.step(1000, 2);
    return [view.btn_reset.gray, showAd.mock.calls.length];
  };
  expect(press()).toEqual([false, 1]);
  // Prizes without a positive count have no limit and stay winnable, so the reset below fills the
  // wheel with those.
  for (const { ID, RewardCount } of ConfigData.lotteryConfigs.valueList)
    if (RewardCount > 0) dialData.map.set(ID, RewardCount);
  void new ResetDialRewardCmd(app).send();
  host.step(1000, 2);
  // The button is grey now, and the number of videos is still the one from the first press.
  expect(press()).toEqual([true, 1]);
});
