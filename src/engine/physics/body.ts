/** A ball, or an upright box given by half its sizes, in metres. */
export type Shape = { radius: number } | { halfX: number; halfY: number; halfZ: number };

let bodies = 0;

/** An object that notices what it touches. Its owner places it before each step. */
export class Body<Owner = unknown> {
  readonly id = ++bodies;
  x = 0;
  y = 0;
  z = 0;
  /** Turn about the up axis in radians; counts for boxes only. */
  yaw = 0;
  radius = 0;
  halfX = 0;
  halfY = 0;
  halfZ = 0;
  isBox = false;
  /** Bits of what this body is, and of what it can touch. Two bodies touch if each can touch the other. */
  group = 1;
  mask = -1;
  /** Called when another body begins to touch this one. */
  onEnter?(other: Body<Owner>): void;

  /** Place at the end of the last step; a fast ball touches all that lies on its way from there. */
  lastX = 0;
  lastY = 0;
  lastZ = 0;
  /** Step from which on this body counts; -1 while it is switched off or in no world. */
  since = -1;
  /** Extent along the x axis, its way included. */
  minX = 0;
  maxX = 0;
  /** Whom it touched at the end of a step, each with the number of the last such step. */
  readonly touched: Body<Owner>[] = [];
  readonly touchedAt: number[] = [];

  constructor(
    /** The thing that it stands for. */
    readonly owner: Owner,
    shape: Shape,
  ) {
    this.shape = shape;
  }

  set shape(shape: Shape) {
    this.isBox = !('radius' in shape);
    if ('radius' in shape) {
      this.radius = this.halfX = this.halfY = this.halfZ = shape.radius;
    } else {
      Object.assign(this, shape);
      this.radius = Math.hypot(shape.halfX, shape.halfZ);
    }
  }

  place(x: number, y: number, z: number, yaw = 0): void {
    this.x = x;
    this.y = y;
    this.z = z;
    this.yaw = yaw;
  }
}
