import { expect, test } from 'vitest';
import { startHeadless } from '../engine/host/headless';
import { Shape } from './guide-info';
import { GuideOverlay } from './guide-overlay';
import { Sign } from './sign';

test.each([
  ['below its target', 1334, 1110, 1282],
  ['above it, where the stage ends', 1106, 948, 900],
])('a hint stands %s', async (_, height, y, expected) => {
  const { engine } = await startHeadless({ height });
  const info = { shape: Shape.AnyPress, digTarget: () => undefined, dialog: { x: 0, y: 110, size: 36 } };
  const overlay = engine.stage.addChild(new GuideOverlay('hint', info, () => {}));
  overlay.aim({ x: 239, y, width: 272, height: 124 });
  expect(overlay.children.find((child) => child instanceof Sign)!.y).toBe(expected);
});
