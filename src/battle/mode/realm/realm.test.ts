import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Constants } from '../../../app/constants';
import { ConfigData } from '../../../data/config/config-data';
import { SaveItemInfoCmd, SaveUserInfoCmd } from '../../../data/records/save-cmds';
import { StandInShell } from '../../../services/bridge/stand-in-shell';
import { type Game, startGame } from '../../../start/fixtures';
import { GameState } from '../../rules/entity/game-state';
import { kill } from '../../rules/match/fixtures';
import { RebirthStage } from '../campaign';
import { acceptReward, enterBattle, fight } from '../fixtures';
import { BossResultMediator } from './boss-result-mediator';
import { BossResultSystem } from './boss-result-system';
import { MiJingMediator } from './mi-jing-mediator';
import { MiJingSystem } from './mi-jing-system';
import { SweepCmd } from './sweep-cmd';
import { UIBossData } from './ui-boss-data';
import { endVisit } from './visit';

let game: Game;

afterEach(() => vi.restoreAllMocks());
beforeEach(async () => {
  game = await startGame({ Guide: '{"_guideIndex":15}', Rebirth_Data: '{"BeatLevel":11}' });
  game.host.step(1000, 3);
});

interface Purse {
  free: number;
  tickets: number;
  /** The player's place in an earlier fight. */
  rank?: number;
}

async function openRealm({ free, tickets, rank }: Purse) {
  const { host, app } = game;
  const { userInfo, itemData, rebirthData } = app.appData;
  userInfo.FreeBossTick = free;
  itemData.GetItemByConfigId(Constants.BossTickId)!.count = tickets;
  const boss = ConfigData.RebirthBossConfigs.valueList[0]!;
  for (const Save of [SaveUserInfoCmd, SaveItemInfoCmd]) void new Save(app).send();
  if (rank) rebirthData.BattleMijingWin(boss.ID, rank);
  const system = new MiJingSystem(boss);
  app.stage!.addSystem(system, new UIBossData());
  await host.until(() => system.isStarted());
  host.step(1000, 2);
  return system.getBean(MiJingMediator)!.view;
}

/** The visits that are left, as they stand on the device. */
const purse = () => {
  const stored = (key: string) => JSON.parse(game.app.localStorageSystem.GetString(key)!);
  const ticket = stored('item_info').items.find((item: { _ID: number }) => item._ID === Constants.BossTickId);
  return [stored('user_info')._freeBossTick, ticket._count];
};

test.each([
  ['a free visit', { free: 1, tickets: 2 }, 'btn_startFree', [0, 2]],
  ['a ticket', { free: 0, tickets: 2 }, 'btn_startTick', [0, 1]],
  ['a video', { free: 0, tickets: 0 }, 'btn_startAd', [0, 0]],
] as const)('a boss is fought for %s', async (_, before, button, after) => {
  const view = await openRealm(before);
  const shown = (['btn_startFree', 'btn_startTick', 'btn_startAd'] as const).filter((b) => view[b].visible);
  expect([shown, view.image_rankBg.visible, view.btn_startFree.x]).toEqual([[button], false, 375]);
  game.host.tap(view[button]);
  expect((await enterBattle(game)).battlePrepareData.BossMapId).toBe(211);
  expect(purse()).toEqual(after);
});

/** Closes the game, and starts it again with what stands on the device. */
async function restart() {
  const keys = ['user_info', 'item_info', 'boss_visit'];
  const stored = keys.map((key) => [key, game.app.localStorageSystem.GetString(key)!]);
  game = await startGame({
    Guide: '{"_guideIndex":15}',
    Rebirth_Data: '{"BeatLevel":11}',
    ...Object.fromEntries(stored),
  });
  game.host.step(1000, 3);
}

test('who leaves the game during a fight gets his visit back, once', async () => {
  const view = await openRealm({ free: 0, tickets: 2 });
  game.host.tap(view.btn_startTick);
  await enterBattle(game);
  for (let start = 0; start < 2; start++) {
    await restart();
    expect(purse()[1]).toBe(2);
  }
});

