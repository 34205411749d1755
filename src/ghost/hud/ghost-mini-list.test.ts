import { expect, test, vi } from 'vitest';
import { RoleType } from '../../battle/rules/entity/kinds';
import { GameState } from '../../battle/rules/match/game-state';
import { startHunt } from '../fixtures';

test.each([
  ['the king hears furniture that talks beside him', RoleType.GhostKing, GameState.Fight, 5, [0.9375]],
  ['but not at the other end of the house', RoleType.GhostKing, GameState.Fight, 25, []],
  ['except while he waits', RoleType.GhostKing, GameState.GhostPrepare, 25, [0.53]],
  ['ghosts keep each other’s secrets', RoleType.GhostMini, GameState.Fight, 5, []],
])('%s', async (_, side, state, distance, volumes) => {
  const { battle, app, pass } = await startHunt(side, state);
  const { playerInfo, entityComponent } = battle;
  for (const ghost of entityComponent.players) ghost.behaviorTree = null;
  const mini = entityComponent.getAllGhostMini().find((ghost) => ghost !== playerInfo)!;
  const { x, z } = playerInfo.moveComponent.pos;
  mini.moveComponent.pos = { x: x + distance, y: 0, z };
  const play = vi.spyOn(app.audioSystem, 'playSound').mockReturnValue(undefined);
  battle.ShowChat(mini.chatComponent!, '...');
  await pass(0.05);
  const giggles = play.mock.calls.filter(([sound]) => sound === 'ghost_king/giggle');
  expect(giggles.map(([, , volume]) => volume)).toEqual(volumes.map((volume) => expect.closeTo(volume, 2)));
});
