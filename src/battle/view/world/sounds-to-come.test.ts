import { afterAll, expect, test, vi } from 'vitest';
import { startGame } from '../../../start/fixtures';
import { enterBattle, fight } from '../../mode/fixtures';

afterAll(() => vi.restoreAllMocks());

test('whatever is heard in a fight was made ready before it', async () => {
  const game = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  const { audioSystem, battlePrepareSystem } = game.app;
  const ready = new Set<string>();
  const late = new Set<string>();
  vi.spyOn(audioSystem, 'prepare').mockImplementation(async (names) => {
    for (const name of names) ready.add(name);
  });
  vi.spyOn(audioSystem, 'playSound').mockImplementation((name) => {
    if (!ready.has(name)) late.add(name);
  });
  battlePrepareSystem.prepareArena();
  battlePrepareSystem.StartGame();
  await fight(game, await enterBattle(game));
  expect(ready.size).toBeGreaterThan(10);
  expect([...late]).toEqual([]);
});
