/** A ball, a round pillar if it has a height, or an upright box given by half its sizes. In metres. */
export interface Shape {
  radius?: number;
  height?: number;
  half?: readonly [x: number, y: number, z: number];
}

let bodies = 0;

/** An object that notices what it touches. Its owner places it before each step. */
export class Body<Owner = unknown> {
  readonly id = ++bodies;
  x = 0;
  y = 0;
  z = 0;
  /** Turn about the up axis in radians; counts for boxes only. */
  yaw = 0;
  readonly isBox: boolean;
  /** Half the sizes of its straight core: all of a box, the axis of a pillar, the middle of a ball. */
  halfX = 0;
  halfY = 0;
  halfZ = 0;
  /** How far a pillar reaches around its axis, and a ball around its middle. */
  girth = 0;
  radius = 0;
  /** Radius of the circle that holds it, seen from above. */
  reach = 0;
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
    private readonly shape: Shape,
  ) {
    this.isBox = shape.half !== undefined;
    this.scale(1, 1, 1);
  }

  /** Makes it so many times as large as its shape says. What is round stays round. */
  scale(x: number, y: number, z: number): void {
    const { radius = 0, height, half } = this.shape;
    if (half) {
      this.halfX = half[0] * x;
      this.halfY = half[1] * y;
      this.halfZ = half[2] * z;
      this.reach = Math.hypot(this.halfX, this.halfZ);
      return;
    }
    this.reach = radius * x;
    if (height === undefined) this.radius = this.reach;
    else {
      this.girth = this.reach;
      this.halfY = (height / 2) * y;
    }
  }

  place(x: number, y: number, z: number, yaw = 0): void {
    this.x = x;
    this.y = y;
    this.z = z;
    this.yaw = yaw;
  }
}
