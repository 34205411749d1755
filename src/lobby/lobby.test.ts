/*
 * Plays the lobby as a player would, with taps and drags on a simulated host, and checks the
 * board, the money and what is shown. Most tests start from a stored board, act, and compare the
 * first four slots. Many of them interrupt something: a merge, a pop-up that is loading, an ad or
 * a touch. Simulated time moves only when a test steps the host, while loading needs an awaited
 * wait, so a test can act in between.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { GlobalConfig } from '../app/config';
import { lowestInApp } from '../app/screen-adapter';
import { JumpType } from '../data/config/jump-type';
import { GuideStep } from '../data/guide-step';
import { SaveMergeCmd } from '../data/records/save-cmds';
import { engine } from '../engine';
import { Button, type UINode } from '../engine/ui';
import { AdSystem } from '../services/ads/ad-system';
import { boardText } from './board/fixtures';
import { drag, mergeBest, type OpenLobby, openLobby } from './fixtures';
import { LobbyStage } from './lobby-stage';
import { LobbyStageData } from './lobby-stage-data';
import { CompoundUpMediator, CompoundUpSystem } from './rewards/compound-up';
import { NewWeaponRewardSystem } from './rewards/new-weapon-reward';
import { VideoBoxRewardMediator, VideoBoxRewardSystem } from './rewards/video-box-reward';

/**
 * Gives the item ids of the first four slots, with 0 for an empty one; weapon 5 appears as 10005.
 */
const board = ({ app }: OpenLobby) =>
  app.appData.mergeData.slots.slice(0, 4).map(({ propItemInfo }) => propItemInfo?.PropId ?? 0);

/** What the player finds when he closes the game now and comes back. */
async function comeBack({ app }: OpenLobby): Promise<OpenLobby> {
  void new SaveMergeCmd(app).send(); // as a box that drops meanwhile would do
  return openLobby({ merge_info: engine.storage.get('merge_info')! });
}

test('a new player buys two weapons, merges them and takes the new one', async () => {
  const lobby = await openLobby();
  const { host, app, view } = lobby;
  host.tap(view.buyBtn);
  host.tap(view.buyBtn);
  expect(board(lobby)).toEqual([10001, 10001, 10001, 0]);
  const diamonds = app.appData.userInfo.diamond;
  // The merge alone pays nothing. The 20 diamonds and the change of the board come with the tap on
  // the pop-up's button.
  const popUp = await mergeBest(lobby);
  expect(app.appData.userInfo.diamond).toBe(diamonds);
  host.tap(popUp.view.btnContinue);
  expect(board(lobby)).toEqual([10002, 0, 10001, 0]);
  expect(app.appData.userInfo.diamond).toBe(diamonds + 20);
  expect(board(await comeBack(lobby))).toEqual([10002, 0, 10001, 0]);
});

test('every button of the lobby does something', async () => {
  const { view } = await openLobby();
  // Any new button without a handler ends up in this list and fails the test.
  const idle = Object.entries(view).filter(([, part]) => part instanceof Button && !part.clickHandler);
  // these two never show: their offers open from elsewhere
  expect(idle.map(([name]) => name)).toEqual(['IAPShop', 'btn_firstPack']);
});

test.each([
  ['a page', 1060, false, 60],
  ['the app on a phone that was folded at the start', lowestInApp, true, 98],
])(
  'the ways from the lobby lie apart on the lowest stage of %s',
  async (_, height, hasBanner, NotchHeight) => {
    const { view } = await openLobby();
    // The config is shared by all tests of this file, so it is put back even if an expectation
    // fails.
    const before = { ...GlobalConfig };
    onTestFinished(() => void Object.assign(GlobalConfig, before));
    Object.assign(GlobalConfig, { hasBanner, NotchHeight });
    engine.stage.resize(750, height);
    engine.stage.prepare();
    const { sign, newbie, weaponSkin, hero, shop, dial, task, equip } = view;
    const places = [sign, newbie, weaponSkin, hero, shop, dial, task, equip].map((way) =>
      way.localToGlobal(),
    );
    // Each way is compared only with those before it, which takes every pair once: 28 distances
    // for eight ways.
    const gaps = places.flatMap((one, i) =>
      places.slice(0, i).map((it) => Math.hypot(one.x - it.x, one.y - it.y)),
    );
    expect(Math.min(...gaps)).toBeGreaterThan(88);
  },
);

