/*
 * Checks how long a script stays in force while its node leaves, returns or is given to something
 * else. The 2D test steps a headless host by hand and counts hook calls; the 3D test reads the
 * list of scripts on a node.
 */
import { Object3D } from 'three';
import { expect, test, vi } from 'vitest';
import { engine } from '../engine';
import { startHeadless } from '../engine/host/headless';
import { scriptsOf } from '../engine/scene/parts';
import { UINode } from '../engine/ui';
import { Script2DMediator, Script3DMediator } from './script-mediators';

class HealthBar extends Script2DMediator {
  lateUpdate = vi.fn();
}

test('a 2D script runs while its node is on the stage, and not while a pool keeps it', async () => {
  const host = await startHeadless();
  const [bar, node] = [new HealthBar(), new UINode()];
  bar.attachTo(node);
  // Forgets earlier calls first, so each count covers just the frames stepped here.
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
  // There is no second `attachTo`: a removed node keeps its script, which runs again once the node
  // is back.
  engine.stage.addChild(node);
  expect(runsIn(2)).toBe(2);
  node.destroy();
  expect(runsIn(2)).toBe(0);
});

test('a 3D script that leaves its node is not found there when the node serves the next thing', () => {
  const [dead, next, node] = [new Script3DMediator(), new Script3DMediator(), new Object3D()];
  dead.attachTo(node);
  dead.detach();
  next.attachTo(node);
  expect(scriptsOf(node)).toEqual([next]);
  // `attachTo` detaches from the old node first, so moving the script leaves `node` with none.
  next.attachTo(new Object3D());
  expect(scriptsOf(node)).toEqual([]);
});
