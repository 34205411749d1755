/*
 * Puts the player into a quiet hunt as king or mini, lets another mini chat, and compares the
 * volumes of the giggles that reach playSound; an empty list stands for silence. Each row sets the
 * role, the state, how far off the speaker is and how far the others are.
 */
import { expect, test, vi } from 'vitest';
import { GameState } from '../../battle/rules/entity/game-state';
import { RoleType } from '../../battle/rules/entity/kinds';
import { startQuietHunt } from '../fixtures';

const { GhostKing, GhostMini } = RoleType;
const { Fight, GhostPrepare } = GameState;

test.each([
  ['the king hears furniture that talks beside him', GhostKing, Fight, 5, 5, [0.9375]],
  ['but not at the other end of the house', GhostKing, Fight, 25, 5, []],
  ['unless nobody else is near', GhostKing, Fight, 25, 25, [0.53]],
  ['or he still waits', GhostKing, GhostPrepare, 25, 5, [0.53]],
  ['ghosts keep each other’s secrets', GhostMini, Fight, 5, 5, []],
])('%s', async (_, side, state, distance, others, volumes) => {
  const { battle, app, pass } = await startQuietHunt(side, state);
  const { playerInfo, entityComponent } = battle;
  const minis = entityComponent.getAllGhostMini().filter((ghost) => ghost !== playerInfo);
  const { x, z } = playerInfo.moveComponent.pos;
  // The first mini is the speaker. With 25 for it and 5 for the rest the king has company, so the
  // giggle comes from its place and is too far off.
  for (const [i, { moveComponent }] of minis.entries())
    moveComponent.pos = { x: x + (i === 0 ? distance : others), y: 0, z };
  const play = vi.spyOn(app.audioSystem, 'playSound').mockReturnValue(undefined);
  battle.ShowChat(minis[0]!.chatComponent!, '...');
  await pass(0.05);
  const giggles = play.mock.calls.filter(([sound]) => sound === 'ghost_king/giggle');
  expect(giggles.map(([, , volume]) => volume)).toEqual(volumes.map((volume) => expect.closeTo(volume, 2)));
});
