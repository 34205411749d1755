/*
 * Presses the developer panel's buttons in a started game and checks what they change in the
 * records, the messages and a battle. Before each test a new game starts, tips are caught in
 * `toasts` instead of being shown, and F4 with a tap on `BtnGM` opens the panel. The helpers share
 * `game`, `view` and `toasts`, which are filled anew each time. `GlobalConfig` and `GMConfig`
 * outlive a game, so they are set back after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig, LanguageType } from '../../app/config';
import { enterBattle } from '../../battle/mode/fixtures';
import { GameState } from '../../battle/rules/entity/game-state';
import { CareerType } from '../../data/config/career-type';
import { AppData } from '../../data/records/app-data';
import { GMConfig } from '../../data/records/gm-data';
import type { Button, Label, ViewOf } from '../../engine/ui';
import { findView } from '../../engine/ui';
import { type Game, startGame } from '../../start/fixtures';

type Panel = ViewOf<'GM/GMView'>;

let game: Game;
let view: Panel;
let toasts: string[];

beforeEach(async () => {
  game = await startGame({ Guide: '{"_guideIndex":15}' });
  toasts = [];
  vi.spyOn(game.app.tipsSystem, 'show').mockImplementation((text) => void toasts.push(text));
  await openPanel();
});
afterEach(() => {
  GlobalConfig.openGm = false;
  Object.assign(GMConfig, { AI_COUNT: 0, AI_Career: CareerType.All });
  vi.restoreAllMocks();
});

/**
 * The view is not there at once after the key, so this waits until it is found on the stage. Its
 * plane starts hidden, hence the tap at the end.
 */
async function openPanel(): Promise<void> {
  const { host } = game;
  host.step(1000, 3);
  host.engine.keys.up.run('F4');
  const panel = () => findView(host.engine.stage, 'GM/GMView');
  await host.until(panel);
  view = panel()!;
  host.tap(view.BtnGM);
}

/**
 * Calls the handler directly, so a button can be pressed wherever it is and whether or not it can
 * be seen.
 */
const press = (button: Button) => button.clickHandler!();

function type(
  field: 'inputGold' | 'inputEquip' | 'inputAICount' | 'languageInput' | 'suitInput',
  text: string,
) {
  view[field].text = text;
}

test('F4 opens one panel on a stage, and the next battle brings its own', async () => {
  const { host, app } = game;
  // The second F4, as `openPanel` has already pressed it once. It must not add another panel.
  host.engine.keys.up.run('F4');
  await host.play(16, 5);
  // Without a `GlobalSystem` the list stays empty, and the length check below fails.
  const panels = app.stage!.GlobalSystem
    ? [...host.engine.stage.children].flatMap((layer) => layer.children)
    : [];
  expect(panels.filter((each) => 'plane' in each)).toHaveLength(1);
  expect(view.plane.visible).toBe(true);
});

// 500 and 12.5 make 512.5, written with ten decimals. An empty field changes nothing and stays
// silent, while text that is no plain number is answered with a message.
test.each([
  ['12.5', '512.5000000000', []],
  ['', '500', []],
  ['12a', '500', ['请输入数字']],
  ['-5', '500', ['请输入数字']],
])('typed coins %j make %s', (text, coins, says) => {
  game.app.appData.userInfo.coin = '500';
  type('inputGold', text);
  press(view.BtnGold);
  expect([game.app.appData.userInfo.coin, toasts]).toEqual([coins, says]);
});

// Each row looks for item 20008, so undefined means that the player has none of it.
test.each([
  ['20008,3', 3],
  ['20008', undefined],
  ['20008,x', undefined],
  ['1,1', undefined],
])('typed goods %j give %s', (text, count) => {
  type('inputEquip', text);
  press(view.BtnEquip);
  expect(game.app.appData.itemData.GetItemByConfigId(20008)?.count).toBe(count);
});

