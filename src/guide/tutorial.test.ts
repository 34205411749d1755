import { afterEach, expect, test, vi } from 'vitest';
import { drawFrom } from '../app/utils/random';
import { enterBattle } from '../battle/mode/fixtures';
import type { BattleData } from '../battle/rules/match/battle-data';
import { GameState } from '../battle/rules/match/game-state';
import { players } from '../battle/rules/simulation/players';
import { GuideStep } from '../data/guide-step';
import { findView, type UINode, type ViewOf } from '../engine/ui';
import { type Game, startGame } from '../start/fixtures';
import { GuideOverlay } from './guide-overlay';
import { canBePressed } from './reach';

afterEach(() => vi.restoreAllMocks());

let game: Game;

const overlayIn = (node: UINode): boolean => node instanceof GuideOverlay || node.children.some(overlayIn);
/** Waits for a step to be shown. */
async function see(step: GuideStep): Promise<void> {
  const { host, app } = game;
  await host.until(() => app.appData.guideData.guideIndex === step && overlayIn(host.engine.stage), 60_000);
}

async function find<Path extends string>(path: Path): Promise<ViewOf<Path>> {
  const view = () => findView(game.host.engine.stage, path);
  await game.host.until(view, 60_000);
  return view()!;
}

test('a newcomer is led from the first picture to a new weapon', async () => {
  game = await startGame();
  const { host, app } = game;
  const { guideData } = app.appData;
  const story = await find('TextDelayShow/TextDelayShow');
  await host.until(() => story.btn_close.visible);
  host.tap(story.btn_close);

  await see(GuideStep.StartGame);
  let map = await find('Rebirth/Rebirth');
  host.tap(map.List.cells[0]!.levelItem_1.btn_dan);
  const dialog = await find('Rebirth/StoryDialog');
  await see(GuideStep.StartChallenge);
  host.tap(dialog.start_btn);

  const hiding = await enterBattle(game);
  let hud = await find('Battle/BattleView');
  await see(GuideStep.MoveToHide);
  expect(hiding.entityComponent.isPause).toBe(true);
  const { x, y } = hud.Handler.localToGlobal(50, 50);
  host.press(x, y);
  host.move(x, y - 40);
  host.step();
  expect(hiding.playerInfo.statusComponent.isMove).toBe(1);
  host.release(x, y - 40);
  await see(GuideStep.RotateCamera);
  await see(GuideStep.Transform);
  host.tap(hud.SkillBtn_0);
  await see(GuideStep.UseObserve);
  host.tap(hud.SkillBtn_1);
  await play(hiding);
  const caught = await find('Ghost/GhostRslt');
  await host.until(() => caught.btn_win.visible);
  host.tap(caught.btn_win);

  await see(GuideStep.SecondGame);
  map = await find('Rebirth/Rebirth');
  host.tap(map.List.cells[0]!.levelItem_2.btn_flowers);
  const fight = await enterBattle(game);
  hud = await find('Battle/BattleView');
  await see(GuideStep.SelectSkill);
  host.tap((await find('SelectSkill/SelectSkill')).btn_free);
  await see(GuideStep.Attack);
  host.tap(hud.SkillBtn_0);
  await see(GuideStep.UseSkill);
  host.tap(hud.SkillBtn_1);
  await play(fight, GuideStep.SkillUp);
  await see(GuideStep.SkillUp);
  host.tap(hud.SkillIcon_1);
  await play(fight);
  const ranking = await find('BattleResult/BattleRsltRank');
  await host.until(() => ranking.BtnReward.scaleX === 1);
  host.tap(ranking.BtnReward);
  const result = await find('BattleResult/BattleRsltRebirth');
  const home = () => [result.btn_toLobby, result.btn_addFighting].find(({ visible }) => visible);
  await host.until(home);
  expect([result.btn_continue.visible, result.btn_again.visible]).toEqual([false, false]);
  host.tap(home()!);

  await see(GuideStep.BuyWeapon);
  const lobby = await find('Lobby/LobbyView');
  host.tap(lobby.buyBtn);
  await see(GuideStep.MergeWeapon);
  const [from, to] = [lobby.Slot_0, lobby.Slot_1].map((slot) => slot.localToGlobal(80, 60));
  host.press(from!.x, from!.y);
  host.move(to!.x, to!.y);
  host.release(to!.x, to!.y);
  const weapon = await find('Reward/NewWeaponReward');
  await host.until(() => canBePressed(weapon.btnContinue));
  host.tap(weapon.btnContinue);
  await see(GuideStep.RebirthGame_2);
  host.tap(lobby.btn_rebirth);
  expect([guideData.inGuide, app.localStorageSystem.GetInt('isFirstBattle')]).toEqual([false, 1]);
  await host.until(() => findView(host.engine.stage, 'Rebirth/Rebirth'));
}, 240_000);

/** Somebody plays for the newcomer until a step comes, or the battle is over. */
async function play(battle: BattleData, until?: GuideStep): Promise<void> {
  const act = players.good(battle.playerInfo);
  const { host, app } = game;
  await host.until(() => {
    if (battle.isThisState(GameState.Fight)) drawFrom(battle.random, act);
    const isShown = app.appData.guideData.guideIndex === until && overlayIn(host.engine.stage);
    return isShown || battle.isThisState(GameState.Settlement);
  }, 600_000);
}
