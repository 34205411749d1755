import { afterEach, expect, test, vi } from 'vitest';
import { JumpType } from '../data/config/jump-type';
import { GuideStep } from '../data/guide-step';
import { startGame } from '../start/fixtures';
import { hearStory, isShown, open, see } from './fixtures';
import { canBePressed } from './reach';

afterEach(() => vi.restoreAllMocks());

/** A player who has left the game at a step in the lobby, and comes back. */
const comeBack = (step: number, more: Record<string, string> = {}) =>
  startGame({
    Guide: `{"_guideIndex":${step}}`,
    Rebirth_Data: '{"BeatLevel":2}',
    isFirstBattle: '2',
    ...more,
  });

test('whoever skips the first step is free at once, and for good', async () => {
  const game = await startGame();
  const { host, app } = game;
  const reports = vi.spyOn(app.cpsSystem, 'EventRequest');
  await hearStory(game);
  await see(game, GuideStep.StartGame);
  const map = await open(game, 'Rebirth/Rebirth');
  expect(() => host.tap(map.btn_close)).toThrow("can't be pressed");
  host.tap(host.engine.stage.find('skip')!);
  expect([isShown(game), map.List.scrollEnabled]).toEqual([false, true]);
  expect(reports.mock.calls.map(([code]) => code)).toEqual(
    expect.arrayContaining(['guide_skip_2', 'guide_15']),
  );
  expect(app.localStorageSystem.GetString('Guide')).toBe('{"_guideIndex":15}');
  host.tap(map.btn_close);
  await open(game, 'Lobby/LobbyView');
});

test('whoever was caught in his first battle is led into it once more', async () => {
  const game = await startGame();
  const { app, host } = game;
  await hearStory(game);
  await see(game, GuideStep.StartGame);
  app.appData.guideData.guideIndex = GuideStep.SecondGame; // the result ends the battle's lessons
  app.jumpSystem.JumpByJumpType(JumpType.Rebirth);
  await host.until(() => !isShown(game));
  await hearStory(game);
  await see(game, GuideStep.StartGame);
});

test('so is whoever closed the game after that', async () => {
  const game = await comeBack(GuideStep.SecondGame, { Rebirth_Data: '{"BeatLevel":0}', isFirstBattle: '1' });
  const { btn_rebirth } = await open(game, 'Lobby/LobbyView');
  await game.host.until(() => canBePressed(btn_rebirth)); // the loading screen goes first
  game.host.tap(btn_rebirth);
  await hearStory(game);
  await see(game, GuideStep.StartGame);
});

test('a step in the lobby comes again after a restart', async () => {
  const game = await comeBack(GuideStep.BuyWeapon);
  await see(game, GuideStep.BuyWeapon);
});

test('merging is passed over where there is no pair', async () => {
  const game = await comeBack(GuideStep.MergeWeapon);
  await see(game, GuideStep.RebirthGame_2);
  game.host.tap(5, 700); // anywhere
  expect([isShown(game), game.app.appData.guideData.inGuide]).toEqual([false, false]);
});

test('a step gives way to what lies over its target, and to the lack of money', async () => {
  const game = await comeBack(GuideStep.BuyWeapon);
  const { host, app } = game;
  await see(game, GuideStep.BuyWeapon);
  const { userInfo } = app.appData;
  const { coin } = userInfo;
  const shown = ['0', coin].map((amount) => {
    userInfo.coin = amount;
    userInfo.commit();
    host.step();
    return isShown(game);
  });
  expect(shown).toEqual([false, true]);
  app.alertSystem.show('the line is gone');
  host.step();
  expect(isShown(game)).toBe(false);
});