// The 14 made from two 13s is dragged onto the other 14 after the given number of frames. With 0
// frames the first merge has had no time at all to finish, and still a 15 must come out.
test.each([0, 1, 5, 15, 20])('%i frames after a merge the new weapon can be merged on', async (frames) => {
  const lobby = await openLobby({ merge_info: boardText(20, [13, 13, 14]) });
  const { view, host } = lobby;
  drag(lobby, view.Slot_1, view.Slot_0);
  host.step(1000 / 60, frames);
  drag(lobby, view.Slot_0, view.Slot_2);
  host.step(1000 / 60, 30);
  expect(board(lobby)).toEqual([0, 0, 10015, 0]);
});

test('whoever buys until the money is gone does not press what appears under his finger', async () => {
  const { host, app, view } = await openLobby({ merge_info: boardText(1, [1]) });
  app.appData.userInfo.coin = '110';
  app.appData.userInfo.commit();
  host.tap(view.buyBtn);
  // The spy starts after the purchase, so the click of that tap is not counted.
  const heard = vi.spyOn(app.audioSystem, 'playClick');
  expect([view.AdBuyBtn.visible, view.missingPrice.text]).toEqual([true, view.price.text]);
  // The ad button has just appeared where the finger is tapping. A tap after 300 ms is ignored,
  // one after 1100 ms is heard.
  host.step(100, 3);
  host.tap(view.AdBuyBtn);
  expect(heard).not.toHaveBeenCalled();
  host.step(100, 8);
  host.tap(view.AdBuyBtn);
  expect(heard).toHaveBeenCalledOnce();
});

// Twelve weapons fill the board, and the coins are plentiful, so only the lack of room stops the
// purchase. With two 4s in slots 1 and 3 the hint stands at Slot_3; without a pair the animation
// plays instead.
test.each([
  ['what to merge', [3, 4, 5, 4, 6, 7, 8, 9, 10, 11, 12, 13], 'Slot_3'],
  ['where to sell when no two are equal', [3, 4, 5, 1, 6, 7, 8, 9, 10, 11, 12, 13], null],
] as const)('whoever buys while the board is full is shown %s', async (_, weapons, double) => {
  const { host, app, view } = await openLobby({ merge_info: boardText(13, weapons) });
  app.appData.userInfo.coin = '1000000';
  app.appData.userInfo.commit();
  host.tap(view.buyBtn);
  host.step(100, 8);
  expect(view.ani1.isPlaying).toBe(double === null);
  const hint = engine.stage.find('pairHint');
  expect(hint?.x).toBe(double ? view[double].x + view[double].Icon.x : undefined);
  await host.play(100, 9);
  expect(engine.stage.find('pairHint')).toBeUndefined();
});

// Two 3s make a 4, the next sword after 1. The button keeps the old picture while the pop-up is
// open and changes within two frames of the tap.
test('the button of the skins shows a new weapon at once', async () => {
  const lobby = await openLobby({ merge_info: boardText(3, [3, 3]) }); // every third weapon is a sword, as the hero's
  const popUp = await mergeBest(lobby);
  const { WeaponSkinIcon } = lobby.view;
  expect(WeaponSkinIcon.skin).toContain('/10001.png');
  lobby.host.tap(popUp.view.btnContinue);
  lobby.host.step(16, 2);
  expect(WeaponSkinIcon.skin).toContain('/10004.png');
});

// The pop-up is open but not confirmed, so the saved board must still hold both 5s.
test('closing the game while a new weapon is shown keeps the two old ones', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5]) });
  await mergeBest(lobby);
  expect(board(await comeBack(lobby))).toEqual([10005, 10005, 0, 0]);
});

// The records outlive the stage. If the flag stayed set, the next lobby would still believe that a
// new weapon is being shown.
test('leaving the lobby while a new weapon is shown keeps the two old ones', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5]) });
  await mergeBest(lobby);
  lobby.app.runWithStage(new LobbyStage(), new LobbyStageData());
  await lobby.host.until(() => lobby.app.stage!.isStarted());
  expect(board(lobby)).toEqual([10005, 10005, 0, 0]);
  expect(lobby.app.appData.mergeData.isInNewWeaponShow).toBe(false);
});

