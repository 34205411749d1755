import { engine } from '../../engine';
import type { UINode } from '../../engine/ui';

/** Turns a light as long as it exists, once in so many milliseconds. */
export function turnForEver(light: UINode, ms: number): void {
  light.rotation = 0;
  const stopWithIt = () => {
    if (light.destroyed) turning.stop();
  };
  const turning = engine.tweens.to(light, { rotation: 360 }, ms, { repeat: Infinity, onUpdate: stopWithIt });
}
