import { afterEach, expect, test, vi } from 'vitest';
import { RebirthStage } from '../battle/mode/campaign';
import { LobbyStage } from '../lobby';
import { openLobby } from '../lobby/fixtures';
import type { StandInShell } from '../services/bridge/stand-in-shell';
import { startGame } from './fixtures';

afterEach(() => {
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
});

test.each([
  ['nobody has fought yet', {}],
  ['the count of battles is no number', { isFirstBattle: 'many' }],
  ['records are damaged', { merge_info: '{', user_info: 'null', Rebirth_Data: '[]' }],
])('the game begins with the campaign when %s', async (_, stored) => {
  const { app } = await startGame(stored);
  expect(app.stage).toBeInstanceOf(RebirthStage);
});

test('who has finished a battle begins in the lobby, and comes from none', async () => {
  const { app } = await openLobby({ isFirstBattle: '1' });
  expect(app.stage).toBeInstanceOf(LobbyStage);
  expect(app.stage!.stageData.fromBattle).toBe(false);
});

test("the native app's picture goes when the first stage begins", async () => {
  await startGame({}, 'shell=android');
  const shell = globalThis.gameShell as StandInShell;
  expect(shell.isSplashShown).toBe(false);
  expect(shell.calls.map(([name]) => name)).toEqual(expect.arrayContaining(['getDeviceId', 'preloadAd']));
});
