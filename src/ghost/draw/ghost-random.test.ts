/*
 * Opens the screen of the draw, taps nothing, and watches the hand while time is stepped.
 */
import { expect, test } from 'vitest';
import { openLobby } from '../../lobby/fixtures';
import { GhostRandomMediator } from './ghost-random-mediator';
import { GhostRandomSystem } from './ghost-random-system';

test('a hand shows the whirl to whoever waits three seconds before the draw', async () => {
  const { host, app } = await openLobby({ Guide: '{"_guideIndex":15}' });
  const system = new GhostRandomSystem();
  app.stage!.addSystem(system);
  await host.until(() => system.isStarted());
  const { hand } = system.getBean(GhostRandomMediator)!.view;
  // Two steps make 2000 ms, short of the hint's 3000; the third step reaches it.
  host.step(1000, 2);
  expect(hand.visible).toBe(false);
  host.step(1000, 1);
  expect(hand.visible).toBe(true);
});
