import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CareerType } from '../../../data/config/career-type';
import { ConfigData } from '../../../data/config/config-data';
import { SkinState } from '../../../data/records/weapon-skin-data';
import { type Game, startGame } from '../../../start/fixtures';
import { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { enterBattle } from '../fixtures';
import { BattleModelMediator } from './battle-model-mediator';
import { BattleModelSystem } from './battle-model-system';
import type { BattlePrepareSystem } from './battle-prepare-system';
import { WeaponSkinTrialMediator } from './weapon-skin-trial-mediator';
import { WeaponSkinTrialSystem } from './weapon-skin-trial-system';

const day = 24 * 60 * 60 * 1000;

let game: Game;
let prepare: BattlePrepareSystem;

beforeEach(async () => {
  game = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  prepare = game.app.battlePrepareSystem;
  game.host.step(1000, 3);
  const { systemStack } = game.app.stage!;
  while (systemStack[0]) game.app.stage!.removeBean(systemStack[0]); // greetings would lie over what is pressed
});
afterEach(() => vi.restoreAllMocks());

/** Lets the next draws of chance give these numbers, from 0 to 1. */
const draw = (...numbers: number[]) => {
  const next = vi.spyOn(game.host.engine.random, 'next');
  for (const number of numbers) next.mockReturnValueOnce(number);
};

test.each([
  [3, 0],
  [2, 110],
  [-2, 110],
  [-3, 999],
])('a ghost after %i wins in a row is sensed after %i seconds', (wins, seconds) => {
  const { userInfo } = game.app.appData;
  for (let i = 0; i < Math.abs(wins); i++) wins > 0 ? userInfo.ghostWin() : userInfo.ghostLose();
  const battle = Object.assign(new BattlePrepareData(), { GhostMapId: 1 });
  expect(prepare.getAddTipListTime(battle)).toBe(seconds);
});

test.each([
  ['on the first day', 0, 15, false],
  ['from the second day on', 1, 15, true],
  ['not while the tutorial runs', 1, 14, false],
])('the kinds of arenas are open %s', (_, days, guideIndex, isOpen) => {
  const { userInfo, guideData } = game.app.appData;
  userInfo.registTime = Date.now() - days * day;
  guideData.guideIndex = guideIndex;
  expect(prepare.IsOpenBattleModel()).toBe(isOpen);
});

test('a weapon skin is offered in about half of all cases, and never without a locked one', () => {
  draw(0.4899, 0.49);
  expect([prepare.IsWeaponSkinTrail(), prepare.IsWeaponSkinTrail()]).toEqual([true, false]);
  for (const skin of game.app.appData.weaponSkinData.weaponSkins.valueList) skin.state = SkinState.Unlocked;
  draw(0);
  expect(prepare.IsWeaponSkinTrail()).toBe(false);
  game.app.appData.roleData.role.equipInfos[0]!.itemInfo = null;
  expect(prepare.getWeaponSkinTrialConfig()).toBeUndefined();
});

test('a weapon skin that was tried is worn in the battle, and leaves a piece', async () => {
  const { host, app } = game;
  draw(0);
  prepare.BattelPvP();
  const pop_up = () => app.stage!.getBean(WeaponSkinTrialSystem)?.getBean(WeaponSkinTrialMediator);
  await host.until(() => pop_up()?.isStarted());
  host.step(1000);
  const skin = app.stage!.getBean(WeaponSkinTrialSystem)!.systemData.trialconfig.ID;
  host.tap(pop_up()!.view.btn_trial);
  const battle = await enterBattle(game);
  expect(battle.playerInfo.modelComponent.weaponSkinInfo!.ID).toBe(skin);
  expect(app.appData.itemData.GetItemByConfigId(ConfigData.skinConfigs.get(skin)!.PartId)!.count).toBe(1);
  expect(app.appData.lobbyEntryData.io_game_count).toBe(1);
});

test('the hint about more arenas changes once all are open, and the chosen one is fought', async () => {
  const { host, app } = game;
  app.appData.userInfo.registTime = 0;
  const screen = () => app.stage!.getBean(BattleModelSystem)?.getBean(BattleModelMediator);
  const hints: string[] = [];
  for (const dan of [14, 15]) {
    app.appData.userInfo.Dan = dan;
    prepare.BattelPvP();
    await host.until(() => screen()?.isStarted());
    host.step(1000);
    hints.push(screen()!.view.text_dan.text);
    if (dan === 14) host.tap(screen()!.view.btn_close);
  }
  expect(hints).toEqual(['段位越高，战场越多', '战场全开，越难宝物越多']);
  draw(1);
  host.tap(screen()!.view.LevelList.cells[2]!.btn);
  const { battlePrepareData, mapInfo } = await enterBattle(game);
  expect([battlePrepareData.PVPLevel, mapInfo.pvpConfig!.ID]).toEqual([3, 215]);
});

test('only arenas that are open can be chosen, and two presses start one battle', async () => {
  const { host, app } = game;
  app.appData.userInfo.registTime = 0;
  app.appData.userInfo.Dan = 7;
  prepare.BattelPvP();
  const screen = () => app.stage!.getBean(BattleModelSystem)?.getBean(BattleModelMediator);
  await host.until(() => screen()?.isStarted());
  const { view } = screen()!;
  expect(view.LevelList.cells.map(({ lock }) => lock.visible)).toEqual([false, false, true]);
  const tips = vi.spyOn(app.tipsSystem, 'show');
  host.tap(view.LevelList.cells[2]!.btn);
  expect(tips).toHaveBeenCalledOnce();
  host.tap(view.item1);
  host.step(1000);
  host.tap(view.CareerList.cells[1]!.btn);
  expect(tips).toHaveBeenCalledTimes(2);
  draw(1);
  host.tap(view.CareerList.cells[0]!.btn);
  prepare.StartGame();
  const { battlePrepareData } = await enterBattle(game);
  expect(battlePrepareData.careerType).toBe(CareerType.Warrior);
  expect(app.appData.lobbyEntryData.io_game_count).toBe(1);
});
