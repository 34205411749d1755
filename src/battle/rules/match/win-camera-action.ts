import { DelayAction } from '../../../app/actions';
import { EMath } from '../../../app/utils/e-math';
import type { Point } from '../../../engine/core/maths';
import type { CameraComponent } from '../entity/components/camera-component';

/** Where the camera ends, with the winner in the middle of the picture, and the seconds that each part of its way takes. */
const pitch = { end: -28 * EMath.DegToPi, seconds: 1.5 };
const height = { end: -22.8 + 4.9, seconds: 1.3 };
const distance = { end: 11, seconds: 2.5 };

/** Brings the camera down in front of the player who has won. */
export class WinCameraAction<Target> extends DelayAction<Target> {
  private time = 0;
  private readonly from: { pitch: number; height: number; distance: number };

  constructor(
    delayTime: number,
    target: Target,
    handler: (this: Target) => void,
    private readonly camera: CameraComponent,
    private readonly winOffset: Point,
  ) {
    super(delayTime, target, handler);
    this.from = { pitch: camera.rotationX, height: winOffset.y, distance: winOffset.z };
  }

  override frameUpdate(delta: number): void {
    this.time += delta;
    this.camera.rotationX = this.onTheWay(this.from.pitch, pitch);
    this.winOffset.y = this.onTheWay(this.from.height, height);
    this.winOffset.z = this.onTheWay(this.from.distance, distance);
    super.frameUpdate(delta);
  }

  /** Fast at first, then ever slower. */
  private onTheWay(from: number, { end, seconds }: { end: number; seconds: number }): number {
    const left = 1 - Math.min(this.time / seconds, 1);
    return from + (end - from) * Math.sqrt(1 - left * left);
  }
}