// During the loading, selling from Slot_0 and moving the 1 onto Slot_1 must both fail. Buying
// still works, but its weapon goes to the free Slot_3, not into a slot of the pair.
test('nothing happens to the slots of a new weapon until the player has it', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5, 1]) });
  const { view, host, app } = lobby;
  drag(lobby, view.Slot_1, view.Slot_0);
  host.step(16, 60); // the pop-up is still loading
  drag(lobby, view.Slot_0, view.deleteBtn);
  drag(lobby, view.Slot_2, view.Slot_1);
  host.tap(view.buyBtn);
  await host.until(() => app.stage!.getBean(NewWeaponRewardSystem)?.isStarted());
  expect(board(await comeBack(lobby))).toEqual([10005, 10005, 10001, 10002]);
});

test('a weapon over the bin goes back when the system takes the touch away, as for a call', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 4]) });
  const { view, host } = lobby;
  const middle = (node: UINode) => node.localToGlobal(node.width / 2, node.height / 2);
  engine.stage.prepare();
  const [slot, bin] = [middle(view.Slot_0), middle(view.deleteBtn)];
  // Half transparency marks the picked-up weapon. Losing the touch over the bin must restore it
  // and sell nothing, unlike a release there.
  host.press(slot.x, slot.y);
  host.move(bin.x, bin.y);
  expect(view.Slot_0.Icon.alpha).toBe(0.5);
  engine.stage.touches.loseAll();
  expect(view.Slot_0.Icon.alpha).toBe(1);
  expect(board(lobby)).toEqual([10005, 10004, 0, 0]);
});

test('a card picks its weapon up from edge to edge, and a second finger takes nothing away', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 4]) });
  const { view, host } = lobby;
  engine.stage.prepare();
  // The point lies 4 units inside the card's corner, away from the picture's middle, to show that
  // the whole card can be gripped.
  const corner = view.Slot_0.localToGlobal(4, 4);
  const other = view.Slot_1.localToGlobal(80, 60);
  const bin = view.deleteBtn.localToGlobal(40, 40);
  host.press(corner.x, corner.y, 1);
  // The last argument tells the fingers apart. The second one neither picks up Slot_1 nor, when
  // released over the bin, sells what the first one holds.
  host.press(other.x, other.y, 2);
  expect([view.Slot_0.Icon.alpha, view.Slot_1.Icon.alpha]).toEqual([0.5, 1]);
  host.release(bin.x, bin.y, 2);
  expect(board(lobby)).toEqual([10005, 10004, 0, 0]);
  host.release(bin.x, bin.y, 1);
  expect(board(lobby)).toEqual([0, 10004, 0, 0]);
});

test.each(['addCoin', 'addDiamond'] as const)('the number beside %s answers too', async (counter) => {
  const lobby = await openLobby();
  const jump = vi.spyOn(lobby.app.jumpSystem, 'JumpByJumpType');
  // The point is offset from the counter's origin so that it falls on the number, which must lead
  // to the same place as the button.
  const { x, y } = lobby.view[counter].localToGlobal(60, 44);
  lobby.host.press(x, y);
  lobby.host.release(x, y);
  expect(jump).toHaveBeenCalledExactlyOnceWith(
    counter === 'addCoin' ? JumpType.BuyCoin : JumpType.BuyDiamond,
  );
});

// Here the stage is replaced while the pop-up is still loading, so no tap on it can end the merge.
// Both the pair and the flag must be as before.
test('a lobby that is left before the new weapon is shown can merge again', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5]) });
  const { view, host, app } = lobby;
  drag(lobby, view.Slot_1, view.Slot_0);
  host.step(16, 60);
  app.runWithStage(new LobbyStage(), new LobbyStageData());
  await host.until(() => app.stage!.isStarted());
  expect(board(lobby)).toEqual([10005, 10005, 0, 0]);
  expect(app.appData.mergeData.isInNewWeaponShow).toBe(false);
});

