/*
 * Plays arena fights in a started game up to the result and checks both what the screens show and
 * what the records keep. A test usually prepares the records, begins a fight, lets the player win
 * it at once, and then walks through the ranking to the result. The helpers wait for a screen to
 * start or a button to appear, since animations and loading lie between the steps. Each test gets
 * a new game, so records changed in one do not reach the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ViewOf } from '../../../engine/ui';
import { LobbyStage } from '../../../lobby';
import * as rewards from '../../../services/navigation/open-reward';
import { type Game, startGame } from '../../../start/fixtures';
import { GameState } from '../../rules/entity/game-state';
import type { BattleData } from '../../rules/match/battle-data';
import { kill } from '../../rules/match/fixtures';
import { enterBattle } from '../fixtures';
import { BattleResultMediator } from './battle-result-mediator';
import { BattleRsltRankMediator } from './battle-rslt-rank-mediator';
import { BattleRsltSystem } from './battle-rslt-system';
import { DanChangeMediator } from './dan-change-mediator';

let game: Game;

beforeEach(async () => {
  game = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  game.host.step(1000, 3);
});
// The spy on openSpoils must not outlast its test.
afterEach(() => vi.restoreAllMocks());

/**
 * The number of fights has to be set before StartGame. With more than one, the fights form a
 * series.
 */
async function beginBattle(battleCount = 1): Promise<BattleData> {
  const { battlePrepareSystem } = game.app;
  battlePrepareSystem.prepareArena().battleCount = battleCount;
  battlePrepareSystem.StartGame();
  return enterBattle(game);
}

/** Lets everybody but the player be out. */
function win(battle: BattleData): void {
  battle.Ranking = 1;
  // A copy, so that a test can shorten the ranking without taking fighters from the battle.
  battle.rankArray = [...battle.entityComponent.players];
  battle.flowData.jumpToState(GameState.Settlement);
}

/**
 * Looked up anew at each call, because the stage changes when a fight begins or the player goes
 * home.
 */
const results = () => game.app.stage!.getBean(BattleRsltSystem);

/**
 * Waits for the ranking, gives it time to play, and presses its button twice. Whatever follows
 * therefore also shows that a second press does no harm.
 */
async function leaveRanking(): Promise<void> {
  const { host } = game;
  const ranking = () => results()?.getBean(BattleRsltRankMediator);
  await host.until(() => ranking()?.isStarted());
  host.step(1000, 2);
  const { BtnReward } = ranking()!.view;
  host.tap(BtnReward);
  BtnReward.clickHandler!(); // an impatient finger
}

/** The result as soon as the player can go on from it. */
async function showResult(): Promise<BattleResultMediator['view']> {
  const { host } = game;
  await leaveRanking();
  const screens = () => results()!.getBean(BattleResultMediator);
  await host.until(() => screens()?.isStarted());
  const { view } = screens()!;
  // The button stays hidden until the queue of stars, experience and chest has run, so its
  // appearance marks the end of the animations.
  await host.until(() => view.normal_btn.visible);
  return view;
}

/**
 * The box holds lit and unlit stars alike, and an unlit one is gray. The cast is needed because
 * children are typed as plain nodes.
 */
const litStars = ({ danView }: BattleResultMediator['view']) =>
  danView.danstar_box.children.filter(
    (star) => !(star as unknown as { danStar_img: { gray: boolean } }).danStar_img.gray,
  ).length;

test('a win brings a star, a video one more, and the way leads home', async () => {
  const { host, app } = game;
  win(await beginBattle());
  const view = await showResult();
  expect(view.word_img.skin).toBe('Texture/Word/won_cn.png');
  // One star does not fill the first dan, which has room for two, so the video is still offered.
  expect([litStars(view), view.double_btn.visible]).toEqual([1, true]);
  host.tap(view.double_btn);
  host.step(100, 20);
  // After the video the offer is gone, and the button that is left moves to the middle.
  expect([litStars(view), view.double_btn.visible, view.normal_btn.centerX]).toEqual([2, false, 0]);
  expect(app.appData.userInfo.DanStar).toBe(2);
  host.tap(view.normal_btn);
  expect(app.stage).toBeInstanceOf(LobbyStage);
});

test('a win is kept while the winner still celebrates', async () => {
  const battle = await beginBattle();
  const { playerInfo, entityComponent } = battle;
  // The rivals are to fall in a running fight, so that the win comes from the rules and not from
  // the win helper.
  battle.flowData.jumpToState(GameState.Fight);
  for (const rival of entityComponent.players.slice(1)) kill(playerInfo, rival);
  await game.host.play(1000 / 60, 2);
  // Read from the storage and not from the records in memory, to prove that the win has been
  // written. The state is still GameOver, before the settlement.
  const { _level, _exp, _DanStar } = JSON.parse(game.app.localStorageSystem.GetString('user_info')!);
  // 70 points for the place, 7 for the best
  expect([_level, _exp, _DanStar, battle.state]).toEqual([2, 17, 1, GameState.GameOver]);
});

