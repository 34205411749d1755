import { afterEach, expect, test, vi } from 'vitest';
import { JumpType } from '../data/config/jump-type';
import { GuideStep } from '../data/guide-step';
import { boardText } from '../lobby/board/fixtures';
import { startGame } from '../start/fixtures';
import { hearStory, isShown, look, open, see } from './fixtures';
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

test.each([
  [
    'two swords that lie apart are laid side by side',
    'MergeWeapon',
    1,
    [0, 0, 1, 0, 1],
    'MergeWeapon',
    [1, 1, 0, 0, 0],
  ],
  ['a single sword gets a double first', 'MergeWeapon', 1, [0, 0, 1], 'BuyWeapon', [0, 0, 1]],
  ['whoever has merged by himself goes on', 'MergeWeapon', 2, [2, 1, 1], 'RebirthGame_2', [2, 1, 1]],
  ['nobody is praised for a bow that he never took', 'RebirthGame_2', 1, [1, 1], 'MergeWeapon', [1, 1]],
] as const)('%s', async (_, stored, level, weapons, step, board) => {
  const game = await comeBack(GuideStep[stored], { merge_info: boardText(level, weapons) });
  await see(game, GuideStep[step]);
  const { slots } = game.app.appData.mergeData;
  expect(board.map((_, i) => (slots[i]!.propItemInfo?.PropId ?? 10000) - 10000)).toEqual(board);
});

test('the press that buys a weapon does not end the tutorial, the next one does', async () => {
  const game = await comeBack(GuideStep.BuyWeapon, { merge_info: boardText(2, [2]) });
  await see(game, GuideStep.BuyWeapon);
  game.host.tap((await open(game, 'Lobby/LobbyView')).buyBtn);
  await see(game, GuideStep.RebirthGame_2);
  await look(game);
  game.host.tap(5, 700); // anywhere
  expect([isShown(game), game.app.appData.guideData.inGuide]).toEqual([false, false]);
});

/** The map after the first night. */
async function openMap() {
  const game = await comeBack(GuideStep.SecondGame, { Rebirth_Data: '{"BeatLevel":1}', isFirstBattle: '1' });
  const { btn_rebirth } = await open(game, 'Lobby/LobbyView');
  await game.host.until(() => canBePressed(btn_rebirth));
  game.host.tap(btn_rebirth);
  return game;
}

test('whoever is quicker than the hand learns to fight, too', async () => {
  const game = await openMap();
  const { host } = game;
  const level = (await open(game, 'Rebirth/Rebirth')).List.cells[0]!.levelItem_2.btn_flowers;
  await host.until(() => canBePressed(level));
  await host.play(100, 5);
  expect(isShown(game)).toBe(false);
  host.tap(level);
  expect(game.app.localStorageSystem.GetString('Guide')).toBe('{"_guideIndex":8}');
  const { skill_icon_0 } = await open(game, 'SelectSkill/SelectSkill');
  await host.until(() => canBePressed(skill_icon_0));
  expect(isShown(game)).toBe(false);
  host.tap(skill_icon_0);
  await see(game, GuideStep.Attack);
});

test('the map leads to the arena until it was fought', async () => {
  const game = await openMap();
  await see(game, GuideStep.SecondGame);
  game.app.appData.guideData.guideIndex = GuideStep.UseSkill; // the line broke in the fight
  game.app.jumpSystem.JumpByJumpType(JumpType.Rebirth);
  await game.host.until(() => !isShown(game));
  await see(game, GuideStep.SecondGame);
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