// The first press of each button reaches 54 and 40, and the second must leave them there.
test('dan and level stop at the last one', () => {
  const { userInfo } = game.app.appData;
  Object.assign(userInfo, { Dan: 53, level: 39 });
  for (const button of [view.BtnDan, view.BtnDan, view.BtnLevel, view.BtnLevel]) press(button);
  expect([userInfo.Dan, userInfo.level]).toEqual([54, 40]);
});

test('a suit is unlocked once', () => {
  type('suitInput', '101');
  const count = () => game.app.appData.itemData.items.length;
  const before = count();
  press(view.BtnUnlockSuit);
  const after = count();
  press(view.BtnUnlockSuit);
  // `x` becomes NaN, which no suit has as its id, so the third press brings the third message.
  type('suitInput', 'x');
  press(view.BtnUnlockSuit);
  expect([after > before, count() === after]).toEqual([true, true]);
  expect(toasts).toEqual(['套装已解锁', '套装已是解锁状态', '没有这个套装']);
});

// 0 and 4 lie just outside the range, and the empty field counts as 0. That makes three refusals
// before 3 is taken and stored.
test('only languages that exist can be chosen', () => {
  for (const text of ['0', '4', '', '3']) {
    type('languageInput', text);
    press(view.BtnLanguage);
  }
  expect(toasts).toEqual(Array(3).fill('尚未配置这个语言'));
  expect(AppData.languageData.languageType).toBe(LanguageType.en);
  expect(game.app.localStorageSystem.GetInt('languageData')).toBe(3);
});

// `BtnLevel` sends a save after the clearing, and that save must not bring `user_info` back.
test('after all was forgotten, nothing is stored any more', () => {
  press(view.BtnClearData);
  press(view.BtnLevel);
  expect(game.app.localStorageSystem.GetString('user_info')).toBeNull();
});

// The careers go round, so the fourth press shows the first label again. `2.5` is not a whole
// number and leaves the count at 0.
test('opponents come in each career and in any number', () => {
  const labels = [1, 2, 3, 4].map(() => {
    press(view.BtnAICareer);
    return (view.BtnAICareer.children[0] as Label).text;
  });
  expect(labels).toEqual(['AI-战士', 'AI-法师', 'AI-弓手', 'AI-战士']);
  for (const [text, count] of [
    ['2.5', 0],
    ['4', 4],
  ] as const) {
    type('inputAICount', text);
    press(view.BtnAICount);
    expect(GMConfig.AI_COUNT).toBe(count);
  }
});

test('in a battle a press gives a level, and another wins it', async () => {
  const { app, host } = game;
  GMConfig.AI_COUNT = 3;
  GMConfig.AI_Career = CareerType.Archer;
  app.battlePrepareSystem.prepareArena();
  app.battlePrepareSystem.StartGame();
  const battle = await enterBattle(game);
  const { playerInfo, entityComponent } = battle;
  const opponents = entityComponent.players.filter((each) => each !== playerInfo);
  expect(opponents.map(({ roleConfig }) => roleConfig.Career)).toEqual(Array(3).fill(CareerType.Archer));
  await host.until(() => {
    // Pushes the flow on at each look while the battle is still preparing, so the test need not
    // sit that time out.
    if (battle.isThisState(GameState.Prepare)) battle.flowData.GoNextState();
    return battle.isThisState(GameState.Fight);
  });
  // The battle's stage has a panel of its own, so the one found in `beforeEach` no longer serves.
  view = findView(host.engine.stage, 'GM/GMView')!;
  press(view.BtnExp);
  expect(playerInfo.currentAttribute.level).toBe(2);
  press(view.BtnStopAI);
  expect(opponents.every(({ isPause }) => isPause)).toBe(true);
  press(view.BtnKill);
  expect([battle.Ranking, battle.state]).toEqual([1, GameState.Settlement]);
  // The winner stands first and the others follow in reverse: opponents A, B, C give player, C, B,
  // A.
  expect(battle.rankArray).toEqual([playerInfo, ...[...opponents].reverse()]);
});
