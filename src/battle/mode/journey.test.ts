import { afterEach, expect, test, vi } from 'vitest';
import { startGame } from '../../start/fixtures';
import { RebirthStage, RebirthSystem } from './campaign';
import { RebirthMediator } from './campaign/rebirth-mediator';
import { enterBattle, fight } from './fixtures';
import { BattleResultRebirthMediator } from './result/battle-result-rebirth-mediator';
import { BattleRsltRankMediator } from './result/battle-rslt-rank-mediator';
import { BattleRsltSystem } from './result/battle-rslt-system';

afterEach(() => vi.restoreAllMocks());

test('a level of the campaign is fought from the map to its result, and the map goes on', async () => {
  const game = await startGame({ Guide: '{"_guideIndex":15}', Rebirth_Data: '{"BeatLevel":1}' });
  const { host, app } = game;
  host.step(1000, 3);
  const map = app.stage!.getBean(RebirthSystem)!.getBean(RebirthMediator)!;
  host.tap(map.secondLevel.btn_flowers);
  host.step(100);
  const battle = await enterBattle(game);
  await fight(game, battle);
  const results = app.stage!.getBean(BattleRsltSystem)!;
  await host.until(() => results.getBean(BattleRsltRankMediator)?.isStarted());
  host.step(1000, 2);
  host.tap(results.getBean(BattleRsltRankMediator)!.view.BtnReward);
  await host.until(() => results.getBean(BattleResultRebirthMediator)?.isStarted());
  const { view } = results.getBean(BattleResultRebirthMediator)!;
  await host.until(() => view.btn_continue.visible || view.btn_again.visible);
  host.step(100, 5); // he sees them
  host.tap(view.btn_continue.visible ? view.btn_continue : view.btn_again);
  expect(app.stage).toBeInstanceOf(RebirthStage);
  expect(app.appData.rebirthData.BeatLevel).toBe(battle.IsWin() ? 2 : 1);
});
