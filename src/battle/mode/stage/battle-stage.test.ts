import { afterEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../../data/config/config-data';
import { JumpType } from '../../../data/config/jump-type';
import { engine } from '../../../engine';
import { LobbyStage } from '../../../lobby';
import { loseFiles, startGame } from '../../../start/fixtures';
import { GameState } from '../../rules/entity/game-state';
import { RebirthStage } from '../campaign';
import { enterBattle } from '../fixtures';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['its scene', /(Battle|Terrace)_\d+\.scene/],
  ['its walkable ground', /config\/Battle_\d+\.json/],
])('a battle that lacks %s leads back, and gives back what was paid', async (_, missing) => {
  const { host, app } = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  loseFiles(missing);
  const tell = vi.spyOn(app.alertSystem, 'show');
  const giveBack = vi.fn();
  app.battlePrepareSystem.RebirthMijing(ConfigData.RebirthBossConfigs.valueList[0]!, giveBack);
  await host.until(() => tell.mock.calls.length);
  expect(app.stage).toBeInstanceOf(RebirthStage);
  expect(giveBack).toHaveBeenCalledOnce();
  app.battlePrepareSystem.prepareArena();
  app.battlePrepareSystem.StartGame();
  await host.until(() => tell.mock.calls.length === 2);
  expect(app.stage).toBeInstanceOf(LobbyStage);
});

test('a battle may be left in the midst of a frame', async () => {
  const game = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  const { host, app } = game;
  app.battlePrepareSystem.prepareArena();
  app.battlePrepareSystem.StartGame();
  await enterBattle(game);
  engine.timers.frameOnce(1, app, () => app.jumpSystem.JumpByJumpType(JumpType.Rebirth));
  host.step();
  expect(app.stage).toBeInstanceOf(RebirthStage);
});

test('a phone may rest at the choice before a fight and at its result, but nothing begins anew', async () => {
  const game = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  game.app.battlePrepareSystem.prepareArena();
  game.app.battlePrepareSystem.StartGame();
  const battle = await enterBattle(game);
  battle.Ranking = 1;
  const isLivelyIn = [GameState.Prepare, GameState.Fight, GameState.Settlement].map((state) => {
    battle.flowData.jumpToState(state);
    return engine.isLively();
  });
  expect([...isLivelyIn, engine.isAtStake]).toEqual([false, true, false, true]);
});
