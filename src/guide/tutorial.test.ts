import { afterEach, expect, test, vi } from 'vitest';
import { drawFrom } from '../app/utils/random';
import { enterBattle } from '../battle/mode/fixtures';
import { GameState } from '../battle/rules/entity/game-state';
import type { BattleData } from '../battle/rules/match/battle-data';
import { gainExp } from '../battle/rules/match/loot/drops';
import { players } from '../battle/rules/simulation/players';
import { GuideStep } from '../data/guide-step';
import { findView } from '../engine/ui';
import { type Game, startGame } from '../start/fixtures';
import { hearStory, look, open, see } from './fixtures';
import { canBePressed } from './reach';

afterEach(() => vi.restoreAllMocks());

let game: Game;

test('a newcomer is led from the first picture to a new weapon', async () => {
  game = await startGame();
  const { host, app } = game;
  const { guideData } = app.appData;
  await hearStory(game);

  await see(game, GuideStep.StartGame);
  let map = await open(game, 'Rebirth/Rebirth');
  host.tap(map.List.cells[0]!.levelItem_1.btn_dan);
  const dialog = await open(game, 'Rebirth/StoryDialog');
  await see(game, GuideStep.StartChallenge);
  host.tap(dialog.start_btn);

  const hiding = await enterBattle(game);
  let hud = await open(game, 'Battle/BattleView');
  await see(game, GuideStep.MoveToHide);
  expect(hiding.entityComponent.isPause).toBe(true);
  const { x, y } = hud.Handler.localToGlobal(50, 50);
  host.press(x, y);
  host.move(x, y - 40);
  host.step();
  expect(hiding.playerInfo.statusComponent.isMove).toBe(1);
  host.release(x, y - 40);
  await see(game, GuideStep.RotateCamera);
  await see(game, GuideStep.Transform);
  host.tap(hud.SkillBtn_0);
  await see(game, GuideStep.UseObserve);
  host.tap(hud.SkillBtn_1);
  hiding.bossInfo!.isPause = true; // so that nobody is caught
  const writing = vi.spyOn(host.engine.storage, 'setAll');
  await play(hiding);
  const caught = await open(game, 'Ghost/GhostRslt');
  // whenever the game is closed, the level counts as often as the battle
  const [together] = writing.mock.calls.find(([texts]) => texts.has('Rebirth_Data'))!;
  expect(together.get('isFirstBattle')).toBe('1');
  await host.until(() => caught.btn_win.visible);
  host.tap(caught.btn_win);

  await see(game, GuideStep.SecondGame);
  map = await open(game, 'Rebirth/Rebirth');
  host.tap(map.List.cells[0]!.levelItem_2.btn_flowers);
  const fight = await enterBattle(game);
  hud = await open(game, 'Battle/BattleView');
  await see(game, GuideStep.SelectSkill);
  host.tap((await open(game, 'SelectSkill/SelectSkill')).btn_free);
  await see(game, GuideStep.Attack);
  host.tap(hud.SkillBtn_0);
  await see(game, GuideStep.UseSkill);
  host.tap(hud.SkillBtn_1);
  gainExp(fight.playerInfo, fight.playerInfo.currentAttribute.maxExp);
  await see(game, GuideStep.SkillUp);
  host.tap(hud.SkillIcon_1);
  await play(fight);
  const ranking = await open(game, 'BattleResult/BattleRsltRank');
  await host.until(() => ranking.BtnReward.scaleX === 1);
  host.tap(ranking.BtnReward);
  const result = await open(game, 'BattleResult/BattleRsltRebirth');
  const home = () => [result.btn_toLobby, result.btn_addFighting].find(({ visible }) => visible);
  await host.until(home);
  expect([result.btn_continue.visible, result.btn_again.visible]).toEqual([false, false]);
  await look(game);
  host.tap(home()!);

  await see(game, GuideStep.BuyWeapon);
  const lobby = await open(game, 'Lobby/LobbyView');
  host.tap(lobby.buyBtn);
  await see(game, GuideStep.MergeWeapon);
  const [from, to] = [lobby.Slot_0, lobby.Slot_1].map((slot) => slot.localToGlobal(80, 60));
  host.press(from!.x, from!.y);
  host.move(to!.x, to!.y);
  host.release(to!.x, to!.y);
  const weapon = await open(game, 'Reward/NewWeaponReward');
  await host.until(() => canBePressed(weapon.btnContinue));
  host.tap(weapon.btnContinue);
  await see(game, GuideStep.RebirthGame_2);
  await look(game);
  host.tap(lobby.btn_rebirth);
  expect([guideData.inGuide, app.localStorageSystem.GetInt('isFirstBattle')]).toEqual([false, 1]);
  await host.until(() => findView(host.engine.stage, 'Rebirth/Rebirth'));
}, 240_000);

/** Somebody plays for the newcomer until the battle is over. */
async function play(battle: BattleData): Promise<void> {
  const act = players.good(battle.playerInfo);
  await game.host.until(() => {
    if (battle.isThisState(GameState.Fight)) drawFrom(battle.random, act);
    return battle.isThisState(GameState.Settlement);
  }, 600_000);
}