// The star that no longer fits into the full dan becomes the first one of the next.
test('a full dan rises to the next with its first star', async () => {
  game.app.appData.userInfo.DanStar = 2;
  win(await beginBattle());
  const view = await showResult();
  expect([game.app.appData.userInfo.Dan, litStars(view)]).toEqual([2, 1]);
});

// The gift shown is that of the next dan, so dan 2 looks at gift 3. Dan 54 is the last and has no
// next, so it falls back to its own gift. The mark tells these two cases apart when the gift is
// taken, and stays empty when it is not.
test.each([
  ['a hero to come', 2, 3, false, ''],
  ['a hero whom the player has', 2, 3, true, '已拥有'],
  ['the gift of the last dan, taken long ago', 54, 54, true, '已领取'],
])('the result shows %s', async (_, dan, gift, isTaken, mark) => {
  const { userInfo, danRewardData } = game.app.appData;
  userInfo.Dan = dan;
  danRewardData.GetDanRewardInfoById(gift)!.state = isTaken;
  win(await beginBattle());
  const view = await showResult();
  const [cell] = view.danRes_box.children as ViewOf<'Reward/RewardItem'>[];
  expect(cell!.num_txt.text).toBe(mark);
});

// 2700 and 70 make 2770, still below the 2780 with which the second case begins, so the whole gain
// is shown. From 2780 on the text stays empty.
test.each([
  ['still fills', 2700, '+70'],
  ['gains nothing once it is full', 2780, ''],
])('the last level %s', async (_, exp, gain) => {
  Object.assign(game.app.appData.userInfo, { level: 40, exp });
  win(await beginBattle());
  expect((await showResult()).expNum_txt.text).toBe(gain);
});

test.each([
  ['a new rank breaks the old badge', 1, ['', 'I', 1]],
  ['a step inside a rank leaves the badge whole', 2, ['I', 'II', 0]],
])('%s', async (_, dan, expected) => {
  Object.assign(game.app.appData.userInfo, { Dan: dan, DanStar: 3 });
  win(await beginBattle());
  await leaveRanking();
  const celebration = () => results()!.getBean(DanChangeMediator);
  await game.host.until(() => celebration()?.isStarted());
  game.host.step(100);
  const { formerStep, step, piece0 } = celebration()!.view;
  expect([formerStep.text, step.text, piece0.alpha]).toEqual(expected);
});

test('a ranking that is short on a long phone still shows its rows when the phone is unfolded', async () => {
  const { engine } = game.host;
  engine.stage.resize(750, 1800);
  const battle = await beginBattle();
  win(battle);
  // Three rows need less room than the long screen has, so the list is as high as its rows. That
  // height must hold on the short screen and on the way back.
  battle.rankArray.length = 3;
  const ranking = () => results()?.getBean(BattleRsltRankMediator);
  await game.host.until(() => ranking()?.isStarted());
  const { list } = ranking()!.view;
  const { height } = list;
  for (const each of [1334, 1800]) {
    engine.stage.resize(750, each);
    expect(list.height).toBeCloseTo(height, 6);
  }
});

// Two points from before and one from this fight make three, which fills the first chest. The
// index then moves on to the next chest, and its points begin at 0.
test('the third fight fills the chest, which opens once', async () => {
  const open = vi.spyOn(rewards, 'openSpoils');
  const { battleResultBoxData } = game.app.appData;
  battleResultBoxData.addExp(2);
  win(await beginBattle());
  await showResult();
  // The chest opens only after a command has finished, so the call is awaited before it is
  // counted.
  await game.host.until(() => open.mock.calls.length);
  expect([battleResultBoxData.index, battleResultBoxData.GetValue()]).toEqual([1, 0]);
  expect(open).toHaveBeenCalledOnce();
});

// The second fight has a stage of its own but keeps the same player object. Two wins bring one
// star in the end, since the series has a single result.
test('a series goes on after a win, and its result comes after the last fight', async () => {
  const first = await beginBattle(2);
  const player = first.playerInfo;
  const { stage } = game.app;
  win(first);
  const second = await enterBattle(game);
  expect(game.app.stage).not.toBe(stage);
  expect([second.currentBattleCount, second.playerInfo === player]).toEqual([2, true]);
  win(second);
  await showResult();
  expect(game.app.appData.userInfo.DanStar).toBe(1);
});