test('an ad multiplies the diamonds for a new weapon', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5]) });
  const { host, app } = lobby;
  const before = app.appData.userInfo.diamond;
  const reports = vi.spyOn(app.cpsSystem, 'EventRequest');
  host.tap((await mergeBest(lobby)).view.btnDouble);
  // The plain reward is 20, so the ad pays three, four or five times as much.
  expect([60, 80, 100]).toContain(app.appData.userInfo.diamond - before);
  // The arguments of all calls are flattened into one list, in which both codes must occur, in
  // whatever order and among others.
  expect(reports.mock.calls.flat()).toEqual(expect.arrayContaining(['7405', '60001']));
});

test('an ad that comes after the player has taken his weapon gives nothing more', async () => {
  const lobby = await openLobby({ merge_info: boardText(5, [5, 5]) });
  const { host, app } = lobby;
  const before = app.appData.userInfo.diamond;
  let endAd = () => {};
  // The ad is held open until the test ends it. A call without a callback must not replace the one
  // that is kept.
  vi.spyOn(app.adSystem, 'showAd').mockImplementation((target, scene, callback) => {
    if (callback) endAd = () => callback.call(target, AdSystem.SUCCEED, scene);
  });
  const { view } = await mergeBest(lobby);
  host.tap(view.btnDouble);
  // Continuing takes the weapon with its 20 diamonds while the ad still runs. The success that
  // follows must not pay a second time.
  host.tap(view.btnContinue);
  endAd();
  expect(app.appData.userInfo.diamond - before).toBe(20);
});

test('a video for a box brings its weapon, also when it comes late and the box is open once more', async () => {
  const lobby = await openLobby({ merge_info: boardText(6, [1, 1], { 2: 20003 }) });
  const { host, app, view } = lobby;
  // Every ad started is kept here, so that the one from the first opening can end while the box is
  // open again.
  const videos: (() => void)[] = [];
  vi.spyOn(app.adSystem, 'showAd').mockImplementation((target, scene, callback) => {
    videos.push(() => callback?.call(target, AdSystem.SUCCEED, scene));
  });
  const openBox = async () => {
    host.tap(view.Slot_2);
    await host.until(() => app.stage!.getBean(VideoBoxRewardSystem)?.isStarted());
    host.step(50, 40);
    return app.stage!.getBean(VideoBoxRewardSystem)!.getBean(VideoBoxRewardMediator)!.view;
  };
  const first = await openBox();
  host.tap(first.btnGetReward);
  host.tap(first.btnClose);
  host.step(50, 20);
  const second = await openBox();
  for (const end of videos) end();
  host.tap(second.btnClose);
  // The late video puts weapon 6 into the free slot. The box stays, since its second opening was
  // closed without a reward.
  expect(board(lobby)).toEqual([10001, 10001, 20003, 10006]);
});

// A merge is written to the board only after a short while. Starting a second one completes the
// first immediately, while its own pair waits in turn: the 4s in slots 2 and 3 become a 5 within
// the next 640 ms.
test('a second merge ends the first one at once', async () => {
  const lobby = await openLobby({ merge_info: boardText(9, [3, 3, 4, 4]) });
  const { view, host } = lobby;
  drag(lobby, view.Slot_0, view.Slot_1);
  expect(board(lobby)).toEqual([10003, 10003, 10004, 10004]);
  drag(lobby, view.Slot_2, view.Slot_3);
  expect(board(lobby)).toEqual([0, 10004, 10004, 10004]);
  host.step(16, 40);
  expect(board(lobby)).toEqual([0, 10004, 0, 10005]);
});

// There is no weapon above 60, so the drag must leave both in their slots.
test('two of the last weapon stay, and the player hears what to do with them', async () => {
  const lobby = await openLobby({ merge_info: boardText(60, [60, 60]) });
  const toast = vi.spyOn(lobby.app.tipsSystem, 'show');
  drag(lobby, lobby.view.Slot_1, lobby.view.Slot_0);
  expect(toast).toHaveBeenCalledExactlyOnceWith('没有比它更强的了，带它去冒险吧！');
  expect(board(lobby)).toEqual([10060, 10060, 0, 0]);
});

