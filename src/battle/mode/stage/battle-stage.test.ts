import { afterEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../../data/config/config-data';
import { LobbyStage } from '../../../lobby';
import { loseFiles, startGame } from '../../../start/fixtures';
import { RebirthStage } from '../campaign';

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
