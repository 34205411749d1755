import { EMath } from '../../../app/utils/e-math';
import { type ReadonlyVector3, Vector3 } from '../../../engine/core/maths';
import type { ScaleCompent } from '../entity/components/scale-component';

/** A part of the ground. Whatever touches it with its body is inside. */
export interface Area {
  IsInRange(pos: ReadonlyVector3, r?: number): boolean;
}

/** Degrees by which sums of rounded numbers may miss. */
const tolerance = 0.0001;
const way = new Vector3();

/** A sector, or a full circle. It follows the place that it was given. */
export class FrontSectorInfo implements Area {
  private centre: ReadonlyVector3 = EMath.ZERO;
  private radius = 0;
  private readonly direction = new Vector3();
  /** Degrees of the whole opening. */
  private angle = 0;

  SetData(centre: ReadonlyVector3, radius: number, direction: ReadonlyVector3, angle: number): void {
    this.centre = centre;
    this.radius = radius;
    this.direction.copy(direction);
    this.angle = angle;
  }

  /** A body reaches into it from afar, but not from the side: there its centre counts. */
  readonly IsInRange = (pos: ReadonlyVector3, r = 0): boolean => {
    way.subVectors(pos, this.centre);
    const reach = this.radius + r;
    const distance = way.lengthSq();
    if (distance > reach * reach) return false;
    if (distance === 0 || this.angle >= 360) return true;
    return EMath.TwoVectorAngle(way, this.direction) * 2 <= this.angle + tolerance;
  };

  readonly IsNotInRange = (pos: ReadonlyVector3, r = 0): boolean => !this.IsInRange(pos, r);
}

/** A band on the ground that begins at somebody's feet. */
export class RectRangeInfo implements Area {
  private readonly start = new Vector3();
  private readonly direction = new Vector3();
  private length = 0;
  private halfWidth = 0;

  /** `line` has both ends of the band's middle line. */
  SetData(line: ScaleCompent, forward: ReadonlyVector3, halfWidth: number): void {
    this.start.copy(line.StartPoint);
    this.length = line.StartPoint.distanceTo(line.EndPoint);
    this.direction.copy(forward).setY(0).normalize();
    this.halfWidth = halfWidth;
  }

  readonly IsInRange = (pos: ReadonlyVector3, r = 0): boolean => {
    way.subVectors(pos, this.start);
    const { x, z } = this.direction;
    const along = way.x * x + way.z * z;
    const aside = Math.abs(way.x * z - way.z * x);
    const beyond = Math.max(-along, along - this.length, 0);
    const beside = Math.max(aside - this.halfWidth, 0);
    return beyond * beyond + beside * beside <= r * r;
  };

  readonly IsNotInRange = (pos: ReadonlyVector3, r = 0): boolean => !this.IsInRange(pos, r);
}