test.each([
  ['btn_pvp', '50001'],
  ['btn_ghost', '960000'],
] as const)('%s leads into battle from level 2 on, and is gray below', async (button, code) => {
  // Step 15 is past the tutorial and after day 7 no sign-in is due, so no such pop-up lies over
  // the buttons.
  const { host, app, view } = await openLobby({ Guide: '{"_guideIndex":15}', sign_info: '{"_day":7}' });
  host.step(1000, 2);
  const toast = vi.spyOn(app.tipsSystem, 'show');
  const report = vi.spyOn(app.cpsSystem, 'EventRequest');
  expect(view[button].gray).toBe(true);
  host.tap(view[button]);
  expect(toast).toHaveBeenCalledExactlyOnceWith('玩家2级解锁');
  expect(report).not.toHaveBeenCalled();
  app.appData.userInfo.level = 2;
  // The commit alone must take the gray away; no frame is stepped before the check.
  app.appData.userInfo.commit();
  expect(view[button].gray).toBe(false);
  host.step(100, 10);
  host.tap(view[button]);
  expect(toast).toHaveBeenCalledOnce();
  expect(report).toHaveBeenCalledExactlyOnceWith(code);
});

// Opening the box only makes an offer. Until a button is pressed, the saved board keeps the box
// itself.
test('a weapon box stays a box until the player has chosen', async () => {
  const lobby = await openLobby({ merge_info: boardText(6, [1, 1], { 2: 20004 }) });
  const { host, app, view } = lobby;
  host.tap(view.Slot_2);
  await host.until(() => app.stage!.getBean(CompoundUpSystem)?.isStarted());
  expect(board(await comeBack(lobby))).toEqual([10001, 10001, 20004, 0]);
});

// The first button gives the weapon that was found, the second the better one after an ad. Either
// takes the place of the box in slot 2.
test.each([
  ['btnContinue', 10003],
  ['btnUp', 10005],
] as const)('%s of a weapon box gives weapon %i', async (button, weapon) => {
  const lobby = await openLobby({ merge_info: boardText(6, [1, 1], { 2: 20004 }) });
  const { host, app, view } = lobby;
  host.tap(view.Slot_2);
  await host.until(() => app.stage!.getBean(CompoundUpSystem)?.isStarted());
  host.tap(app.stage!.getBean(CompoundUpSystem)!.getBean(CompoundUpMediator)!.view[button]);
  expect(board(lobby)).toEqual([10001, 10001, weapon, 0]);
});

test.each([
  [0, '第1章 0/12', 0],
  [30, '第3章 6/12', 0.5],
  [164, '第14章 8/8', 1],
])('with %i levels beaten the way to the campaign says %s', async (BeatLevel, text, part) => {
  const { view } = await openLobby({ Rebirth_Data: JSON.stringify({ BeatLevel, MaxRankList: [] }) });
  const { chapterTxt, chapterBar } = view;
  expect([chapterTxt.text, 1 + chapterBar.x / chapterBar.width]).toEqual([text, part]);
});

// With 11 of 12 levels beaten the player is still in the first chapter, with 12 in the second.
test.each([
  ['in the first chapter', 11, 1, true],
  ['but not in the second', 12, 1, false],
  ['nor on the third day', 11, 3, false],
])('a hand shows beginners who hesitate where the game goes on, %s', async (_, BeatLevel, day, isShown) => {
  const { view, host, app } = await openLobby({
    Rebirth_Data: JSON.stringify({ BeatLevel, MaxRankList: [] }),
  });
  app.appData.userInfo.totalLoginDay = day;
  app.appData.guideData.guideIndex = GuideStep.RebirthGame_2;
  // Six seconds of hesitation bring no hand at this step of the tutorial. One step further the
  // same wait does, if chapter and day allow it.
  host.step(100, 60);
  expect(view.image_guide.visible).toBe(false);
  app.appData.guideData.guideIndex += 1;
  host.step(100, 60);
  expect(view.image_guide.visible).toBe(isShown);
});

test('the hand shows the way to the arena, too, that the tutorial has not come to the end of', async () => {
  const { view, host } = await openLobby({ Guide: '{"_guideIndex":11}', Rebirth_Data: '{"BeatLevel":1}' });
  host.step(100, 60);
  expect(view.image_guide.visible).toBe(true);
});
