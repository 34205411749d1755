/*
 * Opens the developer panel in a started game, brings a battle to the fight and lets chosen
 * fighters cast from the skill view. The role index picks who casts: the player at first, nobody
 * for -1, the third fighter for 2. The last part presses the cooldown button twice and reads the
 * rate of that third fighter.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../app/config';
import { enterBattle } from '../../battle/mode/fixtures';
import { GameState } from '../../battle/rules/entity/game-state';
import { findView } from '../../engine/ui';
import { startGame } from '../../start/fixtures';

// The flag is shared by the whole program, so it would stay on for later tests.
afterEach(() => {
  GlobalConfig.openGm = false;
  vi.restoreAllMocks();
});

test('a fighter casts what his slots hold, whatever the cooldown', async () => {
  const game = await startGame({ Guide: '{"_guideIndex":15}' });
  const { host, app } = game;
  GlobalConfig.openGm = true;
  host.engine.keys.up.run('F4');
  await host.until(() => findView(host.engine.stage, 'GM/GMView'));
  app.battlePrepareSystem.prepareArena();
  app.battlePrepareSystem.StartGame();
  const battle = await enterBattle(game);
  await host.until(() => {
    // Pushes on only out of the preparation; the condition is asked again until the fight has
    // begun.
    if (battle.isThisState(GameState.Prepare)) battle.flowData.GoNextState();
    return battle.isThisState(GameState.Fight);
  });
  findView(host.engine.stage, 'GM/GMView')!.btnBossSkillTest.clickHandler!();
  await host.until(() => findView(host.engine.stage, 'GM/BossSkillTest'));
  const view = findView(host.engine.stage, 'GM/BossSkillTest')!;
  const { players } = battle.entityComponent;
  // Gives the place of the first fighter who attacks in either way, or -1 if nobody does.
  const casting = () =>
    players.findIndex(
      ({ statusComponent: { isNormalAttacking, isSkillAttacking } }) => isNormalAttacking || isSkillAttacking,
    );
  // Without behavior trees nobody attacks of his own accord, so what casting finds comes from the
  // buttons.
  for (const player of players) player.behaviorTree = null;

  view.boss_skill_1.clickHandler!();
  expect(casting()).toBe(players.indexOf(battle.playerInfo));
  // The player's cast must be over, or the check for -1 below would still find him.
  await host.until(() => casting() < 0);
  view.roleIndex.text = '-1';
  view.boss_skill_0.clickHandler!();
  expect(casting()).toBe(-1);
  host.step(1000);
  view.roleIndex.text = '2';
  view.boss_skill_0.clickHandler!();
  expect(casting()).toBe(2);

  const { cdReduceRate } = players[2]!.attributeComponent;
  // The button switches back and forth: the first press sets 1,000,000, the second returns to 0.
  const values = [1, 2].map(() => {
    host.step(1000);
    view.btn_noCd.clickHandler!();
    return cdReduceRate.buffValue;
  });
  expect(values).toEqual([1_000_000, 0]);
});
