import { DelayAction } from '../../app/actions';
import { EMath } from '../../app/utils/e-math';
import type { Point } from '../../engine/core/maths';

const seconds = 1;
const close = { y: -3, z: 2 };

/** Brings the camera close to a mini that has survived; it stays there with the last one. */
export class GhostAliveCameraAction<Target> extends DelayAction<Target> {
  private time = 0;
  private readonly from: { y: number; z: number };

  constructor(
    delayTime: number,
    target: Target,
    handler: (this: Target) => void,
    private readonly winOffset: Point,
    private readonly isLast: boolean,
  ) {
    super(delayTime, target, handler);
    this.from = { y: winOffset.y, z: winOffset.z };
  }

  /** Fast at first, then ever slower. */
  override frameUpdate(delta: number): void {
    this.time += delta;
    const left = 1 - Math.min(this.time / seconds, 1);
    const part = Math.sqrt(1 - left * left);
    this.winOffset.y = EMath.Lerp(this.from.y, close.y, part);
    this.winOffset.z = EMath.Lerp(this.from.z, close.z, part);
    super.frameUpdate(delta);
  }

  override complete(): void {
    if (!this.isLast) Object.assign(this.winOffset, { x: 0, y: 0, z: 0 });
    super.complete();
  }
}
