import { expect, test } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { GameState } from '../../battle/rules/entity/game-state';
import { BattleType, RoleType } from '../../battle/rules/entity/kinds';
import { BattleData } from '../../battle/rules/match/battle-data';
import { BattlePrepareData } from '../../battle/rules/match/battle-prepare-data';
import { createMode } from '../../battle/rules/match/modes';
import { Silence } from '../../battle/rules/match/outside';
import { ConfigData } from '../../data/config/config-data';
import { KnownItem } from '../../data/config/known-items';
import { loadTables, startWith } from '../../data/fixtures';
import { TaskInfo } from '../../data/records/task-data';
import { engine } from '../../engine';
import { startHunt } from '../fixtures';
import { GhostResultMediator } from './ghost-result-mediator';
import { GhostResultSystem } from './ghost-result-system';
import { settle } from './outcome';

/** Lets a hunt end for a side after some seconds, on a level of the campaign if one is named. */
function end(app: BaseApp, roleType: RoleType, isWin: boolean, level = 0, seconds = 0) {
  const battle = new BattleData(new Silence(app.appData));
  battle.battlePrepareData = Object.assign(new BattlePrepareData(), {
    battleType: BattleType.Ghost,
    roleCount: 6,
    GhostMapId: 1,
    roleType,
    RebirthConfig: ConfigData.RebirthChallengeConfigs.get(level),
  });
  createMode(battle).prepare();
  const caught =
    roleType === RoleType.GhostMini ? [battle.playerInfo] : battle.entityComponent.getAliveGhostMini();
  if (isWin === (roleType === RoleType.GhostKing))
    for (const { currentAttribute } of caught) currentAttribute.hp = 0;
  battle.ghostData!.subTime(seconds);
  return settle(app, battle);
}

test.each([
  ['a mini who lives', RoleType.GhostMini, true, 30, ['962001', '962004']],
  ['a mini who was caught', RoleType.GhostMini, false, 10, ['962002', '962004']],
  ['a king who caught all', RoleType.GhostKing, true, 30, ['961001', '961004']],
  ['a king who did not', RoleType.GhostKing, false, 10, ['961002', '961004']],
])('%s gains experience, and the time is reported', async (_, side, isWin, exp, told) => {
  await loadTables();
  const reports: string[] = [];
  const app = await startWith({}, reports);
  const outcome = end(app, side, isWin, 0, 100);
  expect([outcome.isWin, outcome.exp, app.appData.userInfo.exp]).toEqual([isWin, exp, exp]);
  expect(reports.filter((code) => code.startsWith('96'))).toEqual(told);
});

test('whoever loses the first level goes on all the same, but not from a later one', async () => {
  await loadTables();
  const app = await startWith();
  const { rebirthData } = app.appData;
  end(app, RoleType.GhostMini, false, 1);
  expect(rebirthData.BeatLevel).toBe(1);
  end(app, RoleType.GhostMini, false, 2);
  expect(rebirthData.BeatLevel).toBe(1);
});

test('the tasks of the day are stored, and those for one battle begin anew', async () => {
  await loadTables();
  const app = await startWith();
  const { taskData } = app.appData;
  const inOneBattle = new TaskInfo(ConfigData.taskConfigs.get(22));
  const ofTheDay = taskData.taskInfos[1]!;
  taskData.limitTaskInfos[0] = inOneBattle;
  inOneBattle.progress = [4];
  ofTheDay.progress[0] = 1;
  end(app, RoleType.GhostKing, true);
  const stored = JSON.parse(app.localStorageSystem.GetString('task_info')!);
  expect([stored.limitTaskInfos[0].progress, stored.taskInfos[1].progress[0]]).toEqual([[0], 1]);
});

test('what a game brought is kept as soon as it is decided, and comes once more for a video', async () => {
  const { app, host, battle } = await startHunt(RoleType.GhostMini, GameState.Fight);
  const diamonds = (): number => JSON.parse(engine.storage.get('user_info')!)._diamond;
  // diamonds for certain, whatever chance the chests have
  Object.assign(battle.battlePrepareData.GhostMapConfig!, {
    MiniWinRewardList: [KnownItem.Diamonds, KnownItem.DialTicket],
  });
  const before = diamonds();
  battle.bossInfo!.behaviorTree = null;
  battle.ghostData!.battleSurplusTime = 1;
  await host.until(() => diamonds() > before);
  expect(battle.state).toBe(GameState.GhostKingLose);
  const screen = () => app.stage!.getBean(GhostResultSystem)?.getBean(GhostResultMediator);
  await host.until(() => screen()?.isStarted());
  const gain = diamonds() - before;
  expect(gain).toBeGreaterThan(0);
  const { double_btn, btn_win, word_img, rewardList } = screen()!.view;
  expect(word_img.skin).toBe('Texture/Word/won_cn.png');
  await host.until(() => double_btn.visible);
  host.tap(double_btn);
  await host.until(() => !double_btn.visible);
  expect(diamonds() - before).toBe(2 * gain);
  expect(rewardList.cells).toHaveLength(3); // the diamonds and both tickets can be seen
  await host.play(1000 / 60, 60);
  host.tap(btn_win);
  await host.until(() => app.stage!.stageData !== battle);
  expect(diamonds() - before).toBe(2 * gain);
});
