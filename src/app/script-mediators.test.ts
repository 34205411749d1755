import { expect, test, vi } from 'vitest';
import { engine } from '../engine';
import { startHeadless } from '../engine/host/headless';
import { UINode } from '../engine/ui';
import { Script2DMediator } from './script-mediators';

class HealthBar extends Script2DMediator {
  lateUpdate = vi.fn();
}

test('a 2D script runs while its node is on the stage, and not while a pool keeps it', async () => {
  const host = await startHeadless();
  const [bar, node] = [new HealthBar(), new UINode()];
  bar.attachTo(node);
  const runsIn = (frames: number) => {
    bar.lateUpdate.mockClear();
    host.step(16, frames);
    return bar.lateUpdate.mock.calls.length;
  };
  expect(runsIn(2)).toBe(0);
  engine.stage.addChild(node);
  expect(runsIn(2)).toBe(2);
  node.removeSelf();
  expect(runsIn(2)).toBe(0);
  engine.stage.addChild(node);
  expect(runsIn(2)).toBe(2);
  node.destroy();
  expect(runsIn(2)).toBe(0);
});
