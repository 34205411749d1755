import { expect, test } from 'vitest';
import { RebirthStage } from '../battle/mode/campaign';
import { BattlePvPStage, createBattle } from '../battle/mode/stage';
import { GameState } from '../battle/rules/entity/game-state';
import { BattleType } from '../battle/rules/entity/kinds';
import { BattlePrepareData } from '../battle/rules/match/battle-prepare-data';
import { CareerType } from '../data/config/career-type';
import { startWith, textsOf } from '../data/fixtures';
import { LobbyStage } from '../lobby';
import { boardText } from '../lobby/board/fixtures';
import { openLobby } from '../lobby/fixtures';

/** Opens the lobby, lets weapons earn, opens the campaign map, and goes into an arena. */
async function playWith(texts: Record<string, string>) {
  const { app, host } = await openLobby(texts);
  expect(app.stage).toBeInstanceOf(LobbyStage);
  const { coin } = app.appData.userInfo;
  await host.play(1000, 10);
  expect(app.appData.userInfo.coin).not.toBe(coin);
  app.runWithStage(new RebirthStage());
  await host.until(() => app.stage instanceof RebirthStage && app.stage.isStarted());
  await host.play(50, 20);
  const choice = {
    battleType: BattleType.PvP,
    roleCount: 2,
    careerType: CareerType.Warrior,
    trialEquipSkin: 1,
  };
  const battle = createBattle(app, Object.assign(new BattlePrepareData(), choice));
  app.runWithStage(new BattlePvPStage(), battle);
  await host.until(() => battle.state >= GameState.Fight);
  await host.play(50, 20);
  return app;
}

test('the lobby, the campaign map and a battle open whichever records are lost for good', async () => {
  const player = { isFirstBattle: '5', Guide: '{"_guideIndex":15}', merge_info: boardText(20, [20, 19]) };
  const sound = Object.entries(textsOf(await startWith(textsOf(await playWith(player)))));
  for (const [lost, text] of [
    [0, '{'],
    [1, '{'],
    [0, '{}'],
    [1, '{}'],
  ] as const) {
    const texts = sound.map(([key, own], i) => [key, i % 2 === lost ? text : own]);
    await playWith({ ...Object.fromEntries(texts), isFirstBattle: '5' });
  }
});
