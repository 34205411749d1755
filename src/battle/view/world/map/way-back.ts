import { Script3DMediator } from '../../../../app/script-mediators';
import { engine } from '../../../../engine';
import { circleRatio } from './circle-ratio';
import type { SafeAreaSystem } from './safe-area-system';

/** Milliseconds in which the arrows go from one circle to the next. */
const stepTime = 1100;

/** Lets the arrows outside of the circle go inwards. When all are in the places of the next ones, they begin again. */
export class WayBackMediator extends Script3DMediator<SafeAreaSystem> {
  override update(): void {
    const size = circleRatio ** -((engine.clock.now / stepTime) % 1);
    this.node.scale.set(size, 1, size);
  }
}