test('a fight that was paid with a video needs no other one until it has its result', async () => {
  const shownOf = (view: Awaited<ReturnType<typeof openRealm>>) =>
    (['btn_startFree', 'btn_startAd', 'btn_sweepingAd'] as const).filter((name) => view[name].visible);
  const poor = { free: 0, tickets: 0, rank: 4 };
  let view = await openRealm(poor);
  game.host.tap(view.btn_startAd);
  await enterBattle(game);
  for (let cut = 0; cut < 2; cut++) {
    await restart();
    view = await openRealm(poor);
    expect(shownOf(view)).toEqual(['btn_startFree', 'btn_sweepingAd']);
    game.host.tap(view.btn_startFree);
    await enterBattle(game);
    expect(purse()).toEqual([0, 0]);
  }
  endVisit(game.app);
  await restart();
  expect(shownOf(await openRealm(poor))).toEqual(['btn_startAd', 'btn_sweepingAd']);
});

test('who has fought a boss may sweep, each time for one visit', async () => {
  const view = await openRealm({ free: 1, tickets: 1, rank: 4 });
  const sweep = vi.spyOn(SweepCmd.prototype, 'send');
  expect([view.image_rankBg.visible, view.btn_startFree.x]).toEqual([true, 515]);
  for (const button of [view.btn_sweepingFree, view.btn_sweepingTick]) {
    game.host.tap(button);
    button.clickHandler!(); // an impatient finger
    await acceptReward(game);
    await game.host.until(() => !button.visible);
  }
  view.btn_sweepingTick.clickHandler!();
  expect(sweep).toHaveBeenCalledTimes(2);
  expect(purse()).toEqual([0, 0]);
});

test('a fight against a boss ends with its reward, and on the map', async () => {
  const view = await openRealm({ free: 1, tickets: 0 });
  game.host.tap(view.btn_startFree);
  const battle = await enterBattle(game);
  battle.bossInfo!.currentAttribute.hp = 200;
  const { damageStatisticComponent: ranking, playerInfo } = battle;
  const own = playerInfo.damageStatisticSelementComponent;
  const mates = ranking.damageStatistic.filter((entry) => entry !== own);
  for (const [place, entry] of [...mates.slice(0, 4), own].entries()) {
    entry.BossDamage = 9000 - place * 1000;
    ranking.ChangeRank(entry);
  }
  const task = game.app.appData.taskData.taskInfos[1]!;
  task.progress[0] = 1;
  await fight(game, battle);
  const result = () => game.app.stage!.getBean(BossResultSystem)?.getBean(BossResultMediator);
  await game.host.until(() => result()?.isStarted());
  const { list } = result()!.view;
  expect([own.Rank, list.scrollValue, list.cellOf(4)?.name_txt.text]).toEqual([5, 0, playerInfo.nick]);
  const stored = JSON.parse(game.app.localStorageSystem.GetString('task_info')!);
  expect(stored.taskInfos[1].progress).toEqual(task.progress);
  game.host.step(1000, 2);
  const owned = game.app.appData.itemData.items.length;
  game.host.tap(result()!.view.BtnReward);
  await acceptReward(game);
  await game.host.until(() => game.app.stage instanceof RebirthStage);
  expect(game.app.appData.rebirthData.canSweeping(1)).toBe(true);
  expect(game.app.appData.userInfo.winCount).toBe(1);
  expect(game.app.appData.itemData.items.length).toBeGreaterThan(owned);
});

test('what a fight brought is stored as soon as the boss falls, and then comes the video that is owed for it', async () => {
  globalThis.gameShell = new StandInShell('android', { showAdNew: 'never' }, 0);
  game = await startGame({ Guide: '{"_guideIndex":15}', Rebirth_Data: '{"BeatLevel":11}' });
  game.host.step(1000, 3);
  const view = await openRealm({ free: 1, tickets: 0 });
  game.host.tap(view.btn_startFree);
  const battle = await enterBattle(game);
  battle.advanceConsume = 1;
  battle.flowData.jumpToState(GameState.Fight);
  kill(battle.playerInfo, battle.bossInfo!);
  await game.host.play(1000 / 60, 2);
  const stored = (key: string) => game.app.localStorageSystem.GetString(key)!;
  expect(JSON.parse(stored('owed_rewards')).list).toHaveLength(1);
  expect([stored('boss_visit'), battle.state]).toEqual(['', GameState.Fight]);
  await game.host.until(() => game.app.layerSystem.isMasked);
  globalThis.gameShell = undefined;
});
