import { expect, test } from 'vitest';
import { Box } from './box';
import { ImageNode } from './image';
import { pictures } from './pictures';
import { Stage } from './stage';

pictures.add('wall.png', { width: 10, height: 10 });

/** A screen as high and wide as the stage. */
function openScreen(layer: Box, skin: string): Box {
  const screen = layer.addChild(new Box()).resize(750, 1334);
  Object.assign(screen.addChild(new ImageNode()).resize(750, 1334), { opaque: true, skin });
  return screen;
}

test('a screen with a wall behind it hides the world and all below, until it fades or closes', () => {
  const stage = new Stage(1334);
  const [low, high] = [0, 1].map(() => stage.addChild(new Box()).resize(750, 1334));
  const lobby = openScreen(low!, 'wall.png');
  const window = openScreen(high!, 'wall.png');
  const toast = high!.addChild(new Box());
  const shown = () => {
    stage.prepare();
    return [stage.coversWorld, ...[lobby, window, toast].map(({ display }) => display.renderable)];
  };
  expect(shown()).toEqual([true, false, true, true]);
  window.alpha = 0.9;
  expect(shown()).toEqual([true, true, true, true]);
  lobby.destroy();
  expect(shown()).toEqual([false, true, true, true]);
});

test('a wall whose picture is still on its way hides nothing', () => {
  const stage = new Stage(1334);
  openScreen(stage.addChild(new Box()).resize(750, 1334), 'late.png');
  stage.prepare();
  expect(stage.coversWorld).toBe(false);
});
