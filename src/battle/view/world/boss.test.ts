import { expect, test } from 'vitest';
import { BattleType } from '../../rules/entity/kinds';
import { GameState } from '../../rules/match/game-state';
import { watchBattle } from './fixtures';

test('before the fight the camera shows the boss, then glides to the player and lets the battle go on once', async () => {
  const { battle, host } = await watchBattle(BattleType.Boss, GameState.BossShow);
  const { bossInfo, playerInfo, camera } = battle;
  const way = () =>
    [bossInfo!, playerInfo].map(({ moveComponent: { pos } }) =>
      Math.round(Math.hypot(camera!.position.x - pos.x, camera!.position.z + 20.1 - pos.z)),
    );
  const [, distance] = way();
  await host.play(1000 / 60, 170);
  expect(way()).toEqual([0, distance]);
  expect(battle.state).toBe(GameState.BossShow);
  await host.play(1000 / 60, 30);
  expect(way()[0]).toBeGreaterThan(0);
  await host.until(() => battle.state !== GameState.BossShow);
  expect(way()[1]).toBe(0);
  expect(battle.state).toBe(GameState.GameStarAction);
});
