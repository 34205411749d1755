import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ImageNode, type Touch, type UINode } from '../../engine/ui';
import { startServices, type TestGame } from '../fixtures';

let game: TestGame;
beforeEach(async () => {
  game = await startServices();
});
afterEach(() => vi.restoreAllMocks());

function picture(x: number, y: number): ImageNode {
  return Object.assign(new ImageNode(), { touch: 'on' }).resize(100, 60).pos(x, y);
}

test('layers keep their order, and let touches through where they are empty', () => {
  const { layerSystem } = game.app;
  const { stage } = game.host.engine;
  const [popup, screen, view] = [picture(0, 0), picture(50, 0), picture(100, 0)] as const;
  layerSystem.addToTopLayer(popup);
  layerSystem.addToModuleLayer(screen);
  layerSystem.addToBackLayer(view);
  expect([75, 125, 175].map((x) => stage.pick(x, 10))).toEqual([popup, screen, view]);
  expect(stage.pick(300, 10)).toBeNull();
});

test('a picture is dragged by one finger to whatever lies under it', () => {
  const { dragSystem, layerSystem } = game.app;
  const { stage } = game.host.engine;
  const [weapon, slot] = [picture(0, 0), picture(400, 400)] as const;
  for (const node of [weapon, slot]) layerSystem.addToModuleLayer(node);
  const ends: UINode[] = [];
  weapon.on('down', null, (touch: Touch) =>
    dragSystem.startDrag(weapon, touch, ({ target }) => {
      dragSystem.stopDrag();
      ends.push(target);
    }),
  );
  const copy = () => stage.children.find((child) => child instanceof ImageNode);

  game.host.press(10, 10);
  expect([copy()?.x, copy()?.y]).toEqual([-40, -20]);
  game.host.move(450, 430);
  expect([copy()?.x, copy()?.y]).toEqual([400, 400]);
  game.host.press(600, 900, 2);
  game.host.release(600, 900, 2);
  expect(ends).toEqual([]);
  game.host.release(450, 430);
  expect(ends).toEqual([slot]);
  expect(copy()).toBeUndefined();

  game.host.press(10, 10);
  stage.touches.loseAll();
  expect(ends).toHaveLength(2);
});
