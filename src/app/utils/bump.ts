import { engine } from '../../engine';
import type { UINode } from '../../engine/ui';

/** Lets a counter's sign answer what flies into it. */
export function bump(sign: UINode): void {
  engine.tweens.clear(sign);
  sign.scale(1.3);
  engine.tweens.to(sign, { scaleX: 1, scaleY: 1 }, 180);
}
