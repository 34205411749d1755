import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UINode } from '../engine/ui';
import { startServices, type TestGame } from './fixtures';

let game: TestGame;
let hints: { figure: UINode; pro: UINode; title_img: UINode; tips: UINode } & UINode;

beforeEach(async () => {
  game = await startServices();
  const { transitionSystem, layerSystem } = game.app;
  const added = vi.spyOn(layerSystem, 'addToTopLayer');
  transitionSystem.time = 2;
  transitionSystem.show('Boo');
  hints = added.mock.calls[0]![0] as typeof hints;
});
afterEach(() => vi.restoreAllMocks());

const isShown = () => hints.parent !== null;

test('the bar fills in its time, and the screen stays as long', () => {
  expect(hints.pro.x).toBe(-391);
  game.host.step(500);
  expect(hints.pro.x).toBeCloseTo(391 * (0.25 - 1));
  game.app.transitionSystem.hide();
  game.app.transitionSystem.hide();
  game.host.step(1400);
  expect(isShown()).toBe(true);
  game.host.step(100);
  expect(isShown()).toBe(false);
});

test('the bar never runs ahead of the work', () => {
  game.app.transitionSystem.work = 0.4;
  game.host.step(1000, 3);
  expect(hints.pro.x).toBeCloseTo(391 * (0.4 - 1));
  game.app.transitionSystem.work = 1;
  game.host.step();
  expect(hints.pro.x).toBeCloseTo(0);
});

test('a full bar waits for whoever hides it, and then goes at once', () => {
  game.host.step(1000, 3);
  expect(isShown()).toBe(true);
  game.app.transitionSystem.hide();
  expect(isShown()).toBe(false);
  game.app.transitionSystem.show('no time to wait');
  expect(hints.pro.x).toBe(-391);
  game.app.transitionSystem.hide();
  expect(isShown()).toBe(false);
});

test('showing it again starts anew and forgets that it should go', () => {
  game.host.step(1500);
  game.app.transitionSystem.hide();
  game.app.transitionSystem.show('again', true);
  expect([hints.title_img.visible, hints.tips.visible]).toEqual([false, true]);
  game.host.step(1000, 3);
  expect(isShown()).toBe(true);
});

test('one figure floats on the screen, however often it is shown', async () => {
  vi.spyOn(game.host.engine.assets, 'json').mockResolvedValue({ kind: 'box', animations: [] });
  for (let i = 0; i < 3; i++) game.app.transitionSystem.show();
  await game.host.until(() => hints.figure.children.length);
  game.app.transitionSystem.show();
  await game.host.until(() => game.host.engine.assets.pending === 0);
  expect(hints.figure.children).toHaveLength(1);
});

test('the battle has a screen of its own, which goes with the other', () => {
  const { transitionSystem, layerSystem } = game.app;
  transitionSystem.showBattleLoading();
  const view = vi.mocked(layerSystem.addToTopLayer).mock.lastCall![0];
  game.host.step(1000, 2);
  transitionSystem.hide();
  expect(view.parent).toBeNull();
});
